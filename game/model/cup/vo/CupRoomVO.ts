/*
 * Bundles a tournament's rounds with the standing that `CupProxy` turns into results.
 */
import type { ScheduleRoundVO } from '#game/model/schedule/vo/ScheduleRoundVO';
import type { CupStandingVO } from './CupStandingVO';

/** A knock-out tournament. */
export interface CupRoomVO {
  rounds: ScheduleRoundVO[];
  standing: CupStandingVO[];
}
