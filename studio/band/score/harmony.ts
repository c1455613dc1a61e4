/*
 * Judges a written score by rule and returns its findings as sentences, each saying where it
 * applies. marksOf writes the score out once and hands the notes, chords and sections to checks
 * that share no state, so their order decides just the order of the marks; formless writes the
 * score out again for each part it compares. Times are in eighths and pitches in semitones, so a
 * pitch modulo 12 can be held against a chord's tones. The checks expect chords and sections in
 * order of time, for they look up the last one that has begun.
 */
import { band } from './band';
import type { Chord } from './notation';
import { barLength, homeNote, type Score, type ScoreNote, writeOut } from './score';

/** What a teacher would mark in a piece, in words: clashes, clumsy bass, phrases without an end, notes out of reach. */
export function marksOf(score: Score): string[] {
  const { notes, chords, sections, length } = writeOut(score);
  const bar = barLength(score.meter);
  const pitched = notes.filter((note) => note.player !== 'drum');
  // Bars are counted from 1 within their part: with bars of six eighths, time 15 in a part that
  // starts at 0 lies in bar 3. The tiny addend keeps a rounding error from naming the bar before.
  const where = (time: number) => {
    const part = sections.findLastIndex((section) => section.start <= time + 1e-6);
    return `part ${part + 1}, bar ${Math.floor((time - sections[part]!.start) / bar + 1e-6) + 1}`;
  };
  return [
    ...outOfReach(pitched, where),
    ...clashes(pitched, chords, bar, length, where),
    ...parallels(pitched, chords, where),
    ...openEnds(score, chords, sections, bar),
    ...breathless(notes, sections, bar),
    ...formless(score),
  ];
}

type Where = (time: number) => string;

const outOfReach = (notes: ScoreNote[], where: Where) =>
  notes
    .filter(({ player, pitch }) => {
      const [low, high] = band[player].instrument.range;
      return pitch < low || pitch > high;
    })
    .map((note) => `${where(note.start)}: ${note.player} cannot reach ${nameOf(note.pitch)}`);

/** On strong beats a note belongs to the chord, or it leads on by a step. */
function clashes(notes: ScoreNote[], chords: Chord[], bar: number, length: number, where: Where): string[] {
  const written = notes.filter((note) => note.role !== 'chords' && !note.grace);
  const lines = [...new Set(written.map((note) => note.player))].map((player) =>
    written.filter((note) => note.player === player),
  );
  // Bars of 8 eighths are tested every 4, bars of 6 at their first beat alone.
  const strong = bar % 4 === 0 ? bar / 2 : bar;
  const marks: string[] = [];
  for (let time = 0; time < length; time += strong) {
    const chord = chordAt(chords, time);
    const sounding: ScoreNote[] = [];
    for (const line of lines) {
      line.forEach((note, i) => {
        // A note held over from an earlier beat still counts here; one that ends right on this
        // beat doesn't.
        if (note.start > time + 1e-6 || note.start + note.length <= time + 1e-6) return;
        sounding.push(note);
        if (chord.tones.includes(note.pitch % 12) || chord.bass === note.pitch % 12) return;
        // A foreign note is forgiven if the same player's next one lies within two semitones and
        // follows after less than an eighth of rest, as F going to E over a C chord.
        const next = line.slice(i + 1).find((other) => other.start >= note.start + note.length - 1e-6);
        const resolves = next && Math.abs(next.pitch - note.pitch) <= 2 && next.start - note.start - note.length < 1;
        if (!resolves)
          marks.push(`${where(time)}: ${note.player}'s ${nameOf(note.pitch)} clashes with ${chord.name} and stays`);
      });
    }
    // Asking for the lower note first takes each pair once. Distances of 1, 13 or 25 semitones
    // rub, unless the chord itself holds both notes, as Cmaj7 does B and C.
    for (const a of sounding)
      for (const b of sounding)
        if (a.pitch < b.pitch && (b.pitch - a.pitch) % 12 === 1 && !(isIn(chord, a) && isIn(chord, b)))
          marks.push(
            `${where(time)}: ${nameOf(a.pitch)} of ${a.player} rubs against ${nameOf(b.pitch)} of ${b.player}`,
          );
  }
  return marks;
}

const isIn = (chord: Chord, note: ScoreNote) => chord.tones.includes(note.pitch % 12);
const chordAt = (chords: Chord[], time: number) => chords.findLast((chord) => chord.start <= time + 1e-6)!;

/** Tune and bass do not run side by side in fifths or octaves from one chord to the next. */
function parallels(notes: ScoreNote[], chords: Chord[], where: Where): string[] {
  const marks: string[] = [];
  // For each chord, the tune's note and the lowest other note that sound as it begins.
  const outer = chords.map((chord) => {
    const sounding = notes.filter(
      (n) => !n.grace && n.start <= chord.start + 1e-6 && n.start + n.length > chord.start + 1e-6,
    );
    const tune = sounding.find((note) => note.role === 'tune');
    const low = sounding.filter((note) => note !== tune).toSorted((a, b) => a.pitch - b.pitch)[0];
    return { tune, low, start: chord.start };
  });
  outer.forEach(({ tune, low, start }, i) => {
    const before = outer[i - 1];
    if (!tune || !low || !before?.tune || !before.low || tune.section !== before.tune.section) return;
    // The second modulo brings a tune below its bass into 0 to 11 as well: -5 becomes 7. G over C
    // (67 - 48 = 19) and then A over D (69 - 50 = 19) both give 7, and as both voices rise, that
    // is a parallel fifth.
    const [then, now] = [before.tune.pitch - before.low.pitch, tune.pitch - low.pitch].map((x) => ((x % 12) + 12) % 12);
    const moves = [tune.pitch - before.tune.pitch, low.pitch - before.low.pitch] as const;
    if (then === now && (now === 0 || now === 7) && moves[0] * moves[1] > 0)
      marks.push(`${where(start)}: tune and bass move in parallel ${now ? 'fifths' : 'octaves'}`);
  });
  return marks;
}

/** A part ends at home or on a chord that leads there; the last one leads back to the beginning. */
function openEnds(score: Score, chords: Chord[], sections: { start: number; length: number }[], bar: number): string[] {
  const home = homeNote(score);
  const closes = [0, 1, 3, 4, 5, 7, 9, 10].map((step) => (home + step) % 12);
  // Counted from the root of the first chord: a piece that opens on A minor (9) may end on a chord
  // on A, A sharp, E or G.
  const leads = [0, 1, 7, 10].map((step) => (chords[0]!.tones[0]! + step) % 12);
  return sections.flatMap(({ start, length }, i) => {
    // Just before the end, or the next part's first chord would be found.
    const last = chordAt(chords, start + length - 0.01);
    const marks = [];
    if (!(i === sections.length - 1 ? leads : closes).includes(last.tones[0]!))
      marks.push(`part ${i + 1} ends on ${last.name}, away from home`);
    if ((length / bar) % 4 && length / bar > 2) marks.push(`part ${i + 1} has ${length / bar} bars`);
    return marks;
  });
}

/** Somewhere in each four bars a tune that is sung, blown or bowed rests or dwells. */
function breathless(notes: ScoreNote[], sections: { start: number; length: number }[], bar: number): string[] {
  return sections.flatMap(({ start, length }, i) => {
    const tune = notes.filter(
      (note) => note.section === i && note.role === 'tune' && band[note.player].instrument.slurs,
    );
    if (!tune.length) return [];
    const marks: string[] = [];
    for (let phrase = start; phrase < start + length; phrase += bar * 4) {
      // Only the last two bars of each four are searched. With bars of six eighths, more than 11.4
      // eighths of notes with none of 2.4 or longer and no fresh start earn a mark.
      const own = tune.filter((note) => note.start >= phrase + bar * 2 && note.start < phrase + bar * 4);
      const sung = own.reduce((sum, note) => sum + note.length, 0);
      if (own.length && sung > bar * 1.9 && !own.some((note) => note.length >= bar * 0.4 || note.fresh))
        marks.push(`part ${i + 1}: the tune never breathes near bar ${(phrase - start) / bar + 4}`);
    }
    return marks;
  });
}

/** A theme from the first half comes back in the second, and something else, softer, stands between. */
function formless(score: Score): string[] {
  const order = ['pp', 'p', 'mp', 'mf', 'f', 'ff'];
  const tunes = score.form.map((_, i) => shapeOf(score, i));
  const loud = score.form.map((section) => order.indexOf(section.loud.split(' ')[0]!));
  const half = score.form.length / 2;
  const marks = [];
  // An empty shape is no theme. Of nine parts, the first five count as the first half.
  if (!tunes.some((tune, i) => tune && i < half && tunes.lastIndexOf(tune) >= half))
    marks.push('the theme does not come back');
  if (new Set(tunes.filter(Boolean)).size < 2) marks.push('there is no middle part');
  // With fewer than three parts nothing stands between, the minimum is Infinity, and the mark is
  // made.
  if (Math.min(...loud.slice(1, -1)) >= Math.max(...loud)) marks.push('it is equally loud all through');
  return marks;
}

/** How a part's tune moves from bar to bar at first, so that it is known again when it is adorned or an octave lower. */
function shapeOf(score: Score, section: number): string {
  const { notes, sections } = writeOut(score);
  const tune = notes.filter((note) => note.section === section && note.role === 'tune' && !note.grace);
  const bar = barLength(score.meter);
  // Pitches at the first four bar lines, less the first of them: G, d, A, G gives "0 7 2 0" in any
  // octave. A rest at one of them, or a part that is too short, leaves the shape empty.
  const beats = [0, 1, 2, 3].map((i) => {
    const time = sections[section]!.start + i * bar;
    return tune.find((note) => note.start <= time && note.start + note.length > time)?.pitch;
  });
  return beats.includes(undefined) ? '' : beats.map((pitch) => pitch! - beats[0]!).join(' ');
}

/**
 * Middle C, 60, is C4; black keys are named as sharps, so an A flat of 56 reads G#3.
 */
const nameOf = (pitch: number) =>
  `${['C', 'C#', 'D', 'D#', 'E', 'F', 'F#', 'G', 'G#', 'A', 'A#', 'B'][pitch % 12]}${Math.floor(pitch / 12) - 1}`;
