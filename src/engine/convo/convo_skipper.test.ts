/*
 * Checks the record of seen lines against the real file store: when it is written, how it is
 * merged with what the file holds by then, and that damaged rows are dropped.
 */
import { expect, test } from 'vitest';
import { Files } from '../utils/files';
import { Modules } from '../utils/modules';
import { ConvoSkipper } from './convo_skipper';

const { DIR_PATH, FILE_PATH } = ConvoSkipper;

async function stored(): Promise<unknown> {
  let seen: unknown;
  await Files.readRecord(DIR_PATH, FILE_PATH, (record) => (seen = record));
  return seen;
}

test('every fifteenth line writes down what was seen, each line once, beside what another tab has seen', async () => {
  const old = [{ module: '3', nodes: [5] }, null, { module: 4 }, { module: 1, nodes: [0] }];
  await Files.writeToFile(DIR_PATH, FILE_PATH, old, false);
  await ConvoSkipper.loadData();
  Modules.setCurrentIndex(3);
  for (let line = 0; line < 14; line++) ConvoSkipper.processNode(line % 7);
  expect(await stored()).toEqual(old);
  const fromAnotherTab = [...old, { module: 2, nodes: [9] }, { module: 5, nodes: [1] }];
  await Files.writeToFile(DIR_PATH, FILE_PATH, fromAnotherTab, false);
  Modules.setCurrentIndex(2);
  ConvoSkipper.processNode(8);
  await expect.poll(stored).toEqual([
    { module: '3', nodes: [5, 0, 1, 2, 3, 4, 6] },
    { module: 1, nodes: [0] },
    { module: 2, nodes: [9, 8] },
    { module: 5, nodes: [1] },
  ]);
  // A record that is not a list loads as an empty one.
  await Files.writeToFile(DIR_PATH, FILE_PATH, {}, false);
  ConvoSkipper.data = [];
  await ConvoSkipper.loadData();
  expect(ConvoSkipper.data).toEqual([]);
});
