import { type Interest, on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';
import type { ITutorialHandTargetProvider } from '#game/view/vl/tutorial/ITutorialHandTargetProvider';

const { CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, SET_ACTIVE_MAIN_SCREEN, SET_ACTIVE_OVERLAY_SCREEN } =
  LobbySceneNotifications;

/** Base of the screens' mediators: it shows and hides its screen with the switches of its kind. */
export abstract class AbstractLobbyScreenMediator<
    View extends AbstractLobbyScreenViewLogic = AbstractLobbyScreenViewLogic,
  >
  extends ViewLogicMediator<View>
  implements ITutorialHandTargetProvider
{
  protected readonly isOverlay: boolean = false;

  get isActive(): boolean {
    return this.viewLogic.isActive;
  }

  getTutorialHandTargetData(target: TutorialAnnotationOverlayViewTarget, targetId?: number): Point | Point[] | null {
    return this.viewLogic.getTutorialHandTargetData(target, targetId);
  }

  override onRegister(): void {
    const close = () => this.sendNotification(CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, OverlayScreenType.NONE);
    this.viewLogic.addEventListener(AbstractLobbyScreenViewLogic.CLOSE_CLICKED, close, this);
  }

  protected override interests(): Interest[] {
    const name = this.isOverlay ? SET_ACTIVE_OVERLAY_SCREEN : SET_ACTIVE_MAIN_SCREEN;
    return [on(name, (state) => this.viewLogic.setState(state))];
  }
}
