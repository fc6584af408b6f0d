/*
 * Draws a football as two square pictures of the same size, which `football` stacks with the
 * shading on top. The panels hold only flat colour and the shading only light, so turning the
 * panels leaves the highlight where it is. Both go through `bare`, which keeps their centres
 * together.
 */
import { Euler } from 'three';
import { BALL_RADIUS, patchesOf, pentagon, seam } from './ballPattern';
import { bare, plump } from './paint';
import { radialGradient, svg, tag } from './svg';

const VIEW = new Euler(0.42, -0.22, 0, 'YXZ');
const ARC_STEPS = 8;

/** The ball without light, so that it can spin beneath `footballShading`. */
export function footballPanels(size: number): string {
  // Patches a little behind the middle plane stay in too, down to z = -0.6.
  const facing = patchesOf(VIEW).filter(({ middle }) => middle.z > -0.6);
  const seams = facing.flatMap(({ middle, neighbours }) => neighbours.map((other) => seam(middle, other, ARC_STEPS)));
  const pentagons = facing.map((patch) => pentagon(patch, ARC_STEPS));
  return bare(
    size,
    tag('circle', { r: BALL_RADIUS, fill: '#ffffff' }),
    tag('path', { d: seams.join(''), fill: 'none', stroke: '#8fa3cc', strokeWidth: 2.6 }),
    plump(pentagons.join(''), 1, '#14224d'),
  );
}

/**
 * The last shade has no place of its own, so it lands at 2 / 2 = 1.
 */
export const footballShading = (size: number): string =>
  bare(
    size,
    radialGradient('ballShade', [['#1c3f9400', 0.5], ['#1c3f9455', 0.78], '#0a1a4dbb'], { cx: 0.38, cy: 0.3, r: 0.76 }),
    radialGradient('ballGloss', ['#ffffff99', '#ffffff00']),
    tag('ellipse', { cx: -32, cy: -46, rx: 46, ry: 34, fill: 'url(#ballGloss)' }),
    tag('circle', { r: BALL_RADIUS, fill: 'url(#ballShade)', stroke: '#0a1538', strokeWidth: 6 }),
  );

export const football = (size: number): string => svg(size, size, footballPanels(size), footballShading(size));
