/** Notes what players do. No service is set up, so the notes stay on the developer console. */
export const Analytics = {
  logEvent(name: string, parameters: Record<string, string | number>) {
    console.debug(name, parameters);
  },
};
