import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { SlideDirection } from '#game/view/component/SlidingUIComponent';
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

  override listNotificationInterests(): string[] {
    return [
      ...super.listNotificationInterests(),
      LobbySceneNotifications.SLIDE_UI,
      LobbySceneNotifications.PREPARE_SLIDE_UI,
      LobbySceneNotifications.SET_UI_ACTIVE,
    ];
  }

  override handleNotification(notification: Notification): void {
    const { name, body } = notification;
    switch (name) {
      case LobbySceneNotifications.SLIDE_UI:
        this.viewLogic.slideUI(body as SlideDirection);
        break;
      case LobbySceneNotifications.PREPARE_SLIDE_UI:
        this.viewLogic.prepare(body as SlideDirection);
        break;
      case LobbySceneNotifications.SET_UI_ACTIVE:
        this.viewLogic.setUIActive(body as boolean);
        break;
      default:
        super.handleNotification(notification);
    }
  }
}
