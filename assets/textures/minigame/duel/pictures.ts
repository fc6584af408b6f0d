/*
 * Draws the duel's cards and a soft ring. Each card is a toned frame with a sign on it, and the
 * signs are strings composed from balls, shirts, boots and arrows when the module loads. Within a
 * sign the ball comes last, so it stays in front.
 */
import { ball } from '#assets/drawing/motifs/ball';
import { boot } from '#assets/drawing/motifs/boot';
import { glow, rays } from '#assets/drawing/motifs/ornaments';
import { gateShot, pass, shirt } from '#assets/drawing/motifs/plays';
import { BLUE, GOLD, GREEN, lit, NIGHT, ORANGE, RED, SILVER, type Tones } from '#assets/drawing/motifs/tones';
import { oval, slab, star } from '#assets/drawing/outlines';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import {
  at,
  bare,
  clipped,
  embossed,
  faded,
  fill,
  line,
  plump,
  radial,
  scattered,
  scene,
  shadowed,
} from '#assets/drawing/paint';

const [WIDTH, HEIGHT] = [300, 420];
/**
 * Inset by 13 on each side, which leaves the frame visible around it.
 */
const FIELD = slab(WIDTH - 26, HEIGHT - 26, 22);

/** Dark at its foot, where the card's name is written in colour. */
const card = (tones: Tones, sign: string) =>
  scene(
    WIDTH,
    HEIGHT,
    embossed(3, fill(slab(WIDTH - 2, HEIGHT - 2, 34), lit(tones))),
    clipped(
      FIELD,
      radial(FIELD, [tones.base, tones.deep], { cy: 0.42, r: 0.7 }),
      at({ y: -34 }, faded(0.35, rays(tones.light, 260)), glow(tones.shine, 130)),
      fill(slab(WIDTH, 100, 0, 0, 154), [NIGHT.shade, NIGHT.deep]),
      line('M-150 104H150', 4, tones.light),
    ),
    line(FIELD, 3, tones.deep),
    at({ y: -28, scale: 1.16 }, shadowed(5, sign)),
  );

const ballAt = (x: number, y: number, scale: number) => at({ x, y, scale }, shadowed(6, ball()));
const impact = (x: number, y: number) => at({ x, y }, plump(star(56, 34, 9), 2, [GOLD.shine, GOLD.base]));
const arrow = (shaft: string, head: string) => shadowed(3, line(shaft, 15, SILVER.light), plump(head, 5, SILVER.light));

/**
 * The white band follows the cone's slant: the body's half width is about 25 at y -40 and 36 at y
 * 0, and plumping it by 6 gives roughly the band's 31 and 41. Change the body and the band has to
 * be refitted.
 */
const cone =
  embossed(5, plump('M-14 -84H14L52 64H-52Z', 6, lit(GOLD)), plump('M-78 66H78V80H-78Z', 6, GOLD.shade)) +
  fill('M-31 -40H31L41 0H-41Z', '#ffffff');

/**
 * The ball covers the arrow's start, so the path seems to begin at it and wind between the cones.
 */
const dribble =
  scattered(shadowed(6, cone), [56, 10, 0.46], [-52, -46, 0.4]) +
  arrow('M-40 56Q30 30 2 -14Q-16 -52 44 -68', 'M36 -90L76 -76L48 -46Z') +
  ballAt(-48, 54, 0.46);

/**
 * The ball sits close to the middle of the arrow's curve, about (-23, -32), to show a pass cut off
 * on its way. Impact and ball share one point and should move together.
 */
const intercept =
  arrow('M-88 60Q-30 -60 56 -66', 'M52 -88L90 -66L54 -44Z') +
  at({ x: 26, y: 34, scale: 0.66 }, shadowed(6, shirt(NIGHT))) +
  impact(-30, -24) +
  ballAt(-30, -24, 0.36);

const block =
  scattered(shadowed(6, shirt(NIGHT)), [-48, -26, 0.6], [48, -26, 0.6]) + impact(0, 38) + ballAt(0, 40, 0.42);

const tackle =
  impact(50, -34) + at({ x: -18, y: 22, scale: 0.84, angle: -18 }, boot(NIGHT, SILVER, SILVER)) + ballAt(54, -42, 0.4);

/**
 * The three defending signs share red, while each attacking one has its own tone. The ring is
 * clear up to 0.7 of its radius and brightest at 0.93, so only a band near the edge shows.
 */
export default {
  // In the order of `DuelMinigameCards`.
  ...numbered(
    'Card',
    [
      card(ORANGE, dribble),
      card(BLUE, gateShot(ball(), SILVER, GOLD)),
      card(GREEN, pass(ball(), SILVER)),
      ...[intercept, block, tackle].map((sign) => card(RED, sign)),
    ],
    0,
  ),
  Ring: bare(
    256,
    radial(oval(100), [
      ['#ffffff00', 0.7],
      ['#ffffff', 0.93],
      ['#ffffff00', 1],
    ]),
  ),
} satisfies Pictures;
