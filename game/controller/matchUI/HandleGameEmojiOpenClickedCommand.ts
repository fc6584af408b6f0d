/*
 * Opens the emoji list together with a click backdrop that carries the closing notification. The
 * backdrop is sent first, with the list's bounding boxes, and then the list is told to open.
 */
import { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';
import { LowerUIMediator } from '#game/view/mediators/matchUI/LowerUIMediator';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UINotifications } from '#game/constants/ui/UINotifications';

/** Unfolds the emoji list, until an emoji or anything outside it is touched. */
export class HandleGameEmojiOpenClickedCommand extends SimpleCommand {
  execute(): void {
    // A tap during the tutorial changes nothing, neither backdrop nor list.
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) return;
    // Without a mediator the boxes are undefined, and the list is still asked to open.
    const list = this.facade.retrieveMediator(LowerUIMediator)?.getEmojiBoundingBoxes();
    const backdrop = new ClickBackdropVO(LowerUINotifications.EMOJI_CLOSE_CLICKED, undefined, list);
    this.sendNotification(UINotifications.UPDATE_CLICK_BACKDROP, backdrop);
    this.sendNotification(LowerUINotifications.EMOJI_OPEN);
  }
}
