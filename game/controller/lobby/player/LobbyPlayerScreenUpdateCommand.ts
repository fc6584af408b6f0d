/*
 * Redraws the whole player screen: the general info and the skills through their own
 * notifications, which can also be sent alone, and the trophies directly from createTrophiesView.
 * It ends by setting the player button's badge to the number of new trophies.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { setBadge } from '../setBadge';
import { createTrophiesView } from './createTrophiesView';

const { PlayerScreen } = LobbySceneNotifications;

export class LobbyPlayerScreenUpdateCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(PlayerScreen.UPDATE_GENERAL_INFO);
    this.sendNotification(PlayerScreen.UPDATE_SKILLS);
    this.sendNotification(PlayerScreen.SET_TROPHIES_DATA, createTrophiesView());
    setBadge(OverlayScreenType.PLAYER, this.facade.retrieveProxy(TrophyProxy).getNewTrophiesCount());
  }
}
