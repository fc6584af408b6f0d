import type { GoldenBootHeaderVO } from './GoldenBootHeaderVO';
import type { GoldenBootPassVO } from './GoldenBootPassVO';
import type { GoldenBootStepViewVO } from './GoldenBootStepViewVO';

export interface GoldenBootViewVO {
  /** Without the boots whose gain is still to be played. */
  currentProgress: number;
  pass: GoldenBootPassVO;
  header: GoldenBootHeaderVO;
  /** The start at 0 first. None for a season without milestones. */
  steps: GoldenBootStepViewVO[];
}
