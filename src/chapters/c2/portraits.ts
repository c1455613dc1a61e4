/*
 * Builds the character portraits by handing portrait() a base record and a table of named states.
 * A state's undoes list names the states it displaces, and that is what makes a group exclusive;
 * states that don't name each other can hold together. The names in undoes are keys of the same
 * table, so renaming a state means changing those lists too.
 */
import { portrait } from '../../data/portrait';

/**
 * The pictures lie in the c1 folder, so moving them there breaks this portrait as well.
 */
export const ROSE_STABBY = portrait({ ID: 'RS', staticImage: 'chapters/c1/moc/rose_st_knife.png' }, {
  normal: { staticImage: 'chapters/c1/moc/rose_st_knifeback.png', undoes: ['knife', 'noKnife'] },
  knife: { staticImage: 'chapters/c1/moc/rose_st_knife.png', undoes: ['normal', 'noKnife'] },
  noKnife: { staticImage: 'chapters/c1/moc/rose_st_noknife.png', undoes: ['normal', 'knife'] },
});
export const FISHER = portrait({ ID: 'F', staticImage: 'chapters/c2/moc/fisher_st.png', scale: 0.93 }, {
  frown: { undoes: ['smile'] },
  smile: { staticImage: 'chapters/c2/moc/fisher_st_smile.png', undoes: ['frown'] },
});
export const JARLAN = portrait({ ID: 'JR', staticImage: 'chapters/c2/moc/jarlan_st.png' }, {
  getBow: { staticImage: 'chapters/c2/moc/jarlan_st.png', undoes: ['loseBow'] },
  loseBow: { staticImage: 'chapters/c2/moc/jarlan_st_nobow.png', undoes: ['getBow'] },
});
/**
 * Two separate groups, four faces and two hand states. After grin and then fistUp the grin still
 * holds, since fistUp undoes only handsNormal. A fifth face would have to go into the undoes of
 * the other four.
 */
export const BRASH = portrait({ ID: 'B', staticImage: 'chapters/c2/moc/brash_st.png', xOffset: -0.2, scale: 1.03 }, {
  frown: { staticImage: 'chapters/c2/moc/brash_st_frown.png', undoes: ['smile', 'scowl', 'grin'] },
  scowl: { staticImage: 'chapters/c2/moc/brash_st_scowl.png', undoes: ['smile', 'frown', 'grin'] },
  smile: { staticImage: 'chapters/c2/moc/brash_st_smile.png', undoes: ['frown', 'scowl', 'grin'] },
  grin: { undoes: ['smile', 'scowl', 'frown'] },
  fistUp: { undoes: ['handsNormal'] },
  handsNormal: { undoes: ['fistUp'] },
});
/**
 * The lists aren't symmetrical: after drawSword and then scowl both hold, and sheatheSword clears
 * the two at once.
 */
export const BRASH_SWORD = portrait({ ID: 'BS', staticImage: 'chapters/c2/moc/brash_st_sword_notdrawn.png', xOffset: -0.25, scale: 1.03 }, {
  frown: { undoes: ['scowl'] },
  scowl: { staticImage: 'chapters/c2/moc/brash_st_sword_scowl.png', undoes: ['frown'] },
  drawSword: { staticImage: 'chapters/c2/moc/brash_st_sword.png', undoes: ['sheatheSword'] },
  sheatheSword: { undoes: ['drawSword', 'scowl'] }, // he scowls sword in hand
});
export const JASPER = portrait({ ID: 'J', staticImage: 'chapters/c2/moc/jasper_st.png', xOffset: -0.07 }, {
  frown: { undoes: ['smile', 'grieve'] },
  smile: { staticImage: 'chapters/c2/moc/jasper_st_smile.png', undoes: ['frown', 'grieve'] },
  grieve: { staticImage: 'chapters/c2/moc/jasper_st_sad.png', undoes: ['smile', 'frown'] },
  drawSword: { undoes: ['sheatheSword'] },
  sheatheSword: { undoes: ['drawSword'] },
});
export const TUNES = portrait({ ID: 'T', staticImage: 'chapters/c2/moc/tunes_st.png', xOffset: -0.2 }, {
  frown: { undoes: ['smile'] },
  smile: { staticImage: 'chapters/c2/moc/tunes_st_frown.png', undoes: ['frown'] },
});
