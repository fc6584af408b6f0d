import type { ClaimGoldenBootRewardResponseVO } from '#game/model/goldenBoot/vo/ClaimGoldenBootRewardResponseVO';
import type { GoldenBootClaimJson } from '#game/model/network/wire/goldenBoot';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { GetPlayerResponseParser } from '../player/GetPlayerResponseParser';
import { pick } from '../reading';
import { GoldenBootSeasonResponseParser } from './GoldenBootSeasonResponseParser';

export class GoldenBootClaimRewardResponseParser extends NetworkResponseParser {
  private readonly player = new GetPlayerResponseParser();
  private readonly season = new GoldenBootSeasonResponseParser();

  override parseResponse(data: GoldenBootClaimJson): ClaimGoldenBootRewardResponseVO {
    return {
      ...pick(data, 'stamina', 'timeToStaminaUpdate'),
      levelUp: this.player.parseLevelUp(data.levelUp),
      reward: this.season.parseReward(data.reward),
    };
  }
}
