/*
 * Ties the slot bonus window's two notifications to their commands. START_SCENARIO comes from
 * outside, and the scenario it starts sends CREATE_VIEW once its assets are loaded.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { SlotBonusInfoWindowNotifications } from '#game/constants/minigame/slotBonusInfo/SlotBonusInfoWindowNotifications';
import { CreateSlotBonusInfoWindowViewCommand } from './CreateSlotBonusInfoWindowViewCommand';
import { StartSlotBonusInfoWindowScenarioCommand } from './StartSlotBonusInfoWindowScenarioCommand';

export const slotBonusInfoCommands: CommandList = [
  [SlotBonusInfoWindowNotifications.START_SCENARIO, StartSlotBonusInfoWindowScenarioCommand],
  [SlotBonusInfoWindowNotifications.CREATE_VIEW, CreateSlotBonusInfoWindowViewCommand],
];
