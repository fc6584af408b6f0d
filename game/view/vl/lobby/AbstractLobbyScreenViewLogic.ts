/*
 * Gives lobby screens their visibility and their close event. Each subclass names its type;
 * setState shows the screen whose type was chosen and hides the others. A tap on the close button
 * only reports that type, and the screen stays open until another state is set.
 */
import type { MainScreenType } from '#game/constants/lobby/MainScreenType';
import type { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { eventName } from '#game/utils/Event';
import { TutorialAnnotationTargetProviderViewLogic } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';

/** Base of the lobby's main and overlay screens. A child "CloseButton" is optional. */
export abstract class AbstractLobbyScreenViewLogic extends TutorialAnnotationTargetProviderViewLogic {
  static readonly CLOSE_CLICKED = eventName<MainScreenType | OverlayScreenType>('closeClicked');

  abstract readonly type: MainScreenType | OverlayScreenType;

  get isActive(): boolean {
    return this.viewData.active;
  }

  setState({ screen }: LobbySetActiveScreenVO): void {
    this.viewData.active = screen === this.type;
  }

  protected override registerListeners(): void {
    const closeButton = this.viewData.find('CloseButton');
    // The type is read at the tap, because a subclass's field has no value yet while the base
    // constructors run.
    if (closeButton) this.dispatchOnTap(closeButton, AbstractLobbyScreenViewLogic.CLOSE_CLICKED, () => this.type);
  }
}
