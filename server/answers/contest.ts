import { GoodsType } from '#game/constants/score/GoodsType';
import type { ContestJson, QuickMatchJson, SegmentJson } from '#game/model/network/wire/contest';
import { endOf, otherSide, participantIds, resultFor, startOf } from '../world/matches';
import { goods, PENALTY_DISTANCE } from '../world/rules';
import type { Match, Player, Segment, Side } from '../world/State';
import type { World } from '../world/World';
import { onlineAnswer, playerAnswer } from './team';

const LIVE_BONUS = [goods(GoodsType.EXPERIENCE, 0.1)];

/** A match as one side sees it. */
export function contestAnswer(match: Match, side: Side, viewer?: Player): ContestJson {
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
    startBonusAvailable: false,
    penaltyDistance: PENALTY_DISTANCE,
    liveBonus: LIVE_BONUS,
  };
}

export function quickMatchAnswer(world: World, match: Match, viewer?: Player): QuickMatchJson {
  const players = world.players.byIds(participantIds(match));
  const side = viewer && participantIds(match, ['R']).includes(viewer.id) ? 'R' : 'L';
  return {
    matchId: match.id,
    contestInfo: contestAnswer(match, side, viewer),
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
