/*
 * Describes the pictures of the interface. Most are boxes given by height, radius, fill and
 * shadows: `stretchy` takes those that stretch, `box` those of a fixed width. Small functions make
 * the families that differ in little but colour, and the rest is SVG put together by hand. A
 * gradient's stop is a colour, or a pair of colour and position, and a colour may end in two hex
 * digits of alpha.
 */
import { box, stretchy } from '#assets/drawing/box';
import { BUTTON_COLORS, BUTTON_FOOT, buttonStyle } from '#assets/drawing/buttonStyle';
import { footballPanels } from '#assets/drawing/football';
import { insets, type Picture, type Pictures } from '#assets/drawing/Picture';
import { blurred, linearGradient, radialGradient, svg, tag } from '#assets/drawing/svg';

const GOLD = ['#ffe27a', '#f5a524'];
const GREEN = ['#9dffab', '#27c454'];
const FOOT = '#050d26';

/** About square, so that it also serves unsliced under a glyph. */
const button = (colors: string[], scale: number) =>
  stretchy(buttonStyle(colors, scale), Math.round(BUTTON_FOOT * scale) - 4);

/**
 * Makes a button for each of the shared colours, under the prefix and the colour's name.
 */
function buttons<Prefix extends string>(prefix: Prefix, scale: number) {
  const pictures = Object.entries(BUTTON_COLORS).map(([kind, colors]) => [prefix + kind, button(colors, scale)]);
  // Object.fromEntries forgets the exact keys, so the cast brings them back. The compiler does not
  // check it; it holds as long as the pairs come from BUTTON_COLORS with nothing left out.
  return Object.fromEntries(pictures) as Record<`${Prefix}${keyof typeof BUTTON_COLORS}`, Picture>;
}

/**
 * With neither offset nor blur, the spread alone makes an even line along the whole edge.
 */
const rim = (color: string, spread: number) => ({ spread, color });
/**
 * A hard line along the upper edge; a negative y, as in Well, puts it along the lower one.
 */
const topLight = (color: string, y: number) => ({ y, color });

function progressFill(fill: string[]): Picture {
  // Height and radius are those of ProgressTrack, so that fill and track have the same outline;
  // change them together.
  return stretchy({ height: 64, radius: 31, fill, innerShadows: [topLight('#ffffff66', 6)] });
}

function row(fill: string[], edge: { spread: number; color: string }): Picture {
  const innerShadows = [edge, topLight('#ffffff30', 4)];
  // RowFrame repeats this height and radius to fit over any row.
  return stretchy({ height: 128, radius: 28, fill, innerShadows, shadows: [{ y: 6, color: '#050d26cc' }] });
}

function switchTrack(fill: string[]): Picture {
  const innerShadows = [{ y: 5, blur: 10, color: '#00000088' }, rim('#ffffff26', 3)];
  // A radius of half the height makes the ends half circles. The knob of 78 leaves 9 above and
  // below it in the 96.
  return box({ width: 208, height: 96, radius: 48, fill, innerShadows });
}

/** White, to be tinted. */
function avatarRing(): Picture {
  // Attributes passed in come last and win, so the shadow's cy of 108 replaces the 100 and drops
  // it by 8.
  const ring = (attributes: object) => tag('circle', { cx: 110, cy: 100, r: 94, fill: 'none', ...attributes });
  const shadow = blurred(12, ring({ cy: 108, stroke: '#00000099', strokeWidth: 12 }));
  // The ring's outer edge is 94 + 6 = 100 from its centre, so it spans x 10 to 210 and y 0 to 200.
  // The overhang is the rest, 10 at each side and 24 below for the shadow, which leaves a box of
  // 200 by 200. A new radius or stroke needs new insets.
  return { svg: svg(220, 224, shadow, ring({ stroke: '#ffffff', strokeWidth: 12 })), overhang: insets(0, 10, 24) };
}

/** Floodlight from above. At half size, since nothing in it is sharp. */
function night(): Picture {
  // A circle of radius 1, stretched by the transform to an ellipse around the middle of the top
  // edge, 520 to each side and 560 down. Beyond it the last colour goes on, so the lower part is
  // even.
  const sky = radialGradient('sky', ['#2a5bb8', ['#163a80', 0.35], ['#0c1f4a', 0.7], '#081433'], {
    gradientUnits: 'userSpaceOnUse',
    cx: 0,
    cy: 0,
    r: 1,
    gradientTransform: 'translate(270 0) scale(520 560)',
  });
  const beam = linearGradient('beam', ['#9cc4ff26', '#9cc4ff00']);
  // Two mirrored beams that cross. They begin at y -20, above the picture, to keep their cut upper
  // ends out of view.
  const beams = ['M10 -20H70L400 760H130Z', 'M530 -20H470L140 760H410Z'].map((d) =>
    tag('path', { d, fill: 'url(#beam)' }),
  );
  const picture = svg(
    540,
    960,
    sky,
    beam,
    tag('path', { d: 'M0 0H540V960H0Z', fill: 'url(#sky)' }),
    blurred(24, ...beams),
  );
  return { svg: picture, standalone: 'picture', resolution: 0.5, lossless: true };
}

/** White, to be tinted. */
function burst(): Picture {
  const middle = 256;
  // Cosine gives the x and sine the y of a point on the circle that touches the picture's edges: 0
  // degrees becomes "512 256".
  const point = (degrees: number) =>
    [Math.cos, Math.sin].map((along) => middle + middle * along((degrees * Math.PI) / 180)).join(' ');
  // A ray is 10 degrees wide and the next starts 20 degrees on, so gaps and rays are equal and 18
  // of them close the circle.
  const rays = Array.from(
    { length: 18 },
    (_, ray) => `M${middle} ${middle}L${point(ray * 20)}L${point(ray * 20 + 10)}Z`,
  );
  // In the picture's own coordinates, so the fade is centred where the rays meet: full up to a
  // quarter of the radius, 64, and gone at 256, where the rays end. Their straight ends therefore
  // do not show.
  const fade = radialGradient('fade', [['#ffffff', 0.25], '#ffffff00'], {
    gradientUnits: 'userSpaceOnUse',
    cx: middle,
    cy: middle,
    r: middle,
  });
  return { svg: svg(512, 512, fade, tag('path', { d: rays.join(''), fill: 'url(#fade)' })), standalone: 'picture' };
}

/** The loading screen's ball with its trail, on a dark disc so that it shows on any screen. */
function spinner(): string {
  // Everything shares the centre 65, 64, so that the picture can turn without wobbling: the trail
  // is the left half of a circle of radius 52 around it, and the ball of 76 is moved by 27 and 26,
  // since 27 + 38 = 65 and 26 + 38 = 64.
  return svg(
    130,
    128,
    linearGradient('trail', ['#ffe27a', '#f5a52400']),
    tag('circle', { cx: 65, cy: 64, r: 63, fill: '#081433' }),
    tag('path', {
      d: 'M65 12A52 52 0 1 0 65 116',
      fill: 'none',
      stroke: 'url(#trail)',
      strokeWidth: 9,
      strokeLinecap: 'round',
    }),
    tag('g', { transform: 'translate(27 26)' }, footballPanels(76)),
  );
}

/**
 * Pictures that differ only in state share height and radius, as Panel and PanelHot or the two
 * tabs do, so that swapping them leaves the corners in place.
 */
export default {
  Panel: stretchy({
    height: 400,
    radius: 44,
    fill: ['#2c4f9e', ['#1a3473', 0.4], '#13285c'],
    innerShadows: [rim('#ffffff14', 4), topLight('#ffffff3a', 5)],
    shadows: [
      { y: 26, blur: 40, color: '#00000088' },
      { y: 14, color: FOOT },
    ],
  }),
  PanelHot: stretchy({
    height: 400,
    radius: 44,
    fill: ['#3b67c9', ['#2148a0', 0.4], '#17347a'],
    innerShadows: [rim('#ffd257', 5), topLight('#ffffff55', 5)],
    shadows: [
      { blur: 70, color: '#ffd25755' },
      { y: 14, color: FOOT },
    ],
  }),
  /** Darker than any panel: it stands out over them, and words of every colour are legible on it. */
  Bubble: stretchy({
    height: 240,
    radius: 64,
    fill: ['#122358', ['#09143a', 0.45], '#060d28'],
    innerShadows: [rim('#ffd257', 7), topLight('#ffffff30', 12)],
    shadows: [
      { y: 24, blur: 60, color: '#000000b0' },
      { y: 10, color: '#a8630a' },
    ],
  }),
  Well: stretchy({
    height: 160,
    radius: 40,
    fill: ['#061030'],
    innerShadows: [{ y: 10, blur: 20, color: '#000000' }, topLight('#ffffff1a', -3)],
  }),
  Tile: stretchy({ height: 96, radius: 34, fill: ['#0a1a45'], innerShadows: [rim('#ffffff1f', 4)] }),
  Bar: stretchy({ height: 230, radius: 0, fill: ['#1d3c86', '#0a1b45'], innerShadows: [topLight('#ffffff40', 3)] }),
  Row: row(['#2a4c9a', '#1b3677'], rim('#ffffff12', 3)),
  RowHot: row(['#3f6fd6', '#2450ad'], rim('#ffd257', 4)),
  RowUp: row(['#1f7d78', '#16535f'], rim('#9dffab44', 3)),
  RowDown: row(['#7c3a68', '#532856'], rim('#ff9a8a44', 3)),
  RowFrame: stretchy({ height: 128, radius: 28, fill: ['#ffffff1c', '#ffffff08'], innerShadows: [rim('#ffd257', 5)] }),
  Pill: stretchy({
    height: 76,
    radius: 38,
    fill: ['#071231cc'],
    innerShadows: [rim('#ffffff1a', 3), topLight('#ffffff1f', 3)],
  }),
  Input: stretchy({
    height: 112,
    radius: 30,
    fill: ['#061030', '#0a1a45'],
    innerShadows: [{ y: 6, blur: 12, color: '#000000' }, rim('#6f9bff66', 3)],
  }),

  ...buttons('Button', 1),
  ...buttons('SmallButton', 0.66),
  TabActive: stretchy({
    height: 104,
    radius: 30,
    fill: ['#4f8dff', '#2353b8'],
    innerShadows: [topLight('#ffffff88', 5)],
    shadows: [{ y: 6, color: FOOT }],
  }),
  TabInactive: stretchy({ height: 104, radius: 30, fill: ['#071231aa'], innerShadows: [rim('#ffffff1a', 3)] }),
  SwitchOff: switchTrack(['#061030', '#0a1a45']),
  SwitchOn: switchTrack(['#22b84a', '#5fec7a']),
  SwitchKnob: box({
    width: 78,
    height: 78,
    radius: 39,
    fill: ['#ffffff', '#dfe9ff'],
    innerShadows: [{ y: -6, color: '#a9bce6' }],
    shadows: [{ y: 4, blur: 8, color: '#00000088' }],
  }),
  CheckBox: box({
    width: 76,
    height: 76,
    radius: 22,
    fill: ['#061030', '#0a1a45'],
    innerShadows: [{ y: 5, blur: 10, color: '#000000' }, rim('#6f9bff88', 4)],
  }),

  ProgressTrack: stretchy({
    height: 64,
    radius: 31,
    fill: ['#00000099'],
    innerShadows: [{ y: 6, blur: 12, color: '#00000088' }],
  }),
  ProgressBlue: progressFill(['#b8f2ff', '#2aa9ff']),
  ProgressGreen: progressFill(GREEN),
  ProgressGold: progressFill(GOLD),
  Badge: stretchy({ height: 66, radius: 32, fill: ['#ff6354', '#f02c20'], innerShadows: [rim('#ffffff', 5)] }),
  Medallion: box({ width: 140, height: 140, radius: 70, fill: GOLD, innerShadows: [topLight('#ffffff88', 8)] }),
  AvatarRing: avatarRing(),

  // White shapes, to be tinted. The first keeps the whole atlas exact: its surfaces are stretched over every screen.
  White: { svg: svg(8, 8, tag('rect', { width: 8, height: 8, fill: '#ffffff' })), lossless: true },
  Rounded: stretchy({ height: 64, radius: 24, fill: ['#ffffff'] }),
  Disc: svg(200, 200, tag('circle', { cx: 100, cy: 100, r: 100, fill: '#ffffff' })),
  Glow: svg(
    128,
    128,
    radialGradient('glow', ['#ffffff', ['#ffffff88', 0.4], ['#ffffff22', 0.75], '#ffffff00']),
    tag('circle', { cx: 64, cy: 64, r: 64, fill: 'url(#glow)' }),
  ),
  Divider: svg(
    128,
    4,
    linearGradient('line', ['#ffffff00', ['#ffffff', 0.2], ['#ffffff', 0.8], '#ffffff00'], { x2: 1, y2: 0 }),
    tag('rect', { width: 128, height: 4, fill: 'url(#line)' }),
  ),
  Burst: burst(),
  Spinner: spinner(),
  Night: night(),
} satisfies Pictures;
