import { facade } from '#engine/framework/Facade';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { PlatformIdentifier } from '#game/model/social/PlatformIdentifier';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import type { GamePassProductConfigVO } from '#game/model/store/vo/GamePassProductConfigVO';

/** The pass, if the store has one and this build can take money for it. */
export function purchasablePass(): GamePassProductConfigVO | undefined {
  const canPay =
    facade.retrieveProxy(PlatformIdentifier).arePaymentsAvailable() &&
    facade.findProxy(SocialNetworkProxy)?.arePaymentAvailable();
  return canPay ? facade.retrieveProxy(GoldenBootProxy).getGoldenPassConfig() : undefined;
}
