import type { AchievementId } from '../data/achievements';
import type { explorationMaps } from '../data/exploration_maps';
import type { EntryRecord, ModelRecord } from '../data/records';
import type { Anagram, Express, Other } from './words';

// The few words of a module's script beside variables: what lines and answers can make happen.

/** Demon speech to put in order. Skins: "skin-red" (also null) and "skin-blue". */
export const anagram = (
  scrambled: string,
  solution: string,
  skin: string | null = null,
  skippable = true,
): Anagram => ({ actionType: 'A', scrambled, solution, skin, skippable });
export const explore = (mapName: keyof typeof explorationMaps): Other => ({ actionType: 'E', mapName });
export const reveal = (entry: EntryRecord, ...nodes: number[]): Other => ({ actionType: 'J', entry, nodes });
export const achieve = (achievementName: AchievementId): Other => ({ actionType: 'S', achievementName });
export const effect = (effectName: 'gray' | 'clear'): Other => ({ actionType: 'V', effectName });
export const portalGame: Other = { actionType: 'PortalGame' };
export const express = <M extends ModelRecord>(
  modelVar: M,
  modelAction: Exclude<keyof M, keyof ModelRecord> & string,
): Express => ({ actionType: 'M', modelVar, modelAction });
