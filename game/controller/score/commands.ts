/*
 * Pairs the score notifications with their commands. A score response leads on to
 * UPDATE_VIEW_SCORE by itself, which can also be sent alone to redraw the counters from the stored
 * balances.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { HandleGetScoreResponseCommand } from './HandleGetScoreResponseCommand';
import { HandleScoreBackButtonClickedCommand } from './HandleScoreBackButtonClickedCommand';
import { UpdateViewScoreCommand } from './UpdateViewScoreCommand';

export const scoreCommands: CommandList = [
  [ScoreNotifications.UPDATE_VIEW_SCORE, UpdateViewScoreCommand],
  [ScoreNotifications.HANDLE_GET_SCORE_RESPONSE, HandleGetScoreResponseCommand],
  [ScoreNotifications.BACK_BUTTON_CLICKED, HandleScoreBackButtonClickedCommand],
];
