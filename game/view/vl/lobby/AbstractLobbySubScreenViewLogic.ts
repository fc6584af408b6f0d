import { TutorialAnnotationTargetProviderViewLogic } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';

/** Base of a page of a lobby screen. `Screen` is the enumeration of that screen's pages. */
export abstract class AbstractLobbySubScreenViewLogic<
  Screen extends number = number,
> extends TutorialAnnotationTargetProviderViewLogic {
  abstract readonly type: Screen;

  get active(): boolean {
    return this.viewData.active;
  }

  /** `reset` lets a page that comes into view start afresh. */
  setState(screen: Screen, _reset: boolean): void {
    this.viewData.active = screen === this.type;
  }
}
