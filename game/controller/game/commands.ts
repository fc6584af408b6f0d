import type { CommandList } from '#engine/framework/SimpleCommand';
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { HandleGameConfigResponseCommand } from './HandleGameConfigResponseCommand';
import { HandleMaxGoMultiplierIncreasedCommand } from './HandleMaxGoMultiplierIncreasedCommand';
import { HandleStaminaScoreUpdatedCommand } from './HandleStaminaScoreUpdatedCommand';
import { HandleStaminaTimerUpdatedCommand } from './HandleStaminaTimerUpdatedCommand';
import { UpdateStaminaViewCommand } from './UpdateStaminaViewCommand';

export const gameCommands: CommandList = [
  [ScoreNotifications.STAMINA_SCORE_UPDATED, HandleStaminaScoreUpdatedCommand],
  [StaminaNotifications.UPDATE_VIEW, UpdateStaminaViewCommand],
  [StaminaNotifications.TIMER_UPDATED, HandleStaminaTimerUpdatedCommand],
  [GameNotifications.HANDLE_GAME_CONFIG_RESPONSE, HandleGameConfigResponseCommand],
  [GameNotifications.MAX_GO_MULTIPLIER_INCREASED, HandleMaxGoMultiplierIncreasedCommand],
];
