import type { CupStandingVO } from './CupStandingVO';
import type { ScheduleRoundVO } from './ScheduleRoundVO';

/** A knock-out tournament. */
export interface CupRoomVO {
  rounds: ScheduleRoundVO[];
  standing: CupStandingVO[];
}
