/*
 * Paints the words that the barrier writes, once with no tongue given and once each for de, ru, pt
 * and it. The text is taken from the registered chapter, broken into lines at its spaces and into
 * letters, scaled to fit a fixed width and handed to speaking. All of it runs while the module
 * loads, so a chapter text that loses its marked passage stops the import.
 */
import { c1_050 } from '../../../../src/chapters/c1/c1_050';
import de from '../../../../src/chapters/c1/c1_050.de';
import it from '../../../../src/chapters/c1/c1_050.it';
import pt from '../../../../src/chapters/c1/c1_050.pt';
import ru from '../../../../src/chapters/c1/c1_050.ru';
import { register, type Wording } from '../../../../src/chapters/registration';
import type { Tongue } from '../../../../src/data/records';
import { ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { glow } from '../../kit/light';
import { sparks } from '../../kit/magic';
import { type Pieces, pen, print, put, sheet } from '../../kit/sheet';
import { across, words } from '../../kit/words';
import { speaking } from './orc_bas_barrier';

// The barrier writes what the story says that it wrote.

const tellings: Record<Tongue, Wording> = { de, ru, pt, it };

function said(tongue?: Tongue): string {
  const { npc } = register(c1_050, tongue, tongue && tellings[tongue]);
  // The match is lazy: of two marked passages in the text, the first is taken.
  const quoted = /<em>(.+?)<\/em>/.exec(String(npc[25]!.text[0]));
  if (!quoted) throw new Error('The line at the barrier no longer says what it wrote.');
  return quoted[1]!;
}

/**
 * x is the middle of the lines, width the most that a line may take.
 */
const ROOM = { x: 1226, width: 450 };

/** Letters of mist, none of them quite still. */
function written(text: string): Pieces {
  const dice = new Dice(3);
  // One Cyrillic letter is enough to set the whole text in the heavy hand.
  const hand = /[а-я]/i.test(text) ? 'heavy' : 'quill';
  const lines = text.split(' ').map((line) => {
    let width = 0;
    const letters = [...line].map((letter) => {
      const path = words(letter, { x: 0, y: 0, size: 200, hand });
      const [low, high] = across(path);
      // Sets the letter's left edge at the running width. Letters spanning -10 to 90 and 5 to 65
      // get at 10 and 119, and the line ends up 184 wide.
      const at = width - low;
      width += high - low + 24;
      return { path, at };
    });
    // The gap after the last letter is taken off again, or the line would sit off centre.
    return { letters, width: width - 24 };
  });
  // The widest line sets one scale for all: 900 wide gives 0.5, while 300 stays at 1. The row
  // distance of 190 is not scaled.
  const scale = Math.min(1, ROOM.width / Math.max(...lines.map(({ width }) => width)));
  return [
    glow(ROOM.x, 380, 380, '#6f9cf0', 0.5),
    lines.map(({ letters, width }, row) =>
      letters.map(({ path, at }) => {
        // All letters share one dice, so a further roll here changes the wobble of the letters
        // after it.
        const drift = dice.roll(-1, 1);
        return put(
          {
            x: ROOM.x + (at - width / 2) * scale,
            y: 330 + row * 190 + dice.roll(-12, 12),
            turn: dice.roll(-5, 5),
            scale,
          },
          [40, 22].map((wide) => pen(path, '#7ab0ff', wide, 0.2)),
          print(
            ribbon(
              `${50 + drift * 6},-30 ${50 + drift * 26},30 ${50 - drift * 18},70 ${50 + drift * 14},104`,
              '0 26 14 0',
            ),
            '#a4c6ff',
            0.5,
          ),
          print(ribbon(`${60 - drift * 10},-60 ${80 + drift * 20},-120 60,-150`, '0 14 0'), '#a4c6ff', 0.4),
          sheet(path, { colours: ['#ffffff', '#b8d4ff'] }, { lift: 5, edge: 0.8 }),
        );
      }),
    ),
    sparks(6, ROOM.x, 630, 480, 520, '#ffffff'),
  ];
}

export const orc_bas_barrier_letters = speaking(written(said()));
export const orc_bas_barrier_letters_de = speaking(written(said('de')));
export const orc_bas_barrier_letters_ru = speaking(written(said('ru')));
export const orc_bas_barrier_letters_pt = speaking(written(said('pt')));
export const orc_bas_barrier_letters_it = speaking(written(said('it')));
