/*
 * Keeps the installation's guid, session count and list of reported events in local storage, and
 * the first-session flag, install link and last clicked product in memory. A funnel event goes
 * through reportConversionEvent, which looks up each service's name for it, builds the parameters
 * and calls that service's proxy. The in-memory values are read at that moment, so they must be
 * set before the event is reported. Asking isEventAllowed and calling markEventReported is left to
 * the caller.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import type { FacebookEventName } from '#game/constants/monitoring/FacebookEventName';
import { FirebaseEventName } from '#game/constants/monitoring/FirebaseEventName';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { ProxyNames } from '#game/constants/ProxyNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { SegmentationType } from '#game/constants/user/SegmentationType';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { StringUtils } from '#game/utils/StringUtils';
import { FACEBOOK_EVENTS, FACEBOOK_PARAMS, FIREBASE_EVENTS } from './analyticsEvents';
import { FacebookEventProxy } from './FacebookEventProxy';
import { FirebaseEventProxy } from './FirebaseEventProxy';
import type { FirebaseEventParamVO } from './vo/FirebaseEventParamVO';

/** The installation's identity for analytics, what it has reported so far, and the way to the analytics services. */
export class MonitoringProxy extends ModelProxy {
  static readonly NAME = ProxyNames.MONITORING;
  static readonly PERCENTAGE_HALF_LOADED = 50;
  /** The last spin that is reported as a funnel event. */
  static readonly SLOT_SPIN_REPORTS_LIMIT = 50;

  /** The link that led a new player to install the game. */
  defferedLink: unknown;
  lastStoreProductClicked: string | undefined;

  private isFirstSession = false;
  private lastErrorReport: object | undefined;

  constructor() {
    super(MonitoringProxy.NAME);
    // Reads storage during construction, so LocalStorageProxy must be retrievable by then, and
    // LoginLocalStorageProxy too when no guid is stored.
    this.ensureGuid();
  }

  get guid(): string {
    // The guid can vanish while the game runs, so each read makes a new one if needed, which also
    // sets loginNeverPerformed to true.
    this.ensureGuid();
    return this.storage.get(LocalStorageKey.MONITORING_GUID) ?? '';
  }

  get firstSession(): boolean {
    return this.isFirstSession;
  }

  /** The once-only events that this installation has reported. Nothing ever clears them. */
  get forbiddenEvents(): string[] {
    const stored = this.storage.getObject(LocalStorageKey.FUNNEL_FORBIDDEN_EVENTS);
    // Missing or malformed data counts as nothing reported.
    return Array.isArray(stored) ? stored : [];
  }
  set forbiddenEvents(events: string[]) {
    this.storage.set(LocalStorageKey.FUNNEL_FORBIDDEN_EVENTS, events);
  }

  overwriteGuid(id: string): void {
    this.storage.set(LocalStorageKey.MONITORING_GUID, id);
  }

  regenerateGuid(): void {
    // Unlike ensureGuid, this leaves loginNeverPerformed as it is.
    this.overwriteGuid(StringUtils.generateRandomString());
  }

  setFirstSession(flag: boolean): void {
    this.isFirstSession = flag;
  }

  getSession(): number {
    // A missing or unreadable count gives 0, so the first increment stores 1; a stored '3' becomes
    // 4.
    return Number(this.storage.get(LocalStorageKey.SESSION_COUNT)) || 0;
  }

  incrementSession(): void {
    this.storage.set(LocalStorageKey.SESSION_COUNT, this.getSession() + 1);
  }

  isEventAllowed(event: string): boolean {
    return !this.forbiddenEvents.includes(event);
  }

  markEventReported(event: string): void {
    // Assigns a new array so that the setter writes it to storage; a push onto the getter's empty
    // fallback would be lost. A repeated event is listed twice, which makes no difference to
    // isEventAllowed.
    this.forbiddenEvents = [...this.forbiddenEvents, event];
  }

  makeErrorReport(): object | undefined {
    return this.lastErrorReport;
  }

  clear(): void {
    this.lastErrorReport = undefined;
  }

  /** Hands a funnel event to the analytics services that this build has. */
  reportConversionEvent(event: string): void {
    const facebookName = this.convertFunnelToFacebookEvent(event);
    // Without the proxy the optional call skips its arguments too, so no parameters are built. An
    // event without a name for this service is still passed on, and logEvent drops it.
    this.facade.findProxy(FacebookEventProxy)?.logEvent(facebookName, this.createFacebookEventParams(facebookName));
    const firebaseName = this.convertFunnelToFirebaseEvent(event);
    this.facade.findProxy(FirebaseEventProxy)?.logEvent(firebaseName, this.createFirebaseEventParams(firebaseName));
  }

  convertFunnelToFacebookEvent(event: string): FacebookEventName | undefined {
    return FACEBOOK_EVENTS.get(event);
  }

  createFacebookEventParams(name: FacebookEventName | undefined): object | undefined {
    return name && FACEBOOK_PARAMS[name];
  }

  convertFunnelToFirebaseEvent(event: string): string | undefined {
    // The table has precedence; a composed event missing from it keeps its own name, and anything
    // else yields undefined.
    return FIREBASE_EVENTS.get(event) ?? (MonitoringFunnelEvent.Utils.isComposedEvent(event) ? event : undefined);
  }

  createFirebaseEventParams(name: string | undefined): FirebaseEventParamVO {
    const user = this.facade.retrieveProxy(UserProxy);
    const params: FirebaseEventParamVO = {
      first_session: this.firstSession,
      debug: EnvironmentConfig.debug,
      math_segmentation: user.getSegmentationUserType(SegmentationType.MATH),
      tutorial_segmentation: user.getSegmentationUserType(SegmentationType.TUTORIAL),
    };
    // These conditions compare Firebase names, not funnel names.
    if (name === FirebaseEventName.APP_LAUNCH) params.install_link = this.defferedLink;
    if (name === FirebaseEventName.PRODUCT_CLICKED) params.product_id = this.lastStoreProductClicked;
    if (name === FirebaseEventName.LOGGED_IN) {
      // A player without credentials gives undefined here, and the filter below then leaves
      // login_platform out.
      params.login_platform = user.credentials.at(0)?.credentialType;
      params.first_login = user.firstLogin;
    }
    // Drops null and undefined but keeps false, so a first_session of false is still sent.
    return Object.fromEntries(Object.entries(params).filter(([, value]) => value != null));
  }

  /** The stored one goes with a deleted account, after which the installation counts as new. */
  private ensureGuid(): void {
    if (this.storage.get(LocalStorageKey.MONITORING_GUID)) return;
    this.regenerateGuid();
    this.facade.retrieveProxy(LoginLocalStorageProxy).loginNeverPerformed = true;
  }

  private get storage(): LocalStorageProxy {
    return this.facade.retrieveProxy(LocalStorageProxy);
  }
}
