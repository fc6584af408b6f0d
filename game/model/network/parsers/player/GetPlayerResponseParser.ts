import type { StaminaVO } from '#game/model/game/vo/StaminaVO';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type {
  InventoryItemJson,
  LevelDataJson,
  LevelUpJson,
  PlayerJson,
  SkillsJson,
} from '#game/model/network/wire/player';
import type { BasePlayerResponseVO } from '#game/model/player/vo/BasePlayerResponseVO';
import type { GetPlayerResponseVO } from '#game/model/player/vo/GetPlayerResponseVO';
import type { PlayerInventoryItemVO } from '#game/model/player/vo/PlayerInventoryItemVO';
import type { PlayerSkillVO } from '#game/model/player/vo/PlayerSkillVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';
import { TutorialResponseParser } from '../tutorial/TutorialResponseParser';

export class GetPlayerResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: PlayerJson): GetPlayerResponseVO {
    return {
      ...this.parseBaseData(data),
      ...pick(data, 'shields', 'extraShields', 'extraShieldExpiresAt', 'multiplier', 'viewType', 'globalRegion'),
      // Made on demand: the tutorial parser holds one of these for its level-ups.
      tutorial: new TutorialResponseParser().parse(data.tutorial),
      inventory: this.parseInventory(data.inventory),
      skills: this.parseSkills(data.skills),
    };
  }

  parseLevelUp(json: Maybe<LevelUpJson>): LevelUpResponseVO | null {
    if (!json) return null;
    const rewards = listOf(json.rewards).flatMap((reward) => this.goods.parse(reward) ?? []);
    return { ...this.parseBaseData(json), rewards };
  }

  private parseBaseData(json: LevelDataJson): BasePlayerResponseVO {
    return {
      level: json.level,
      levelStartXp: json.levelStartExp,
      nextLevelXp: json.nextLevelExp,
      staminaData: this.parseStamina(json),
      levelBonus: this.goods.parseBonuses(json.levelBonus),
    };
  }

  private parseStamina(json: LevelDataJson): StaminaVO {
    return {
      maxStamina: json.maxStamina,
      nextStamina: json.staminaUpdate,
      staminaRegenerationTime: json.staminaRegenerationTime,
      staminaTimer: json.timeToStaminaUpdate,
    };
  }

  private parseInventory(list: Maybe<InventoryItemJson[]>): PlayerInventoryItemVO[] {
    return listOf(list).map((json) => pick(json, 'id', 'expiresAt'));
  }

  private parseSkills(json: Maybe<SkillsJson>): PlayerSkillVO {
    return json ? pick(json, 'attack', 'defend', 'speed') : {};
  }
}
