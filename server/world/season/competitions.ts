/** The competitions of a season: when they are played, and what they pay. */
import { MatchType } from '#game/constants/contest/MatchType';
import type { PlaceRewardJson } from '#game/model/network/wire/goods';
import { energy, gold, times } from '../rules';

const { LEAGUE, NATIONAL_CHAMPIONSHIP, NATIONAL_CUP, CUP, WINNERS_CUP, WORLD_CUP } = MatchType;

export const CHAMPIONSHIPS = [LEAGUE, NATIONAL_CHAMPIONSHIP] as const;
export const GROUP_CUPS = [CUP, WINNERS_CUP, WORLD_CUP] as const;
export const COMPETITIONS = [...CHAMPIONSHIPS, NATIONAL_CUP, ...GROUP_CUPS] as const;

export type Championship = (typeof CHAMPIONSHIPS)[number];
export type GroupCup = (typeof GROUP_CUPS)[number];
export type Cup = GroupCup | MatchType.NATIONAL_CUP;
export type Competition = (typeof COMPETITIONS)[number];

export const SEASON_DAYS = 7;

export const LEAGUE_ROOM_SIZE = 12;
/** So many teams go up from each league room at the end of a season, and as many go down. */
export const PROMOTED_TEAMS = 3;
export const TABLE_POINTS = { win: 3, draw: 1, loss: 0 };

export const GROUP_SIZE = 4;
/** A play-off is larger only where the group winners need more places. */
export const PLAY_OFF_SIZE = 16;
/** The best of the global ranking. */
export const WORLD_CUP_TEAMS = 32;
/** The places that win a prize, and with it a place in the next winners cup. */
export const TOP_PLACES = 3;

type Days = [first: number, last: number];

/**
 * The days of the season, from 0, on which the first and the last round of a stage start. Rounds start in the full
 * hour, each competition at a minute of its own, so that a team never has two at once.
 */
export const DATES: Record<Competition, { minute: number; table?: Days; bracket?: Days }> = {
  [LEAGUE]: { minute: 0, table: [0, 6.7] },
  [NATIONAL_CHAMPIONSHIP]: { minute: 10, table: [0.15, 6.5] },
  [NATIONAL_CUP]: { minute: 20, bracket: [1.4, 5.4] },
  [CUP]: { minute: 30, table: [0.4, 2.4], bracket: [3.3, 6.3] },
  [WINNERS_CUP]: { minute: 40, table: [0.9, 2.9], bracket: [3.6, 6.6] },
  [WORLD_CUP]: { minute: 50, table: [1.2, 3.2], bracket: [3.8, 6.8] },
};

const PRIZE = [gold(20), energy(10)];
const PODIUM = [10, 6, 4];

/** For every member of the team. */
export function prizesOf(competition: Competition): PlaceRewardJson[] {
  const scale = competition === LEAGUE || competition === WORLD_CUP ? 1.5 : 1;
  const podium = PODIUM.map((share, index) => ({ place: index + 1, reward: times(PRIZE, share * scale) }));
  return isChampionship(competition) ? [...podium, { placeRange: [4, 6], reward: times(PRIZE, scale) }] : podium;
}

export function isChampionship(competition: Competition): competition is Championship {
  return competition === LEAGUE || competition === NATIONAL_CHAMPIONSHIP;
}
