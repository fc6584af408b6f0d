/*
 * Passes the game's notifications to the playing view and answers questions about its field. Some
 * handlers address the view itself, some the current field through getField, and the pass and
 * versus actions address openPlayField, which may be absent. Besides handling notifications, it
 * gives other code the versus targets and the starting points of flying icons.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import type { FlyingGoalPointIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingGoalPointIconPayloadVO';
import { AbstractLobbyScreenMediator } from '#game/view/mediators/lobby/AbstractLobbyScreenMediator';
import type { GameControllerViewLogic } from '#game/view/vl/game/GameControllerViewLogic';

const { Game } = LobbySceneNotifications;

export class GameControllerMediator extends AbstractLobbyScreenMediator<GameControllerViewLogic> {
  static readonly NAME = MediatorNames.GAME_CONTROLLER;

  constructor(view: GameControllerViewLogic) {
    super(GameControllerMediator.NAME, view);
  }

  /**
   * Gives null when no play field is open. An empty list from an open field stays an empty list,
   * since ?? replaces just null and undefined, so callers can tell the two cases apart.
   */
  getPlayersNearby(): string[] | null {
    return this.viewLogic.openPlayField?.getVersusTargets() ?? null;
  }

  /**
   * The type is ignored, and the payload is required here. The point comes from whatever getField
   * returns at the time of the call.
   */
  getFlyingIconSource(_type: FlyingIconType, payload: FlyingGoalPointIconPayloadVO): Point {
    return this.viewLogic.getField().getFlyingIconSource(payload);
  }

  /**
   * The field is looked up anew in every handler that needs it, so updates reach the current field
   * even after the view has changed it. Pass and versus notifications that arrive with no open
   * play field are silently dropped because of the optional chaining; the getField handlers have
   * no such check.
   */
  protected override interests(): Interest[] {
    const view = this.viewLogic;
    // The base class's interests are spread in first. Without them this override would replace the
    // list and the handlers shared by lobby screens would be lost.
    return [
      ...super.interests(),
      on(Game.SET_DATA, (data) => view.setData(data)),
      on(Game.CLEAR, () => view.clear()),
      on(GoldenSkinNotificiations.BALL_UPDATED, (skin) => view.loadBallGoldenSkin(skin)),

      on(Game.SET_ENEMY_TEAM_DATA, (update) => view.getField().updateEnemyTeam(update)),
      on(Game.SET_MY_PLAYER_SCORE, (distance) => view.getField().updateMyPlayerScore(distance)),
      on(Game.SET_TEAM_PLAYER_DATA, (player) => view.getField().updatePlayerData(player)),
      on(Game.SET_TEAMMATE_APPEARANCE, (update) => view.getField().updateTeammateAppearance(update)),
      on(Game.SET_TEAM_PLAYER_EMOJI, (update) => view.getField().updateTeammateEmoji(update)),
      on(Game.REMOVE_PLAYER_FROM_VIEW, (update) => view.getField().removePlayerFromView(update)),
      on(TeamSocketNotifications.PLAYER_ONLINE_UPDATED, (update) => view.getField().updatePlayerOnline(update)),

      on(Game.START_PASS_ACTION, () => view.openPlayField?.passController.startPassScenario(true)),
      on(Game.RETURN_BALL_TO_PLAYER, () => view.openPlayField?.passController.returnBallToPlayer(false)),
      on(Game.START_VERSUS_ACTION, (userId) => view.openPlayField?.versusController.startVersus(userId)),
      on(Game.RETURN_FROM_VERSUS, () => view.openPlayField?.returnFromVersus()),

      on(Game.PLAY_AUDIO_LOOP, () => view.playAudioLoop()),
      on(Game.STOP_AUDIO_LOOP, () => view.stopAudioLoop()),
      on(Game.FADE_IN_AUDIO_LOOP, () => view.fadeInAudioLoop()),
      on(Game.FADE_OUT_AUDIO_LOOP, () => view.fadeOutAudioLoop()),
    ];
  }
}
