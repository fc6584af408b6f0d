import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { createReconnectMessage } from '../popups/reconnectMessage';

export class SceneLoaderProxy extends ModelProxy {
  static readonly NAME = ProxyNames.SCENE_LOADER;

  private lastRequest = 0;

  constructor() {
    super(SceneLoaderProxy.NAME);
  }

  /** The notification carries the scene's root to the command that registers it. A failure offers a reload instead. */
  loadScene(name: string, notification: string, done?: (error: Error | undefined, scene?: Node) => void): void {
    const request = ++this.lastRequest;
    engine.scenes.load(name, (error, scene) => {
      if (scene) this.sendNotification(notification, scene);
      done?.(error, scene);
      // A load that gave way to a later one leaves the player with nothing to mend.
      if (!error || request !== this.lastRequest) return;
      console.error(error);
      this.sendNotification(MessagePopupNotifications.OPEN, createReconnectMessage());
    });
  }

  preloadScene(name: string, done?: (error?: Error) => void): void {
    engine.scenes.preload(name, (error) => {
      done?.(error);
      if (error) console.error(error);
    });
  }
}
