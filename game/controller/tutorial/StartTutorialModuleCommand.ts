/*
 * Starts the current step of an active tutorial and, on the first module, registers the session
 * proxy with the name of the current scene.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { TutorialSessionProxy } from '#game/model/tutorial/TutorialSessionProxy';

export class StartTutorialModuleCommand extends SimpleCommand {
  execute(): void {
    if (!this.facade.retrieveProxy(TutorialProxy).isTutorialActive) return;
    this.sendNotification(TutorialNotifications.START_TUTORIAL_STEP);
    // The session outlives a module: later modules find it registered and leave its scene as it
    // is.
    if (this.facade.hasProxy(TutorialSessionProxy)) return;
    const session = new TutorialSessionProxy();
    this.facade.registerProxy(session);
    session.setCurrentScene(this.facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneName() ?? '');
  }
}
