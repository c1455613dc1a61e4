/**
 * The tones that fall from the left and from the right, that of the air, the light seen along the edge, and 1 if it comes
 * from the left.
 */
export type Light = [left: string, right: string, air: string, edge: string, side: 1 | -1];

/** By the path of the place's picture. */
let lights: Record<string, Light | undefined> = {};

/** The light of the place falls on whoever stands there. */
export const StageLight = {
  /** The picture of the place that is in sight. */
  place: '',

  /** Asks for the lights if that of the place isn't known yet, and tells whether it is now. */
  async learn(): Promise<boolean> {
    if (StageLight.place in lights || !StageLight.place.includes('/bg/')) return false;
    const response = await fetch('resources/lights.json');
    if (response.ok) lights = await response.json();
    return StageLight.place in lights;
  },

  /**
   * The light is cut out by the portrait; styles would look for its path from their own folder. `middle` is where the
   * figure stands in its picture, in percent.
   */
  fallOn(portrait: HTMLElement, path: string, middle: number) {
    const light = lights[StageLight.place];
    if (!light) return;
    const [left, right, air, edge, side] = light;
    const style = {
      portrait: `url("${new URL(path, document.baseURI).href}")`,
      middle: `${middle}%`,
      left,
      right,
      air,
      edge,
      side: `${side}`,
    };
    for (const [name, value] of Object.entries(style)) portrait.style.setProperty(`--light-${name}`, value);
  },
};
