/*
 * Draws the grass with its markings, and the goal, as the camera sees them. Flat shapes are given
 * as corners in metres on the ground and projected by `camera.outline`, while the blades are
 * scattered directly in picture units. The goal is drawn in metres too, but placed and scaled as a
 * whole.
 */
import { linearGradient, radialGradient, tag } from '#assets/drawing/svg';
import { type Camera, type Place, VIEW } from './Camera';

/** Smaller than a real pitch, which brings the stands closer. */
const HALF_WIDTH = 26;
const GOAL_LINE = 36;
/**
 * Half the width of a line, since outlines are moved by this much both outward and inward.
 */
const CHALK = 0.11;

const area = (left: number, right: number, near: number, far: number): Place[] => [
  [left, 0, near],
  [right, 0, near],
  [right, 0, far],
  [left, 0, far],
];

/**
 * Corners behind the camera are projected as if 1 m ahead of it, which puts them far below the
 * picture, so the near half still closes properly.
 */
function markings(camera: Camera): string {
  // Two nested outlines in one path, of which the even-odd rule fills only the space between.
  // Lines across the view are 1.6 times as thick, 0.35 m instead of 0.22, as they are seen
  // foreshortened.
  const frame = (halfWidth: number, near: number, far: number) =>
    [CHALK, -CHALK]
      .map((out) => camera.outline(area(-halfWidth - out, halfWidth + out, near - 1.6 * out, far + 1.6 * out)))
      .join('');
  const disc = (radius: number, z: number) =>
    camera.outline(
      Array.from({ length: 120 }, (_, step) => [
        radius * Math.cos((step * Math.PI) / 60),
        0,
        z + radius * Math.sin((step * Math.PI) / 60),
      ]),
    );
  const shapes = [
    frame(HALF_WIDTH, 0, GOAL_LINE),
    frame(HALF_WIDTH, -GOAL_LINE, 0),
    frame(15, GOAL_LINE - 13, GOAL_LINE),
    frame(7.5, GOAL_LINE - 4.5, GOAL_LINE),
    disc(7 + CHALK, 0) + disc(7 - CHALK, 0),
    disc(0.3, 0),
    disc(0.25, GOAL_LINE - 9),
  ];
  // The opacity belongs to the group, so lines that overlap do not get brighter where they meet.
  return tag('g', { fill: '#f2fff4', fillRule: 'evenodd', opacity: 0.75 }, ...shapes.map((d) => tag('path', { d })));
}

export function grass(camera: Camera, random: () => number): string {
  // At z = 48 the grass ends behind the foot of the boards, which stand at 44 in the middle, so no
  // gap shows.
  const edge = camera.see([0, 0, GOAL_LINE + 12]).y;
  const ground = { x: -VIEW.width / 2, y: edge, width: VIEW.width, height: VIEW.height - edge };
  const lanes = Array.from({ length: 12 }, (_, lane) => area(-34.5 + lane * 6, -31.5 + lane * 6, -GOAL_LINE, 48));
  const bands = Array.from({ length: 11 }, (_, band) => area(-40, 40, -40 + band * 8, -36 + band * 8));
  const mown = (areas: Place[][], fill: string) =>
    tag('path', { d: areas.map((corners) => camera.outline(corners)).join(''), fill });
  // `nearness` runs from 0 at the far edge to 1 at the lower edge and sets both place and size, so
  // tufts grow from 2 to 17 units toward the viewer.
  const blades = (fill: string) => {
    const tufts = Array.from({ length: 9000 }, () => {
      const [x, nearness] = [(random() - 0.5) * VIEW.width, random()];
      const size = 2 + 15 * nearness;
      return `M${x.toFixed()} ${(edge + nearness * ground.height).toFixed()}l${(random() - 0.3) * size} ${-size}L${x + size / 4} ${edge + nearness * ground.height}Z`;
    });
    return tag('path', { d: tufts.join(''), fill });
  };
  // The blades come after the markings so that grass also lies over the chalk.
  return [
    linearGradient('grass', ['#3fc456', ['#27a648', 0.25], '#14803f']),
    radialGradient('pool', ['#c8ff7055', '#c8ff7000']),
    tag('rect', { ...ground, fill: 'url(#grass)' }),
    mown(lanes, '#04481f40'),
    mown(bands, '#d8ffc014'),
    markings(camera),
    blades('#c8ffa022'),
    blades('#03401c26'),
    tag('ellipse', { cy: edge + 190, rx: 1200, ry: 260, fill: 'url(#pool)' }),
  ].join('');
}

export function goal(camera: Camera): string {
  // The whole goal stands at one distance, so a single scale is exact and everything below is in
  // metres, with up being negative.
  const { x, y, scale } = camera.see([0, 0, GOAL_LINE]);
  const cords = [
    ...Array.from({ length: 27 }, (_, step) => `M${-3.9 + step * 0.3} -0.1V-2.8`),
    ...Array.from({ length: 9 }, (_, step) => `M-4 ${-0.2 - step * 0.3}H4`),
  ];
  // Left open at the bottom: the fill still spans the mouth, but no line is stroked along the
  // ground.
  const posts = 'M-4 0V-2.8H4V0';
  return tag(
    'g',
    { transform: `translate(${x} ${y}) scale(${scale})`, stroke: '#ffffff' },
    tag('path', { d: cords.join(''), strokeWidth: 0.03, opacity: 0.55 }),
    tag('path', { d: posts, fill: '#ffffff1c', strokeWidth: 0.16, strokeLinejoin: 'round' }),
  );
}
