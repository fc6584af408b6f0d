/*
 * Undoes what opening the emoji list set up: the backdrop update goes out without a body, then the
 * list folds.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';

export class HandleGameEmojiCloseClickedCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(UINotifications.UPDATE_CLICK_BACKDROP);
    this.sendNotification(LowerUINotifications.EMOJI_CLOSE);
  }
}
