/*
 * Reads the stamina, symbols, rewards and level-up of an answer, together with an action that may
 * carry presents, a gate shot, a pass or a duel. parseResponse reads the frame and hands the
 * action to parseAction, which has one method for each kind. The opponent of a gate shot and of a
 * duel is read by the same method. A kind that the action lacks becomes null, so a receiver can
 * test which one is there.
 */
import { clamp } from '#engine/math/scalar';
import type { GoActionVO } from '#game/model/game/vo/GoActionVO';
import type { GoResponseVO } from '#game/model/game/vo/GoResponseVO';
import type { DuelCardInfoVO } from '#game/model/minigame/duel/vo/DuelCardInfoVO';
import type { DuelMinigameInfoVO } from '#game/model/minigame/duel/vo/DuelMinigameInfoVO';
import type { GateShotInfoVO } from '#game/model/minigame/gateShot/vo/GateShotInfoVO';
import type { PassMinigameInfoVO } from '#game/model/minigame/pass/vo/PassMinigameInfoVO';
import type { PresentInfoVO } from '#game/model/minigame/present/vo/PresentInfoVO';
import type { AbstractMinigameInfoVO } from '#game/model/minigame/vo/AbstractMinigameInfoVO';
import type {
  DuelCardJson,
  DuelInfoJson,
  GoActionJson,
  GoJson,
  OpponentJson,
  PassInfoJson,
  PresentJson,
} from '#game/model/network/wire/game';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { demand, listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

/**
 * Upper end of the range to which parsePresents holds the view type.
 */
const LARGEST_REWARD_VIEW = 3;

export class GoResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();

  /**
   * Takes no missing data: reading a member of null throws, and buildResponse makes a failed
   * response of it.
   */
  override parseResponse(data: GoJson): GoResponseVO {
    return {
      ...demand(data, 'stamina'),
      ...pick(data, 'timeToStaminaUpdate', 'symbols'),
      action: this.parseAction(data.action),
      rewards: this.goods.parseArray(data.rewards),
      levelUp: this.levels.parseLevelUp(data.levelUp) ?? undefined,
    };
  }

  parseAction(json: Maybe<GoActionJson>): GoActionVO | null {
    if (!json) return null;
    // Only the pass is checked here, because parsePassMinigame gives a record even for missing
    // json. The other three methods return null by themselves.
    return {
      type: json.type,
      presentInfo: this.parsePresents(json.presents),
      gateShotInfo: this.parseGateShot(json.gateShotInfo),
      passInfo: json.passInfo ? this.parsePassMinigame(json.passInfo) : null,
      duelInfo: this.parseDuelMinigame(json.duelInfo),
    };
  }

  parseGateShot(json: Maybe<OpponentJson>): GateShotInfoVO | null {
    return json ? this.parseOpponent(json) : null;
  }

  /**
   * Missing json gives a record with both members null. A caller that wants null for no pass has
   * to check first, as parseAction does.
   */
  parsePassMinigame(json: Maybe<PassInfoJson>): PassMinigameInfoVO {
    return { nextStageOptions: json?.nextStageOptions ?? null, currentStage: json?.currentStage ?? null };
  }

  private parsePresents(list: Maybe<PresentJson[]>): PresentInfoVO[] | null {
    // Anything but an array gives null, so an action without presents differs from one with an
    // empty list.
    if (!Array.isArray(list)) return null;
    // The view type is held to 1 to 3: a 7 becomes 3, a 0 becomes 1, and a missing one counts as
    // 1.
    return list.map((json) => ({
      id: json.optionId,
      ...pick(json, 'name', 'action', 'multiplier'),
      avatar: new AvatarVO(json.avatar, json.avatarId, json.premiumUntil),
      reward: this.goods.parse(json.reward),
      rewardViewType: clamp(json.viewType ?? 1, 1, LARGEST_REWARD_VIEW),
    }));
  }

  private parseDuelMinigame(json: Maybe<DuelInfoJson>): DuelMinigameInfoVO | null {
    if (!json) return null;
    return {
      ...this.parseOpponent(json),
      playerCards: listOf(json.playerCards).map((card) => this.parseDuelCardInfo(card)),
      opponentCards: listOf(json.opponentCards).map((card) => this.parseDuelCardInfo(card)),
    };
  }

  /**
   * A missing card becomes null and parseDuelMinigame does not filter it out, so the other cards
   * keep their places in the hand.
   */
  private parseDuelCardInfo(json: Maybe<DuelCardJson>): DuelCardInfoVO | null {
    return json ? pick(json, 'chances', 'type', 'opposite') : null;
  }

  /**
   * Needs json that is there; parseGateShot and parseDuelMinigame both check for null before they
   * call it.
   */
  private parseOpponent(json: OpponentJson): AbstractMinigameInfoVO {
    return {
      ...pick(json, 'opponentId', 'opponentName', 'opponentLevel'),
      opponentAvatar: new AvatarVO(json.opponentAvatar, json.opponentAvatarId, json.premiumUntil),
    };
  }
}
