import type { MainScreenType } from '#game/constants/lobby/MainScreenType';
import type { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';

export class LobbySetActiveScreenVO {
  constructor(
    /** Null shows none. */
    readonly screen: MainScreenType | OverlayScreenType | null,
    /** Spares the navigation bar its animation; the screens switch at once either way. */
    readonly instant = false,
  ) {}
}
