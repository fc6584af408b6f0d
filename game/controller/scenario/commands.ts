/*
 * Ties the scenario notifications to their commands: one lets waiting scenarios go on, by one name
 * or several, the other removes a scenario by a single name.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { ContinueScenarioByNameCommand } from './ContinueScenarioByNameCommand';
import { StopScenarioByNameCommand } from './StopScenarioByNameCommand';

export const scenarioCommands: CommandList = [
  [ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ContinueScenarioByNameCommand],
  [ScenarioNotifications.STOP_SCENARIO_BY_NAME, StopScenarioByNameCommand],
];
