/*
 * Starts the attribution SDK with this build's key and debug flag and logs how that went.
 * Construction starts nothing: init has to be called.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { platform } from '#game/platform/Platform';
import { settings } from '#game/platform/Settings';

/** Install attribution, on phone builds. Nothing in the game depends on its outcome. */
export class AppsflyerProxy extends ModelProxy {
  static readonly NAME = ProxyNames.APPSFLYER;

  constructor() {
    super(AppsflyerProxy.NAME);
  }

  async init(): Promise<void> {
    // The await inside the try catches a rejected start as well as a synchronous throw, so init's
    // own promise resolves either way.
    try {
      const data = await platform.services.attribution.initSdk({
        devKey: settings.keys.attribution ?? '',
        waitForATTUserAuthorization: 10,
        isDebug: EnvironmentConfig.debug,
        onInstallConversionDataListener: true,
      });
      console.log('Attribution started:', data);
    } catch (error) {
      console.error('Attribution failed to start:', error);
    }
  }
}
