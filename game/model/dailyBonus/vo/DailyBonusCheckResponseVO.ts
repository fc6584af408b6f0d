/*
 * Brings the days of the bonus together with the next reward's time.
 */
import type { DailyBonusDayVO } from './DailyBonusDayVO';

export interface DailyBonusCheckResponseVO {
  nextRewardTs: number;
  period: DailyBonusDayVO[];
}
