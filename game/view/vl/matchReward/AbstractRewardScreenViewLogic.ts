/*
 * Holds what the reward pages share: confetti for a win, the appearing animation, the collect
 * button and the reward blocks. setData settles the result and hands it to the subclass through
 * fill, which uses showRewards for its blocks. The lists made there are kept by id, so that flying
 * icons can later start from the right one.
 */
import { Animation } from '#engine/animation/Animation';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import type { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { resultOf } from '#game/model/contest/resultOf';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { LobbyMatchRewardVO } from '#game/model/matchReward/vo/LobbyMatchRewardVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { AbstractLobbyMatchScreenViewLogic } from '../lobby/match/AbstractLobbyMatchScreenViewLogic';
import { RewardListViewLogic } from '../rewards/RewardListViewLogic';

/** Base of the two pages that show what a finished match has paid. Both are filled at every claim. */
export abstract class AbstractRewardScreenViewLogic extends AbstractLobbyMatchScreenViewLogic {
  static readonly COLLECT_CLICKED = 'collectClicked';

  protected readonly card = this.viewData.require('RewardPage/Card');

  /**
   * The key type is unknown so that a payload's targetId, which may be missing, can be looked up
   * as it is.
   */
  private readonly lists = new Map<unknown, RewardListViewLogic>();
  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly confetti = this.viewData.require('Confetti');

  setData(reward: LobbyMatchRewardVO): void {
    // Without a given result the goals decide, by the length of the two lists.
    const result = reward.result ?? resultOf(reward.myGoals.length, reward.opponentGoals.length);
    this.confetti.active = result === ContestResultType.WIN;
    this.fill(reward, result);
  }

  override setState(screen: MatchScreenType, reset: boolean): void {
    super.setState(screen, reset);
    // Read after the base class has taken the new state, so a page not in view plays nothing.
    if (!this.active) return;
    this.animation.play('RewardAppear');
    for (const cannon of this.confetti.getComponentsInChildren(ParticleSystem)) {
      // Clearing first removes particles left from an earlier run, so the burst starts afresh.
      cannon.clear();
      cannon.play();
    }
  }

  override getFlyingIconSource(type: FlyingIconType, payload?: FlyingIconPayloadVO): FlyingIconTargetVO | undefined {
    // A missing payload or an id that was never filled finds no list, and the answer is undefined.
    return this.lists.get(payload?.targetId)?.getFlyingIconSource(type);
  }

  /**
   * Called from setData with the result already settled, so a subclass need not work it out from
   * the goals.
   */
  protected abstract fill(reward: LobbyMatchRewardVO, result: ContestResultType): void;

  protected override registerListeners(): void {
    this.dispatchOnTap('RewardPage/Card/Buttons/CollectButton', AbstractRewardScreenViewLogic.COLLECT_CLICKED);
  }

  /** Fills a block of the card and says whether it shows: an empty list hides it, and so does any amount of nothing. */
  protected showRewards(blockName: string, id: RewardListId, rewards: readonly GoodsRewardVO[]): boolean {
    const block = this.card.require(blockName);
    // A list is made at the first use of its id and reused at later claims. An id therefore has to
    // stay with the same block, as a known id ignores the new block's node.
    const list = this.lists.get(id) ?? new RewardListViewLogic(block.require('Rewards'));
    this.lists.set(id, list);
    list.setData(rewards);
    // The length has to be checked too, since every() is true for an empty list. One zero among
    // the amounts hides the whole block: 5 and 0 show nothing.
    block.active = rewards.length > 0 && rewards.every(({ value }) => value > 0);
    return block.active;
  }
}
