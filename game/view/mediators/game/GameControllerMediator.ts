import { type Interest, on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { AbstractLobbyScreenMediator } from '#game/view/mediators/lobby/AbstractLobbyScreenMediator';
import type { GameControllerViewLogic } from '#game/view/vl/game/GameControllerViewLogic';

const { Game } = LobbySceneNotifications;

export class GameControllerMediator extends AbstractLobbyScreenMediator<GameControllerViewLogic> {
  static readonly NAME = MediatorNames.GAME_CONTROLLER;

  constructor(view: GameControllerViewLogic) {
    super(GameControllerMediator.NAME, view);
  }

  getPlayersNearby(): string[] | null {
    return null;
  }

  getFlyingIconSource(): undefined {}

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    return [
      ...super.interests(),
      on(Game.PLAY_AUDIO_LOOP, () => view.playAudioLoop()),
      on(Game.STOP_AUDIO_LOOP, () => view.stopAudioLoop()),
      on(Game.FADE_IN_AUDIO_LOOP, () => view.fadeInAudioLoop()),
      on(Game.FADE_OUT_AUDIO_LOOP, () => view.fadeOutAudioLoop()),
    ];
  }
}
