/*
 * Finds the zone that the player's current score falls in and sends its minigames to the panel,
 * along with the zone's index.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AvailableMinigamesNotifications } from '#game/constants/matchUI/AvailableMinigamesNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import { zoneAt } from '#game/model/game/zoneAt';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/** Lists the minigames of the player's zone. The body asks for an animated change. */
export class UpdateAvailableMinigamesUICommand extends SimpleCommand<boolean> {
  execute({ body: updateAnimated }: Notification<boolean>): void {
    const { zones } = this.facade.retrieveProxy(PitchProxy);
    const { index } = zoneAt(zones, this.facade.retrieveProxy(ContestProxy).getMyScore());
    const tutorial = this.facade.retrieveProxy(TutorialProxy);
    // The tutorial supplies its own offer for the same zone index. A zone that is missing, or has
    // no offer, ends up as an empty list below, so the panel receives an array either way.
    const offer = tutorial.isTutorialActive ? tutorial.getAvailableMinigames(index) : zones[index]?.availableMinigames;
    this.sendNotification(AvailableMinigamesNotifications.SET_DATA, {
      availableMinigames: offer ?? [],
      currentZone: index,
      updateAnimated,
    });
  }
}
