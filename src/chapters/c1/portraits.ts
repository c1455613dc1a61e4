/*
 * Describes the chapter's portraits: each call to `portrait` gets an ID, a base picture and
 * sometimes an offset or scale, and may add a set of named changes. A change can bring its own
 * picture and can list in `undoes` the changes that it replaces, by their names in the same
 * portrait. IDs are distinct only within this list: 'C' is CHANCE here and CRISIS in the music.
 */
import { portrait } from '../../data/portrait';

export const NONE = null;
export const RAZE_MENU = portrait({ ID: 'RM', staticImage: 'chapters/c1/moc/raze_st.png', xOffset: -0.4 });
/**
 * A frown has no picture of its own here, while a smile does; MARK has it the other way round.
 * Each dress-up change lists the other three, since one picture settles both clothes and face.
 */
export const MOTHER = portrait({ ID: 'M', staticImage: 'chapters/c1/moc/mother_st.png' }, {
  frown: { undoes: ['smile'] },
  smile: { staticImage: 'chapters/c1/moc/mother_st_smile.png', undoes: ['frown'] },
  dressUpSmile: { staticImage: 'chapters/c1/moc/mother_st_red.png', undoes: ['frown', 'smile', 'dressUpFrown'] },
  dressUpFrown: { staticImage: 'chapters/c1/moc/mother_st_red_frown.png', undoes: ['frown', 'smile', 'dressUpSmile'] },
});
export const MARK = portrait({ ID: 'MK', staticImage: 'chapters/c1/moc/mark_st.png', xOffset: -0.3 }, {
  frown: { staticImage: 'chapters/c1/moc/mark_st_frown.png', undoes: ['smile'] },
  smile: { undoes: ['frown'] },
  dressUp: { staticImage: 'chapters/c1/moc/mark_st_armor.png' },
});
export const MARK_DARK = portrait({ ID: 'MD', staticImage: 'chapters/c1/moc/mark_dark_st.png', xOffset: -0.37 });
/**
 * The three moods form a closed group in which each undoes the other two: angry after sad leaves
 * only angry. The bow changes stand outside it and undo nothing.
 */
export const FLORA = portrait({ ID: 'FL', staticImage: 'chapters/c1/moc/flora_st.png', xOffset: -0.15 }, {
  frown: { staticImage: 'chapters/c1/moc/flora_st_frown.png', undoes: ['sad', 'angry'] },
  sad: { staticImage: 'chapters/c1/moc/flora_st_sad.png', undoes: ['frown', 'angry'] },
  angry: { staticImage: 'chapters/c1/moc/flora_st_angry.png', undoes: ['sad', 'frown'] },
  loseBow: { staticImage: 'chapters/c1/moc/flora_st_nobow.png' },
  noBowNice: { staticImage: 'chapters/c1/moc/flora_st_nobow_nice.png' },
});
export const PEBBLE = portrait({ ID: 'P', staticImage: 'chapters/c1/moc/pebble_st.png', xOffset: 0.09 });
export const CHANCE = portrait({ ID: 'C', staticImage: 'chapters/c1/moc/chance_st.png', xOffset: -0.04, scale: 1.08 });
export const ARI_HOOD = portrait({ ID: 'AH', staticImage: 'chapters/c1/moc/ari_st.png', xOffset: 0.1 }, {
  frown: { undoes: ['smile'] },
  smile: { staticImage: 'chapters/c1/moc/ari_st_smile.png', undoes: ['frown'] },
});
/**
 * Two separate pairs, face and hand. Neither names the other in `undoes`, so handOut after frown
 * cancels no mood. handNormal brings no picture and serves to undo handOut.
 */
export const ORCHID = portrait({ ID: 'O', staticImage: 'chapters/c1/moc/orchid_st.png' }, {
  frown: { staticImage: 'chapters/c1/moc/orchid_st_frown.png', undoes: ['smile'] },
  smile: { undoes: ['frown'] },
  handOut: { staticImage: 'chapters/c1/moc/orchid_st_hand.png', undoes: ['handNormal'] },
  handNormal: { undoes: ['handOut'] },
});
export const ORCHID_DINNER = portrait({ ID: 'OD', staticImage: 'chapters/c1/moc/orchid_st_dinner.png' });
/**
 * The change `tattoo` is empty: it has a name, but sets no picture and undoes nothing.
 */
export const ARISTO = portrait({ ID: 'AT', staticImage: 'chapters/c1/moc/aristo_st.png' }, { tattoo: {} });
export const AMULET = portrait({ ID: 'AM', staticImage: 'chapters/c1/moc/amulet_st.png', xOffset: -0.3 });
export const EDGARDO = portrait({ ID: 'E', staticImage: 'chapters/c1/moc/edgardo_st.png', xOffset: -0.15 });
export const ARREST_GUARD = portrait({ ID: 'AG', staticImage: 'chapters/c1/moc/arrest_guard_st.png' });
export const RAZEY = portrait({ ID: 'Y', staticImage: 'chapters/c1/moc/razey_st.png' });
export const BOLD = portrait({ ID: 'BO', staticImage: 'chapters/c1/moc/bold_st.png', xOffset: -0.05, scale: 1.009 });
export const BRASH_FELPRIS = portrait({ ID: 'BP', staticImage: 'chapters/c1/moc/brash_felpris_st.png', xOffset: -0.18 });
export const ROSE = portrait({ ID: 'RO', staticImage: 'chapters/c1/moc/rose_st.png' }, {
  normal: { staticImage: 'chapters/c1/moc/rose_st_knifeback.png' },
});
