/*
 * Builds the chapter's character portraits by handing `portrait` a base picture with its placement
 * and, for two of them, a table of named expressions. An expression may bring its own image, and
 * lists in `undoes` the ones it replaces.
 */
import { BgTools } from '../../data/bg_tools';
import { portrait } from '../../data/portrait';

/**
 * The four faces exclude one another: each names the other three, so a fifth face has to be added
 * to every list.
 */
export const ARI = portrait({ ID: 'A', staticImage: 'chapters/c4/moc/ari_nohood_st.png', xOffset: 0.1, scale: 0.96 }, {
  frown: { undoes: ['smile', 'surprise', 'crying'] },
  smile: { staticImage: 'chapters/c4/moc/ari_nohood_st_smile.png', undoes: ['frown', 'surprise', 'crying'] },
  surprise: { staticImage: 'chapters/c4/moc/ari_nohood_st_surprise.png', undoes: ['frown', 'smile', 'crying'] },
  crying: { staticImage: 'chapters/c4/moc/ari_nohood_st_crying.png', undoes: ['frown', 'smile', 'surprise'] },
});
/**
 * Has its own ID and an xOffset of -0.2 where ARI has 0.1.
 */
export const ARI_SL_LEFT = BgTools.clone(ARI, 'AL', { xOffset: -0.2 });
/**
 * `smile` and `frown` undo each other but leave the hands alone; `gag` undoes nothing.
 */
export const RIVERA = portrait({ ID: 'RV', staticImage: 'chapters/c4/moc/rivera_st.png', xOffset: -0.25 }, {
  frown: { staticImage: 'chapters/c4/moc/rivera_st_frown.png', undoes: ['smile'] },
  smile: { undoes: ['frown'] },
  handUp: { staticImage: 'chapters/c4/moc/rivera_st_hand.png', undoes: ['handDown'] },
  handDown: { undoes: ['handUp'] },
  down: { staticImage: 'chapters/c4/moc/rivera_st_down.png', undoes: ['handUp'] },
  gag: { staticImage: 'chapters/c4/moc/rivera_st_gag.png' },
});
export const ORCHID_HORROR = portrait({ ID: 'OH', staticImage: 'chapters/c4/moc/orchid_horror_st.png', xOffset: -0.15 });
