/*
 * Draws the lobby's small signs: match results, arrows, medals and the badge of a team not yet
 * known. Most put a motif on a shared disc or shield, and variants differ by tone, angle or
 * opacity alone.
 */
import { ball } from '#assets/drawing/motifs/ball';
import { caption, crown, sparkles, wings } from '#assets/drawing/motifs/ornaments';
import { BRONZE, GOLD, GREEN, lit, NIGHT, RED, STEEL, type Tones } from '#assets/drawing/motifs/tones';
import { oval, slab } from '#assets/drawing/outlines';
import { at, embossed, fill, icon, line, plump, scene, shadowed } from '#assets/drawing/paint';

/**
 * The motifs follow the disc so that they lie on top of it.
 */
const disc = (tones: Tones, ...motifs: string[]) => embossed(6, fill(oval(92), lit(tones))) + motifs.join('');

const arrowUp = plump('M0 -52L46 2H18V48H-18V2H-46Z', 6, '#ffffff');

/**
 * Points to the left, with its tip at x -10.
 */
const chevron = (color: string) => scene(64, 64, line('M8 -18L-10 0L8 18', 11, color));

/** A winged medal, as the title of a match for a place. */
const wingedMedal = (tones: Tones, sign: string) =>
  scene(300, 120, shadowed(3, at({ scale: 1.1, y: 10 }, wings(tones, 3)), at({ scale: 0.54 }, disc(tones, sign))));

const SHIELD = 'M0 -88L72 -66V8Q72 62 0 90Q-72 62 -72 8V-66Z';
const BOLT = 'M18 -96L-56 14H-8L-22 96L58 -26H8Z';

/**
 * The dark shield at 0.88 leaves a steel rim: its side sits at 72 * 0.88 = 63. `Losing` turns the
 * arrow of `Winning` by 180 degrees, so a change to that arrow shows in both.
 */
export const signs = {
  QuickMatch: icon(
    224,
    at({ x: -18, y: 8, scale: 0.8 }, ball()),
    at({ x: 42, scale: 0.92, angle: 8 }, shadowed(4, embossed(5, plump(BOLT, 5, lit(GOLD))))),
    sparkles([-72, -72, 0.2]),
  ),
  UnknownTeam: icon(
    192,
    embossed(4, plump(SHIELD, 6, lit(STEEL))),
    at({ scale: 0.88 }, fill(SHIELD, lit(NIGHT))),
    caption('?', 110, NIGHT.deep),
  ),
  Winning: icon(112, disc(GREEN, arrowUp)),
  Losing: icon(112, disc(RED, at({ angle: 180 }, arrowUp))),
  Level: icon(112, disc(STEEL, fill(slab(96, 24, 10, 0, -22) + slab(96, 24, 10, 0, 22), '#ffffff'))),
  Advances: scene(40, 40, plump('M0 -10L13 10H-13Z', 3, GREEN.light)),
  Stays: scene(40, 40, fill(slab(22, 7, 3), '#ffffff55')),
  Arrow: chevron('#ffffff'),
  ArrowSpent: chevron('#ffffff55'),
  Final: wingedMedal(GOLD, at({ scale: 0.66 }, shadowed(5, crown(RED)))),
  ThirdPlace: wingedMedal(BRONZE, caption('3', 140, BRONZE.deep)),
};
