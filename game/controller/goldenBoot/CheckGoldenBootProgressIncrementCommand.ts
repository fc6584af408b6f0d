/*
 * Starts the track's increment animation if boots have been added, and does nothing otherwise.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';

/** Plays the boots that were won since the track was last seen. */
export class CheckGoldenBootProgressIncrementCommand extends SimpleCommand {
  execute(): void {
    const goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);
    if (goldenBoot.bootsIncrement <= 0) return;
    // Reset before the animation is requested, so a second check stops at the guard above and does
    // not play the same boots again.
    goldenBoot.bootsIncrement = 0;
    // The animation receives the whole balance, not the number of boots just added.
    const currentProgress = this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOLDEN_BOOT);
    this.sendNotification(LobbySceneNotifications.GoldenBoot.PLAY_GOLDEN_BOOT_INCREMENT_ANIMATION, { currentProgress });
  }
}
