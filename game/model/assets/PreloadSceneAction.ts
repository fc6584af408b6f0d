/*
 * Hands a scene name to the scene loader's preload and completes from its callback, which ignores
 * the error passed there.
 */
import { ModelAction } from '../actions/ModelAction';
import { SceneLoaderProxy } from './SceneLoaderProxy';

/** Completes also after a failure. */
export class PreloadSceneAction extends ModelAction {
  constructor(private readonly _name: string) {
    super();
  }

  override execute(): void {
    this.facade.retrieveProxy(SceneLoaderProxy).preloadScene(this._name, () => this.makeCompleteCallback());
  }
}
