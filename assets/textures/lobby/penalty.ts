/*
 * Draws the penalty game's icon and its hints from one goal, a ball, gloves and coloured zones.
 * The motifs are placed around a common origin, and later ones cover earlier ones.
 */
import { ball } from '#assets/drawing/motifs/ball';
import { glove } from '#assets/drawing/motifs/glove';
import { GOLD, GREEN, lit, NIGHT, ORANGE, RED } from '#assets/drawing/motifs/tones';
import { slab } from '#assets/drawing/outlines';
import { ACROSS, at, fill, icon, line, plump, scene, shadowed, times } from '#assets/drawing/paint';

/**
 * The net's lines are 16 apart and stay inside the posts at -88 and 88: uprights from -72 to 72,
 * crosslines from -54 to 10.
 */
const goal =
  fill(slab(176, 96, 0, 0, -22), '#06103088') +
  line(times(10, (i) => `M${16 * i - 72} -70V26`) + times(5, (i) => `M-88 ${16 * i - 54}H88`), 1.5, '#ffffff66') +
  shadowed(2, line('M-88 26V-70H88V26', 9, '#ffffff'));

const ballAt = (x: number, y: number, scale: number) => at({ x, y, scale }, shadowed(8, ball()));
const gloveAt = (x: number) => at({ x, y: -20, scale: 0.3 }, shadowed(8, glove()));
/** A third of the goal's mouth: -1, 0 or 1. */
const zone = (third: number, color: string) => fill(slab(50, 82, 8, third * 55, -20), color);

const hint = (...motifs: string[]) => scene(280, 200, at({ scale: 1.25, y: 2 }, ...motifs));

/**
 * The direction arrow turns about (0, 52), where its ball lies, so it points away from the ball at
 * any angle. Saved glove and green zone share x 55. Alpha digits are appended to tones, which
 * therefore have to be six-digit hex colours.
 */
export const penalty = {
  Penalty: icon(224, goal, line('M-4 40Q8 -4 52 -40', 12, [`${GOLD.light}00`, GOLD.light]), ballAt(-14, 48, 0.48)),
  HintDirection: hint(
    goal,
    at({ y: 52, angle: 32 }, shadowed(2, plump('M0 -104L17 -76H6V-26H-6V-76H-17Z', 2, lit(GOLD)))),
    ballAt(0, 52, 0.2),
  ),
  HintStrength: hint(
    ballAt(0, -32, 0.38),
    plump(slab(184, 22, 11, 0, 42), 4, NIGHT.light),
    fill(slab(184, 22, 11, 0, 42), [RED.base, ORANGE.light, GREEN.base, ORANGE.light, RED.base], ACROSS),
    shadowed(2, plump('M0 36L10 18H-10Z', 2, '#ffffff')),
  ),
  HintDefend: hint(
    at(
      { y: 20 },
      goal,
      times(3, (i) => zone(i - 1, '#7fcbff55')),
      gloveAt(0),
    ),
  ),
  HintSaved: hint(at({ y: 20 }, goal, zone(1, `${GREEN.base}cc`), gloveAt(55), ballAt(34, 8, 0.17))),
};
