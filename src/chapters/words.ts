import type { AchievementId } from '../data/achievements';
import type { BgRecord, EntryRecord, ModelRecord, MusicRecord, Side } from '../data/records';
import type { labels } from '../data/labels';

// The form in which conversation modules are written. The compiler refuses a misspelt key, label, record, expression,
// condition or action, and a translation that lacks a line, an answer or a set of letters.

type Var = `${'G' | 'L'} ${string}`;
/** "G" reads a variable of the whole game, "L" one of this module; one that was never set reads 0. */
export type Test = `${Var} ${'<' | '<=' | '==' | '>' | '>=' | '!='} ${number}`;
export type Change = `${Var} ${'++' | '--'}` | `${Var} ${'+=' | '-=' | '='} ${number}`;
export type Anagram = {
  actionType: 'A';
  scrambled: string;
  solution: string;
  skin: string | null;
  skippable: boolean;
};
export type Express = { actionType: 'M'; modelVar: ModelRecord; modelAction: string };
export type Other =
  | { actionType: 'J'; entry: EntryRecord; nodes: number[] }
  | { actionType: 'V'; effectName: 'gray' | 'clear' }
  | { actionType: 'E'; mapName: string }
  | { actionType: 'S'; achievementName: AchievementId }
  | { actionType: 'PortalGame' };
export type Action = Change | Anagram | Express | Other;
export type Sound = `${'voice' | 'effect'}/${string}.ogg`;

type Shown = {
  text: string[];
  speaker?: keyof typeof labels;
  bckImage?: BgRecord;
  charImage?: [ModelRecord | null, Side][];
  music?: MusicRecord | null;
  voice?: Sound;
  actions?: Action[];
};
/** A line. Its links are tried in order; a number that no line has ends the module. */
export type Line = Shown &
  ({ npcLinks: (number | [to: number, ...when: Test[]])[]; pcLinks?: never } | { pcLinks: number[]; npcLinks?: never });
/** One of the heroine's answers; without an `npcLink` it ends the module. */
export type Answer = { text: string; npcLink: number | null; conditions?: Test[]; actions?: Action[] };
export type Story = {
  // What play needs although no line names it.
  bckList?: BgRecord[];
  charList?: (ModelRecord | null)[];
  audioList?: (Sound | MusicRecord | null)[];

  npc: Record<number, Line>;
  pc: Record<number, Answer>;
};

// Without this a misspelt key would compile.
type Strict<T, K> = { [N in keyof T]: { [P in Exclude<keyof T[N], K>]: never } };
export const conversation = <const S extends Story>(
  story: S & { npc: Strict<S['npc'], keyof Shown | 'npcLinks' | 'pcLinks'>; pc: Strict<S['pc'], keyof Answer> },
): S => story;

type Letters<N> = N extends { actions: readonly (infer A)[] }
  ? [Extract<A, Anagram>] extends [never]
    ? {}
    : { anagram: [scrambled: string, solution: string] }
  : {};
/** A speaker is named only where the label of the table does not fit. */
type Words<N> = N extends { text: readonly [] } ? {} : { text: string[]; speaker?: string };
type Owed<N> = {} extends Letters<N> ? ({} extends Words<N> ? never : string[] | Words<N>) : Letters<N> & Words<N>;
/** A module in another language: its lines and answers by number. An answer that is null is left out there. */
export type Translation<S extends Story> = {
  npc: { [N in keyof S['npc'] as [Owed<S['npc'][N]>] extends [never] ? never : N]: Owed<S['npc'][N]> };
  pc: { [N in keyof S['pc']]: string | null };
};
