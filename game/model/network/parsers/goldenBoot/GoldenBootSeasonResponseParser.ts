/*
 * Turns a season into a record of its plain members and a list of steps, each with a milestone, a
 * free reward and a premium one. Rewards are read by parseReward, which
 * GoldenBootClaimRewardResponseParser uses too.
 */
import type { GoldenBootRewardVO } from '#game/model/goldenBoot/vo/GoldenBootRewardVO';
import type { GoldenBootSeasonVO } from '#game/model/goldenBoot/vo/GoldenBootSeasonVO';
import type { GoldenBootRewardJson, GoldenBootSeasonJson } from '#game/model/network/wire/goldenBoot';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class GoldenBootSeasonResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<GoldenBootSeasonJson>): Partial<GoldenBootSeasonVO> {
    if (!data) return {};
    // `satisfies` holds this record to the full GoldenBootSeasonVO; the return type is Partial
    // only for the empty record above.
    return {
      ...pick(data, 'passActive', 'seasonId', 'refillBonus', 'version'),
      steps: listOf(data.steps).map((step) => ({
        milestone: step.milestone,
        freeReward: this.parseReward(step.freeReward),
        premiumReward: this.parseReward(step.premiumReward),
      })),
    } satisfies GoldenBootSeasonVO;
  }

  /**
   * Null stands for no reward, so a step may have a reward on one side only.
   */
  parseReward(json: Maybe<GoldenBootRewardJson>): GoldenBootRewardVO | null {
    if (!json) return null;
    return { ...pick(json, 'type', 'claimed', 'skin', 'count'), goodsReward: this.goods.parse(json.goodsReward) };
  }
}
