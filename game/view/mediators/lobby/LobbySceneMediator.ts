/*
 * Passes the movements and the activation of the lobby's interface to the scene's view, and takes
 * the tutorial's hand away when something new covers the lobby. It reports the end of the scene
 * when it is removed.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { SceneMediator } from '#game/view/mediators/scene/SceneMediator';
import type { LobbySceneViewLogic } from '#game/view/vl/lobby/LobbySceneViewLogic';

export class LobbySceneMediator extends SceneMediator<LobbySceneViewLogic> {
  static readonly NAME = MediatorNames.LOBBY_SCENE;

  constructor(view: LobbySceneViewLogic) {
    super(LobbySceneMediator.NAME, view);
  }

  override onRemove(): void {
    this.sendNotification(LobbySceneNotifications.SCENE_CLOSED);
  }

  protected override interests(): Interest[] {
    // Both triggers share this handler, which drops their payloads and names no target when it
    // stops the pointing.
    const stopPointing = () => this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING);
    // The scene's inherited interests have to stay in the list, because this override replaces the
    // method that supplies them.
    return [
      ...super.interests(),
      on(LobbySceneNotifications.SLIDE_UI, (direction) => this.viewLogic.slideUI(direction)),
      on(LobbySceneNotifications.PREPARE_SLIDE_UI, (direction) => this.viewLogic.prepare(direction)),
      on(LobbySceneNotifications.SET_UI_ACTIVE, (active) => this.viewLogic.setUIActive(active)),
      // The hand lies above everything, and would go on tapping at what a window or a page has covered.
      on(UINotifications.UI_CREATED, stopPointing),
      on(LobbySceneNotifications.MatchScreen.SET_ACTIVE_SCREEN, stopPointing),
    ];
  }
}
