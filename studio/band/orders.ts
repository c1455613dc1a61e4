import { existsSync } from 'node:fs';
import { basename, join } from 'node:path';
import { Music } from '../../src/data/music';
import type { Order } from '../order';

/** Each track is made by the piece that has its name. */
export const tracks: Order[] = Object.values(Music)
  .filter((record) => record !== null)
  .map(({ filePath }) => ({ out: filePath, recipe: `band/music/${basename(filePath, '.ogg')}.ts` }))
  .filter(({ recipe }) => existsSync(join(import.meta.dirname, '..', recipe)));

export const orders: Order[] = [...tracks];
