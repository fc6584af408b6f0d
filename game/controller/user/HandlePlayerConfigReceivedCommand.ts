/*
 * Hands the received player configuration to PlayerProxy exactly as it arrived. Nothing is checked
 * or merged here, so any such handling belongs in setConfig.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import type { PlayerConfigVO } from '#game/model/player/vo/PlayerConfigVO';

export class HandlePlayerConfigReceivedCommand extends SimpleCommand<PlayerConfigVO> {
  execute({ body: config }: Notification<PlayerConfigVO>): void {
    this.facade.retrieveProxy(PlayerProxy).setConfig(config);
  }
}
