/*
 * Paints wide night views of one stadium, each from its own camera. `stadium` joins layers from
 * the sky forward to the haze and dusk into a single SVG, drawn around x = 0 and then shifted into
 * the picture. The layers share one camera, so that they line up, and one seeded random source, so
 * that they depend on the order in which they draw from it.
 */
import type { Picture, Pictures } from '#assets/drawing/Picture';
import { linearGradient, place, radialGradient, svg, tag } from '#assets/drawing/svg';
import { RandomSeeded } from '#game/utils/RandomSeeded';
import { Camera, VIEW } from './Camera';
import { goal, grass } from './pitch';
import { floodlights, stands } from './stands';

/** All that an upright phone or tablet shows of a view. */
const UPRIGHT_WIDTH = 1600;
/**
 * Starts at x = -2400 because the layers are drawn around the middle; `y` is left to its default
 * of 0.
 */
const WHOLE = { x: -VIEW.width / 2, ...VIEW };

function sky(random: () => number): string {
  const stars = Array.from({ length: 380 }, () =>
    tag('circle', {
      cx: (random() - 0.5) * VIEW.width,
      cy: random() * 700,
      r: 1 + random() * 1.6,
      fill: '#dbe9ff',
      fillOpacity: 0.15 + random() * 0.6,
    }),
  );
  return (
    linearGradient('sky', ['#050c2c', ['#0f2a78', 0.18], ['#2a63d0', 0.38]]) +
    tag('rect', { ...WHOLE, fill: 'url(#sky)' }) +
    stars.join('')
  );
}

/**
 * Each burst is a position and a radius, drawn around its own centre so that a plain rotation
 * scatters the sparks.
 */
function fireworks(random: () => number): string {
  const bursts = [
    [-430, 190, 150],
    [440, 250, 180],
    [-900, 150, 110],
    [960, 120, 100],
  ].map(([x, y, radius], index) => {
    // Picked by position, so a further burst needs a further colour here.
    const fill = ['#ffd257', '#7fd8ff', '#ff8fa8', '#ffd257'][index];
    const sparks = Array.from({ length: 70 }, () => {
      // The square root crowds the sparks toward the rim. With a radius of 150 they reach from
      // 52.5 to 150, and a roll of 0.25 already gives about 101.
      const reach = radius * (0.35 + 0.65 * Math.sqrt(random()));
      const transform = `rotate(${random() * 360})`;
      return tag('path', {
        d: `M${reach * 0.55} 0L${reach} -3A3 3 0 0 1 ${reach} 3Z`,
        transform,
        fillOpacity: 0.4 + random() * 0.6,
      });
    });
    return tag('g', { transform: `translate(${x} ${y})`, fill }, ...sparks);
  });
  return bursts.join('');
}

/** Haze over the far end, and dusk toward the lower edge and the sides, where texts and buttons lie. */
const atmosphere = (camera: Camera, dimming: number) =>
  [
    radialGradient('haze', ['#3f9bff55', '#2a6fff00']),
    linearGradient('dusk', [['#04122e00', Math.max(0.6, (camera.horizon + 200) / VIEW.height)], '#04102ae6']),
    linearGradient('sides', ['#040c28cc', ['#040c2800', 0.3], ['#040c2800', 0.7], '#040c28cc'], { x2: 1, y2: 0 }),
    tag('ellipse', { cy: camera.horizon - 220, rx: 1100, ry: 340, fill: 'url(#haze)' }),
    tag('rect', { ...WHOLE, fill: 'url(#dusk)' }),
    tag('rect', { ...WHOLE, fill: 'url(#sides)' }),
    tag('rect', { ...WHOLE, fill: '#071646', fillOpacity: dimming }),
  ].join('');

/** A view that stands back behind panels may be coarse. */
function stadium(camera: Camera, resolution: number, dimming: number, inTheSky?: typeof fireworks): Picture {
  // Seeded, so that every build draws the same crowd.
  const chance = new RandomSeeded(7);
  // Callers use this as a fraction below 1, for instance to index a list of colours.
  const random = () => chance.getNext() / 2 ** 31;
  // Listed from back to front, and evaluated in this order too: one more roll in an early layer
  // changes every layer after it that uses `random`.
  const layers = [
    sky(random),
    inTheSky?.(random) ?? '',
    grass(camera, random),
    stands(camera, random),
    goal(camera),
    floodlights(camera),
    atmosphere(camera, dimming),
  ];
  const view = svg(VIEW.width, VIEW.height, place(layers.join(''), VIEW.width / 2, 0));
  return { svg: view, resolution, quality: 48, panorama: { sharpWidth: UPRIGHT_WIDTH } };
}

/**
 * A camera takes its height, its z and the horizon; then follow resolution and dimming. From z =
 * -13 the goal line at 36 is 49 m away, so a metre there measures 1100 / 49, about 22 units.
 */
export default {
  KickOff: stadium(new Camera(3.4, -13, 930), 0.8, 0),
  Overview: stadium(new Camera(17, -34, 620), 0.4, 0.5),
  Goalmouth: stadium(new Camera(3.4, 12, 1470), 0.5, 0.14, fireworks),
  PenaltySpot: stadium(new Camera(2.2, 22, 715), 0.6, 0.04),
  HomeEnd: stadium(new Camera(8, -21, 860), 0.65, 0.04),
} satisfies Pictures;
