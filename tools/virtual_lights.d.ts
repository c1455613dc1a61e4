/** Made by the plugin in lights.ts. */
declare module 'virtual:lights' {
  /** The tones that fall from the left and from the right, the light seen along the edge, and 1 if it comes from the left. */
  export type Light = [left: string, right: string, edge: string, side: 1 | -1];
  /** By the path of the picture. */
  export const lights: Record<string, Light | undefined>;
}
