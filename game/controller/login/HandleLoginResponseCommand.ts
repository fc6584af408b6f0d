/*
 * Takes in the answer to a login request. The user data goes into UserProxy first, because the
 * login count, the session parameters and the second-login event are read from there. Stored flags
 * and keys are settled next, then the user and session ids become URL parameters of the network
 * layer. The funnel events go out last, once the count is up to date.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { Version } from '#game/constants/application/Version';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import type { UserDataVO } from '#game/model/user/vo/UserDataVO';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';

const { MainGameFlow } = MonitoringFunnelEvent;

/** By the calendar days that have passed since the first launch. */
const DAY_CONVERSIONS: Partial<Record<number, string>> = {
  1: MainGameFlow.CONVERSION_2ND_DAY,
  6: MainGameFlow.CONVERSION_7TH_DAY,
  27: MainGameFlow.CONVERSION_28TH_DAY,
};

/** Takes the user and the session from a login answer. */
export class HandleLoginResponseCommand extends SimpleCommand<UserDataVO> {
  private readonly user = this.facade.retrieveProxy(UserProxy);
  private readonly storage = this.facade.retrieveProxy(LocalStorageProxy);

  execute({ body: data }: Notification<UserDataVO>): void {
    this.user.setData(data);
    // Has to come before reportFunnelEvents, which compares loginsPerformed with 2.
    if (this.countsAsLogin()) this.user.incrementLoginsCount();
    this.facade.retrieveProxy(LoginLocalStorageProxy).loginNeverPerformed = false;
    if (data.removeReferrerKey) this.storage.delete(LocalStorageKey.REFERRER_KEY);
    // An answer without a guid leaves the monitoring guid as it is.
    if (data.guid) this.facade.retrieveProxy(MonitoringProxy).overwriteGuid(data.guid);
    this.openSession();
    this.reportFunnelEvents();
  }

  /** The logins that the game makes by itself, after a tutorial or to attach a platform, are no return of the player. */
  private countsAsLogin(): boolean {
    // SocialLoginCommand runs the attach under this scenario name, so a live action of that name
    // marks the answer as part of an attach.
    const isAttaching = this.facade.retrieveProxy(ModelActionsProxy).hasAction(ScenarioNames.SOCIAL_LOGIN_SCENARIO);
    return !isAttaching && !this.facade.retrieveProxy(TutorialProxy).isTutorialSession;
  }

  private openSession(): void {
    const network = this.facade.retrieveProxy(NetworkProxy);
    // Both ids come from the data that execute has just stored, so this cannot move ahead of
    // setData.
    network.addUrlParam('userId', this.user.getUserId());
    network.addUrlParam('sessionId', this.user.getSessionId());
    if (Version.CURRENT_VERSION) network.addUrlParam('version', Version.CURRENT_VERSION);
  }

  private reportFunnelEvents(): void {
    const firstLaunch = Number(this.storage.get(LocalStorageKey.FIRST_LAUNCH_TS));
    // Entries that do not apply are false or undefined, and the loop skips them. On the third
    // login, 6 days after the first launch, the list holds LOGGED_IN, false and
    // CONVERSION_7TH_DAY, so two events go out; at 5 days the lookup finds nothing and only
    // LOGGED_IN is left.
    const events = [
      MainGameFlow.LOGGED_IN,
      this.user.loginsPerformed === 2 && MainGameFlow.CONVERSION_2ND_LOGIN,
      DAY_CONVERSIONS[TimeParser.distanceInDays(firstLaunch, TimeUtils.currentTime())],
    ];
    for (const event of events) if (event) this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, event);
  }
}
