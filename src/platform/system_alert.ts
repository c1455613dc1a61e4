/** The device's own alert box: the game stands still until it is dismissed. */
export const SystemAlert = {
  dismissedAt: -Infinity,

  show(text: string) {
    window.alert(text);
    SystemAlert.dismissedAt = performance.now();
  },

  justShown: () => performance.now() - SystemAlert.dismissedAt < 1000,
};
