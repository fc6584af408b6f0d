/*
 * Passes one named event to the platform's analytics service and logs the name afterwards or, when
 * the call throws, the error with the parameters.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { platform } from '#game/platform/Platform';
import type { IConversionEventProxy } from './IConversionEventProxy';
import type { FirebaseEventParamVO } from './vo/FirebaseEventParamVO';

/** Hands events to Firebase Analytics, on phone builds. */
export class FirebaseEventProxy extends ModelProxy implements IConversionEventProxy {
  static readonly NAME = ProxyNames.FIREBASE_EVENT;

  constructor() {
    super(FirebaseEventProxy.NAME);
  }

  logEvent(name: string | undefined, params: FirebaseEventParamVO = {}): void {
    // An undefined name is normal: MonitoringProxy gives one for funnel events that have no
    // Firebase name.
    if (!name) return;
    try {
      platform.services.analytics.logEvent(name, params);
      console.log(`Firebase event: ${name}`);
    } catch (error) {
      console.error(`Firebase event ${name} failed; params: ${JSON.stringify(params)}`, error);
    }
  }
}
