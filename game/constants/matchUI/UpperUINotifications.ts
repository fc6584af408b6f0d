/*
 * Message names for the upper part of the match UI, covering team info, score and the goal points
 * panel. The `UPDATE` names carry at most a flag, while the matching `SET` names carry the value
 * objects to display. Opening and closing the goal points panel are messages separate from the
 * click on its close button.
 */
import type { UpperUIGoalPointsStatsVO } from '#game/model/matchUI/vo/UpperUIGoalPointsStatsVO';
import type { UpperUIScoreVO } from '#game/model/matchUI/vo/UpperUIScoreVO';
import type { UpperUIVO } from '#game/model/matchUI/vo/UpperUIVO';

export const UpperUINotifications = {
  UPDATE: 'upperUIUpdate',
  TEAM_INFO_CLICKED: 'upperUITeamInfoClicked',
  UPDATE_GOAL_POINTS_DATA: 'upperUIUpdateGoalPointsData',
  TEAM_SCORE_CLICKED: 'upperUITeamScoreClicked',
  GOAL_POINTS_CLOSE_CLICKED: 'upperUIGoalPointsCloseClicked',
  QUICK_MATCH_RANKING_CLICKED: 'upperUIQuickMatchRankingClicked',
  SET_DATA: 'upperUISetData',
  SET_SCORE_DATA: 'upperUISetScoreData',
  RESET: 'upperUIReset',
  SET_GOAL_POINTS_DATA: 'upperUISetGoalPointsData',
  OPEN_GOAL_POINTS_UI: 'upperUIOpenGoalPointsUI',
  CLOSE_GOAL_POINTS_UI: 'upperUICloseGoalPointsUI',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * The flag may be undefined, which a receiver must tell apart from an explicit `false` if the
     * two matter differently.
     */
    [UpperUINotifications.CLOSE_GOAL_POINTS_UI]: boolean | undefined;
    [UpperUINotifications.UPDATE]: boolean | undefined;
    [UpperUINotifications.SET_DATA]: UpperUIVO;
    [UpperUINotifications.SET_SCORE_DATA]: UpperUIScoreVO;
    [UpperUINotifications.TEAM_INFO_CLICKED]: string;
    [UpperUINotifications.TEAM_SCORE_CLICKED]: boolean;
    [UpperUINotifications.UPDATE_GOAL_POINTS_DATA]: boolean;
    [UpperUINotifications.SET_GOAL_POINTS_DATA]: UpperUIGoalPointsStatsVO;
  }
}
