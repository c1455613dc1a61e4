import { Files } from '../utils/files';
import { Lists, looselyEqual } from '../utils/lists';
import { Modules } from '../utils/modules';

interface SeenNodes {
  module: number | string;
  nodes: (number | string)[];
}

/** Remembers which lines the player has seen, module by module, in a file that is written now and then. */
export const ConvoSkipper = {
  DIR_PATH: 'files/',
  FILE_PATH: 'skip.json',
  SAVE_EVERY_X_NODES: 15,

  nodesCounter: 0,
  data: [] as SeenNodes[],

  loadData: () =>
    Files.readRecord(ConvoSkipper.DIR_PATH, ConvoSkipper.FILE_PATH, (record) => {
      if (Array.isArray(record)) ConvoSkipper.data = record.filter(isRow);
    }),

  processNode(nodeNum: number) {
    const row = ConvoSkipper.data.find(({ module }) => looselyEqual(module, Modules.currentIndex));
    if (row) Lists.pushIfNotContained(row.nodes, nodeNum);
    else ConvoSkipper.data.push({ module: Modules.currentIndex, nodes: [nodeNum] });

    ConvoSkipper.nodesCounter++;
    if (ConvoSkipper.nodesCounter < ConvoSkipper.SAVE_EVERY_X_NODES) return;
    ConvoSkipper.nodesCounter = 0;
    void Files.writeToFile(ConvoSkipper.DIR_PATH, ConvoSkipper.FILE_PATH, ConvoSkipper.data, true);
  },
};

const isRow = (row: Partial<SeenNodes> | null) => row?.module !== undefined && Array.isArray(row.nodes);
