import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { MatchType } from '#game/constants/contest/MatchType';
import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';
import type { ContestMatchGoalVO } from './ContestMatchGoalVO';
import type { ContestSegmentVO } from './ContestSegmentVO';

/** One match of the player's team against another. */
export class ContestVO {
  matchId!: string;
  matchType!: MatchType;
  result?: ContestResultType;
  matchStart!: number;
  /** The opposing team. */
  teamId!: string;
  /** Not on the wire: stamped by whoever receives the contest. */
  myTeamId?: string;
  /** The player's team is side L. */
  isMyTeamLeft!: boolean;
  /** A segment's id is its index here; the list only grows at its end. */
  segments: ContestSegmentVO[] = [];
  finished?: boolean;
  /** The reward for the result waits to be claimed. */
  hasReward?: boolean;
  /** The start bonus can still be claimed. */
  liveRewardAvailable?: boolean;
  /** The distance that every player shows in a penalty segment. */
  penaltyDistance?: number;
  liveBonus: GoodsBonusVO[] = [];
  /** No longer listed on the match screen. */
  hidden = false;
  tutorialFormation?: number;
  tutorialModule?: number;

  private drawsMyTeamLeft?: boolean;

  get isMyTeamLeftForView(): boolean | undefined {
    return this.drawsMyTeamLeft;
  }

  /** Turns the segments held now, so set it after `isMyTeamLeft` and `segments`. */
  set isMyTeamLeftForView(value: boolean) {
    this.drawsMyTeamLeft = value;
    for (const segment of this.segments) segment.inverted = this.isMyTeamLeft !== value;
  }

  /** The first segment that the server has not closed, even if it has not begun; -1 when there is none. */
  getActiveSegmentId(): number {
    return this.segments.findIndex(({ closed }) => !closed);
  }

  getTeamGoals(onLeft: boolean): ContestMatchGoalVO[] {
    return this.segments.flatMap((segment) => segment.getGoalsInfo(onLeft));
  }

  getLastSegment(): ContestSegmentVO | undefined {
    return this.segments.at(-1);
  }

  isSegmentLast(segmentId: number): boolean {
    return segmentId === this.segments.length - 1;
  }

  isSegmentPenalty(segmentId: number): boolean {
    return this.segments[segmentId]?.isPenalty ?? false;
  }
}
