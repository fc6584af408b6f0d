/*
 * Builds the trophy shelves of the player screen, one per season, from the trophies and goals in
 * TrophyProxy. The current shelf takes its team, league and open competitions from the live
 * proxies; a past one has to find them in the trophies that were won. Both then go through
 * createTrophies, which puts the won trophies first and empty places after them.
 */
import { facade } from '#engine/framework/Facade';
import { MatchType } from '#game/constants/contest/MatchType';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import type { LobbyPlayerSeasonTrophyVO } from '#game/model/lobby/vo/LobbyPlayerSeasonTrophyVO';
import type { LobbyPlayerTrophiesVO } from '#game/model/lobby/vo/LobbyPlayerTrophiesVO';
import type { LobbyPlayerTrophyShelfVO } from '#game/model/lobby/vo/LobbyPlayerTrophyShelfVO';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import type { SeasonTrophyVO } from '#game/model/season/vo/SeasonTrophyVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { isSameId } from '#game/utils/isSameId';

/** A shelf for the current season, and one for each past season in which the player has won something. */
export function createTrophiesView(): LobbyPlayerTrophiesVO {
  const { seasonNumber } = facade.retrieveProxy(SeasonProxy);
  const currentSeason = createCurrentShelf(seasonNumber);
  // Seasons with an empty list are dropped, which createPastShelf relies on. With season 5 current
  // and trophies in 3, 4 and 5, the result is 4, then 3.
  const pastSeasons = [...facade.retrieveProxy(TrophyProxy).trophyMap]
    .filter(([season, trophies]) => season < seasonNumber && trophies.length > 0)
    .map(([, trophies]) => createPastShelf(trophies))
    .sort((a, b) => b.seasonId - a.seasonId);
  // The current shelf is the same object in both places, and comes first in the history.
  return { history: [currentSeason, ...pastSeasons], currentSeason };
}

/**
 * Without a team the shelf gets the default emblem and no league.
 */
function createCurrentShelf(seasonId: number): LobbyPlayerTrophyShelfVO {
  const team = facade.retrieveProxy(TeamProxy).getMyTeam();
  const won = facade.retrieveProxy(TrophyProxy).getSeasonData(seasonId);
  return {
    seasonId,
    goals: goalsIn(seasonId),
    teamAvatar: emblemOf(team?.avatar),
    league: team?.league,
    trophies: createTrophies(won, team?.id, facade.retrieveProxy(FeatureProxy).getAvailableMatchTypes()),
  };
}

/** The league trophy tells which team the season was played for, and which competitions were open to it. */
function createPastShelf(won: readonly SeasonTrophyVO[]): LobbyPlayerTrophyShelfVO {
  const leagueTrophy = won.find(({ type }) => type === MatchType.LEAGUE);
  // Without a league trophy the first one won supplies season and team, so the list must not be
  // empty. The shelf then has no league, and no empty places either, as its open types are
  // unknown.
  const { season, teamId } = leagueTrophy ?? won[0];
  return {
    seasonId: season,
    goals: goalsIn(season),
    teamAvatar: emblemOf(leagueTrophy?.teamAvatar ?? won[0].teamAvatar),
    league: leagueTrophy?.league,
    trophies: createTrophies(won, teamId, leagueTrophy?.availableMatches ?? []),
  };
}

/** What was won, and an empty place for every other competition that was open. */
function createTrophies(
  won: readonly SeasonTrophyVO[],
  shelfTeamId: string | undefined,
  openTypes: readonly MatchType[],
): LobbyPlayerSeasonTrophyVO[] {
  // The fields after the spread replace those of the empty place; type and title stay. An emblem
  // is set only where the trophy's team isn't the shelf's, and null means the shelf's own.
  const trophies = won.map(({ type, place, rewards, region, isNew, teamId, teamAvatar }) => ({
    ...createEmptyPlace(type),
    place,
    region,
    isNew,
    hasReward: Boolean(rewards?.length),
    teamAvatar: isSameId(teamId, shelfTeamId) ? null : emblemOf(teamAvatar),
  }));
  // Types are compared, not counted: two wins of one type both stay, and together they take away
  // one empty place. With 2 trophies of different open types and 5 types open, the shelf holds 2 +
  // 3 = 5.
  const notWon = openTypes.filter((type) => !won.some((trophy) => trophy.type === type));
  return [...trophies, ...notWon.map(createEmptyPlace)];
}

/**
 * Also the base for won trophies, so a field added here reaches both kinds. A type without a short
 * title gets an empty one.
 */
function createEmptyPlace(type: MatchType): LobbyPlayerSeasonTrophyVO {
  const title = facade.retrieveProxy(FeatureProxy).getMatchShortTitle(type, ' ') ?? '';
  return { type, title, place: null, hasReward: false, isNew: false, region: null, teamAvatar: null };
}

/**
 * A season without a goals record counts as 0 goals.
 */
const goalsIn = (season: number): number => facade.retrieveProxy(TrophyProxy).goalsMap.get(season)?.goals ?? 0;

const emblemOf = (avatar?: TeamAvatarVO | null): TeamAvatarViewVO => avatar?.createView() ?? TeamAvatarVO.DEFAULT_VIEW;
