/*
 * Passes one named event with its parameters to the platform's app event service and logs failures
 * instead of raising them.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { platform } from '#game/platform/Platform';
import type { IConversionEventProxy } from './IConversionEventProxy';

/** Hands app events to Facebook, on Android builds. */
export class FacebookEventProxy extends ModelProxy implements IConversionEventProxy {
  static readonly NAME = ProxyNames.FACEBOOK_EVENT;

  constructor() {
    super(FacebookEventProxy.NAME);
  }

  logEvent(name: string | undefined, params?: object): void {
    // MonitoringProxy hands over undefined for funnel events that have no Facebook name.
    if (!name) return;
    // The try covers only a synchronous throw; a rejected promise goes to the second handler of
    // then.
    try {
      platform.services.appEvents.logEvent(name, params).then(
        () => EnvironmentConfig.debug && console.log(`Facebook event: ${name}`),
        (error) => console.error(`Facebook event ${name} failed`, error),
      );
    } catch {
      // Analytics never stop the game.
    }
  }
}
