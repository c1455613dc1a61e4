/*
 * Builds the chapter's portraits, each from a base picture, two of them with named expressions
 * that can bring their own picture.
 */
import { portrait } from '../../data/portrait';

/**
 * The five faces undo one another and the two hand poses undo each other, but neither group names
 * the other, so a sixth face must join all five lists.
 */
export const RAZE = portrait({ ID: 'R', staticImage: 'chapters/c3/moc/raze_st.png', xOffset: -0.6, scale: 1.025 }, {
  normal: { undoes: ['frown', 'smile', 'naughty', 'evil'] },
  frown: { staticImage: 'chapters/c3/moc/raze_st_frown.png', undoes: ['normal', 'smile', 'naughty', 'evil'] },
  smile: { staticImage: 'chapters/c3/moc/raze_st_smile.png', undoes: ['normal', 'frown', 'naughty', 'evil'] },
  naughty: { staticImage: 'chapters/c3/moc/raze_st_naughty.png', undoes: ['normal', 'frown', 'smile', 'evil'] },
  evil: { staticImage: 'chapters/c3/moc/raze_st_evil.png', undoes: ['normal', 'frown', 'smile', 'naughty'] },
  handUp: { staticImage: 'chapters/c3/moc/raze_st_hand.png', undoes: ['handNormal'] },
  handNormal: { undoes: ['handUp'] },
});
export const FISHER_2 = portrait({ ID: 'F2', staticImage: 'chapters/c3/moc/fisher_st_2.png', xOffset: -0.03, scale: 0.98 }, {
  smile: { staticImage: 'chapters/c3/moc/fisher_st_2_smile.png' },
});
export const FISHER_3 = portrait({ ID: 'F3', staticImage: 'chapters/c3/moc/fisher_st_3.png', scale: 0.93 });
