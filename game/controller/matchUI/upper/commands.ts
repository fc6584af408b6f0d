/*
 * Binds the upper panel's taps and refreshes, and those of the distance progress bar, to their
 * commands. Some rows feed others. A landed goal icon leads to UPDATE_GOAL_POINTS_VIEW, whose
 * command sends UPDATE_GOAL_POINTS_DATA if the panel is open on that side. A tap on a team's score
 * sends UPDATE_GOAL_POINTS_DATA as well, so the panel's lines are built in one place for both.
 * GOAL_POINTS_CLOSE_CLICKED is also what the panel's backdrop carries.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { DistanceProgressBarNotifications } from '#game/constants/matchUI/DistanceProgressBarNotifications';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { HandleGoalPointsIconMovementCompletedCommand } from './HandleGoalPointsIconMovementCompletedCommand';
import { HandleUpperUIGoalPointsStatsCloseClickedCommand } from './HandleUpperUIGoalPointsStatsCloseClickedCommand';
import { HandleUpperUIQuickMatchRankingClickedCommand } from './HandleUpperUIQuickMatchRankingClickedCommand';
import { HandleUpperUITeamInfoClickedCommand } from './HandleUpperUITeamInfoClickedCommand';
import { HandleUpperUITeamScoreClickedCommand } from './HandleUpperUITeamScoreClickedCommand';
import { InitDistanceProgressBarCommand } from './InitDistanceProgressBarCommand';
import { UpdateAnimatedGoalPointsViewCommand } from './UpdateAnimatedGoalPointsViewCommand';
import { UpdateDistanceProgressBarCommand } from './UpdateDistanceProgressBarCommand';
import { UpdateUpperUICommand } from './UpdateUpperUICommand';
import { UpdateUpperUIGoalPointsStatsCommand } from './UpdateUpperUIGoalPointsStatsCommand';

/**
 * For UPDATE_GOAL_POINTS_DATA and TEAM_SCORE_CLICKED the body is the screen side, true for left;
 * UPDATE_GOAL_POINTS_VIEW instead says whether it is my team.
 */
export const upperPanelCommands: CommandList = [
  [LobbySceneNotifications.Game.HANDLE_GOAL_ICON_MOVEMENT_COMPLETED, HandleGoalPointsIconMovementCompletedCommand],
  [LobbySceneNotifications.Game.UPDATE_GOAL_POINTS_VIEW, UpdateAnimatedGoalPointsViewCommand],
  [UpperUINotifications.UPDATE, UpdateUpperUICommand],
  [UpperUINotifications.TEAM_INFO_CLICKED, HandleUpperUITeamInfoClickedCommand],
  [UpperUINotifications.UPDATE_GOAL_POINTS_DATA, UpdateUpperUIGoalPointsStatsCommand],
  [UpperUINotifications.TEAM_SCORE_CLICKED, HandleUpperUITeamScoreClickedCommand],
  [UpperUINotifications.GOAL_POINTS_CLOSE_CLICKED, HandleUpperUIGoalPointsStatsCloseClickedCommand],
  [UpperUINotifications.QUICK_MATCH_RANKING_CLICKED, HandleUpperUIQuickMatchRankingClickedCommand],
  [DistanceProgressBarNotifications.UPDATE, UpdateDistanceProgressBarCommand],
  [DistanceProgressBarNotifications.INIT, InitDistanceProgressBarCommand],
];
