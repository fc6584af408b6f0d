/*
 * Describes a match for one viewer, with its segments, and wraps that in the larger answer for a
 * quick match, which adds the players and both emblems.
 */
import type { ContestJson, QuickMatchJson, SegmentJson } from '#game/model/network/wire/contest';
import { endOf, liveBonusOf, otherSide, participantIds, resultFor, sideOf, startOf } from '../world/matches';
import { PENALTY_DISTANCE } from '../world/play/tables';
import type { Match, Person, Segment } from '../world/State';
import type { World } from '../world/World';
import { onlineAnswer, playerAnswer } from './team';

/** A match as the viewer's side sees it. An onlooker sees it from the left. */
export function contestAnswer(world: World, match: Match, viewer?: Person): ContestJson {
  // Only the result, the opposing team and `isMyTeamLeft` turn with this side. The segments keep
  // left and right as they are stored, so the client needs `isMyTeamLeft` to tell its own goals
  // from the others.
  const side = (viewer && sideOf(match, viewer)) ?? 'L';
  return {
    matchId: match.id,
    matchType: match.type,
    result: resultFor(match, side),
    matchStart: startOf(match),
    team: match.teamIds[otherSide(side)],
    isMyTeamLeft: side === 'L',
    segments: match.segments.map(segmentAnswer),
    finished: match.finished,
    hasReward: match.rewardsDue.some((id) => id === viewer?.id),
    startBonusAvailable: !!viewer && world.matchRewards.offersStartBonus(viewer, match),
    penaltyDistance: PENALTY_DISTANCE,
    liveBonus: liveBonusOf(match),
  };
}

export function quickMatchAnswer(world: World, match: Match, viewer?: Person): QuickMatchJson {
  // Both player lists below come from this one, so they run in the same order. Without a viewer no
  // player is marked as `isMe`.
  const players = world.players.byIds(participantIds(match));
  return {
    matchId: match.id,
    contestInfo: contestAnswer(world, match, viewer),
    players: players.map((player) => ({ ...playerAnswer(player), isMe: player === viewer })),
    playersOnline: players.map(onlineAnswer),
    teamL: match.teamIds.L,
    teamR: match.teamIds.R,
    teamAvatarL: match.emblems?.L,
    teamAvatarR: match.emblems?.R,
    startTs: startOf(match),
    finishTs: endOf(match),
  };
}

/**
 * Participants, goals and goal points are handed on without copying. An answer that is held back
 * before it is written out can therefore show later changes of the segment.
 */
function segmentAnswer({ type, timeRange, closed, L, R }: Segment): SegmentJson {
  return {
    type,
    timeRange,
    closed,
    participantsL: L.participants,
    participantsR: R.participants,
    goalsL: L.goals,
    goalsR: R.goals,
    goalPointsL: L.goalPoints,
    goalPointsR: R.goalPoints,
  };
}
