/*
 * Declares portraits as data, each with an ID, an image path and a horizontal offset; two also
 * have named variants.
 */
import { portrait } from '../../data/portrait';

/**
 * The two variants name each other in `undoes`, so renaming one means changing both.
 */
export const RYNN = portrait({ ID: 'RN', staticImage: 'chapters/c5/moc/rynn_st.png', xOffset: -0.17 }, {
  shock: { staticImage: 'chapters/c5/moc/rynn_st_shock.png', undoes: ['noShock'] },
  noShock: { undoes: ['shock'] },
});
export const SYKE = portrait({ ID: 'S', staticImage: 'chapters/c5/moc/syke_st.png', xOffset: -0.17 });
export const ARI_FAINTED = portrait({ ID: 'AF', staticImage: 'chapters/c5/moc/ari_nohood_st_fainted.png', xOffset: 0.05 });
export const RAZEY_SAVED = portrait({ ID: 'YS', staticImage: 'chapters/c5/moc/razey_2_st.png', xOffset: -0.09 }, {
  amulet: { staticImage: 'chapters/c5/moc/razey_2_st_amu.png' },
});
