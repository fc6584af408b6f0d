/*
 * Draws the pitch, its chalk marks, the goals and the crowd, with measures from the layout
 * constants so that pictures and layout agree. Coordinates start at the middle of a picture. Turf
 * and crowd are strewn with numbers from `scatter`, and the order in which they draw those numbers
 * is part of the result.
 */
import { BLUE, NIGHT, RED, type Tones } from '#assets/drawing/motifs/tones';
import { oval, slab } from '#assets/drawing/outlines';
import { insets, type Picture, type Pictures } from '#assets/drawing/Picture';
import {
  ACROSS,
  at,
  clipped,
  faded,
  fill,
  line,
  mirrored,
  radial,
  scene,
  shadowed,
  times,
} from '#assets/drawing/paint';
import { RandomSeeded } from '#game/utils/RandomSeeded';
import { GOAL, PENALTY_AREA, STRIPE_WIDTH } from './layout';

const chalk = (d: string) => line(d, 5, '#ffffff');

/** Seeded, so that every build draws the same. Runs from -0.5 to 0.5. */
function scatter(): () => number {
  // A new generator for each caller, so a change to the turf's draws leaves the crowd as it was.
  const chance = new RandomSeeded(11);
  return () => chance.getNext() / 2 ** 31 - 0.5;
}

/** Two mown stripes, to be tiled. */
function turf(): Picture {
  // A stripe is 984 / 12 = 82 wide, so the tile is 164 wide and six of them span the pitch.
  const [width, height] = [2 * STRIPE_WIDTH, 256];
  const random = scatter();
  const blades = (color: string) =>
    line(
      times(420, () => `M${random() * width} ${random() * (height - 8)}l${random() * 3} -5`),
      1.4,
      color,
    );
  // The lighter stripe is moved right by half its width, 41, and so covers the right half of the
  // tile, from 0 to 82.
  const ground =
    fill(slab(width, height), '#2a9c4a') + fill(slab(STRIPE_WIDTH, height, 0, STRIPE_WIDTH / 2), '#35b057');
  return { svg: scene(width, height, ground, blades('#d6ffb018'), blades('#04481f1c')), standalone: 'picture' };
}

/** Rows of seats seen from above, to be tiled. */
function crowd(): Picture {
  const [size, seats] = [288, 12];
  const shirts = [BLUE.base, BLUE.light, '#ffffff', RED.base, NIGHT.shine, '#ffd257'];
  const heads = ['#f2c49b', '#3a2418', '#b9794a', '#1b1520'];
  const random = scatter();
  const pick = (colors: string[]) => colors[Math.floor((random() + 0.5) * colors.length)];
  // Seats are 288 / 12 = 24 apart, the first at -132 and the last at 132. Both are 12 from the
  // edge, which keeps the spacing even across two tiles.
  const place = (index: number) => ((index + 0.5) / seats - 0.5) * size;
  // A shirt reaches 9.5 up and down and is shifted by at most 2, so it stays within the 12 to the
  // edge and no fan is cut in two.
  const fan = (x: number, y: number) => at({ x, y }, fill(oval(6, 9.5), pick(shirts)), fill(oval(5), pick(heads)));
  const row = (x: number) =>
    fill(slab(19, size, 0, x), NIGHT.shade) + times(seats, (seat) => fan(x + random() * 4, place(seat) + random() * 4));
  const rows = times(seats, (index) => row(place(index)));
  return { svg: scene(size, size, fill(slab(size, size), NIGHT.deep), faded(0.6, rows)), standalone: 'picture' };
}

/** The left one: its goal line is the picture's left edge. */
function penaltyArea(): string {
  const { width, height } = PENALTY_AREA;
  const [boxDepth, spot] = [158, 108];
  const box = (depth: number, side: number) => `M0 ${-side}H${depth}V${side}H0`;
  // The arc belongs to a circle of 83 around the spot: from 108 to the box line at 158 is 50, and
  // 50 across with 66 up makes about 83. Change one of these and the arc no longer fits.
  const marks = chalk(`${box(boxDepth, height / 2 - 4)}${box(62, 104)}M${boxDepth} -66A83 83 0 0 1 ${boxDepth} 66`);
  return scene(width, height, at({ x: -width / 2 }, marks, fill(oval(6, 6, spot), '#ffffff')));
}

/** The left one, with its net in the colour of the team that defends it. */
function goal({ base, shade }: Tones): Picture {
  const { width, height } = GOAL;
  const net = slab(width, height, 8);
  // The cords start well above the net and end well below it, so that clipping leaves no bare
  // corner.
  const cords = times(24, (cord) => `M${-width} ${cord * 12 - 180}l88 88M${width} ${cord * 12 - 180}l-88 88`);
  const frame = `M${width / 2} ${-height / 2}V${height / 2}`;
  const motifs = [
    fill(net, [shade, base], ACROSS),
    clipped(net, line(cords, 1.5, '#ffffffaa')),
    line(net, 3, '#ffffff'),
  ];
  // The 24 added to width and height is the overhang of 12 at each edge; it gives the post and the
  // shadow room beyond the size in GOAL.
  return {
    svg: scene(width + 24, height + 24, shadowed(3, ...motifs, line(frame, 9, '#ffffff'))),
    overhang: insets(12),
  };
}

/**
 * A quarter circle around the upper left corner of the touchlines. It ends 28.5 from the picture's
 * edge, chalk included, so the slice of 30 keeps it from being stretched.
 */
const corner = 'M-22 -44A22 22 0 0 1 -44 -22';

export default {
  Turf: turf(),
  Crowd: crowd(),
  Touchlines: {
    svg: scene(96, 96, chalk(slab(88, 88)), ...[0, 180].map((angle) => at({ angle }, mirrored(chalk(corner))))),
    overhang: insets(4),
    slice: insets(30),
  },
  CentreCircle: scene(210, 210, chalk(oval(100)), fill(oval(8), '#ffffff')),
  PenaltyArea: penaltyArea(),
  OwnGoal: goal(BLUE),
  FarGoal: goal(RED),
  Chevron: scene(90, 150, fill('M-42 -70H0L42 0L0 70H-42L0 0Z', '#ffffff')),
  /** Fades from its right edge. */
  Wash: scene(128, 16, fill(slab(128, 16), ['#ffffff00', '#ffffff'], ACROSS)),
  /** Bright in the middle and dark at the rim, to be stretched. */
  Floodlight: {
    svg: scene(512, 512, radial(slab(512, 512), ['#e6ff9a38', ['#7fd06008', 0.5], '#02200f8c'], { r: 0.72 })),
    standalone: 'picture',
    resolution: 0.25,
    lossless: true,
  },
} satisfies Pictures;
