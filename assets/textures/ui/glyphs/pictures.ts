/*
 * Builds white icons from path strings. Every picture hands its shapes to one function, which
 * draws them twice, as a shadow and as the face. The shapes name currentColor instead of a colour,
 * so the same tags turn black or white with the group around them.
 */
import { oval } from '#assets/drawing/outlines';
import type { Pictures } from '#assets/drawing/Picture';
import { svg, tag } from '#assets/drawing/svg';

/** White with the hard shadow of the lettering, to be tinted. Drawn on a grid of 24. */
function glyph(...shapes: string[]): string {
  // The scale of 4 takes the grid of 24 to the 96 of the picture. The shift stands before it and
  // so is not scaled: a `down` of 5 is 5 of the 96 units.
  const layer = (color: string, down: number, opacity: number) =>
    tag(
      'g',
      {
        transform: `translate(0 ${down}) scale(4)`,
        color,
        opacity,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
      },
      ...shapes,
    );
  // The shadow comes first, because later elements of an SVG cover earlier ones.
  return svg(96, 96, layer('#000000', 5, 0.33), layer('#ffffff', 0, 1));
}

const line = (d: string, strokeWidth = 3.6) => tag('path', { d, fill: 'none', stroke: 'currentColor', strokeWidth });
/**
 * With evenodd an outline inside another is a hole whichever way it runs, as the keyhole of Lock.
 * The stroke rounds the corners and adds 0.7 on both sides of the edge, so a hole shrinks: the 3.9
 * of the gear's hub shows as 3.2.
 */
const solid = (d: string) =>
  tag('path', { d, fill: 'currentColor', fillRule: 'evenodd', stroke: 'currentColor', strokeWidth: 1.4 });
const circle = (x: number, y: number, r: number) => oval(r, r, x, y);

/** A closed outline around the middle, from points given as [degrees from the top, radius]. */
function around(points: number[][]): string {
  const corners = points.map(([degrees, radius]) => {
    const angle = (degrees * Math.PI) / 180;
    // The y of an SVG points down, hence the minus: 0 degrees gives 12 and 12 - radius, the top,
    // and 90 degrees gives 12 + radius and 12, the right.
    return `${12 + radius * Math.sin(angle)} ${12 - radius * Math.cos(angle)}`;
  });
  return `M${corners.join('L')}Z`;
}

/**
 * From foot to tip and back to the foot, in degrees from the tooth's middle.
 */
const TOOTH = [
  [-15, 6.8],
  [-9, 9.3],
  [9, 9.3],
  [15, 6.8],
];
/**
 * The angles must keep rising, or the outline crosses itself. One tooth ends at 15 degrees and the
 * next begins at 45 - 15 = 30, both at radius 6.8, which makes the gap between them.
 */
const gear = around(
  [0, 1, 2, 3, 4, 5, 6, 7].flatMap((tooth) => TOOTH.map(([at, radius]) => [tooth * 45 + at, radius])),
);
/**
 * Even points are the tips and odd ones the notches; point 0 is a tip at the very top.
 */
const star = around(Array.from({ length: 10 }, (_, point) => [point * 36, point % 2 ? 4.6 : 9.6]));

export default {
  Close: glyph(line('M6 6L18 18M18 6L6 18', 4)),
  Back: glyph(line('M11 5L4 12L11 19M5 12H20')),
  Plus: glyph(line('M12 5V19M5 12H19', 4.2)),
  Minus: glyph(line('M5 12H19', 4.2)),
  Tick: glyph(line('M4.5 12.5L9.5 17.5L19.5 6.5', 4.2)),
  Lock: glyph(line('M8 10V7.5a4 4 0 0 1 8 0V10', 2.6), solid(`M5 11H19V20.5H5Z${circle(12, 15.7, 2.4)}`)),
  Info: glyph(line('M12 11.5V19', 4.2), solid(circle(12, 5.2, 1.8))),
  Warning: glyph(line('M12 4.5V13', 4.2), solid(circle(12, 19, 1.7))),
  Gear: glyph(solid(gear + circle(12, 12, 3.9))),
  Left: glyph(line('M15 4.5L7.5 12L15 19.5', 4)),
  Right: glyph(line('M9 4.5L16.5 12L9 19.5', 4)),
  Up: glyph(line('M4.5 15L12 7.5L19.5 15', 4)),
  Down: glyph(line('M4.5 9L12 16.5L19.5 9', 4)),
  Search: glyph(line(`${circle(10.3, 10.3, 6.2)}M15.2 15.2L20 20`, 3.2)),
  Edit: glyph(solid('M4 20L5 15.6L12.6 8L16 11.4L8.4 19ZM14.8 5.8L17 3.6L20.4 7L18.2 9.2Z')),
  Copy: glyph(solid('M9.5 9H19.5V20.5H9.5Z'), line('M5 15.5V4H14.5', 2.6)),
  Send: glyph(solid('M4 4.5L21 12L4 19.5L6.2 13.4L13 12L6.2 10.6Z')),
  Play: glyph(solid('M7 4.5L20 12L7 19.5Z')),
  Clock: glyph(line(`${circle(12, 12, 8.6)}M12 7.5V12L15 14`, 2.6)),
  Star: glyph(solid(star)),
  Person: glyph(solid(`${circle(12, 7.2, 3.8)}M4.5 20.5a7.5 6.6 0 0 1 15 0Z`)),
  Chat: glyph(
    solid('M6 4.5H18a3 3 0 0 1 3 3V13.5a3 3 0 0 1 -3 3H12L7 20.5V16.5H6a3 3 0 0 1 -3 -3V7.5a3 3 0 0 1 3 -3Z'),
  ),
  Sound: glyph(
    solid('M3 9.5H6.5L11.5 5V19L6.5 14.5H3Z'),
    line('M15.4 9a4.4 4.4 0 0 1 0 6M18.4 6a8.6 8.6 0 0 1 0 12', 2.2),
  ),
} satisfies Pictures;
