import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { ProxyNames } from '#game/constants/ProxyNames';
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
}
