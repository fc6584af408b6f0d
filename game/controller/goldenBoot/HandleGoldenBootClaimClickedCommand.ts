/*
 * Forwards a tap on a reward as a claim notification with the identifier unchanged, so that the
 * claim itself stays apart from the handling of user input.
 */
import type { Notification } from '#engine/framework/Notification';
import { GoldenBootNotifications } from '#game/constants/goldenBoot/GoldenBootNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';

export class HandleGoldenBootClaimClickedCommand extends UserInputCommand<GoldenBootRewardIdentifierVO> {
  protected handledExecute({ body: identifier }: Notification<GoldenBootRewardIdentifierVO>): void {
    this.sendNotification(GoldenBootNotifications.CLAIM_REWARD, identifier);
  }
}
