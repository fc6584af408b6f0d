import { Component } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { StartupCommand } from '#game/controller/StartupCommand';
import { I18n } from '#game/utils/I18n';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { TimeParser } from '#game/utils/TimeParser';

/** Stands in the launch scene and starts the application. */
export class Main extends Component {
  protected override onLoad(): void {
    this.init();
    this.registerCommands();
    facade.sendNotification(ApplicationNotifications.STARTUP);
  }

  private init(): void {
    if (PlatformUtils.hasForcedScreenRatio()) this.showScreenCover();
    I18n.init();
    // After the texts, which name the units, and before the proxies, of which the season timer reads these tables.
    TimeParser.initMaps();
  }

  private registerCommands(): void {
    facade.registerCommand(ApplicationNotifications.STARTUP, StartupCommand);
  }

  private showScreenCover(): void {
    const cover = this.node.require('../ScreenCover');
    engine.scenes.persist(cover);
    cover.active = true;
  }
}
