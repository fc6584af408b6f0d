import type { GateShotResultVO } from '#game/model/minigame/gateShot/vo/GateShotResultVO';
import type { GateShotJson } from '#game/model/network/wire/minigame';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { GetPlayerResponseParser } from '../player/GetPlayerResponseParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class GateShotParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly player = new GetPlayerResponseParser();

  override parseResponse(data: Maybe<GateShotJson>): Partial<GateShotResultVO> {
    if (!data) return {};
    return {
      ...pick(data, 'success', 'opponentShields', 'nextOpponent'),
      reward: this.goods.parseArray(data.reward),
      levelUpInfo: this.player.parseLevelUp(data.levelUpInfo),
    } satisfies GateShotResultVO;
  }
}
