/**
 * The hot spots of each exploration scene: the local variable that a tap sets, and where the spot's left and top edge
 * lie on the picture, in percent.
 */
// prettier-ignore
export const explorationMaps = {
  'brights-home': {
    exploreBeds: [19, 60], exploreSupplies: [29, 51.5], exploreTable: [48, 49], exploreCoat: [68.5, 33],
    exploreRoof: [64, 14],
  },
  'orchids-garden': {
    exploreCat: [33, 57], exploreFlowers: [27, 42.5], exploreTrees: [18, 14], exploreBasement: [67.8, 62],
    exploreSky: [67.5, 16], exploreSign: [57, 64],
  },
  'basement-pots': {
    exploreBarrier: [54.8, 37], exploreShelf: [33, 39], explorePot: [27.4, 64],
  },
  felpris: {
    exploreCell: [33, 37], explorePassage: [46.5, 46], exploreBath: [38, 64.5], exploreMirror: [65.5, 28],
    exploreBook: [78, 22], exploreChains: [55.4, 35], exploreArmor: [75.6, 62], exploreSpikes: [43.5, 28],
  },
  camp: {
    exploreTents: [62.3, 55], exploreDummies: [16, 50], exploreGround: [55, 65.5], exploreSpikes: [22, 64],
    exploreCampfire: [44.4, 56],
  },
  cage: {
    exploreFog: [26, 44], exploreBones: [57.5, 71], exploreSkulls: [44, 72], exploreChains: [45.5, 15],
    exploreCage: [67.5, 34],
  },
  tower: {
    exploreWindow: [11.5, 45], exploreStairs: [61.5, 40], exploreHay: [66, 61], exploreRoom: [27, 49],
    exploreWeb: [76.5, 27.5],
  },
  'riv-inferno': {
    exploreWall: [59, 45], exploreFloor: [23.5, 72], explorePainting: [31, 22], exploreDoor: [47, 24],
    exploreVase: [31.5, 67], exploreCurtain: [13.3, 62], exploreBookshelf: [70, 30], exploreChest: [78.5, 62],
  },
  'inferno-horns': {
    exploreBookshelf: [12.5, 14], exploreTools: [12.5, 77], exploreStaff: [14, 60], exploreBook: [23, 49],
    exploreChestDrawers: [32, 66], exploreHole: [39, 39], exploreChest: [52, 65], exploreHorns: [77, 55],
    exploreArmoire: [77, 33], exploreStatue: [62, 42], exploreCage: [79, 15],
  },
} satisfies Record<string, Record<string, [left: number, top: number]>>;
