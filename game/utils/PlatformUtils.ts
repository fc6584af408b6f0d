/*
 * Answers which platform the game runs on, from the build's configured platform and from what the
 * running host reports. The narrow build checks read the configuration alone, and the wider ones
 * combine them.
 */
import { engine } from '#engine/core/Engine';
import { BuildTypePlatform } from '../constants/application/BuildTypePlatform';
import { EnvironmentConfig } from '../platform/EnvironmentConfig';

export class PlatformUtils {
  static isInstantGames(): boolean {
    // The SDK's script defines this global, so the answer is false until that has run.
    return 'FBInstant' in globalThis;
  }

  static isGooglePlay(): boolean {
    return EnvironmentConfig.platform === BuildTypePlatform.ANDROID;
  }

  static isAmazon(): boolean {
    return EnvironmentConfig.platform === BuildTypePlatform.AMAZON;
  }

  static isAndroid(): boolean {
    return PlatformUtils.isGooglePlay() || PlatformUtils.isAmazon();
  }

  static isIOS(): boolean {
    return EnvironmentConfig.platform === BuildTypePlatform.IOS;
  }

  static isNative(): boolean {
    return PlatformUtils.isAndroid() || PlatformUtils.isIOS();
  }

  static isWeb(): boolean {
    const isBrowserBuild = EnvironmentConfig.platform === BuildTypePlatform.BROWSER;
    // Instant Games run in a browser too, so without the last test they could count as plain web.
    return isBrowserBuild && engine.host.device.isBrowser && !PlatformUtils.isInstantGames();
  }

  /** Whatever the build: a phone build may well be opened on a desktop. */
  static isDesktop(): boolean {
    const { isBrowser, isMobile } = engine.host.device;
    return isBrowser && !isMobile;
  }

  static hasForcedScreenRatio(): boolean {
    return PlatformUtils.isDesktop() && EnvironmentConfig.forceDesktopScreenRatio;
  }
}
