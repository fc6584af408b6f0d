/*
 * Turns the answer to a duel into its result record. Flags are copied by name, while goods, the
 * gate shot and the level-up each go through their own reader.
 */
import type { DuelMinigameResultVO } from '#game/model/minigame/duel/vo/DuelMinigameResultVO';
import type { DuelJson } from '#game/model/network/wire/minigame';
import { GoResponseParser } from '../game/GoResponseParser';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class DuelMinigameParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();
  private readonly go = new GoResponseParser();

  override parseResponse(data: Maybe<DuelJson>): DuelMinigameResultVO | null {
    if (!data) return null;
    // A reward that is missing or not a list becomes an empty list here, so the receiver can loop
    // over it without a null check.
    return {
      ...pick(data, 'success', 'opponentChoice'),
      reward: this.goods.parseArray(data.reward) ?? [],
      gateShot: this.go.parseGateShot(data.gateShot),
      levelUpInfo: this.levels.parseLevelUp(data.levelUpInfo),
    };
  }
}
