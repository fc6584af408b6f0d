/*
 * Sets up the upper bar with both teams, the clock and the match mode flags.
 */
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import type { UpperUITimerVO } from './UpperUITimerVO';

export interface UpperUIVO {
  teamLeft: TeamViewVO;
  teamRight: TeamViewVO;
  timer: UpperUITimerVO;
  penalty: boolean;
  quickMatch: boolean;
}
