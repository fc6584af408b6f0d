/*
 * Builds the quick match room: the current match, if there is one, and the matches whose reward
 * the viewer has yet to collect.
 */
import type { QuickMatchRoomJson } from '#game/model/network/wire/contest';
import { QUICK_MATCH_PRIZES } from '../world/MatchRewards';
import { isQuickMatch } from '../world/matches';
import { QUICK_MATCH_BONUS } from '../world/play/tables';
import type { Person } from '../world/State';
import type { World } from '../world/World';
import { quickMatchAnswer } from './contest';

export function quickMatchRoomAnswer(world: World, viewer: Person): QuickMatchRoomJson {
  const current = world.quickMatches.current();
  // What counts is the viewer's id in `rewardsDue`. Once it is gone from there, the match drops
  // out of the list.
  const unclaimed = world.timetable
    .all()
    .filter((match) => isQuickMatch(match) && match.rewardsDue.includes(viewer.id));
  return {
    currentMatch: current && quickMatchAnswer(world, current, viewer),
    finishedMatches: unclaimed.map((match) => quickMatchAnswer(world, match, viewer)),
    rewardBonus: QUICK_MATCH_BONUS,
    ...QUICK_MATCH_PRIZES,
  };
}
