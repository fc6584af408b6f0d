/*
 * Wires up the facade at launch and then hands over to the loading scene. Commands come first,
 * then proxies, then the popup mediator, because the later steps send notifications and retrieve
 * proxies that have to be registered by then. The monitoring step works out which launch this is,
 * and that status decides which monitoring commands are registered and whether push notifications
 * are started. Loading is requested last, when the handlers and the loading trigger are in place.
 */
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { createReconnectMessage } from '#game/model/popups/reconnectMessage';
import { TimeUtils } from '#game/utils/TimeUtils';
import { AdminNotifications } from '../constants/debug/AdminNotifications';
import { LoadingSceneNotifications } from '../constants/loading/LoadingSceneNotifications';
import { MonitoringNotifications } from '../constants/monitoring/MonitoringNotifications';
import { PushNotificationNotifications } from '../constants/monitoring/PushNotificationNotifications';
import { NetworkNotifications } from '../constants/network/NetworkNotifications';
import { LocalStorageKey } from '../constants/storage/LocalStorageKey';
import { UserStatus } from '../constants/user/UserStatus';
import { LoadingProxy } from '../model/loading/LoadingProxy';
import { AppsflyerProxy } from '../model/monitoring/AppsflyerProxy';
import { MonitoringProxy } from '../model/monitoring/MonitoringProxy';
import { LocalStorageProxy } from '../model/storage/LocalStorageProxy';
import { UserProxy } from '../model/user/UserProxy';
import { EnvironmentConfig } from '../platform/EnvironmentConfig';
import { PlatformUtils } from '../utils/PlatformUtils';
import { PopupsManagerMediator } from '../view/mediators/popups/PopupsManagerMediator';
import { AdminTestCommnad } from './debug/AdminTestCommand';
import { HandleMonitoringOldUserAppLaunchCommand } from './monitoring/HandleMonitoringOldUserAppLaunchCommand';
import { MonitoringApplicationHalfLoadedCommand } from './monitoring/MonitoringApplicationHalfLoadedCommand';
import { MonitoringRegisterNewUserCommandsCommand } from './monitoring/MonitoringRegisterNewUserCommandsCommand';
import { MonitoringReportFunnelEventCommand } from './monitoring/MonitoringReportFunnelEventCommand';
import { MonitoringReportGeneralEventCommand } from './monitoring/MonitoringReportGeneralEventCommand';
import { commandLists } from './startup/commandTable';
import { createProxies } from './startup/proxies';

/** Builds the application inside the facade, once a launch, and asks for the loading scene. */
export class StartupCommand extends SimpleCommand {
  execute(): void {
    this.registerCommands();
    this.registerProxies();
    this.registerMediators();
    // Sent as a notification, so it has to follow the registration of the commands.
    this.initNetworkConfig();
    // From here on an uncaught error opens the reconnect message.
    this.watchErrors();
    // The status is kept because push notifications depend on it as well.
    const status = this.initMonitoring();
    if (PlatformUtils.isAndroid()) this.initNotifications(status);
    if (PlatformUtils.isNative()) this.initAppsflyer();
    this.sendNotification(LoadingSceneNotifications.LOAD_SCENE);
  }

  /** Before any mediator, so that a notification runs its command first and its mediators after. */
  registerCommands(): void {
    // Outside debug builds the test notification has no command registered here.
    if (EnvironmentConfig.debug) this.facade.registerCommand(AdminNotifications.TEST, AdminTestCommnad);
    for (const list of commandLists) this.facade.registerCommands(list);
  }

  /**
   * Has to run before initMonitoring and initAppsflyer, which retrieve their proxies from the
   * facade.
   */
  registerProxies(): void {
    for (const proxy of createProxies()) this.facade.registerProxy(proxy);
  }

  registerMediators(): void {
    this.facade.registerMediator(new PopupsManagerMediator());
  }

  initNetworkConfig(): void {
    this.sendNotification(NetworkNotifications.INIT_NETWORK_CONFIG);
  }

  /** Counts the launch and registers the monitoring commands that suit it. */
  initMonitoring(): UserStatus {
    const monitoring = this.facade.retrieveProxy(MonitoringProxy);
    // Registered on each launch but sent below for a new user alone; the registration must come
    // before that send.
    this.facade.registerCommand(
      MonitoringNotifications.REGISTER_NEW_USER_COMMANDS,
      MonitoringRegisterNewUserCommandsCommand,
    );
    // The launch is counted before the status is read, since the status tells which launch is
    // running.
    monitoring.incrementSession();
    const status = this.facade.retrieveProxy(UserProxy).readUserStatus();
    // On a development host the report commands and the half-loaded trigger are not registered at
    // all, while the session count and first-session flag are still kept.
    if (!isDevelopmentHost()) this.registerReports();
    monitoring.setFirstSession(status === UserStatus.NEW);
    // SECOND_SESSION and RETURNING both take the other branch: just the first launch counts as
    // new.
    if (status === UserStatus.NEW) {
      // Written on the first launch alone, so later launches do not overwrite the time through
      // this path.
      this.facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.FIRST_LAUNCH_TS, TimeUtils.currentTime());
      this.sendNotification(MonitoringNotifications.REGISTER_NEW_USER_COMMANDS);
    } else {
      // A new user gets no handler for the launch notification from this method; users from the
      // second session on do.
      this.facade.registerCommand(MonitoringNotifications.APPLICATION_LAUNCH, HandleMonitoringOldUserAppLaunchCommand);
    }
    return status;
  }

  initNotifications(status: UserStatus): void {
    // The caller has already limited this to Android, so initialisation is requested here on the
    // first Android launch and not on later ones.
    if (status === UserStatus.NEW) this.sendNotification(PushNotificationNotifications.INIT);
  }

  initAppsflyer(): void {
    this.facade.retrieveProxy(AppsflyerProxy).init();
  }

  /** Whatever threw has left its flow half done, with blocks and spinner up. Only a reload mends that. */
  private watchErrors(): void {
    // The message is built inside the listener, so each error gets its own. The arrow function
    // keeps this bound to the command after execute has returned.
    engine.events.on(EngineEvent.UNCAUGHT_ERROR, () =>
      this.sendNotification(MessagePopupNotifications.OPEN, createReconnectMessage()),
    );
  }

  private registerReports(): void {
    this.facade.registerCommands([
      [MonitoringNotifications.REPORT_GENERAL_EVENTS, MonitoringReportGeneralEventCommand],
      [MonitoringNotifications.REPORT_FUNNEL_EVENT, MonitoringReportFunnelEventCommand],
      [MonitoringNotifications.APPLICATION_HALF_LOADED, MonitoringApplicationHalfLoadedCommand],
    ]);
    // Ties the half-loaded notification to a loading percentage. This has to be set before execute
    // asks for the loading scene, and its command is registered just above so that the
    // notification finds a handler.
    this.facade
      .retrieveProxy(LoadingProxy)
      .registerLoadingTrigger(MonitoringProxy.PERCENTAGE_HALF_LOADED, MonitoringNotifications.APPLICATION_HALF_LOADED);
  }
}

/** A developer's launches stay out of the funnel. A phone's own web view is at "localhost" too, and does report. */
function isDevelopmentHost(): boolean {
  // The first test looks for a substring and holds on phones and desktops alike. The second needs
  // the exact name and a desktop: 'localhost' on a desktop gives true, on a phone false.
  const { hostName } = engine.host.device;
  return hostName.includes('192.168.0') || (PlatformUtils.isDesktop() && hostName === 'localhost');
}
