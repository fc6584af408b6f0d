/*
 * Cleans up when the lobby scene closes, so that nothing of it reaches the next scene. It drops
 * the notification waiting for an overlay change, removes the listed views and releases the close
 * button.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MediatorNames } from '#game/constants/MediatorNames';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { removeViews } from '#game/controller/scene/removeViews';
import { UIProxy } from '#game/model/ui/UIProxy';

/** The lobby's own views, and every window that one of its flows may have left open. */
const VIEWS = [
  MediatorNames.LOBBY_MATCH_SCREEN,
  MediatorNames.LOBBY_TEAM_SCREEN,
  MediatorNames.LOBBY_PLAYER_SCREEN,
  MediatorNames.LOBBY_CHAT_SCREEN,
  MediatorNames.LOBBY_NEWS_SCREEN,
  MediatorNames.LOBBY_SHOP_SCREEN,
  MediatorNames.NAVIGATION_BAR_UI,
  MediatorNames.SCORE,
  MediatorNames.FLYING_ICON_MANAGER,
  MediatorNames.STORE,
  MediatorNames.GAME_CONTROLLER,
  MediatorNames.LOWER_UI,
  MediatorNames.GATE_SHOT_WINDOW,
  MediatorNames.PASS_MINIGAME,
  MediatorNames.PASS_MINIGAME_WINDOW,
  MediatorNames.TEAM_TRANSFER_WINDOW,
  MediatorNames.TEAM_CREATION_WINDOW,
  MediatorNames.TEAM_INFO_WINDOW,
  MediatorNames.UPPER_UI,
  MediatorNames.DISTANCE_PROGRESS_BAR,
  MediatorNames.AVAILABLE_MINIGAMES_UI,
  MediatorNames.CLICK_BACKDROP,
  MediatorNames.DAILY_REWARD_WINDOW,
  MediatorNames.DAILY_BONUS_MINIGAME,
  MediatorNames.LIVE_MATCH_REWARD_WINDOW,
  MediatorNames.SLOT_BONUS_UI,
  MediatorNames.SLOT_BONUS_INFO_WINDOW,
  MediatorNames.SALE_WINDOW,
  MediatorNames.TUTORIAL_HAND,
  MediatorNames.TUTORIAL_ANNOTATION,
  MediatorNames.TUTORIAL_SKIP_BUTTON,
  MediatorNames.LOGIN_INVITATION_WINDOW,
  MediatorNames.QUICK_MATCH_RANKING_WINDOW,
  MediatorNames.QUICK_MATCH_INFO_WINDOW,
  MediatorNames.PENALTY_GAME,
  MediatorNames.PENALTY_GAME_WINDOW,
  MediatorNames.CREDITS_WINDOW,
];

/**
 * The views to remove are found by name in the fixed list above. A new lobby window has to be
 * added there, or it is not removed here when the scene closes while the window is open.
 */
export class HandleLobbySceneClosedCommand extends SimpleCommand {
  execute(): void {
    // What waited behind the shop goes with the scene, and must not be brought back over the next one.
    this.facade.retrieveProxy(UIProxy).lobbyOnScreenChangeNotification = null;
    removeViews(VIEWS);
    // A lobby flow may have bound the close button to its own notification. Left bound, the button
    // would go on sending it after the lobby's views are gone.
    this.sendNotification(UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION);
  }
}
