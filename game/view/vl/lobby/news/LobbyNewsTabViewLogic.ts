/*
 * Ties the general tab button to the two news tabs.
 */
import { UITabButtonViewLogic } from '#game/view/vl/navigation/UITabButtonViewLogic';

export enum NewsTab {
  GIFTS = 1,
  NOTIFICATIONS = 2,
}

export class LobbyNewsTabViewLogic extends UITabButtonViewLogic<NewsTab> {}
