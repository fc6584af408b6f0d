import type { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';

/** The badge of one button of the navigation bar; 0 hides it. */
export interface LobbyButtonNotificationVO {
  buttonType: OverlayScreenType;
  count: number;
}
