/*
 * Builds all that surrounds the pitch: tiers with their crowd, the roof, phone lights, the boards
 * and the floodlights. Nearly everything is placed on rings, given as a distance behind the boards
 * and a height, which `onRing` turns into places in metres and the camera into picture units.
 * Strips between two rings form walls, fronts and edges. Nothing is sorted by depth, so the order
 * of drawing decides what covers what.
 */
import { lettering } from '#assets/drawing/lettering';
import { linearGradient, radialGradient, tag } from '#assets/drawing/svg';
import type { Camera, Place } from './Camera';

/** A ring around the pitch: how far behind the advertising boards, and how high. */
type Ring = readonly [back: number, height: number];

/**
 * From the lowest tier to the highest. Each begins a little in front of the rear of the one below
 * and above it, so the tiers overlap when seen from the pitch.
 */
const TIERS: readonly (readonly [front: Ring, rear: Ring])[] = [
  [
    [1, 1.2],
    [11, 9],
  ],
  [
    [10, 11.2],
    [19, 20],
  ],
  [
    [18, 22.4],
    [26, 32],
  ],
];
const ROOF_EDGE: Ring = [13, 35];
const ROWS = 12;
const SEATS_PER_BLOCK = 17;
const BLOCKS = 26;
const CLOTHES = ['#dbe6ff', '#3f7df0', '#2450b8', '#e8513f', '#ffcf57', '#17307a', '#6fb4ff', '#1c3a8e', '#2b5fd0'];
const FACES = ['#e8b595', '#b47c5c', '#7a5140'];

/** `around` runs from -1 by 0, behind the far goal, to 1. */
function onRing([back, height]: Ring, around: number): Place {
  // At 1 the angle is about 101 degrees, so the ring runs slightly past the middle of the sides.
  const angle = around * Math.PI * 0.56;
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  // The exponent 3.4 makes a rectangle with well rounded corners, 32 + `back` to the sides and 44
  // + `back` to the end. For `around` = 0 the reach is exactly 44 + `back`.
  const reach = (Math.abs(sin / (32 + back)) ** 3.4 + Math.abs(cos / (44 + back)) ** 3.4) ** (-1 / 3.4);
  return [sin * reach, height, cos * reach];
}

/**
 * Gives one value more than `count`, both ends included: 4 yields -1, -0.5, 0, 0.5 and 1.
 */
const spread = (count: number) => Array.from({ length: count + 1 }, (_, step) => (2 * step) / count - 1);

function band(camera: Camera, lower: Ring, upper: Ring, fill: string): string {
  // The upper edge is walked backwards, or the outline would cross itself.
  const edge = (ring: Ring) => spread(240).map((around) => onRing(ring, around));
  return tag('path', { d: camera.outline([...edge(lower), ...edge(upper).reverse()]), fill });
}

function crowd(camera: Camera, [front, rear]: readonly [Ring, Ring], random: () => number): string {
  const pick = (colors: string[]) => colors[Math.floor(random() * colors.length)];
  const rows = Array.from({ length: ROWS }, (_, row) => {
    // Goes from 11/12 in the first row down to 0 at the front ring, so nearer rows are drawn over
    // those behind. It also fades the rear: opacity is 0.8 in front and about 0.27 at the back.
    const share = 1 - (row + 1) / ROWS;
    const ring: Ring = [front[0] + (rear[0] - front[0]) * share, front[1] + (rear[1] - front[1]) * share];
    // Every 17th place is dropped as an aisle, which leaves 26 blocks of 16 seats.
    const seats = spread(BLOCKS * SEATS_PER_BLOCK).filter((_, seat) => seat % SEATS_PER_BLOCK !== 0);
    // The shift is at most 1/800 either way, about a quarter of the distance between seats, so
    // neighbours keep their order. Seats out of view are dropped before their looks are rolled, so
    // the number of rolls depends on the camera.
    return seats
      .map((around) => onRing(ring, around + (random() - 0.5) / 400))
      .filter((place) => camera.shows(place))
      .map((place) => {
        const { x, y, scale } = camera.see(place);
        const [top, fillOpacity] = [y - scale * (0.45 + random() * 0.3), 0.8 - 0.58 * share];
        return (
          tag('rect', {
            x: x - scale * 0.22,
            y: top,
            width: scale * 0.44,
            height: scale * 0.6,
            rx: scale * 0.17,
            fill: pick(CLOTHES),
            fillOpacity,
          }) + tag('circle', { cx: x, cy: top - scale * 0.1, r: scale * 0.13, fill: pick(FACES), fillOpacity })
        );
      });
  });
  return rows.flat().join('');
}

/** The lit boards around the pitch, with the game's name along the far end. */
function boards(camera: Camera): string {
  // The remainder of a negative odd step is -1, which counts as true, so gold and white alternate
  // on both sides of the middle.
  const names = [-3, -2, -1, 0, 1, 2, 3].map((step) => {
    const { x, y, scale } = camera.see(onRing([0, 0.35], step * 0.085));
    return tag('path', {
      d: lettering('KICKVALE', { size: scale * 1.15, italic: true, letterSpacing: scale / 8, x, y }),
      fill: step % 2 ? '#ffd257' : '#ffffff',
    });
  });
  return band(camera, [0, 0], [0, 1.5], '#1557d6') + band(camera, [0, 1.42], [0, 1.56], '#9fe0ff') + names.join('');
}

function phoneLights(camera: Camera, random: () => number): string {
  const lights = Array.from({ length: 420 }, () => {
    // Lights lie on a slope of 0.8 m back for each metre up, which roughly follows the tiers.
    const height = 2 + random() * 29;
    const { x, y, scale } = camera.see(onRing([height * 0.8, height], random() * 2 - 1));
    // The fourth power keeps most lights small: a roll of 0.5 gives a factor of 0.49, while the
    // largest come near 1.9. The cap of 30 stops close ones from growing huge.
    return tag('circle', { cx: x, cy: y, r: Math.min(scale, 30) * (0.4 + random() ** 4 * 1.5), fill: 'url(#lamp)' });
  });
  return lights.join('');
}

function roof(camera: Camera): string {
  const [back, height] = ROOF_EDGE;
  // Neighbouring values are 1 / `BLOCKS` apart, so each triangle's base ends where the next begins
  // and they join into a truss.
  const girders = spread(BLOCKS * 2).map((around) =>
    camera.outline([onRing([27, 33], around), onRing(ROOF_EDGE, around), onRing([27, 33], around + 1 / BLOCKS)]),
  );
  return [
    band(camera, [26, 31], ROOF_EDGE, '#07123a'),
    tag('path', { d: girders.join(''), fill: 'none', stroke: '#2a4da0', strokeWidth: 2.5 }),
    band(camera, ROOF_EDGE, [back, height + 1.6], '#12296b'),
    band(camera, [back, height + 1.5], [back, height + 1.75], '#7cc4ff'),
  ].join('');
}

export function stands(camera: Camera, random: () => number): string {
  // Copied first, as `reverse` works in place and this runs once for each view. The highest tier
  // is farthest back and must be painted first.
  const tiers = [...TIERS].reverse().map((tier) => {
    const [[back, height], rear] = tier;
    return [
      band(camera, tier[0], [rear[0], rear[1] + 2], '#0c1f5c'),
      crowd(camera, tier, random),
      band(camera, [back, height - 1.5], [back, height], '#081642'),
      band(camera, [back, height - 0.95], [back, height - 0.3], '#2f8cff44'),
      band(camera, [back, height - 0.72], [back, height - 0.52], '#8fdcff'),
    ].join('');
  });
  const lamp = radialGradient('lamp', ['#ffffff', ['#ffffff', 0.14], ['#bfe2ff77', 0.3], '#7fb8ff00']);
  // `lamp` is the gradient that the phone lights refer to. The boards stand nearest to the pitch
  // and therefore come last.
  return [lamp, ...tiers, roof(camera), phoneLights(camera, random), boards(camera)].join('');
}

/** Banks of lamps on the roof, each with its glare and its beam down to the grass. */
export function floodlights(camera: Camera): string {
  const banks = [0.075, 0.225, 0.375, 0.52, 0.66]
    .flatMap((around) => [-around, around])
    .map((around) => {
      const place = onRing([ROOF_EDGE[0], ROOF_EDGE[1] + 0.6], around);
      // `shows` accepts places well past the picture's sides, so a bank just outside can still
      // send in its glare and beam.
      if (!camera.shows(place)) return '';
      const { x, y, scale } = camera.see(place);
      // Turns the beam toward the middle, the more the farther out the bank is: at x = 900 by
      // about 32 degrees, at x = 0 not at all.
      const aim = (Math.atan2(x * 0.62, 900) * 180) / Math.PI;
      // Eight beams of growing width lie on top of each other, which makes the light strongest
      // along the axis and soft at its sides.
      const beam = [4, 6, 8, 10, 12, 14, 16, 18].map((width) =>
        tag('path', { d: `M-2 0H2L${width} 62H${-width}Z`, fill: 'url(#beam)' }),
      );
      // Two rows of five: numbers 0 to 4 above, 5 to 9 below.
      const lamps = Array.from({ length: 10 }, (_, lamp) =>
        tag('circle', { cx: ((lamp % 5) - 2) * 1.05, cy: lamp < 5 ? -0.55 : 0.55, r: 0.44, fill: '#ffffff' }),
      );
      return tag(
        'g',
        { transform: `translate(${x} ${y}) scale(${scale})` },
        tag('g', { transform: `rotate(${aim})` }, ...beam),
        tag('rect', { x: -2.9, y: -1.3, width: 5.8, height: 2.6, rx: 0.4, fill: '#16306e' }),
        tag('circle', { r: 14, fill: 'url(#glare)' }),
        tag('ellipse', { rx: 17, ry: 0.7, fill: 'url(#glare)' }),
        ...lamps,
      );
    });
  return [
    linearGradient('beam', ['#b5e0ff13', ['#5fb0ff06', 0.4], ['#5fb0ff00', 0.85]]),
    radialGradient('glare', ['#ffffffdd', ['#d6eeff99', 0.2], ['#7fbcff33', 0.5], '#5aa0ff00']),
    ...banks,
  ].join('');
}
