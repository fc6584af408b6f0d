import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import type { SceneMediator } from '#game/view/mediators/scene/SceneMediator';
import { TweenController } from '#game/view/vl/actions/TweenController';

/** The scene's nodes stay on screen until the engine replaces them, and the timers run on until then. */
export class RemoveCurrentSceneCommand extends SimpleCommand {
  execute(): void {
    const scenes = this.facade.retrieveProxy(CurrentSceneProxy);
    const name = scenes.getCurrentSceneName();
    if (name === undefined) return;
    TweenController.stopAll();
    this.facade.retrieveMediator<SceneMediator>(name)?.viewLogic.free();
    this.facade.removeMediator(name);
    scenes.clearScene();
  }
}
