/*
 * Answers for the penalty room: its state as one viewer has it, and its ranking by pages. The
 * pages are cut by the shared ranking helpers, which are handed a function that writes one line.
 */
import type { PenaltyLeaderboardJson, PenaltyRoomJson, PenaltyStandingJson } from '#game/model/network/wire/penalty';
import { ENTRY_PRICE, QUEUE_DURATION } from '../world/penalty/PenaltyGames';
import type { Standing } from '../world/penalty/PenaltyRooms';
import { QUALIFICATION_BORDER, REWARD_SETS, rankIn, totalPoints } from '../world/penalty/PenaltyRooms';
import type { Person } from '../world/State';
import type { World } from '../world/World';
import { pictureAddress } from './player';
import { firstPage, rangePage } from './rankings';

export function penaltyRoomAnswer({ penaltyRooms }: World, viewer: Person): PenaltyRoomJson | undefined {
  const room = penaltyRooms.shownTo(viewer);
  if (!room) return undefined;
  const { id, startTs, finishTs, entrants } = room;
  // A viewer who is not among the entrants has a score of 0, and one who has chosen no stake plays
  // with a multiplier of 1.
  return {
    id,
    startTs,
    finishTs,
    online: penaltyRooms.onlineIn(room, viewer),
    queueDuration: QUEUE_DURATION,
    score: entrants.find((each) => each.id === viewer.id)?.points ?? 0,
    multiplier: viewer.account.penaltyStake ?? 1,
    entryPrice: ENTRY_PRICE,
    myRank: rankIn(penaltyRooms.ranking(room), viewer),
    qualificationBorder: QUALIFICATION_BORDER,
    rewardSets: REWARD_SETS,
  };
}

/** The first page, or the lines of a range. */
export function penaltyRankingAnswer(
  { penaltyRooms }: World,
  viewer: Person,
  origin: string,
  range?: [from: number, to: number],
): PenaltyLeaderboardJson {
  const ranking = penaltyRooms.ranking(penaltyRooms.visitedBy(viewer));
  // Must be the very entry of this ranking, because `firstPage` looks it up by identity. Without
  // one the rank counts as 0, and the page holds ranks 1 to 3 and 4 to 23, as far as they exist.
  const own = ranking.find(({ player }) => player === viewer);
  const line = lineAt(origin);
  return {
    ...(range ? rangePage(ranking, range, line) : firstPage(ranking, own, line)),
    myRank: rankIn(ranking, viewer),
    totalPoints: totalPoints(ranking),
  };
}

/**
 * Binds the origin, so that the result takes just entry and rank, as the page helpers call it.
 */
function lineAt(origin: string) {
  return ({ player, points }: Standing, standing: number): PenaltyStandingJson => {
    const { id, name, premiumUntil, country } = player;
    const avatar = pictureAddress(player, origin);
    return { userId: id, nickname: name, avatar, premiumUntil, country, score: points, standing };
  };
}
