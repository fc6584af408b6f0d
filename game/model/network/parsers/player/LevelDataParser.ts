/*
 * Maps level, stamina and bonus data from the names used on the wire to those of the records.
 * `parseLevelUp` builds on the same base data that subclasses reuse for the player, so a renamed
 * field changes both at once.
 */
import type { StaminaVO } from '#game/model/game/vo/StaminaVO';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type { LevelDataJson, LevelUpJson } from '#game/model/network/wire/player';
import type { BasePlayerResponseVO } from '#game/model/player/vo/BasePlayerResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

/** What a level brings, as it comes with the player and with each answer that raises his level. */
export class LevelDataParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  parseLevelUp(json: Maybe<LevelUpJson>): LevelUpResponseVO | null {
    if (!json) return null;
    // `flatMap` removes the gaps: a null reward turns into an empty list and vanishes, so [a,
    // null] gives one reward.
    const rewards = listOf(json.rewards).flatMap((reward) => this.goods.parse(reward) ?? []);
    return { ...this.parseBaseData(json), rewards };
  }

  /**
   * Protected so that a parser of a larger answer can spread it into its own record.
   */
  protected parseBaseData(json: LevelDataJson): BasePlayerResponseVO {
    return {
      level: json.level,
      levelStartXp: json.levelStartExp,
      nextLevelXp: json.nextLevelExp,
      staminaData: this.parseStamina(json),
      levelBonus: this.goods.parseBonuses(json.levelBonus),
    };
  }

  /**
   * The stamina fields lie flat beside the level fields, so the whole object is passed in and they
   * are gathered into one nested record.
   */
  private parseStamina(json: LevelDataJson): StaminaVO {
    return {
      maxStamina: json.maxStamina,
      nextStamina: json.staminaUpdate,
      staminaRegenerationTime: json.staminaRegenerationTime,
      staminaTimer: json.timeToStaminaUpdate,
    };
  }
}
