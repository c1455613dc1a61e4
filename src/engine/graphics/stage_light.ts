import { lights } from 'virtual:lights';

/** The light of the place falls on whoever stands there. */
export const StageLight = {
  /** The picture of the place that is in sight. */
  place: '',

  /**
   * The light is cut out by the portrait; styles would look for its path from their own folder. `middle` is where the
   * figure stands in its picture, in percent.
   */
  fallOn(portrait: HTMLElement, path: string, middle: number) {
    const light = lights[StageLight.place];
    if (!light) return;
    const [left, right, edge, side] = light;
    const style = {
      portrait: `url("${new URL(path, document.baseURI).href}")`,
      middle: `${middle}%`,
      left,
      right,
      edge,
      side: `${side}`,
    };
    for (const [name, value] of Object.entries(style)) portrait.style.setProperty(`--light-${name}`, value);
  },
};
