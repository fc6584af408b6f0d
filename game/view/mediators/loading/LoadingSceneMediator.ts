import type { Node } from '#engine/core/Node';
import type { Notification } from '#engine/framework/Notification';
import type { Point } from '#engine/math/geometry';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import type { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { LoginNotifications } from '#game/constants/login/LoginNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import type { NicknameSelectionVO } from '#game/model/user/vo/NicknameSelectionVO';
import { SceneMediator } from '#game/view/mediators/scene/SceneMediator';
import { LoadingSceneViewLogic } from '#game/view/vl/loading/LoadingSceneViewLogic';
import { NicknameSelectionViewLogic } from '#game/view/vl/nickname/NicknameSelectionViewLogic';

export class LoadingSceneMediator extends SceneMediator<LoadingSceneViewLogic> {
  static readonly NAME = MediatorNames.LOADING_SCENE;

  constructor(view: LoadingSceneViewLogic) {
    super(LoadingSceneMediator.NAME, view);
  }

  get shopContainer(): Node {
    return this.viewLogic.shopContainer;
  }

  get scoreContainer(): Node {
    return this.viewLogic.scoreContainer;
  }

  getTutorialHandTargetData(target: TutorialAnnotationOverlayViewTarget): Point | Point[] | null {
    return this.viewLogic.getTutorialHandTargetData(target);
  }

  override onRegister(): void {
    this.relay(LoadingSceneViewLogic.LOGIN_CLICKED, LoginNotifications.SOCIAL_PLATFORM_SELECTED);
    this.relay(LoadingSceneViewLogic.WELCOME_CONTINUE_CLICKED, LoadingSceneNotifications.WELCOME_CONTINUE_CLICKED);
    this.relay(LoadingSceneViewLogic.ANIMATION_COMPLETED, LoadingSceneNotifications.BACKGROUND_SLIDE_COMPLETED);
    this.relay(NicknameSelectionViewLogic.NAME_SELECTED, UserNotifications.EDIT_DATA_CLICKED, this.nickname);
  }

  override onRemove(): void {
    this.sendNotification(LoadingSceneNotifications.SCENE_CLOSED);
  }

  override listNotificationInterests(): string[] {
    return [
      ...super.listNotificationInterests(),
      LoadingSceneNotifications.SET_LOADING_PROGRESS_BAR,
      LoadingSceneNotifications.SET_LOADING_PROGRESS_DESCRIPTION,
      LoadingSceneNotifications.SET_ACTIVE_SCREEN,
      LoadingSceneNotifications.FADE_BACKGROUND,
      LoadingSceneNotifications.PLAY_BACKGROUND_ANIMATION,
      LoadingSceneNotifications.SET_TEAM_CREATION_AVAILABILITY,
      LoadingSceneNotifications.SET_DEFAULT_NICKNAME,
      LoadingSceneNotifications.SET_NICKNAME_WARNING,
    ];
  }

  override handleNotification(notification: Notification): void {
    const { name, body } = notification;
    const view = this.viewLogic;
    switch (name) {
      case LoadingSceneNotifications.SET_LOADING_PROGRESS_BAR:
        view.updateProgress(body as number);
        break;
      case LoadingSceneNotifications.SET_LOADING_PROGRESS_DESCRIPTION:
        view.updateProgressDescription(body as string);
        break;
      case LoadingSceneNotifications.SET_ACTIVE_SCREEN:
        view.setActiveScreen(body as LoadingSceneScreenType | null);
        break;
      case LoadingSceneNotifications.FADE_BACKGROUND:
        view.fadeBackground(body as number);
        break;
      case LoadingSceneNotifications.PLAY_BACKGROUND_ANIMATION:
        view.playBackgroundAnimation();
        break;
      case LoadingSceneNotifications.SET_TEAM_CREATION_AVAILABILITY:
        view.teamSelectionScreen.setTeamCreationAvailable(body as boolean);
        break;
      case LoadingSceneNotifications.SET_DEFAULT_NICKNAME:
        this.nickname.setData(body as NicknameSelectionVO);
        break;
      case LoadingSceneNotifications.SET_NICKNAME_WARNING:
        this.nickname.showNameWarning(body as string);
        break;
      default:
        super.handleNotification(notification);
    }
  }

  private get nickname(): NicknameSelectionViewLogic {
    return this.viewLogic.nicknameSelectionScreen.nicknameController;
  }
}
