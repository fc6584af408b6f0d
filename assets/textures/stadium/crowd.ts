/*
 * Draws a block of seated spectators, row by row from the top, as one picture of 1024 by 384.
 * Every choice comes from `dice` with the seat, the row and mostly a question number, so a new
 * feature needs a number of its own to vary independently.
 */
import { linearGradient, svg, tag } from '#assets/drawing/svg';
import { dice } from '../../models/dice';

/** Eight rows of 32 seats. */
const [SEAT, ROW, SEATS, ROWS] = [32, 48, 32, 8];
/**
 * A colour listed twice is picked twice as often.
 */
const SHIRTS = ['#2f7bf0', '#2f7bf0', '#1f55c4', '#63b4ff', '#eef3ff', '#eef3ff', '#ffc93c', '#ec4a3a', '#22346e'];
const SKINS = ['#f6c9a4', '#eab088', '#d39465', '#a56a42', '#74482c'];
const HAIR = ['#2a1a12', '#4a2c1a', '#17141c', '#c8963e', '#8a4a22'];

function fan(seat: number, row: number): string {
  const roll = (question: number) => dice(seat, row, question);
  const pick = (colors: string[], question: number) => colors[Math.floor(roll(question) * colors.length)];
  const [shirt, skin] = [pick(SHIRTS, 1), pick(SKINS, 2)];
  // Both compare the same roll, so whoever has a scarf also cheers.
  const [cheers, hasScarf] = [roll(3) < 0.38, roll(3) < 0.12];
  const stroke = (d: string, color: string, strokeWidth: number) =>
    tag('path', { d, stroke: color, strokeWidth, fill: 'none', strokeLinecap: 'round' });
  const [x, y] = [(seat + 0.5) * SEAT + roll(4) * 4 - 2, row * ROW + 19 + roll(5) * 5];
  // Painted from back to front: the arms go behind the body, and the hair shows only where the
  // face, set 3 lower, leaves it uncovered.
  return tag(
    'g',
    { transform: `translate(${x} ${y})` },
    cheers ? stroke('M-10 12l-2 -12v-12M10 12l2 -12v-12', skin, 4) : '',
    hasScarf ? stroke('M-12 -14h24', pick(SHIRTS, 6), 6) : '',
    tag('path', { d: 'M-12 34v-19q0 -8 8 -8h8q8 0 8 8v19z', fill: shirt }),
    tag('circle', { cy: -1.5, r: 7.5, fill: pick(HAIR, 7) }),
    tag('ellipse', { cy: 1.5, rx: 6.5, ry: 6.5, fill: skin }),
  );
}

function rowOfFans(row: number): string {
  const band = { y: row * ROW, width: SEAT * SEATS, height: ROW };
  const fans = Array.from({ length: SEATS }, (_, seat) => (dice(seat, row) < 0.96 ? fan(seat, row) : ''));
  // Bodies reach up to 10 below their row; the background of the next row covers that part.
  return tag('rect', { ...band, fill: '#16275c' }) + fans.join('') + tag('rect', { ...band, fill: 'url(#dusk)' });
}

export const crowd = svg(
  SEAT * SEATS,
  ROW * ROWS,
  linearGradient('dusk', [['#0c184400', 0.55], '#0c1844bb']),
  ...Array.from({ length: ROWS }, (_, row) => rowOfFans(row)),
);
