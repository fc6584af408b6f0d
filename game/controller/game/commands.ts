/*
 * Pairs each game notification with the command class that answers it. Some of these commands set
 * off others through the same table: a multiplier update ends in a slot bonus update, and the
 * reward scenario reports a stamina score update near its end. A turn enters through GO, and its
 * answer and its reward scenario have entries of their own.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { MultiplierNotifications } from '#game/constants/game/MultiplierNotifications';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { SlotBonusUINotifications } from '#game/constants/matchUI/SlotBonusUINotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { HandleGameConfigResponseCommand } from './HandleGameConfigResponseCommand';
import { HandleGoResponseCommand } from './HandleGoResponseCommand';
import { HandleGoResponseErrorCommand } from './HandleGoResponseErrorCommand';
import { HandleMaxGoMultiplierIncreasedCommand } from './HandleMaxGoMultiplierIncreasedCommand';
import { HandleSlotBonusInfoClickedCommand } from './HandleSlotBonusInfoClickedCommand';
import { HandleStaminaScoreUpdatedCommand } from './HandleStaminaScoreUpdatedCommand';
import { HandleStaminaTimerUpdatedCommand } from './HandleStaminaTimerUpdatedCommand';
import { SendGoRequestCommand } from './SendGoRequestCommand';
import { StartGoRewardScenarioCommand } from './StartGoRewardScenarioCommand';
import { UpdateMultiplierCommand } from './UpdateMultiplierCommand';
import { UpdateSlotBonusUICommand } from './UpdateSlotBonusUICommand';
import { UpdateStaminaViewCommand } from './UpdateStaminaViewCommand';

/**
 * Each notification appears once, so it has a single command in this list. The body that is sent
 * has to fit what the paired command reads: UpdateMultiplierCommand and UpdateSlotBonusUICommand
 * take a boolean, while SendGoRequestCommand, StartGoRewardScenarioCommand and
 * UpdateStaminaViewCommand read no body and take their data from the proxies.
 */
export const gameCommands: CommandList = [
  [ScoreNotifications.STAMINA_SCORE_UPDATED, HandleStaminaScoreUpdatedCommand],
  [StaminaNotifications.UPDATE_VIEW, UpdateStaminaViewCommand],
  [StaminaNotifications.TIMER_UPDATED, HandleStaminaTimerUpdatedCommand],
  [MultiplierNotifications.UPDATE, UpdateMultiplierCommand],
  [GameNotifications.GO, SendGoRequestCommand],
  [GameNotifications.HANDLE_GO_RESPONSE, HandleGoResponseCommand],
  [GameNotifications.HANDLE_GO_RESPONSE_ERROR, HandleGoResponseErrorCommand],
  [GameNotifications.START_GO_REWARD_SCENARIO, StartGoRewardScenarioCommand],
  [GameNotifications.HANDLE_GAME_CONFIG_RESPONSE, HandleGameConfigResponseCommand],
  [GameNotifications.MAX_GO_MULTIPLIER_INCREASED, HandleMaxGoMultiplierIncreasedCommand],
  [SlotBonusUINotifications.UPDATE, UpdateSlotBonusUICommand],
  [SlotBonusUINotifications.INFO_CLICKED, HandleSlotBonusInfoClickedCommand],
];
