/*
 * Ties the notifications of the daily bonus to the commands that answer them. START_SCENARIO
 * begins the minigame, whose steps in turn send CREATE_VIEW and UPDATE_TARGET_POSITIONS and so
 * come back through this list. The clicks on collect, proceed and shoot again arrive as
 * notifications too, so the views need not know the commands. The scenario and a failed check both
 * finish with DAILY_BONUS_STEP_COMPLETED, which makes HandleDailyBonusStepCompletedCommand the
 * common way on.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { CheckDailyBonusCommand } from './CheckDailyBonusCommand';
import { CheckDailyBonusTimeCommand } from './CheckDailyBonusTimeCommand';
import { CollectDailyBonusCommand } from './CollectDailyBonusCommand';
import { CreateDailyBonusViewCommand } from './CreateDailyBonusViewCommand';
import { HandleDailyBonusCheckCompletedCommand } from './HandleDailyBonusCheckCompletedCommand';
import { HandleDailyBonusCollectClickedCommand } from './HandleDailyBonusCollectClickedCommand';
import { HandleDailyBonusCollectedCommand } from './HandleDailyBonusCollectedCommand';
import { HandleDailyBonusProceedClickedCommand } from './HandleDailyBonusProceedClickedCommand';
import { HandleDailyBonusReshootClickedCommand } from './HandleDailyBonusReshootClickedCommand';
import { HandleDailyBonusReturnFromStoreCommand } from './HandleDailyBonusReturnFromStoreCommand';
import { HandleDailyBonusStepCompletedCommand } from './HandleDailyBonusStepCompletedCommand';
import { HandleDailyRewardBonusFailedCommand } from './HandleDailyRewardBonusFailedCommand';
import { StartDailyBonusScenarioCommand } from './StartDailyBonusScenarioCommand';
import { UpdateDailyBonusReshootPriceCommand } from './UpdateDailyBonusReshootPriceCommand';
import { UpdateDailyBonusTargetPositionsCommand } from './UpdateDailyBonusTargetPositionsCommand';
import { UpdateDailyBonusUIState } from './UpdateDailyBonusUIState';

/**
 * Each notification stands here once and has one command. The sender's body has to suit that
 * command: UPDATE_UI_STATE needs a boolean, where true shows the game and false the lobby, while
 * UPDATE_RESHOOT_COST and UPDATE_TARGET_POSITIONS need none, as their commands fetch what they
 * pass on.
 */
export const dailyBonusCommands: CommandList = [
  [DailyBonusNotifications.START_SCENARIO, StartDailyBonusScenarioCommand],
  [DailyBonusNotifications.CREATE_VIEW, CreateDailyBonusViewCommand],
  [DailyBonusNotifications.CHECK_TIME, CheckDailyBonusTimeCommand],
  [DailyBonusNotifications.CHECK_REWARD, CheckDailyBonusCommand],
  [DailyBonusNotifications.CLAIM_BONUS, CollectDailyBonusCommand],
  [DailyBonusNotifications.HANDLE_CHECK_COMPLETED, HandleDailyBonusCheckCompletedCommand],
  [DailyBonusNotifications.HANDLE_CHECK_FAILED, HandleDailyRewardBonusFailedCommand],
  [DailyBonusNotifications.HANDLE_BONUS_COLLECTED, HandleDailyBonusCollectedCommand],
  [DailyBonusNotifications.COLLECT_CLICKED, HandleDailyBonusCollectClickedCommand],
  [DailyBonusNotifications.DAILY_BONUS_STEP_COMPLETED, HandleDailyBonusStepCompletedCommand],
  [DailyBonusNotifications.PROCEED_CLICKED, HandleDailyBonusProceedClickedCommand],
  [DailyBonusNotifications.SHOOT_AGAIN_CLICKED, HandleDailyBonusReshootClickedCommand],
  [DailyBonusNotifications.UPDATE_UI_STATE, UpdateDailyBonusUIState],
  [DailyBonusNotifications.RETURN_FROM_STORE, HandleDailyBonusReturnFromStoreCommand],
  [DailyBonusNotifications.UPDATE_RESHOOT_COST, UpdateDailyBonusReshootPriceCommand],
  [DailyBonusNotifications.UPDATE_TARGET_POSITIONS, UpdateDailyBonusTargetPositionsCommand],
];
