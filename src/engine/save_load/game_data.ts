/*
 * Holds one record in memory and merges it with its file at each save, so that neither side loses
 * an entry. A new achievement or ending goes into memory first, and then the file is revised.
 * Loading puts the file's record in place of the one in memory, so it belongs before the first
 * addition.
 */
import { Files } from '../utils/files';
import { Lists } from '../utils/lists';

interface GameRecord {
  achievements: string[];
  /** A file may lack it. */
  endings?: string[];
}

/** What outlives every save: the achievements unlocked and the kinds of ending reached. */
export const GameData = {
  DIR_NAME: 'files/',
  FILE_NAME: 'game_data.json',

  data: { achievements: [], endings: [] } as GameRecord,

  load() {
    void Files.readRecord(GameData.DIR_NAME, GameData.FILE_NAME, (record) => {
      if (areFieldsValid(record)) GameData.data = record;
      else GameData.save();
    });
  },

  save() {
    void Files.reviseRecord(GameData.DIR_NAME, GameData.FILE_NAME, addToData, false);
  },

  saveAchievement(id: string) {
    if (GameData.data.achievements.includes(id)) return;
    GameData.data.achievements.push(id);
    GameData.save();
  },

  addEnding(ending: 'good' | 'evil') {
    if (GameData.isEndingRegistered(ending)) return;
    // A new array instead of a push, because a record from a file may have no list to push to.
    GameData.data.endings = [...endingsOf(GameData.data), ending];
    GameData.save();
  },

  isEndingRegistered: (ending: 'good' | 'evil'): boolean => Lists.contains(endingsOf(GameData.data), ending),
};

/** What another tab has unlocked stays unlocked, and is known here from now on. */
function addToData(record: unknown): GameRecord {
  const { data } = GameData;
  if (areFieldsValid(record)) {
    const achievements = join(record.achievements, data.achievements);
    // Fields known only to the file survive, and for the others memory wins. The two lists are
    // joined: ['a', 'b'] in the file and ['b', 'c'] here give ['a', 'b', 'c'].
    GameData.data = { ...record, ...data, achievements, endings: join(endingsOf(record), endingsOf(data)) };
  }
  return GameData.data;
}

const join = (list: string[], others: string[]) => [...new Set([...list, ...others])];
const endingsOf = ({ endings }: GameRecord) => (Array.isArray(endings) ? endings : []);

function areFieldsValid(record: unknown): record is GameRecord {
  return Array.isArray((record as GameRecord | null | undefined)?.achievements);
}
