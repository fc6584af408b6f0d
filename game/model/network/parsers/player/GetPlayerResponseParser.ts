/*
 * Reads the full player answer. It extends the level parser to reuse its base data of level,
 * stamina and bonuses, then adds shields, view settings, tutorial, inventory and skills.
 */
import type { InventoryItemJson, PlayerJson, SkillsJson } from '#game/model/network/wire/player';
import type { GetPlayerResponseVO } from '#game/model/player/vo/GetPlayerResponseVO';
import type { PlayerInventoryItemVO } from '#game/model/player/vo/PlayerInventoryItemVO';
import type { PlayerSkillVO } from '#game/model/player/vo/PlayerSkillVO';
import { listOf, type Maybe, pick } from '../reading';
import { TutorialResponseParser } from '../tutorial/TutorialResponseParser';
import { LevelDataParser } from './LevelDataParser';

export class GetPlayerResponseParser extends LevelDataParser {
  private readonly tutorial = new TutorialResponseParser();

  override parseResponse(data: PlayerJson): GetPlayerResponseVO {
    // The base data is spread first; the keys picked after it leave out nulls and so never
    // overwrite anything with null.
    return {
      ...this.parseBaseData(data),
      ...pick(data, 'shields', 'extraShields', 'extraShieldExpiresAt', 'multiplier', 'viewType', 'globalRegion'),
      tutorial: this.tutorial.parse(data.tutorial),
      inventory: this.parseInventory(data.inventory),
      skills: this.parseSkills(data.skills),
    };
  }

  /**
   * A missing inventory gives an empty list. An item without `expiresAt` keeps only its `id`.
   */
  private parseInventory(list: Maybe<InventoryItemJson[]>): PlayerInventoryItemVO[] {
    return listOf(list).map((json) => pick(json, 'id', 'expiresAt'));
  }

  /**
   * A player without skills gets an empty record rather than null, so its fields can be read
   * directly.
   */
  private parseSkills(json: Maybe<SkillsJson>): PlayerSkillVO {
    return json ? pick(json, 'attack', 'defend', 'speed') : {};
  }
}
