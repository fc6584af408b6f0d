/*
 * Sends a fixed list of notifications, one after another and without a body.
 * RegisterLobbySceneCommand triggers it once its mediators are registered.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';

/**
 * The order counts. CLEAR_UI_CONTEXT stands ahead of OPEN_MATCH_SCREEN, which may put up an
 * overlay or the season's end; in reverse, the clearing would come after them.
 */
const UPDATES = [
  LobbySceneNotifications.TeamScreen.UPDATE,
  LobbySceneNotifications.PlayerScreen.UPDATE,
  LobbySceneNotifications.NewsScreen.UPDATE,
  LobbySceneNotifications.ChatScreen.UPDATE_CHAT,
  ScoreNotifications.UPDATE_VIEW_SCORE,
  UINotifications.CLEAR_UI_CONTEXT,
  LobbySceneNotifications.LeaderboardGlobal.UPDATE,
  GoldenSkinNotificiations.UPDATE,
  LobbySceneNotifications.OPEN_MATCH_SCREEN,
  LobbySceneNotifications.UPDATE_NAVIGATION_BAR_DATA,
];

/** Refreshes every screen and leaves the player on the match list, which its opening builds. */
export class UpdateLobbyContentCommand extends SimpleCommand {
  execute(): void {
    for (const name of UPDATES) this.sendNotification(name);
  }
}
