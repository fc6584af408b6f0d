/*
 * Ties a lobby screen to the switches that show and hide it, either those for main screens or
 * those for overlay screens. Each switch is passed to the view, whichever screen it names, and a
 * screen that is being opened first gets its onOpening() call.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { TutorialTargetMediator } from '#game/view/mediators/tutorial/TutorialTargetMediator';
import { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';

const { CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, SET_ACTIVE_MAIN_SCREEN, SET_ACTIVE_OVERLAY_SCREEN } =
  LobbySceneNotifications;

/** Base of the screens' mediators: it shows and hides its screen with the switches of its kind. */
export abstract class AbstractLobbyScreenMediator<
  View extends AbstractLobbyScreenViewLogic = AbstractLobbyScreenViewLogic,
> extends TutorialTargetMediator<View> {
  /**
   * Decides which switch interests() listens to. A subclass sets it in a field initialiser, which
   * runs after the base constructors, so interests() must not be called during construction.
   */
  protected readonly isOverlay: boolean = false;

  get isActive(): boolean {
    return this.viewLogic.isActive;
  }

  override onRegister(): void {
    // Closing is a request for the overlay NONE. The view changes when the resulting switch comes
    // in through setState().
    const close = () => this.sendNotification(CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, OverlayScreenType.NONE);
    this.viewLogic.addEventListener(AbstractLobbyScreenViewLogic.CLOSE_CLICKED, close, this);
  }

  protected override interests(): Interest[] {
    const name = this.isOverlay ? SET_ACTIVE_OVERLAY_SCREEN : SET_ACTIVE_MAIN_SCREEN;
    return [on(name, (state) => this.setState(state))];
  }

  /** Comes before every switch to this screen, also when it is shown already. */
  protected onOpening(): void {}

  private setState(state: LobbySetActiveScreenVO): void {
    // The hook runs before the view changes, so isActive still tells the old state inside
    // onOpening().
    if (state.screen === this.viewLogic.type) this.onOpening();
    this.viewLogic.setState(state);
  }
}
