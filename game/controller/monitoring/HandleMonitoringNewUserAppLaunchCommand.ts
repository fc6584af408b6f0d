/*
 * Puts up to two lookups in front of the inherited launch report: the deferred link, asked for
 * only on a native platform, and the store referrer, asked for only when its proxy is found. They
 * are steps of one scenario whose last step calls the parent's execute, so with neither lookup
 * only the report is left.
 */
import { call, runScenario, waitFor } from '#game/model/actions/steps';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { SocialReferrerProxy } from '#game/model/social/SocialReferrerProxy';
import { platform } from '#game/platform/Platform';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { HandleMonitoringOldUserAppLaunchCommand } from './HandleMonitoringOldUserAppLaunchCommand';

/** On a phone, a new player's launch is reported only after a short wait to learn what led to the installation. */
export class HandleMonitoringNewUserAppLaunchCommand extends HandleMonitoringOldUserAppLaunchCommand {
  override execute(): void {
    const referrer = this.facade.findProxy(SocialReferrerProxy);
    runScenario({
      steps: [
        PlatformUtils.isNative() && waitFor('RetrieveFBDeferredLink', (done) => this.retrieveDeferredLink().then(done)),
        referrer && waitFor('RetrievePlayStoreReferrerData', (done) => referrer.retrieveReferrer(done)),
        call(() => super.execute()),
      ],
    });
  }

  /**
   * A failed link call is caught and logged here, so the promise still resolves and the waiting
   * step gets its done; then(done) would not run on a rejection.
   */
  private async retrieveDeferredLink(): Promise<void> {
    console.log('Retrieving FB deferred link...');
    const monitoring = this.facade.retrieveProxy(MonitoringProxy);
    try {
      monitoring.defferedLink = await platform.services.appEvents.getDeferredApplink();
    } catch (error) {
      console.log(`Failed to retrieve FB deferred link; caught error: ${error}`);
    }
  }
}
