import type { Node } from '#engine/core/Node';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import type { SceneMediator } from '#game/view/mediators/scene/SceneMediator';
import { TweenController } from '#game/view/vl/actions/TweenController';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { endWindowScenarios } from '../ui/windowSteps';
import { removeViews } from './removeViews';

/** The scene's nodes stay on screen until the engine replaces them, and the timers run on until then. */
export class RemoveCurrentSceneCommand extends SimpleCommand {
  execute(): void {
    const scenes = this.facade.retrieveProxy(CurrentSceneProxy);
    const name = scenes.getCurrentSceneName();
    if (name === undefined) return;
    TweenController.stopAll();
    this.facade.retrieveMediator<SceneMediator>(name)?.viewLogic.free();
    this.facade.removeMediator(name);
    this.removeViewsIn(scenes.getCurrentSceneNode());
    endWindowScenarios();
    // The spinner has gone with the scene, and its block must not outlast it.
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    // The next scene's back button would wait for a screen of this one, and never show.
    this.sendNotification(UINotifications.CLEAR_UI_CONTEXT);
    scenes.clearScene();
  }

  /** Whatever the scene's own closing has left. */
  private removeViewsIn(scene: Node | undefined): void {
    const nodes = new Set<Node>();
    scene?.walk((node) => nodes.add(node));
    const leaving = this.facade.listMediators().filter(({ viewComponent: view }) => {
      return view instanceof ViewLogic && (nodes.has(view.getNode()) || !view.getNode().isValid);
    });
    removeViews(leaving.map(({ mediatorName }) => mediatorName));
  }
}
