import type { PlaceRewardVO } from '#game/model/contest/vo/PlaceRewardVO';
import type { GoodsJson, PlaceRewardJson } from '#game/model/network/wire/goods';
import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { type Maybe, pick, present } from '../reading';

/** The one reader of goods, wherever an answer carries them. */
export class GoodsRewardResponseParser {
  parse(json: Maybe<GoodsJson>): GoodsRewardVO | null {
    return json ? pick(json, 'type', 'value') : null;
  }

  parseArray(list: Maybe<GoodsJson[]>): GoodsRewardVO[] | null {
    const slots = this.parseSlots(list);
    return slots && present(slots);
  }

  /** For a list that is read by index: a gap keeps its place. */
  parseSlots(list: Maybe<GoodsJson[]>): (GoodsRewardVO | null)[] | null {
    return Array.isArray(list) ? list.map((json) => this.parse(json)) : null;
  }

  parseBonuses(list: Maybe<GoodsJson[]>): GoodsBonusVO[] {
    return this.parseArray(list) ?? [];
  }

  parsePlaceReward(json: PlaceRewardJson): PlaceRewardVO {
    return { ...pick(json, 'place', 'placeRange', 'isDefault'), reward: this.parseArray(json.reward) };
  }
}
