/*
 * Reads a list of goods in which both type and value are required.
 */
import type { GoodsJson, ScoreJson } from '#game/model/network/wire/goods';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { demand, type Maybe } from '../reading';

export class GetScoreResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<ScoreJson>): GoodsRewardVO[] {
    return data?.map((json) => this.parseScore(json)) ?? [];
  }

  parseScore(json: GoodsJson): GoodsRewardVO {
    // A value of 0 passes, but one entry lacking either key throws and fails the whole answer.
    return demand(json, 'type', 'value');
  }
}
