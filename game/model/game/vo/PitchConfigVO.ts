import type { PitchZoneConfigVO } from './PitchZoneConfigVO';

export interface PitchConfigVO {
  pitchLength?: number;
  /** A distance belongs to the first zone that contains it. */
  zones?: PitchZoneConfigVO[];
}
