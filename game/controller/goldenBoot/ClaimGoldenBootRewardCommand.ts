import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import { sendRequest } from '#game/model/network/requests';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';

export class ClaimGoldenBootRewardCommand extends SimpleCommand<GoldenBootRewardIdentifierVO> {
  execute({ body: identifier }: Notification<GoldenBootRewardIdentifierVO>): void {
    this.sendNotification(
      UINotifications.ADD_BLOCK_INPUTS_REQUEST,
      new BlockInputsVO(OverlayRequests.GOLDEN_BOOT_CLAIM),
    );
    this.facade.retrieveProxy(GoldenBootProxy).currentRewardClaimingIdentifier = identifier;
    sendRequest(RequestType.CLAIM_GOLDEN_BOOT_REWARD, identifier);
  }
}
