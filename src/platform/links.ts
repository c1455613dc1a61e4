/** Opens addresses outside the game. */
export const Links = {
  open(url: string) {
    window.open(url, '_blank', 'noopener');
  },
};
