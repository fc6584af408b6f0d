import { TimeUtils } from '#game/utils/TimeUtils';
import type { ScheduleRoundVO } from './vo/ScheduleRoundVO';

/** The index of the first round with an unfinished match that starts today or later; -1 when there is none. */
export function findCurrentRound(rounds: readonly ScheduleRoundVO[]): number {
  const midnight = TimeUtils.getLocalDayStart(TimeUtils.currentTime());
  return rounds.findIndex(({ matches }) =>
    matches.some(({ finished, matchStart }) => !finished && matchStart > midnight),
  );
}
