interface Drag {
  /** Where it can be dropped. */
  targets(): HTMLElement[];
  onDrop(target: HTMLElement): void;
}

/** Lets an element follow a finger or the mouse. Let go anywhere but on a target, it glides back. */
export function makeDraggable(element: HTMLElement, { targets, onDrop }: Drag) {
  let grip: { pointerId: number; x: number; y: number } | undefined;

  element.addEventListener('pointerdown', ({ pointerId, button, clientX, clientY }) => {
    if (grip || button !== 0) return;
    element.setPointerCapture(pointerId);
    const { x, y } = pickUp(element);
    grip = { pointerId, x: clientX - x, y: clientY - y };
  });

  element.addEventListener('pointermove', ({ pointerId, clientX, clientY }) => {
    if (pointerId === grip?.pointerId) element.style.translate = `${clientX - grip.x}px ${clientY - grip.y}px`;
  });

  const letGo = ({ pointerId, type }: PointerEvent) => {
    if (pointerId !== grip?.pointerId) return;
    grip = undefined;
    const target = type === 'pointerup' && targets().find((place) => covers(element, place));
    element.classList.remove('dragged');
    element.style.translate = '';
    if (target) onDrop(target);
  };
  element.addEventListener('pointerup', letGo);
  element.addEventListener('pointercancel', letGo);
}

/** Takes the element up where it is seen, even in mid-glide, and gives its distance from where it belongs. */
function pickUp(element: HTMLElement): { x: number; y: number } {
  const seen = element.getBoundingClientRect();
  element.classList.add('dragged');
  const own = element.getBoundingClientRect();
  const distance = { x: seen.x - own.x, y: seen.y - own.y };
  element.style.translate = `${distance.x}px ${distance.y}px`;
  return distance;
}

/** At least half of the place, in both directions. */
function covers(element: HTMLElement, place: HTMLElement): boolean {
  const a = element.getBoundingClientRect();
  const b = place.getBoundingClientRect();
  const width = Math.min(a.right, b.right) - Math.max(a.left, b.left);
  const height = Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top);
  return width >= b.width / 2 && height >= b.height / 2;
}
