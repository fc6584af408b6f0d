/*
 * Draws the stretchable milestone badges, the marker and the premium tile of the golden boot
 * track.
 */
import { box } from '#assets/drawing/box';
import { insets, type Pictures } from '#assets/drawing/Picture';

/**
 * A slice of 44 on every side keeps the round corners whole and leaves a middle of 8 by 2 to
 * stretch.
 */
const badge = (fill: string[], rim: string, glow: string) =>
  box({
    width: 96,
    height: 90,
    radius: 44,
    fill,
    innerShadows: [{ spread: 5, color: rim }],
    shadows: [{ blur: 20, color: glow }],
    slice: insets(44),
  });

export default {
  MilestoneAhead: badge(['#1a3473', '#0a1a45'], '#527ac6', '#00000088'),
  MilestoneReached: badge(['#ffc93f', '#e58a10'], '#ffe9a0', '#ffd25799'),
  Marker: badge(['#1a3473', '#0a1a45'], '#ffd257', '#ffd25799'),
  PremiumTile: box({
    width: 96,
    height: 228,
    radius: 34,
    fill: ['#6a2cc9', '#3b167d'],
    innerShadows: [{ spread: 5, color: '#ffd257' }],
    shadows: [{ y: 6, color: '#050d26cc' }],
    slice: insets(38),
  }),
} satisfies Pictures;
