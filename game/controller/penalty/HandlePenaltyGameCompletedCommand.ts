/*
 * Packs the outcomes of a finished game's rounds into a keyed report string and hands it on with
 * FINISH_GAME.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { settings } from '#game/platform/Settings';
import { StringUtils } from '#game/utils/StringUtils';

export class HandlePenaltyGameCompletedCommand extends SimpleCommand<readonly boolean[]> {
  execute({ body: rounds }: Notification<readonly boolean[]>): void {
    // Number turns true into 1 and false into 0, so [true, false, true] becomes "101" before it is
    // encrypted.
    const report = StringUtils.createEncryptedKey(settings.keys.penaltyPassphrase ?? '', rounds.map(Number).join(''));
    this.sendNotification(PenaltyGameNotifications.FINISH_GAME, report);
  }
}
