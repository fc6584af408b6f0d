/*
 * Builds the outside services from functions made by `record`, which note the call's name and
 * arguments in the one list `calls` and resolve to a fixed answer. As the services share that
 * list, a test can check the order across them.
 */
import type {
  Attribution,
  CrashReporter,
  FacebookAppEvents,
  FirebaseAnalytics,
  Messaging,
  OutsideServices,
} from '#game/platform/OutsideServices';

/** Records what reaches the outside services, in the order of the calls. */
export class FakeServices implements OutsideServices {
  readonly calls: [call: string, ...args: unknown[]][] = [];

  /**
   * `void` drops the promise, so this one returns undefined at once.
   */
  analytics: FirebaseAnalytics = { logEvent: (...args) => void this.record('firebase', undefined)(...args) };
  appEvents: FacebookAppEvents = {
    logEvent: this.record('facebook', undefined),
    getDeferredApplink: this.record('getDeferredApplink', undefined),
  };
  attribution: Attribution = { initSdk: this.record('initSdk', 'started') };
  messaging: Messaging | undefined = {
    hasPermission: this.record('hasPermission', false),
    requestPermission: this.record('requestPermission', undefined),
    getToken: this.record('getToken', 'push-token'),
    subscribe: this.record('subscribe', undefined),
    unsubscribe: this.record('unsubscribe', undefined),
  };
  crashes: CrashReporter | undefined = {
    isEnabled: this.record('isEnabled', true),
    generateTestCrash: this.record('generateTestCrash', undefined),
    hasCrashedInLastSession: this.record('hasCrashedInLastSession', false),
  };

  /**
   * The push comes before any await, so a call is listed at once even if its promise is ignored.
   */
  private record<Answer>(call: string, answer: Answer) {
    return async (...args: unknown[]) => {
      this.calls.push([call, ...args]);
      return answer;
    };
  }
}
