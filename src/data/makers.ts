const team = ['The Kestrune team'];

/** Who made this build and where to find them: fill it in before you publish. A link without an address is not shown. */
export const makers = {
  links: {
    website: '',
    /** The makers' other games in the app store. */
    moreGames: '',
    /** The game's own page in the app store, where players rate it. */
    storePage: '',
    microblog: '',
    socialNetwork: '',
    chat: '',
    patrons: '',
    mailingList: '',
    composer: '',
    iconWebsite: '',
  },
  names: {
    story: team,
    characterArt: team,
    backgroundArt: team,
    voices: {
      raze: team,
      brash: team,
      ari: team,
      orchid: team,
      fisher: team,
      jasper: team,
      rivera: team,
      tunes: team,
      markGuardA: team,
      sykeRynn: team,
      rose: team,
      mother: team,
      jarlan: team,
      chance: team,
      oldCultist: team,
      youngRaze: team,
      flora: team,
      guardB: team,
      lordSecond: team,
      pebble: team,
    },
    german: { translation: team, proofreading: team },
    russian: { translation: team },
    portuguese: { translation: team },
    italian: { translation: team },
    composer: team,
    icons: team,
    thanks: [] as string[],
  },
};
