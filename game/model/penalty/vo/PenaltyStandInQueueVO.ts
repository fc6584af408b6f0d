/*
 * Describes a waiting player by name and avatar, with a duration.
 */
import type { PenaltyUIPlayerVO } from './PenaltyStartGameVO';

export interface PenaltyStandInQueueVO extends PenaltyUIPlayerVO {
  duration: number;
}
