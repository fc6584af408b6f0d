/*
 * Turns a tap on a card into the choice itself. The card is passed on unchanged, and SELECT_TARGET
 * does the work, apart from the handling of user input in the base class.
 */
import type { Notification } from '#engine/framework/Notification';
import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleDuelMinigameTargetClickedCommand extends UserInputCommand<DuelMinigameCards> {
  protected handledExecute({ body: card }: Notification<DuelMinigameCards>): void {
    this.sendNotification(DuelMinigameNotifications.SELECT_TARGET, card);
  }
}
