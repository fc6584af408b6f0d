/*
 * Binds gate shot notifications to the commands that answer them. START_SCENARIO runs the
 * scenario, whose steps send CREATE_VIEW and SHOW_REWARD_ICONS. TARGET_CLICKED sends a request or,
 * in a tutorial, HANDLE_RESPONSE with the scripted result.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { CreateGateShotViewCommand } from './CreateGateShotViewCommand';
import { HandleGateShotTargetsAppearCommand } from './HandleGateShotTargetsAppearCommand';
import { HandleGateShotWindowResponseCommand } from './HandleGateShotWindowResponseCommand';
import { HandleGateShotWindowTargetClickedCommand } from './HandleGateShotWindowTargetClickedCommand';
import { ShowGateShotWindowRewardIconsCommand } from './ShowGateShotWindowRewardIconsCommand';
import { StartGateShotScenarioCommand } from './StartGateShotScenarioCommand';
import { TerminateGateShotScenarioCommand } from './TerminateGateShotScenarioCommand';

/**
 * TERMINATE_GAME stands outside the usual course: it can come while the shot still loads or once
 * it is open, and puts a closing scenario in place of the one that START_SCENARIO began.
 */
export const gateShotCommands: CommandList = [
  [GateShotNotifications.CREATE_VIEW, CreateGateShotViewCommand],
  [GateShotNotifications.START_SCENARIO, StartGateShotScenarioCommand],
  [GateShotNotifications.TARGETS_APPEAR, HandleGateShotTargetsAppearCommand],
  [GateShotNotifications.SHOW_REWARD_ICONS, ShowGateShotWindowRewardIconsCommand],
  [GateShotNotifications.TARGET_CLICKED, HandleGateShotWindowTargetClickedCommand],
  [GateShotNotifications.HANDLE_RESPONSE, HandleGateShotWindowResponseCommand],
  [GateShotNotifications.TERMINATE_GAME, TerminateGateShotScenarioCommand],
];
