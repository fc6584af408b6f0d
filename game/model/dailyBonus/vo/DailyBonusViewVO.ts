/*
 * Wraps the description of the ball for the daily bonus view.
 */
import type { Ball3DVO } from '#game/model/stadium/vo/Ball3DVO';

export interface DailyBonusViewVO {
  ball: Ball3DVO;
}
