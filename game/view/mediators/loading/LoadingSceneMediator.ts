/*
 * Runs the traffic of the loading scene: login, the welcome step, the choice of a team and the
 * choice of a nickname. User actions go out as notifications, while progress, the active screen,
 * the backgrounds and the nickname texts come in and are passed to the view. The team selection
 * takes both its directions from shared helper routes. Other code can also get the scene's
 * containers and the tutorial's target places from here.
 */
import type { Node } from '#engine/core/Node';
import { type Interest, on } from '#engine/framework/Mediator';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoginNotifications } from '#game/constants/login/LoginNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { SceneMediator } from '#game/view/mediators/scene/SceneMediator';
import { relayFirstChoice, teamListInterests } from '#game/view/mediators/team/teamSelectionRoutes';
import { LoadingSceneViewLogic } from '#game/view/vl/loading/LoadingSceneViewLogic';
import { NicknameSelectionViewLogic } from '#game/view/vl/nickname/NicknameSelectionViewLogic';
import type { TargetPlaces } from '#game/view/vl/tutorial/ITutorialHandTargetProvider';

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

  getTutorialHandTargetData(target: TutorialAnnotationOverlayViewTarget): TargetPlaces {
    return this.viewLogic.getTutorialHandTargetData(target);
  }

  override onRegister(): void {
    this.relay(LoadingSceneViewLogic.LOGIN_CLICKED, LoginNotifications.SOCIAL_PLATFORM_SELECTED);
    this.relay(LoadingSceneViewLogic.WELCOME_CONTINUE_CLICKED, LoadingSceneNotifications.WELCOME_CONTINUE_CLICKED);
    this.relay(LoadingSceneViewLogic.ANIMATION_COMPLETED, LoadingSceneNotifications.BACKGROUND_SLIDE_COMPLETED);
    // The nickname controller lies inside its own screen and raises its own events, so it has to
    // be named as the source.
    this.relay(NicknameSelectionViewLogic.NAME_SELECTED, UserNotifications.EDIT_DATA_CLICKED, this.nickname);
    // The tutorial's hand follows whether the nickname can be used. Data of true sends
    // POINT_AT_THING and false sends STOP_POINTING_AT_THING, both with NICKNAME_SELECTION as the
    // target.
    this.nickname.addEventListener(NicknameSelectionViewLogic.AVAILABILITY_CHANGED, ({ data: isAvailable }) =>
      this.sendNotification(
        isAvailable ? TutorialNotifications.POINT_AT_THING : TutorialNotifications.STOP_POINTING_AT_THING,
        TutorialAnnotationOverlayViewTarget.NICKNAME_SELECTION,
      ),
    );
    relayFirstChoice(this.viewLogic.teamSelectionScreen.teamSelection);
  }

  override onRemove(): void {
    this.sendNotification(LoadingSceneNotifications.SCENE_CLOSED);
  }

  /**
   * This list replaces the inherited one, so the scene's own interests have to be spread into it,
   * or they would be lost. The team list's interests join in the same way.
   */
  protected override interests(): Interest[] {
    const view = this.viewLogic;
    return [
      ...super.interests(),
      ...teamListInterests(view.teamSelectionScreen.teamSelection),
      on(LoadingSceneNotifications.SET_LOADING_PROGRESS_BAR, (progress) => view.updateProgress(progress)),
      on(LoadingSceneNotifications.SET_LOADING_PROGRESS_DESCRIPTION, (text) => view.updateProgressDescription(text)),
      on(LoadingSceneNotifications.SET_ACTIVE_SCREEN, (screen) => view.setActiveScreen(screen)),
      on(LoadingSceneNotifications.FADE_BACKGROUND, (index) => view.fadeBackground(index)),
      on(LoadingSceneNotifications.PLAY_BACKGROUND_ANIMATION, () => view.playBackgroundAnimation()),
      on(LoadingSceneNotifications.SET_TEAM_CREATION_AVAILABILITY, (available) =>
        view.teamSelectionScreen.setTeamCreationAvailable(available),
      ),
      on(LoadingSceneNotifications.SET_DEFAULT_NICKNAME, (data) => this.nickname.setData(data)),
      on(LoadingSceneNotifications.SET_NICKNAME_WARNING, (text) => this.nickname.showNameWarning(text)),
    ];
  }

  /**
   * Looks the controller up at each use. The handlers in interests() therefore reach the
   * controller that the view holds when a notification arrives, but the listeners of onRegister()
   * stay on the one found at registration.
   */
  private get nickname(): NicknameSelectionViewLogic {
    return this.viewLogic.nicknameSelectionScreen.nicknameController;
  }
}
