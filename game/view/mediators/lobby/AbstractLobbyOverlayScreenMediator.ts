import type { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';
import { AbstractLobbyScreenMediator } from './AbstractLobbyScreenMediator';

/** Base of the mediators of the screens that the navigation bar opens. */
export abstract class AbstractLobbyOverlayScreenMediator<
  View extends AbstractLobbyScreenViewLogic,
> extends AbstractLobbyScreenMediator<View> {
  protected override readonly isOverlay = true;
}
