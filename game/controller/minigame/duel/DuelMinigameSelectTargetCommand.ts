/*
 * Takes the card the player picked in a duel, stores it in the duel model, has the view play the
 * selection and sends the choice off as a request, whose answer settles the outcome.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GameProxy } from '#game/model/game/GameProxy';
import { sendRequestFor } from '#game/model/network/requests';

export class DuelMinigameSelectTargetCommand extends SimpleCommand<DuelMinigameCards> {
  execute({ body: card }: Notification<DuelMinigameCards>): void {
    // The choice is stored before the notification goes out, so that a reader of the duel finds it
    // there. Without a duel only this step is skipped.
    this.facade.retrieveProxy(GameProxy).duelMinigame?.choose(card);
    this.sendNotification(DuelMinigameNotifications.PLAY_CARD_SELECTION, { type: card });
    sendRequestFor(ScenarioNames.DUEL_MINIGAME_SCENARIO, RequestType.DUEL_MINIGAME, { targetType: card });
  }
}
