/*
 * Reads penalty games and penalty rooms. A whole answer is taken as a game, while `parseRoom` is
 * called directly for a room found elsewhere, and rewards in its sets go through the shared goods
 * reader.
 */
import type { PenaltyGameJson, PenaltyRoomJson } from '#game/model/network/wire/penalty';
import type { PenaltyGameVO } from '#game/model/penalty/vo/PenaltyGameVO';
import type { PenaltyRoomVO } from '#game/model/penalty/vo/PenaltyRoomVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class PenaltyGameResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<PenaltyGameJson>): PenaltyGameVO | null {
    return this.parseGame(data);
  }

  /**
   * The opponent's avatar is built from three flat fields of the game, and it is built even when
   * those are absent.
   */
  parseGame(json: Maybe<PenaltyGameJson>): PenaltyGameVO | null {
    if (!json) return null;
    return {
      ...pick(json, 'isHost', 'mode', 'goalkeeperReactionTime', 'roundCount', 'singleplayer', 'timestamp'),
      ...pick(json, 'opponentId', 'opponentName', 'opponentColors', 'opponentUniform'),
      opponentAvatar: new AvatarVO(json.opponentUrl, json.opponentSkin, json.opponentPremium),
    };
  }

  parseRoom(json: Maybe<PenaltyRoomJson>): PenaltyRoomVO | null {
    // Covers both a missing room and one without an id, such as an empty object; an id of 0 still
    // counts as a room.
    if (json?.id == null) return null;
    // Missing reward sets or missing rewards in a set read as empty lists, so the receiver always
    // gets lists to walk.
    return {
      ...pick(json, 'id', 'startTs', 'finishTs', 'online', 'queueDuration'),
      ...pick(json, 'score', 'multiplier', 'entryPrice', 'myRank', 'qualificationBorder'),
      rewardSets: listOf(json.rewardSets).map((set) => ({
        ...pick(set, 'range', 'isDefault'),
        rewards: listOf(set.rewards).map((reward) => this.goods.parsePlaceReward(reward)),
      })),
    };
  }
}
