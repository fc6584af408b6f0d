/*
 * Reads the player configuration, of which only the available view types are taken; if they are
 * absent, the record is empty.
 */
import type { PlayerConfigJson } from '#game/model/network/wire/config';
import type { PlayerConfigVO } from '#game/model/player/vo/PlayerConfigVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { pick } from '../reading';

export class PlayerConfigParser extends NetworkResponseParser {
  override parseResponse(data: PlayerConfigJson): PlayerConfigVO {
    return pick(data, 'availableViewTypes');
  }
}
