/*
 * When the players' appearance has played out, calls for the targets first and only then lifts the
 * UI lock.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';

export class HandlePassMinigameAppearanceAnimationCompleted extends SimpleCommand {
  execute(): void {
    this.sendNotification(PassMinigameNotifications.SHOW_TARGETS);
    this.sendNotification(PassMinigameNotifications.SET_UI_LOCKED, false);
  }
}
