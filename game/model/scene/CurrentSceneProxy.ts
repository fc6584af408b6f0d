/*
 * Remembers the current scene as one record of name and node, so both are present or both are
 * absent. Setting a scene stores the record first and then announces the name, so whoever asks
 * back on the notification finds the new scene.
 */
import type { Node } from '#engine/core/Node';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';

/** The current scene, known everywhere by the name of its mediator. */
export class CurrentSceneProxy extends ModelProxy {
  static readonly NAME = ProxyNames.CURRENT_SCENE;

  private current: { readonly name: string; readonly node: Node } | undefined;

  constructor() {
    super(CurrentSceneProxy.NAME);
  }

  hasScene(): boolean {
    return this.current !== undefined;
  }

  getCurrentSceneName(): string | undefined {
    return this.current?.name;
  }

  getCurrentSceneNode(): Node | undefined {
    return this.current?.node;
  }

  setCurrentScene(name: string, node: Node): void {
    this.current = { name, node };
    this.sendNotification(SceneNotifications.SCENE_CHANGED, name);
  }

  /**
   * Sends no notification; both getters give undefined until the next setCurrentScene.
   */
  clearScene(): void {
    this.current = undefined;
  }
}
