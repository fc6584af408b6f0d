/*
 * Switches the penalty room between three pages, of which one is visible at a time, and hands data
 * on to them. Callers go through this class to change the page, or reach a page's controller
 * directly to fill it or to listen to it. Stake and countdown go to both pages that offer a game,
 * whichever is on show. It also tells where reward icons start and where penalty points land.
 */
import type { Point } from '#engine/math/geometry';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { RewardListId } from '#game/constants/flyingIcon/RewardListId';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { PenaltyRewardScreenVO } from '#game/model/penalty/vo/PenaltyRewardScreenVO';
import type { PenaltyStandInQueueVO } from '#game/model/penalty/vo/PenaltyStandInQueueVO';
import type { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { AbstractLobbyMatchScreenViewLogic } from '#game/view/vl/lobby/match/AbstractLobbyMatchScreenViewLogic';
import type { AbstractPenaltyRoomPlayPageViewLogic } from './AbstractPenaltyRoomPlayPageViewLogic';
import { PenaltyRoomLeaderboardScreenViewLogic } from './PenaltyRoomLeaderboardScreenViewLogic';
import { PenaltyRoomQueueScreenViewLogic } from './PenaltyRoomQueueScreenViewLogic';
import { PenaltyRoomRewardScreenViewLogic } from './PenaltyRoomRewardScreenViewLogic';

/** The penalty room in the match screen. It shows the queue, the last game's result or the ranking. */
export class PenaltyRoomScreenViewLogic extends AbstractLobbyMatchScreenViewLogic {
  readonly type = MatchScreenType.PENALTY_ROOM;
  readonly queueController = new PenaltyRoomQueueScreenViewLogic(this.viewData.require('QueueContent'));
  readonly rewardController = new PenaltyRoomRewardScreenViewLogic(this.viewData.require('RewardContent'));
  readonly leaderboardController = new PenaltyRoomLeaderboardScreenViewLogic(
    this.viewData.require('LeaderboardContent'),
  );

  /**
   * The queue page is left out, as it has neither a stake button nor a room countdown.
   */
  get playPages(): AbstractPenaltyRoomPlayPageViewLogic[] {
    return [this.rewardController, this.leaderboardController];
  }

  /**
   * Each call also destroys the leaderboard, whatever the screen and the reset flag, once the base
   * class has done its part.
   */
  override setState(screen: MatchScreenType, reset: boolean): void {
    super.setState(screen, reset);
    this.leaderboardController.leaderboard.destroy();
  }

  /**
   * Changes the page only. The lines and the terms come separately, through setData of the
   * leaderboard controller.
   */
  openLeaderboard(): void {
    this.show(this.leaderboardController);
  }

  /**
   * The one object serves twice: as the player to draw and as the source of the waiting time.
   */
  standInQueue(queue: PenaltyStandInQueueVO): void {
    this.show(this.queueController);
    this.queueController.setData(queue);
    this.queueController.startTimer(queue.duration);
  }

  showRewards(result: PenaltyRewardScreenVO): void {
    this.show(this.rewardController);
    // Comes after show because setData ends by starting the result animation, and the page should
    // be visible by then.
    this.rewardController.setData(result);
  }

  selectMultiplier(multiplier: number): void {
    // The hidden page is updated too, so both show the same stake when the player moves from one
    // to the other.
    for (const page of this.playPages) page.multiplier.select(multiplier);
  }

  timerTick(): void {
    for (const page of this.playPages) page.timerTick();
  }

  override getFlyingIconSource(type: FlyingIconType, payload?: FlyingIconPayloadVO): FlyingIconTargetVO | undefined {
    // PENALTY_GAME marks the rewards of a single game. The rewards of an ended room have another
    // id and belong to another screen.
    const isOurs = payload?.targetId === RewardListId.PENALTY_GAME;
    return isOurs ? this.rewardController.rewards.getFlyingIconSource(type) : undefined;
  }

  override getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    // Points fly to the rank button of the result page; for other types this screen names no
    // destination.
    return type === FlyingIconType.PENALTY_POINT ? this.rewardController.rankButton.worldPosition : undefined;
  }

  private show(shown: ViewLogic): void {
    // Pages are compared by identity, so the argument must be one of the three controllers, or all
    // of them end up hidden.
    for (const page of [this.queueController, ...this.playPages]) page.viewData.active = page === shown;
  }
}
