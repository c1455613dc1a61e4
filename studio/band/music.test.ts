/*
 * Checks the finished pieces and the rules by which a score becomes sound. The pieces named in the
 * track list are loaded first, and each must satisfy the marker and last a sensible time. The
 * other tests write tiny scores of their own, mostly at 120 in 4/4, where a bar is nominally two
 * seconds. They look either at the timed notes that perform returns for each player or at the
 * samples made from them. Timing bends a little in performance, so such checks use margins rather
 * than exact times.
 */
import { basename } from 'node:path';
import { describe, expect, test } from 'vitest';
import { tracks } from './orders';
import { band, type PlayerName } from './score/band';
import { marksOf } from './score/harmony';
import { readNotes } from './score/notation';
import { perform } from './score/performance';
import { record, stepBack } from './score/play';
import type { Score } from './score/score';
import { hertz, RATE, seconds } from './sound/filters';

/**
 * The await stands at the top level because test.each needs the whole list while the tests are
 * being collected; inside a hook it would come too late.
 */
const pieces = await Promise.all(
  tracks.map(async ({ recipe }) => {
    // Only the bare name varies: a recipe ending in arcadia.ts gives ./music/arcadia.ts. Vite
    // resolves such an import only if the folder and the extension are written out. The cast
    // checks nothing, so each module must really export score.
    const piece = (await import(`./music/${basename(recipe, '.ts')}.ts`)) as { score: Score };
    return piece.score;
  }),
);

describe('every track is a piece', () => {
  test.each(pieces.map((score) => [score.title, score] as const))('%s keeps the rules of the craft', (_, score) => {
    expect(marksOf(score)).toEqual([]);
    const { length } = perform(score);
    // Both bounds are exclusive and in seconds, so a piece runs between 1:10 and 3:30.
    expect(length).toBeGreaterThan(70);
    expect(length).toBeLessThan(210);
  });

  test('no two have the same tempo, key and players', () => {
    const faces = pieces.map((score) => {
      const players = new Set(score.form.flatMap((section) => Object.keys(section)));
      // Sorted, so that the order in which sections name things cannot make two like pieces look
      // different.
      return [score.tempo, score.key, ...[...players].toSorted()].join(' ');
    });
    expect(new Set(faces).size).toBe(pieces.length);
  });
});

test('a piece ends in time, and its last note rings on softly over its beginning', () => {
  const score: Score = {
    title: 'Round',
    key: 'C',
    meter: '4/4',
    tempo: 120,
    room: 'hall',
    form: [{ loud: 'f', chords: 'C | C', clarinet: 'z8 | z4 c4' }],
  };
  // The only note begins around the third second of four, so whatever sounds in the first half is
  // its tail, wrapped round from the end.
  const [left] = record(score);
  const { length } = perform(score);
  // Every sample in the window becomes an argument of Math.max, so keep the windows short.
  const loudest = (from: number, to: number) => Math.max(...left.subarray(seconds(from), seconds(to)).map(Math.abs));
  // The tail must not lengthen the recording, or the piece would not loop in time.
  expect(left.length).toBe(seconds(length));
  expect(loudest(0.05, 0.5)).toBeGreaterThan(loudest(length - 0.5, length) * 0.005);
  expect(loudest(0.05, 0.5)).toBeLessThan(loudest(length - 0.5, length) * 0.15);
  expect(loudest(length / 2 - 0.3, length / 2)).toBeLessThan(loudest(0.05, 0.5) * 0.1);
});

test('where a phrase ends the tune breathes and the others carry on', () => {
  const score: Score = {
    title: 'Breath',
    key: 'C',
    meter: '4/4',
    tempo: 120,
    room: 'hall',
    form: [
      {
        loud: 'f',
        chords: 'C | F | G | C | C',
        clarinet: 'g8 | a8 | b8 | g8 | e8',
        cello: 'c8 | c8 | d8 | e8 | c8',
        lute: 'C2 E2 G2 c2 | C8 | D8 | C2 E2 G2 D2 | C8',
      },
    ],
  };
  const { parts } = perform(score);
  const silenceAfter = (player: PlayerName, index: number) => {
    // The index must not be that of the last note, since the silence is measured up to the next
    // one.
    const [note, next] = parts.get(player)!.slice(index, index + 2);
    return next!.at - note!.at - note!.length;
  };
  expect(silenceAfter('clarinet', 3)).toBeGreaterThan(0.1);
  expect(silenceAfter('cello', 3)).toBeLessThan(0.05);
  // What is plucked rings until the harmony changes, but not against the note beside it.
  const [first, , third, , change] = parts.get('lute')!;
  expect(first!.at + first!.length).toBeGreaterThan(change!.at - 0.05);
  expect(third!.at + third!.length).toBeGreaterThan(change!.at - 0.05);
  // The seventh note is the C of bar four and the tenth is the D a step above it, so the C must
  // fade as the D enters, though the chord stays the same.
  const [low, , , step] = parts.get('lute')!.slice(6);
  expect(low!.at + low!.length).toBeLessThan(step!.at + 0.15);
});

test('the tune breathes where it rests, one bar sooner or later than after four', () => {
  const silences = (clarinet: string) => {
    // Eight bars of one chord, so only the tune can tell where the phrase ends.
    const form: Score['form'] = [{ loud: 'f', chords: Array(8).fill('C').join(' | '), clarinet }];
    const notes = perform({ title: 'Rest', key: 'C', meter: '4/4', tempo: 120, room: 'hall', form }).parts.get(
      'clarinet',
    )!;
    const silence = notes.slice(1).map((note, i) => note.at - notes[i]!.at - notes[i]!.length);
    return silence.indexOf(Math.max(...silence));
  };
  const run = 'c2 d2 e2 f2';
  // Silence i lies after note i. Two runs are notes 0 to 7, so g8 is note 8; with four runs before
  // it, it is note 16.
  expect(silences(`${run} | ${run} | g8 | ${run} | ${run} | ${run} | ${run} | c8`)).toBe(8);
  expect(silences(`${run} | ${run} | ${run} | ${run} | g8 | ${run} | ${run} | c8`)).toBe(16);
});

test('a phrase lingers on its highest note', () => {
  const timesOf = (clarinet: string) => {
    const form: Score['form'] = [{ loud: 'f', chords: 'C | C | C | C', clarinet }];
    const piece: Score = { title: 'Linger', key: 'C', meter: '4/4', tempo: 120, room: 'hall', form };
    const notes = perform(piece).parts.get('clarinet')!;
    return notes.slice(1).map(({ at }, i) => at - notes[i]!.at);
  };
  const [early, late] = [timesOf('c4 a4 | e4 d4 | e4 f4 | d4 c4'), timesOf('c4 d4 | e4 d4 | e4 a4 | d4 c4')];
  // Position 1 holds the high A in the first tune and a D in the second; position 5 is the
  // reverse. Comparing the same place in both cancels whatever the bar itself does to the timing.
  expect(early[1]! / late[1]!).toBeGreaterThan(1.05);
  expect(late[5]! / early[5]!).toBeGreaterThan(1.05);
});

test('who answers while the tune rests is as loud as the tune, and the tone of slurred notes never stops', () => {
  const piece = (clarinet: string): Score => ({
    title: 'Answer',
    key: 'C',
    meter: '4/4',
    tempo: 120,
    room: 'hall',
    bow: 32,
    form: [{ loud: 'f', chords: 'C | C | C | C', clarinet, viola: 'z8 | e2 d2 e2 z2 | z8 | z8', tune: 'clarinet' }],
  });
  // Note 1 is the middle of the viola's three, all in bar two, where the clarinet either rests or
  // holds its c8.
  const answer = (clarinet: string) => perform(piece(clarinet)).parts.get('viola')![1]!.loud;
  expect(answer('c8 | z8 | c8 | c8') / answer('c8 | c8 | c8 | c8')).toBeGreaterThan(1.3);

  const notes = perform(piece('c4 d4 | e4 f4 | e4 d4 | c8')).parts.get('clarinet')!;
  const sound = new Float32Array(seconds(10));
  band.clarinet.instrument.play(notes, sound);
  const energyAt = (time: number) =>
    sound.subarray(seconds(time - 0.025), seconds(time + 0.025)).reduce((sum, x) => sum + x * x, 0);
  // A note with from is slurred to the one before, so that one must exist. The 50 ms around its
  // onset must keep over 55 percent of the energy found halfway through the previous note.
  for (const [i, { at, from }] of notes.entries())
    if (from) expect(energyAt(at) / energyAt((at + notes[i - 1]!.at) / 2)).toBeGreaterThan(0.55);
});

test('where a phone would bury the tune, the others step back as long as the phrase lasts', () => {
  const held = (loud: number) =>
    Float32Array.from({ length: seconds(8) }, (_, i) => loud * Math.sin((2 * Math.PI * hertz(72) * i) / RATE));
  const harpIn = (clarinet: number, from: number, until: number) => {
    const harp = held(0.1);
    // The harp's samples are changed in place, which is why the same array is read afterwards.
    // Divided by its starting level of 0.1, the peak is the gain it was given.
    stepBack(
      new Map([
        ['clarinet', held(clarinet)],
        ['harp', harp],
      ]),
      [{ player: 'clarinet', from: 0, until: 4 }],
    );
    return Math.max(...harp.subarray(seconds(from), seconds(until))) / 0.1;
  };
  // Equally loud, the harp drops to about 0.71, some 3 dB, and is back at full level a second
  // after the phrase ends at 4. Against a clarinet three times as loud it isn't touched.
  expect(harpIn(0.1, 1, 3)).toBeCloseTo(0.71, 1);
  expect(harpIn(0.1, 5, 7)).toBeCloseTo(1, 2);
  expect(harpIn(0.3, 1, 3)).toBeCloseTo(1, 2);
});

test('notes that sound together can be tied over', () => {
  // A tie belongs to a single note of the chord: in the last one C is tied and lasts 3 + 8 = 11,
  // while E stops after 3.
  const { notes } = readNotes('z4 [C-E-]4 | [CE]2 [DF]3 [C-E]3 | C8', 8);
  expect(notes.map(({ start, length }) => [start, length])).toEqual([
    [4, 6],
    [4, 6],
    [10, 3],
    [10, 3],
    [13, 11],
    [13, 3],
  ]);
});

test('a stroke of the bow ends in time, also in a part that begins late and under a note that is held over', () => {
  const line = 'c2 d2 e2 f2 | g2 a2 b4- | b2 a2 g2 f2 | e2 d2 c4';
  const part = { loud: 'f', chords: 'C | C | C | C', cello: line } as const;
  const strokes = (score: Partial<Score>) => {
    // The harp's bar alone makes the cello enter in bar two, so strokes must be counted from
    // there. The last section's own bow of 4 outranks the score's, so its half comes out the same
    // in both calls.
    const form: Score['form'] = [{ loud: 'f', chords: 'C', harp: '~ 0' }, part, { ...part, bow: 4 }];
    const piece: Score = { title: 'Bow', key: 'C', meter: '4/4', tempo: 120, room: 'hall', form, ...score };
    return perform(piece)
      .parts.get('cello')!
      .map(({ from }) => (from ? '-' : '|'))
      .join('');
  };
  const inHalfBars = '|-|-|-|||-|-|';
  // Without a bow setting a stroke lasts two bars. The B tied into the third bar stays in the old
  // stroke, so the new one begins on the A after it: seven notes, then six.
  expect(strokes({})).toBe(`|------|-----${inHalfBars}`);
  expect(strokes({ bow: 8 })).toBe(`|---|--|--|--${inHalfBars}`);
});

test('the teacher marks what is wrong', () => {
  const score: Score = {
    title: 'Wrong',
    key: 'C',
    meter: '4/4',
    tempo: 100,
    room: 'hall',
    form: [
      { loud: 'f', chords: 'C | Dm | C | G', clarinet: 'c8 | d8 | f4 a4 | g8', cello: 'c8 | d8 | e8 | g8' },
      { loud: 'f', chords: 'C | F', clarinet: 'G,,8 | f8' },
    ],
  };
  // The order counts as well as the wording. The octaves come from c8 to d8 in both parts, and the
  // last mark from both sections being f.
  expect(marksOf(score)).toEqual([
    'part 2, bar 1: clarinet cannot reach G2',
    "part 1, bar 3: clarinet's F5 clashes with C and stays",
    'part 1, bar 3: E4 of cello rubs against F5 of clarinet',
    'part 1, bar 2: tune and bass move in parallel octaves',
    'part 2 ends on F, away from home',
    'the theme does not come back',
    'there is no middle part',
    'it is equally loud all through',
  ]);
});
