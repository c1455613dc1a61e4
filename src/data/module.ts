/*
 * Describes a conversation as a graph whose nodes refer to each other by number, with NPC and PC
 * nodes numbered in separate records of a Module. Both records start empty and are filled from
 * outside, and a lookup gives undefined for a number that has no node.
 */
import type { Anagram, Express, Other, Sound } from '../chapters/words';
import type { BgRecord, ModelRecord, MusicRecord, Side } from './records';

// A conversation as the engine plays it, in one language.

export interface ConvoCondition {
  varType: 'G' | 'L';
  varName: string;
  /**
   * An operator that `holds` in src/data/variables.ts doesn't know makes the condition false.
   */
  op: string;
  value: number;
}

export interface VarChange {
  actionType: 'G' | 'L';
  varName: string;
  op: string;
  /**
   * `changed` takes a missing value as 0: "=" then sets 0 and "+=" changes nothing.
   */
  value?: number;
}

export type ConvoAction = VarChange | Anagram | Express | Other;

export interface NodeLink {
  numRef: number;
  conditions?: ConvoCondition[];
}

export interface NpcNode {
  /** The lines, and a closing number that nobody reads. */
  text: [...lines: string[], end: number];
  speaker?: string;
  npcLinks?: NodeLink[];
  pcLinks?: number[];
  bckImage?: BgRecord;
  charImage?: [ModelRecord | null, Side][];
  /**
   * For Audio.playMusic, undefined lets the music go on and null fades it out.
   */
  music?: MusicRecord | null;
  voice?: Sound;
  actions?: ConvoAction[];
}

export interface PcNode {
  text: string;
  npcLink: number | null;
  conditions?: ConvoCondition[];
  actions?: ConvoAction[];
}

export class Module {
  npc: Record<number, NpcNode | undefined> = {};
  pc: Record<number, PcNode | undefined> = {};

  constructor(
    public bckList: BgRecord[] = [],
    public charList: (ModelRecord | null)[] = [],
    public audioList: (Sound | MusicRecord | null)[] = [],
  ) {}

  getNpcNode = (num: number): NpcNode | undefined => this.npc[num];
  getPcNode = (num: number): PcNode | undefined => this.pc[num];
}
