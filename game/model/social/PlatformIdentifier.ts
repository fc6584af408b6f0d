/*
 * Answers three questions about the running build: whether payments are available, which store
 * handles them and what the server calls the platform. It keeps no state, and the order of the
 * checks decides where more than one could hold.
 */
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { Environment } from '#game/constants/network/Environment';
import { ProxyNames } from '#game/constants/ProxyNames';
import { PurchasePlatform } from '#game/constants/store/PurchasePlatform';
import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { PlatformUtils } from '#game/utils/PlatformUtils';

/** What the running build is to the servers and the stores. */
export class PlatformIdentifier extends ModelProxy {
  static readonly NAME = ProxyNames.PLATFORM_IDENTIFIER;

  constructor() {
    super(PlatformIdentifier.NAME);
  }

  arePaymentsAvailable(): boolean {
    if (NetworkConfig.environment === Environment.LOCAL) return false;
    // Instant Games is settled here, so the web check below cannot bring payments back on iOS.
    if (PlatformUtils.isInstantGames()) return engine.host.device.os !== 'ios';
    return PlatformUtils.isGooglePlay() || PlatformUtils.isIOS() || PlatformUtils.isWeb();
  }

  getPurchasePlatform(): PurchasePlatform | undefined {
    if (PlatformUtils.isGooglePlay()) return PurchasePlatform.GOOGLE;
    // A build that is neither gets undefined, even if arePaymentsAvailable says true for it.
    return PlatformUtils.isIOS() ? PurchasePlatform.APPLE : undefined;
  }

  getServerPlatformName(): string {
    if (PlatformUtils.isInstantGames()) return 'instantGames';
    if (PlatformUtils.isWeb()) return 'web';
    if (PlatformUtils.isAmazon()) return 'amazon';
    if (PlatformUtils.isGooglePlay()) return 'android';
    return PlatformUtils.isIOS() ? 'ios' : 'unknown';
  }
}
