import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AdminNotifications } from '../constants/debug/AdminNotifications';
import { LoadingSceneNotifications } from '../constants/loading/LoadingSceneNotifications';
import { NetworkNotifications } from '../constants/network/NetworkNotifications';
import { EnvironmentConfig } from '../platform/EnvironmentConfig';
import { PopupsManagerMediator } from '../view/mediators/popups/PopupsManagerMediator';
import { AdminTestCommnad } from './debug/AdminTestCommand';
import { commandLists } from './startup/commandTable';
import { createProxies } from './startup/proxies';

/** Builds the application inside the facade, once a launch, and asks for the loading scene. */
export class StartupCommand extends SimpleCommand {
  execute(): void {
    this.registerCommands();
    this.registerProxies();
    this.registerMediators();
    this.initNetworkConfig();
    this.sendNotification(LoadingSceneNotifications.LOAD_SCENE);
  }

  /** Before any mediator, so that a notification runs its command first and its mediators after. */
  registerCommands(): void {
    if (EnvironmentConfig.debug) this.facade.registerCommand(AdminNotifications.TEST, AdminTestCommnad);
    for (const list of commandLists) this.facade.registerCommands(list);
  }

  registerProxies(): void {
    for (const proxy of createProxies()) this.facade.registerProxy(proxy);
  }

  registerMediators(): void {
    this.facade.registerMediator(new PopupsManagerMediator());
  }

  initNetworkConfig(): void {
    this.sendNotification(NetworkNotifications.INIT_NETWORK_CONFIG);
  }
}
