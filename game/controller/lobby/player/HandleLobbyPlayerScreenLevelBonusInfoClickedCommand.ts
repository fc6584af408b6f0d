/*
 * Starts the scenario of the slot bonus info window when the level bonus info is tapped, passing
 * no data along.
 */
import { SlotBonusInfoWindowNotifications } from '#game/constants/minigame/slotBonusInfo/SlotBonusInfoWindowNotifications';
import { UserInputCommand } from '../../core/UserInputCommand';

export class HandleLobbyPlayerScreenLevelBonusInfoClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(SlotBonusInfoWindowNotifications.START_SCENARIO);
  }
}
