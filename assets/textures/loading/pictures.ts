/*
 * Gathers the loading screen's pictures under the names by which they are used, all drawn once
 * when the module loads.
 */
import { footballPanels, footballShading } from '#assets/drawing/football';
import { coarse, type Pictures } from '#assets/drawing/Picture';
import { linearGradient, svg, tag } from '#assets/drawing/svg';
import { logo } from './logo';
import { defender, striker, winger } from './players';

/**
 * The trail's arc spans 216, twice its radius of 108, so it is exactly the left half of a circle.
 */
export default {
  Logo: logo(),
  // At about the size at which they stand on the pitch.
  Striker: coarse(0.85, striker()),
  Winger: coarse(0.65, winger()),
  Defender: coarse(0.65, defender()),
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
