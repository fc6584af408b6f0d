/*
 * Draws the distance bar's pitch and one light for each zone, all cut to the same rounded strip so
 * that a light fits exactly over the turf.
 */
import { oval, slab } from '#assets/drawing/outlines';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import { clipped, fill, line, mirrored, scene, times } from '#assets/drawing/paint';
import { BAR, ZONE_COUNT, ZONE_WIDTH } from './layout';

const TURF = slab(BAR.width, BAR.height, 18);
/**
 * Six stripes to a zone, 50 wide, so zone borders fall on stripe borders and each zone starts with
 * the lighter green.
 */
const STRIPE = ZONE_WIDTH / 6;
const [END, SIDE] = [BAR.width / 2 - 8, BAR.height / 2 - 8];

const strip = (...motifs: string[]) => scene(BAR.width, BAR.height, clipped(TURF, ...motifs));
/**
 * Bands count from the left edge: for index 0 and width 300 the centre is 150 - 450 = -300.
 */
const band = (index: number, width: number) => slab(width, BAR.height, 0, (index + 0.5) * width - BAR.width / 2);

/**
 * Only the right half; `mirrored` supplies the left.
 */
const chalk = line(`M0 ${-SIDE}H${END}V${SIDE}H0ZM${END} -16h-56v32h56${oval(16)}`, 3, '#d9f5df');

export default {
  Pitch: strip(
    times(BAR.width / STRIPE, (index) => fill(band(index, STRIPE), index % 2 ? '#23893f' : '#2a9749')),
    mirrored(chalk),
  ),
  ...numbered(
    'Light',
    Array.from({ length: ZONE_COUNT }, (_, zone) => strip(fill(band(zone, ZONE_WIDTH), ['#e4ff9a33', '#e4ff9a88']))),
    0,
  ),
} satisfies Pictures;
