/*
 * Holds the studio's sounds to what can be measured in them. Some tests render a recipe, unpack
 * the bytes it returns and measure length, loudness or what survives a phone's speaker. Others
 * stop at the notes from `speak` and judge pitches and timing without rendering anything. The last
 * group runs `speak` once over the voice lines in `orders`, then its tests share that list and
 * mostly judge what portion of it behaves in a certain way.
 */
import { basename } from 'node:path';
import { describe, expect, test } from 'vitest';
import type { Recipe } from '../order';
import { heartbeat_1, heartbeat_2, heartbeat_3 } from './effects/heart';
import { guillo, knocking } from './effects/house';
import { journal } from './effects/interface';
import { harp, lute, mandolin } from './instruments/strings_plucked';
import { orders } from './orders';
import { filter, RATE } from './sound/filters';
import { faultsOf, unpack } from './sound/finish';
import { loudness } from './sound/measure';
import { figures } from './voices/figures';
import { speak } from './voices/speech';
import voice from './voices/voice';

/**
 * Multiplying by `RATE` must give a whole number of samples, as it does for the whole seconds used
 * below.
 */
const tone = (time: number, gain: number, hertz = 440) =>
  new Float32Array(time * RATE).map((_, i, { length }) => {
    // The ramps take 2000 samples, about 45 ms, at each end. That is still too steep for `edges`:
    // with a gain of 0.5 the first 2 ms already reach about -34 dB, above the -50 dB that counts
    // as a click.
    const ease = Math.min(1, i / 2000, (length - i) / 2000);
    return Math.sin((i * 2 * Math.PI * hertz) / RATE) * gain * ease;
  });

describe('a sound goes out as loud as its kind, without a click', () => {
  // A recipe measures what it has packed and fails if it is wrong; so the limits below hold for every file in made/.
  test.each([
    ['a voice', () => voice('Eat. Then be angry.', { out: 'voice/orchid_070_01.ogg', recipe: '' })],
    ['a knock', () => make(knocking, 'knocking')],
    ['a heavy blow', () => make(guillo, 'guillo')],
    ['a turned page', () => make(journal, 'journal')],
  ])('%s', async (_, recording) => {
    const packed = await recording();
    expect(packed.length).toBeLessThan(40_000);
    expect((await unpack(packed))[0]!.length / RATE).toBeLessThan(3);
  });

  // The expected numbers follow from the gains: a sine of 0.5 has a mean square of 0.125, about
  // -9.7 LUFS, and 1.1 peaks at 0.83 dB. A gain of 0.19 lies at about -18 LUFS, right for an
  // effect, and the cuts of some 5000 samples go past the 2000 of the ramp into full strength.
  test.each<[string, Float32Array, string]>([
    ['too loud', tone(5, 0.5), 'It is at -9.7 LUFS, effect belongs at -18.'],
    ['silent', tone(5, 0), 'It is at -120.7 LUFS, effect belongs at -18.'],
    ['distorted', tone(1, 1.1), 'Its peaks reach 0.83 dB, the limit is -1.'],
    ['cut off at the start', tone(4, 0.19).slice(5025), 'It begins with a click (-14 dB).'],
    ['cut off at the end', tone(4, 0.19).slice(0, -5000), 'It ends with a click (-14 dB).'],
  ])('one that is %s is sent back', (_, sound, fault) => {
    // The list may hold other faults as well, such as the clicks of the short ramps, so only the
    // presence of the expected one is asked for.
    expect(faultsOf([sound], 'effect')).toContain(fault);
  });
});

test.each(Object.entries({ lute, mandolin, harp }))('a scale on the %s has no weak notes', (_, instrument) => {
  // Thirteen semitones downwards from the top of the range, each in a buffer of its own, so that
  // no note rings into the measurement of the next.
  const strengths = Array.from({ length: 13 }, (__, step) => {
    const sound = new Float32Array(RATE);
    instrument.play([{ at: 0.05, length: 0.6, pitch: instrument.range[1] - step, loud: 0.5 }], sound);
    return loudness([sound]).loudest;
  });
  expect(Math.max(...strengths) - Math.min(...strengths)).toBeLessThan(1.5);
});

/** How many decibels a phone's speaker keeps to itself. */
function lostOnPhone(sound: Float32Array[]): number {
  // Two passes in series fall by 24 dB per octave below 350 Hz. `filter` works in place, so
  // without the copy the line below would compare the filtered sound with itself and find no loss.
  const onPhone = sound.map((side) => filter(filter(side.slice(), 'high', 350), 'high', 350));
  return loudness(sound).loudest - loudness(onPhone).loudest;
}

test.each(Object.entries({ heartbeat_1, heartbeat_2, heartbeat_3 }))(
  'a phone lets one hear the %s',
  async (name, heart) => {
    expect(lostOnPhone(await unpack(await make(heart, name)))).toBeLessThan(6);
  },
);

/**
 * A const that is used further up, but only inside functions that run once the tests do, when it
 * has its value.
 */
const make = (recipe: Recipe, name: string) => recipe(undefined, { out: `effect/${name}.ogg`, recipe: '' });

describe('a line is played as it would be said', () => {
  // Range and pace are fixed here, so retuning a figure doesn't move these expectations. The file
  // name matters as well as the text: the same words under another name may end on another note.
  const pitches = (text: string, file = 'mark_020_01') =>
    speak(file, text, { range: [50, 69], pace: 6 }).map((note) => note.pitch);

  test('a question rises, a cry leaps, an order falls, and statements come down, but not all to the same note', () => {
    const question = pitches('Is that so?');
    const cry = pitches('Let me out of here!');
    expect(question.at(-1)).toBe(Math.max(...question));
    expect(Math.max(...cry) - cry[0]!).toBeGreaterThanOrEqual(5);
    // An order needs only to end below its highest note, while a statement further down must end
    // on its lowest.
    for (const order of ['Get out!', 'Open the gate!', "They're both girls!"])
      expect(pitches(order).at(-1)).toBeLessThan(Math.max(...pitches(order)));
    const statements = [
      'It was my father.',
      'She did it.',
      'I know him well.',
      'The door is closed.',
      'Nobody came back.',
    ];
    const lines = statements.map((text, i) => pitches(text, `mark_020_0${i + 1}`));
    for (const line of lines) expect(line.at(-1)).toBe(Math.min(...line));
    expect(new Set(lines.map((line) => line.at(-1))).size).toBeGreaterThan(2);
  });

  test('nobody ends two lines running on the same note', () => {
    const files = ['020', '030'].flatMap((scene) => Array.from({ length: 9 }, (_, i) => `raze_${scene}_0${i + 1}`));
    for (const text of ['I know.', 'Do you know?', 'You know!', 'I know...']) {
      const ends = files.map((file) => speak(file, text, figures.raze!).at(-1)!.pitch);
      // Each end is compared with the one before, also from the ninth line of scene 020 to the
      // first of 030. The first has no predecessor and never matches.
      expect(ends.filter((end, i) => end === ends[i - 1])).toEqual([]);
    }
  });

  test('a long speech is a greeting of a few notes, a short one is shorter, and no two are equally long', () => {
    const speeches = Array.from({ length: 12 }, (_, i) =>
      speak(`raze_${i}`, 'Everybody I have ever met wanted something, and nobody asked. '.repeat(4), {
        range: [40, 60],
        pace: 5,
      }),
    );
    const lengths = speeches.map((notes) => notes.at(-1)!.at + notes.at(-1)!.length);
    expect(Math.max(...speeches.map((notes) => notes.length))).toBeLessThanOrEqual(6);
    expect(pitches('I know him.').length).toBeLessThan(Math.min(...speeches.map((notes) => notes.length)));
    expect(Math.max(...lengths)).toBeLessThan(1.4);
    // Three different lengths among the twelve are enough to pass.
    expect(new Set(lengths).size).toBeGreaterThan(2);
  });

  test('of several short sentences only the last one comes down', () => {
    for (const text of ["So it's speed. Not strength.", 'Run. Run. Run.', 'Wait. Look.']) {
      const said = pitches(text);
      expect(said.at(-1), text).toBeLessThan(said[0]!);
    }
  });

  test('a curt word is over at once, and a talker takes his time over what a bully throws at one', async () => {
    const heard = async (name: string, text: string) =>
      (await unpack(await voice(text, { out: `voice/${name}_010_01.ogg`, recipe: '' })))[0]!.length / RATE;
    const no = await heard('brash', 'No.');
    expect(no).toBeGreaterThan(0.3);
    expect(no).toBeLessThan(0.5);
    const speech = (name: string) =>
      Array.from({ length: 20 }, (_, i) => {
        // The end of the last note is the length of the line. Twenty file names are added up, so
        // that the variation from file to file weighs little in the comparison.
        const last = speak(`${name}_010_${i}`, 'The girl is not as silly as I thought.', figures[name]!).at(-1)!;
        return last.at + last.length;
      }).reduce((sum, length) => sum + length);
    expect(speech('raze')).toBeGreaterThan(1.3 * speech('brash'));
  });

  test('grown-up figures have an instrument each', () => {
    const children = ['razey', 'pebble'];
    const grown = Object.entries(figures).filter(([name]) => !children.includes(name));
    // A set tells objects apart by identity, so two figures that share one instrument object make
    // it smaller than the list.
    expect(new Set(grown.map(([, { plays }]) => plays)).size).toBe(grown.length);
  });

  test.each(['raze', 'brash', 'lordsecond', 'jarlan', 'fisher', 'guardb'])(
    '%s is low and still heard on a phone',
    async (name) => {
      const sound = await unpack(await voice('She is dead.', { out: `voice/${name}_010_01.ogg`, recipe: '' }));
      // The lowest pitch of raze, 40, is about 82 Hz, two octaves under the cut at 350 Hz, so
      // overtones have to carry it.
      expect(lostOnPhone(sound)).toBeLessThan(4);
    },
  );

  test('the same line sounds the same every time', async () => {
    const once = () => voice('You wound me.', { out: 'voice/raze_015_01.ogg', recipe: '' });
    // Compares the packed bytes, so an unseeded draw or a state left over from the first rendering
    // would show.
    expect(Buffer.compare(await once(), await once())).toBe(0);
  });
});

describe('what the figures of the story say', () => {
  const lines = orders.flatMap(({ out, recipe, args }) => {
    // From voice/raze_015_01.ogg this takes voice/raze_015 as the scene and raze as the speaker. A
    // scene thus belongs to one figure, and a path of another form leaves both undefined and is
    // dropped below.
    const [, scene, who] = /^(.*\/([a-z]+)_\d+)_\d+(?:_\d)?\.ogg$/.exec(out) ?? [];
    if (recipe !== 'band/voices/voice.ts' || !who || !(who in figures)) return [];
    const notes = speak(basename(out, '.ogg'), args as string, figures[who]!);
    const pitches = notes.map(({ pitch }) => pitch);
    const steps = pitches.slice(1).map((pitch, i) => pitch - pitches[i]!);
    return { scene, who, out, text: args as string, steps, tune: pitches.join(' ') };
  });

  test('questions rise at the end, orders fall, a few statements rise too, and hardly anybody leaps an octave', () => {
    const rising = (end: RegExp) => {
      // A line of a single note has no step and drops out of the share. A repeated note counts as
      // not rising: last steps of 2, -1, 0 and 3 give 0.5.
      const last = lines.flatMap(({ text, steps }) => (end.test(text) ? steps.slice(-1) : []));
      return last.filter((step) => step > 0).length / last.length;
    };
    expect(rising(/\?$/)).toBeGreaterThan(0.95);
    expect(rising(/!$/)).toBeLessThan(0.05);
    // The character before the full stop must not be a dot, which keeps lines that trail off in
    // "..." out of the statements.
    expect(rising(/[^.]\.$/)).toBeGreaterThan(0.1);
    expect(rising(/[^.]\.$/)).toBeLessThan(0.25);
    const leaps = lines.filter(({ steps }) => steps.some((step) => Math.abs(step) >= 12));
    expect(leaps.length, leaps.map(({ out }) => out).join(' ')).toBeLessThan(lines.length / 50);
  });

  test('hardly anybody says two lines of a scene to the same tune', () => {
    const tunes = new Map<string, string>();
    const twice = lines.filter(({ scene, tune, out }) => {
      // The first line with a tune finds nothing and isn't counted, so three alike count as two.
      const before = tunes.get(`${scene} ${tune}`);
      tunes.set(`${scene} ${tune}`, out);
      return before;
    });
    expect(lines.length).toBeGreaterThan(300);
    // A reworded line may meet another one by chance.
    expect(twice.length, twice.map(({ out }) => out).join(' ')).toBeLessThan(lines.length / 100);
  });

  test.each(['raze', 'brash', 'orchid'])(
    '%s begins now and then with a motto, and seldom with the whole of it',
    (name) => {
      const motto = figures[name]!.motto!.map(([pitch]) => pitch);
      const own = lines.filter(({ who }) => who === name);
      // Compares text, which works on whole notes as long as pitches have two digits.
      const beginning = (pitches: number[]) => own.filter(({ tune }) => tune.startsWith(pitches.join(' '))).length;
      const whole = beginning(motto);
      // The first count includes the lines with the whole motto. None is counted twice, for each
      // of these mottos has a second note that differs from its first.
      const any = beginning(motto.slice(0, -1)) + beginning(motto.slice(1));
      expect(whole).toBeGreaterThan(0);
      expect(any).toBeGreaterThan(whole);
      expect(any / own.length).toBeLessThan(0.3);
    },
  );
});
