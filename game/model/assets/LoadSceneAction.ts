import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { ModelAction } from '../actions/ModelAction';
import { SceneLoaderProxy } from './SceneLoaderProxy';

/** Swaps the scene. Completes after the notification has registered the new one, and also after a failure. */
export class LoadSceneAction extends ModelAction {
  constructor(
    private readonly _name: string,
    private readonly _notification: string,
  ) {
    super();
  }

  override execute(): void {
    this.sendNotification(SceneNotifications.REMOVE_CURRENT_SCENE);
    const loader = this.facade.retrieveProxy(SceneLoaderProxy);
    loader.loadScene(this._name, this._notification, () => this.makeCompleteCallback());
  }
}
