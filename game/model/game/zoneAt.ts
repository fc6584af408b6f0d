import { clamp } from '#engine/math/scalar';
import type { PitchZoneConfigVO } from './vo/PitchZoneConfigVO';

/**
 * The zone of a distance, and how far into it that lies, from 0 to 1. A shared border belongs to the earlier zone.
 * Ranges are whole metres and distances are not, so one that lies in no zone counts to the nearest.
 */
export function zoneAt(zones: readonly PitchZoneConfigVO[], distance: number): { index: number; fraction: number } {
  const gaps = zones.map(({ range: [from, to] }) => Math.max(from - distance, distance - to, 0));
  const index = Math.max(gaps.indexOf(Math.min(...gaps)), 0);
  const [from, to] = zones[index]?.range ?? [0, 0];
  return { index, fraction: to > from ? clamp((distance - from) / (to - from), 0, 1) : 0 };
}
