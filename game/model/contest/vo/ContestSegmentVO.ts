/*
 * Holds the players, goals and goal bars of both sides and applies the changes that come in during
 * play. Methods that take `onLeft` translate it through `storedSide` and then read the same L and
 * R fields that the `isLeft` methods read and write. Writing a score or an emoji creates a missing
 * player, whereas reading a score gives 0 and creates nothing. The getters hand out the stored
 * arrays themselves, so a caller that changes one changes the segment. The leaders are a snapshot
 * that changes only when `updateTotalGoalPointsLeaders` runs.
 */
import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import type { UpperUITeamScoreVO } from '#game/model/matchUI/vo/UpperUITeamScoreVO';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { isSameId } from '#game/utils/isSameId';
import { MathUtils } from '#game/utils/MathUtils';
import type { ContestGoalEventVO } from './ContestGoalEventVO';
import type { ContestMatchGoalPointsVO } from './ContestMatchGoalPointsVO';
import type { ContestMatchGoalVO } from './ContestMatchGoalVO';
import { ContestParticipantVO } from './ContestParticipantVO';
import type { PlayerGoalPointsVO } from './PlayerGoalPointsVO';

/**
 * One timed segment of a match. Its sides are stored as the server names them, L and R, but screens always draw the
 * player's team on the left: `isLeft` below means the stored side, `onLeft` the side of the screen.
 */
export class ContestSegmentVO {
  type = ContestSegmentType.NORMAL;
  timeRange?: [start: number, end: number];
  participantsL: ContestParticipantVO[] = [];
  participantsR: ContestParticipantVO[] = [];
  goalsL: ContestMatchGoalVO[] = [];
  goalsR: ContestMatchGoalVO[] = [];
  goalPointsL: ContestMatchGoalPointsVO = {};
  goalPointsR: ContestMatchGoalPointsVO = {};
  closed = false;
  /** The left of the screen shows side R. */
  inverted = false;
  leaderL?: string;
  leaderR?: string;

  get isPenalty(): boolean {
    return this.type === ContestSegmentType.PENALTY;
  }

  getParticipantScore(userId: string, onLeft: boolean, multiplier: number): number {
    return this.getParticipantData(this.storedSide(onLeft), userId)?.getScore(multiplier) ?? 0;
  }

  getGoalsView(onLeft: boolean): number {
    return this.getGoalsInfo(onLeft).length;
  }

  getGoalsInfo(onLeft: boolean): ContestMatchGoalVO[] {
    return this.getGoals(this.storedSide(onLeft));
  }

  getParticipantsView(onLeft: boolean): ContestParticipantVO[] {
    return this.getParticipants(this.storedSide(onLeft));
  }

  getGoalPoints(onLeft: boolean): ContestMatchGoalPointsVO {
    return this.storedSide(onLeft) ? this.goalPointsL : this.goalPointsR;
  }

  createTeamScore(onLeft: boolean): UpperUITeamScoreVO {
    const { current, max } = this.getGoalPoints(onLeft);
    return { goalPointsCurrent: current, goalPointsMax: max, goals: this.getGoalsView(onLeft) };
  }

  getParticipants(isLeft: boolean): ContestParticipantVO[] {
    return isLeft ? this.participantsL : this.participantsR;
  }

  getGoals(isLeft: boolean): ContestMatchGoalVO[] {
    return isLeft ? this.goalsL : this.goalsR;
  }

  hasParticipant(isLeft: boolean, userId: string): boolean {
    return this.getParticipantData(isLeft, userId) !== undefined;
  }

  getParticipantData(isLeft: boolean, userId: string): ContestParticipantVO | undefined {
    return this.getParticipants(isLeft).find((participant) => isSameId(participant.userId, userId));
  }

  setEmoji(isLeft: boolean, userId: string, emoji: number | undefined): void {
    this.ensureParticipant(isLeft, userId).emoji = emoji;
  }

  /** Keeps the score between 0 and `maximum`, and returns the change that fitted. */
  incrementScore(isLeft: boolean, userId: string, increment: number, maximum: number, multiplier: number): number {
    const participant = this.ensureParticipant(isLeft, userId);
    const current = participant.getScore(multiplier);
    // The change is what remains after clamping: from 95 with a maximum of 100, an increment of 10
    // yields 5; from 3, an increment of -10 yields -3.
    const change = MathUtils.clamp(current + increment, 0, maximum) - current;
    participant.incrementScore(multiplier, change);
    return change;
  }

  incrementGoalPoints(event: ContestGoalEventVO): void {
    const { isLeft } = event;
    const goals = event.goals ?? [];
    const shooter = this.ensureParticipant(isLeft, event.playerId);
    // The event carries the distance reached, not a step, so it replaces the old value, and it
    // does so even when the shot failed.
    shooter.setScore(event.multiplier, event.playerDistance);
    if (event.success) {
      // A goal starts a new bar, so everyone's share of the old one is dropped. The shooter is in
      // this list too, so the new share has to be written after the loop.
      if (goals.length > 0) {
        for (const participant of this.getParticipants(isLeft)) participant.goalPoints = 0;
      }
      shooter.goalPoints = event.playerPoints;
      // The share above is overwritten, but this total accumulates: applying the same event twice
      // would count its increment twice.
      shooter.totalPoints += event.playerPointsIncrement;
    }
    this.setGoalPoints(isLeft, event.goalPoints);
    this.addGoals(isLeft, goals);
  }

  /** A goal that the side already holds is not added again. */
  addGoals(isLeft: boolean, goals: readonly ContestMatchGoalVO[]): void {
    const held = this.getGoals(isLeft);
    for (const goal of goals) {
      // `held` grows during the loop, so an id that occurs twice in `goals` is also caught.
      if (!held.some(({ id }) => isSameId(id, goal.id))) held.push(goal);
    }
  }

  removeGoals(isLeft: boolean, goalIds: readonly (string | number)[]): void {
    const held = this.getGoals(isLeft);
    for (const goalId of goalIds) {
      const index = held.findIndex(({ id }) => isSameId(id, goalId));
      // The check matters because `splice(-1, 1)` would remove the last goal when the id is
      // unknown.
      if (index >= 0) held.splice(index, 1);
    }
  }

  /** Takes a player out of the side; the others get their new shares of the goal bar. */
  updateParticipants(isLeft: boolean, removedUserId: string, playersPoints: readonly PlayerGoalPointsVO[]): void {
    const participants = this.getParticipants(isLeft);
    const index = participants.findLastIndex(({ userId }) => isSameId(userId, removedUserId));
    if (index >= 0) participants.splice(index, 1);
    for (const participant of participants) {
      const points = playersPoints.find(({ userId }) => isSameId(userId, participant.userId));
      // A player who is missing from `playersPoints` keeps the old share.
      if (points) participant.goalPoints = points.goalPoints;
    }
  }

  setGoalPoints(isLeft: boolean, goalPoints: ContestMatchGoalPointsVO): void {
    if (isLeft) this.goalPointsL = goalPoints;
    else this.goalPointsR = goalPoints;
  }

  updateTotalGoalPointsLeaders(): void {
    this.leaderL = ArrayUtils.getMaxBy(this.participantsL, 'totalPoints')?.userId;
    this.leaderR = ArrayUtils.getMaxBy(this.participantsR, 'totalPoints')?.userId;
  }

  private storedSide(onLeft: boolean): boolean {
    // With `inverted` set, `onLeft` true gives false, which is side R; without it the value passes
    // through unchanged.
    return onLeft !== this.inverted;
  }

  private ensureParticipant(isLeft: boolean, userId: string): ContestParticipantVO {
    const known = this.getParticipantData(isLeft, userId);
    if (known) return known;
    const participant = new ContestParticipantVO(userId);
    // A new player goes to the front of the stored array, so the order of the list changes along
    // with its length.
    this.getParticipants(isLeft).unshift(participant);
    return participant;
  }
}
