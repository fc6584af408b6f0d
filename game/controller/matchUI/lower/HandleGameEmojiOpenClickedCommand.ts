/*
 * Answers the tap on the emoji button by putting up a click backdrop and unfolding the list. The
 * backdrop holds EMOJI_CLOSE_CLICKED, which runs HandleGameEmojiCloseClickedCommand, so that
 * command takes down both.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';
import { LowerUIMediator } from '#game/view/mediators/matchUI/LowerUIMediator';

/** Unfolds the emoji list, until an emoji or anything outside it is touched. */
export class HandleGameEmojiOpenClickedCommand extends SimpleCommand {
  execute(): void {
    // Leaves before the backdrop is touched, so the tutorial keeps whatever backdrop it has.
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) return;
    const list = this.facade.retrieveMediator(LowerUIMediator)?.getEmojiBoundingBoxes();
    // The boxes are read once, when the backdrop is made; they may be undefined if there is no
    // mediator.
    const backdrop = new ClickBackdropVO(LowerUINotifications.EMOJI_CLOSE_CLICKED, undefined, list);
    this.sendNotification(UINotifications.UPDATE_CLICK_BACKDROP, backdrop);
    this.sendNotification(LowerUINotifications.EMOJI_OPEN);
  }
}
