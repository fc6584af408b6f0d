/*
 * Builds match segments and answers questions about a match: its times, goals, result,
 * participants and sides. Nothing is stored beside the match, so each answer is gathered anew from
 * its segments. Quick matches differ in that sides follow from who took part instead of from team
 * membership.
 */
import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { MatchType } from '#game/constants/contest/MatchType';
import type { GoalJson } from '#game/model/network/wire/contest';
import type { GoodsJson } from '#game/model/network/wire/goods';
import { LIVE_BONUS, QUICK_MATCH_BONUS } from './play/tables';
import { type Match, type Player, type Segment, SIDES, type Side, type Squad } from './State';

export function createSegment(
  type: ContestSegmentType,
  start: number,
  duration: number,
  bar: number,
  form: Record<Side, number>,
): Segment {
  // Called once for each side, so that the two never share a list or a goal counter.
  const squad = (side: Side): Squad => ({
    form: form[side],
    participants: [],
    goals: [],
    goalPoints: { current: 0, max: bar },
  });
  return { type, timeRange: [start, start + duration], closed: false, L: squad('L'), R: squad('R') };
}

export function startOf(match: Match): number {
  return match.segments[0].timeRange[0];
}

export function endOf(match: Match): number {
  return match.segments[match.segments.length - 1].timeRange[1];
}

/**
 * Gives -1 once all segments are closed, so check that before using it as an index.
 */
export function openSegment({ segments }: Match): number {
  return segments.findIndex(({ closed }) => !closed);
}

export function otherSide(side: Side): Side {
  return side === 'L' ? 'R' : 'L';
}

export function goalsOf(match: Match, side: Side): GoalJson[] {
  return match.segments.flatMap((segment) => segment[side].goals);
}

/** As the match stands now. */
export function resultFor(match: Match, side: Side): ContestResultType {
  return resultOf({ L: goalsOf(match, 'L').length, R: goalsOf(match, 'R').length }, side);
}

export function resultOf(goals: Record<Side, number>, side: Side): ContestResultType {
  // At 3 to 1 this is 1 for the side with three goals and -1 for the other, and 0 when level.
  return Math.sign(goals[side] - goals[otherSide(side)]);
}

export function participantIds(match: Match, sides: readonly Side[] = SIDES): string[] {
  const participants = match.segments.flatMap((segment) => sides.flatMap((side) => segment[side].participants));
  // Someone who plays in several segments is listed once.
  return [...new Set(participants.map(({ userId }) => userId))];
}

export function isQuickMatch(match: Match): boolean {
  return match.type === MatchType.QUICK_MATCH;
}

export function playedSide(match: Match, { id }: Player): Side | undefined {
  return SIDES.find((side) => participantIds(match, [side]).includes(id));
}

/** The side that a player may play for. */
export function sideOf(match: Match, player: Player): Side | undefined {
  // Outside quick matches the present team counts, so a player who has changed teams may differ
  // here from his playedSide.
  return isQuickMatch(match) ? playedSide(match, player) : SIDES.find((side) => match.teamIds[side] === player.teamId);
}

export function liveBonusOf(match: Match): GoodsJson[] {
  return isQuickMatch(match) ? QUICK_MATCH_BONUS : LIVE_BONUS;
}
