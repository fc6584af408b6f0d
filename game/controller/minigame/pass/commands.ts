/*
 * Ties the pass minigame's notifications to the commands that answer them. START_SCENARIO opens
 * the game, which asks for CREATE_VIEW; APPEARANCE_COMPLETED leads to SHOW_TARGETS, and
 * TARGET_CLICKED leads to HANDLE_PASS_RESPONSE, in a tutorial directly and otherwise by way of a
 * request.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { CreatePassMinigameViewCommand } from './CreatePassMinigameViewCommand';
import { HandlePassMinigameAppearanceAnimationCompleted } from './HandlePassMinigameAppearanceAnimationCompleted';
import { HandlePassMinigameResponseCommand } from './HandlePassMinigameResponseCommand';
import { HandlePassMinigameTargetClickedCommand } from './HandlePassMinigameTargetClickedCommand';
import { HandlePassMinigameTargetsAppearedCommand } from './HandlePassMinigameTargetsAppearedCommand';
import { PassMinigameShowTargetsCommand } from './PassMinigameShowTargetsCommand';
import { StartPassMinigameScenarioCommand } from './StartPassMinigameScenarioCommand';

/**
 * A notification sent by these commands but not listed, such as PLAY_STRIKE or SET_UI_LOCKED,
 * starts no command from this table. A new command has to be entered here to be reached by its
 * notification.
 */
export const passCommands: CommandList = [
  [PassMinigameNotifications.START_SCENARIO, StartPassMinigameScenarioCommand],
  [PassMinigameNotifications.CREATE_VIEW, CreatePassMinigameViewCommand],
  [PassMinigameNotifications.SHOW_TARGETS, PassMinigameShowTargetsCommand],
  [PassMinigameNotifications.TARGETS_APPEARED, HandlePassMinigameTargetsAppearedCommand],
  [PassMinigameNotifications.HANDLE_PASS_RESPONSE, HandlePassMinigameResponseCommand],
  [PassMinigameNotifications.TARGET_CLICKED, HandlePassMinigameTargetClickedCommand],
  [PassMinigameNotifications.APPEARANCE_COMPLETED, HandlePassMinigameAppearanceAnimationCompleted],
];
