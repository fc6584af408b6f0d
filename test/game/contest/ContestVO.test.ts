/*
 * Tests the score arithmetic of a contest segment without a running game. A segment holds
 * participants, goals and goal points for the sides L and R; each test fills some fields, calls
 * one or more methods and reads the fields or the views made from them. Changes name the side as
 * stored, while the views follow the inverted flag.
 */
import { describe, expect, it } from 'vitest';
import type { ContestMatchGoalVO } from '#game/model/contest/vo/ContestMatchGoalVO';
import { ContestParticipantVO } from '#game/model/contest/vo/ContestParticipantVO';
import { ContestSegmentVO } from '#game/model/contest/vo/ContestSegmentVO';

const segmentWith = (fields: Partial<ContestSegmentVO> = {}) => Object.assign(new ContestSegmentVO(), fields);
const participant = (userId: string, goalPoints: number) =>
  Object.assign(new ContestParticipantVO(userId), { goalPoints, totalPoints: goalPoints });
const goal = (id: string | number): ContestMatchGoalVO => ({ id, minute: 1, striker: 'a', distance: 90, timestamp: 0 });

describe('a segment', () => {
  it('shows side R on the left when inverted', () => {
    const segment = segmentWith({ inverted: true, goalsR: [goal(1)], goalPointsR: { current: 3, max: 10 } });
    segment.incrementScore(false, 'a', 40, 100, 2);
    // Left is asked for and side R answers, because the segment is inverted; the change above
    // still named side R by its false.
    expect(segment.createTeamScore(true)).toEqual({ goalPointsCurrent: 3, goalPointsMax: 10, goals: 1 });
    expect(segment.getParticipantScore('a', true, 2)).toBe(40);
    expect(segment.getParticipantScore('a', true, 1)).toBe(0);
    expect(segment.getParticipantsView(false)).toEqual([]);
  });

  it('keeps a distance on the pitch and returns the part that fitted', () => {
    const segment = segmentWith();
    // The total stays within 0 and 100: 70 fits, of the next 70 only 30 do, and -250 takes back
    // the 100 that are there.
    expect([70, 70, -250].map((step) => segment.incrementScore(true, 'a', step, 100, 1))).toEqual([70, 30, -100]);
  });

  it('puts a newcomer at the front of the side', () => {
    const segment = segmentWith({ participantsL: [participant('a', 0)] });
    segment.setEmoji(true, 'b', 3);
    expect(segment.participantsL).toMatchObject([{ userId: 'b', emoji: 3 }, { userId: 'a' }]);
  });

  // A miss leaves the goal points alone, and its empty list is no goal. A hit sets the shooter's
  // to 2 and adds 4 to his total of 5. A goal also puts the other players of the side back to 0.
  it.each([
    { shot: 'a miss', success: false, goals: [], goalPoints: [5, 7], totalPoints: 5 },
    { shot: 'a hit', success: true, goals: undefined, goalPoints: [2, 7], totalPoints: 9 },
    { shot: 'a goal', success: true, goals: [goal(1)], goalPoints: [2, 0], totalPoints: 9 },
  ])('applies $shot', ({ success, goals, goalPoints, totalPoints }) => {
    const shooter = participant('a', 5);
    const segment = segmentWith({ participantsL: [shooter, participant('b', 7)] });
    segment.incrementGoalPoints({
      isLeft: true,
      playerId: 'a',
      multiplier: 1,
      playerDistance: 12,
      success,
      playerPoints: 2,
      playerPointsIncrement: 4,
      goalPoints: { current: 2, max: 20 },
      goals,
    });
    expect(segment.participantsL.map((player) => player.goalPoints)).toEqual(goalPoints);
    expect([shooter.totalPoints, shooter.getScore(1)]).toEqual([totalPoints, 12]);
    expect(segment).toMatchObject({ goalPointsL: { current: 2, max: 20 }, goalsL: goals ?? [] });
  });

  it('holds each goal once, whether its id comes as a number or as text', () => {
    const segment = segmentWith({ goalsL: [goal(1)] });
    // The text '1' is the number 1 already held, and the doubled 2 enters once. Removing '3' finds
    // the number 3; an unknown id changes nothing.
    segment.addGoals(true, [goal('1'), goal(2), goal(2), goal(3)]);
    segment.removeGoals(true, ['3', 'unknown']);
    expect(segment.goalsL.map(({ id }) => id)).toEqual([1, 2]);
  });

  it('takes a player out and gives the others their new points', () => {
    const segment = segmentWith({ participantsR: [participant('a', 1), participant('b', 2), participant('c', 3)] });
    // Only 'c' is listed with new points; 'a' is not and keeps his.
    segment.updateParticipants(false, 'b', [{ userId: 'c', goalPoints: 8 }]);
    expect(segment.participantsR).toMatchObject([
      { userId: 'a', goalPoints: 1 },
      { userId: 'c', goalPoints: 8 },
    ]);
  });
});
