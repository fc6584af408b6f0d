/*
 * Reads the stamina values, the level-up and the reward that a claim gives. The reward goes
 * through parseReward of the season parser, so it has the same shape as the rewards in a season's
 * steps. Missing data throws, and buildResponse makes a failed response of it.
 */
import type { ClaimGoldenBootRewardResponseVO } from '#game/model/goldenBoot/vo/ClaimGoldenBootRewardResponseVO';
import type { GoldenBootClaimJson } from '#game/model/network/wire/goldenBoot';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { pick } from '../reading';
import { GoldenBootSeasonResponseParser } from './GoldenBootSeasonResponseParser';

export class GoldenBootClaimRewardResponseParser extends NetworkResponseParser {
  private readonly levels = new LevelDataParser();
  private readonly season = new GoldenBootSeasonResponseParser();

  override parseResponse(data: GoldenBootClaimJson): ClaimGoldenBootRewardResponseVO {
    return {
      ...pick(data, 'stamina', 'timeToStaminaUpdate'),
      levelUp: this.levels.parseLevelUp(data.levelUp),
      reward: this.season.parseReward(data.reward),
    };
  }
}
