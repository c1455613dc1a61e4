/** The device's own alert box: the game stands still until it is dismissed. */
export const SystemAlert = {
  show(text: string) {
    window.alert(text);
  },
};
