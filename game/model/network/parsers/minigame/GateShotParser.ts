/*
 * Reads the answer to a gate shot: the named fields are copied as they are, and the reward and
 * level-up are handed to shared readers.
 */
import type { GateShotResultVO } from '#game/model/minigame/gateShot/vo/GateShotResultVO';
import type { GateShotJson } from '#game/model/network/wire/minigame';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class GateShotParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();

  override parseResponse(data: Maybe<GateShotJson>): Partial<GateShotResultVO> {
    if (!data) return {};
    // Without a reward list the reward is null, not empty. The `satisfies` check holds this
    // literal to the full record, although the return type is partial.
    return {
      ...pick(data, 'success', 'opponentShields', 'nextOpponent'),
      reward: this.goods.parseArray(data.reward),
      levelUpInfo: this.levels.parseLevelUp(data.levelUpInfo),
    } satisfies GateShotResultVO;
  }
}
