/*
 * Makes a portrait of an unconscious figure by laying a limp pose over the armless base that
 * `ari([])` returns.
 */
import { arm } from '../../kit/figure/arm';
import { type Figure, portrait } from '../../kit/figure/figure';
import { ari, sleeve } from '../../kit/people/ari_bare';
import { put } from '../../kit/sheet';

// Carried, and for once not listening.

const limp = ari([]);

/**
 * `behind` and `body` take the same turn of 16; with different ones they would come apart. The new
 * keys follow the spread, so they win.
 */
const fainted: Figure = {
  ...limp,
  at: [366, 412],
  scale: 0.84,
  tilt: 34,
  behind: put({ turn: 16 }, limp.behind),
  body: put({ turn: 16 }, arm('118,228 190,360 150,520', 'hang', sleeve), limp.body),
  before: [
    arm('-150,190 -262,330 -270,500', 'hang', sleeve),
    // Whoever holds her has forgotten that he has claws.
    arm('300,700 150,480 -58,222', 'lay', { skin: '#c4704e', claws: '#f0dcb4', thick: 1.5 }),
  ],
};

export const ari_nohood_st_fainted = portrait(fainted, {
  eyes: 0,
  brows: [12, -4],
  smile: -0.1,
  open: 0.2,
  wide: 0.85,
});
