/*
 * Answers a tap on the slot bonus info: the tutorial stops pointing before the window's scenario
 * starts. The work belongs in handledExecute, the method that UserInputCommand leaves to its
 * subclasses.
 */
import { SlotBonusInfoWindowNotifications } from '#game/constants/minigame/slotBonusInfo/SlotBonusInfoWindowNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleSlotBonusInfoClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING);
    this.sendNotification(SlotBonusInfoWindowNotifications.START_SCENARIO);
  }
}
