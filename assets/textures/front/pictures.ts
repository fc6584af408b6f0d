/*
 * Gathers the pictures of the front: logo, three players and ball come from helpers, while the
 * spinner's trail is drawn here. That trail is a half circle from top to bottom whose stroke fades
 * out; its radius of 108 plus half the stroke, 8, stays within the 120 from middle to edge.
 */
import { footballPanels, footballShading } from '#assets/drawing/football';
import type { Pictures } from '#assets/drawing/Picture';
import { linearGradient, svg, tag } from '#assets/drawing/svg';
import { logo } from './logo';
import { defender, striker, winger } from './players';

export default {
  Logo: logo(),
  Striker: striker(),
  Winger: winger(),
  Defender: defender(),
  Ball: footballPanels(200),
  BallShading: footballShading(200),
  SpinnerTrail: svg(
    240,
    240,
    linearGradient('trail', ['#ffe27a', '#f5a52400']),
    tag('path', {
      d: 'M120 12A108 108 0 1 0 120 228',
      fill: 'none',
      stroke: 'url(#trail)',
      strokeWidth: 16,
      strokeLinecap: 'round',
    }),
  ),
} satisfies Pictures;
