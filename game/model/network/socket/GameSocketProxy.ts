import { MediatorNames } from '#game/constants/MediatorNames';
import { ErrorCode } from '#game/constants/network/ErrorCode';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { ProxyNames } from '#game/constants/ProxyNames';
import { NativeSystemProxy } from '#game/model/application/NativeSystemProxy';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { NetworkError } from '../NetworkError';
import { AbstractSocketProxy } from './AbstractSocketProxy';
import type { LogSocketClientMessage } from './messages';

/** Carries the events of contests, seasons, teams, news and the penalty game. */
export class GameSocketProxy extends AbstractSocketProxy {
  static readonly NAME = ProxyNames.GAME_SOCKET;

  constructor() {
    super(GameSocketProxy.NAME, '/contest-service');
  }

  /** Writes a line into the server's log. */
  log(text: string): void {
    this.emit(SocketCustomEvent.ClientEvent.CLIENT_LOG, { text } satisfies LogSocketClientMessage);
  }

  /** Without pushes a match stands still. In the background or while loading, a revival is still to come. */
  protected override onGivenUp(): void {
    const isInLobby = this.facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneName() === MediatorNames.LOBBY_SCENE;
    if (!isInLobby || this.facade.findProxy(NativeSystemProxy)?.isPaused) return;
    this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, new NetworkError(ErrorCode.NETWORK_ISSUE, ''));
  }
}
