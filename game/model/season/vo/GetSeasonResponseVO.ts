/*
 * Takes in the season answer and can cut out the part that describes the season itself. createInfo
 * copies four fields into a new object, so when the season clock lowers timeLeft there, this
 * response keeps its own value.
 */
import type { SeasonGoalsVO } from './SeasonGoalsVO';
import type { SeasonInfoVO } from './SeasonInfoVO';
import type { SeasonMatchRewardConfigVO } from './SeasonMatchRewardConfigVO';
import type { SeasonTransferVO } from './SeasonTransferVO';
import type { SeasonTrophyVO } from './SeasonTrophyVO';

/** Every field is unset when the answer had no data. */
export class GetSeasonResponseVO {
  seasonNumber!: number;
  timeLeft!: number;
  seasonDuration!: number;
  startTime!: number;
  /** Newest season first. */
  trophies!: SeasonTrophyVO[];
  transferWindows!: SeasonTransferVO[];
  seasonGoals!: SeasonGoalsVO[];
  rewardConfig!: (SeasonMatchRewardConfigVO | null)[];

  createInfo(): SeasonInfoVO {
    const { seasonDuration, seasonNumber, startTime, timeLeft } = this;
    return { seasonDuration, seasonNumber, startTime, timeLeft };
  }
}
