import { Files } from '../utils/files';
import { Lists, looselyEqual } from '../utils/lists';
import { Modules } from '../utils/modules';

interface SeenNodes {
  module: number | string;
  nodes: (number | string)[];
}

/**
 * Writes down which lines the player has seen, module by module, so that they can be skipped one day. Nothing reads the
 * record yet: it is kept so that whoever has played by then need not read everything twice.
 */
export const ConvoSkipper = {
  DIR_PATH: 'files/',
  FILE_PATH: 'skip.json',
  SAVE_EVERY_X_NODES: 15,

  nodesCounter: 0,
  data: [] as SeenNodes[],

  loadData: () =>
    Files.readRecord(ConvoSkipper.DIR_PATH, ConvoSkipper.FILE_PATH, (record) => {
      ConvoSkipper.data = rowsOf(record);
    }),

  processNode(nodeNum: number) {
    const row = ConvoSkipper.data.find(({ module }) => looselyEqual(module, Modules.currentIndex));
    if (row) Lists.pushIfNotContained(row.nodes, nodeNum);
    else ConvoSkipper.data.push({ module: Modules.currentIndex, nodes: [nodeNum] });

    ConvoSkipper.nodesCounter++;
    if (ConvoSkipper.nodesCounter < ConvoSkipper.SAVE_EVERY_X_NODES) return;
    ConvoSkipper.nodesCounter = 0;
    void Files.reviseRecord(ConvoSkipper.DIR_PATH, ConvoSkipper.FILE_PATH, addToData, true);
  },
};

/** What another tab has written down stays. */
function addToData(record: unknown): SeenNodes[] {
  const { data } = ConvoSkipper;
  for (const { module, nodes } of rowsOf(record)) {
    const row = data.find((own) => looselyEqual(own.module, module));
    if (row) row.nodes = [...new Set([...nodes, ...row.nodes])];
    else data.push({ module, nodes });
  }
  return data;
}

const rowsOf = (record: unknown): SeenNodes[] => (Array.isArray(record) ? record.filter(isRow) : []);

const isRow = (row: Partial<SeenNodes> | null) => row?.module !== undefined && Array.isArray(row.nodes);
