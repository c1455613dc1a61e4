import type { BgTranRecord } from './transitions';

/** The languages beside English, as catalogues name them. */
export type Tongue = 'de' | 'ru' | 'pt' | 'it';
type InEveryLanguage = { en: string } & Record<Tongue, string>;

export interface BgRecord {
  ID: string;
  /** Drawn behind the portraits. */
  baseLayer: string;
  /** Drawn in front of them. */
  topLayer?: string;
  transition?: BgTranRecord;
  /** Nothing is said before it, so the sheet of the words doesn't cover it. */
  bare?: boolean;
  translated?: { baseLayer?: Partial<Record<Tongue, string>>; topLayer?: Partial<Record<Tongue, string>> };
}

/** A named expression of a portrait. */
export interface ModelChange<Name extends string = string> {
  staticImage?: string;
  /** Names of the changes that this one takes back. */
  undoes?: Name[];
}

export interface ModelRecord {
  ID: string;
  staticImage: string;
  xOffset?: number;
  scale?: number;
}

export interface MusicRecord {
  ID: string;
  filePath: string;
}

export interface EntryNode {
  text: InEveryLanguage;
  /** Index of the node whose place this one takes. */
  replaces?: number;
  /** Positions of the shown list that go before this one is added. */
  deletes?: number[];
}

export interface EntryRecord {
  ID: number;
  heading: InEveryLanguage;
  nodes: EntryNode[];
}

/** Where a portrait stands, or "ALL" to send everybody away. */
export type Side = 'ALL' | 'L' | 'LF' | 'R' | 'CB' | 'CF' | 'CT' | 'FL' | 'XF' | 'XFD';
