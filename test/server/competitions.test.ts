/*
 * Runs a quiet lobby through seasons, cups, rankings and the golden boot, and reads the results as
 * a client would. The answers are checked against each other: tables are counted again from their
 * schedules, and brackets are followed from winner to winner, by the helpers at the top. Time
 * passes only by `backend.advance`, and `switches` bring about what would take long to play, such
 * as a won cup or the end of a season. The order of the steps matters, since a season's end takes
 * away or resets much of what was read before it.
 */
import { describe, expect, test } from 'vitest';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { CupJson, GroupPlayoffJson, ScheduleMatchJson } from '#game/model/network/wire/cup';
import type {
  GoldenBootClaimJson,
  GoldenBootLeaderboardJson,
  GoldenBootSeasonJson,
} from '#game/model/network/wire/goldenBoot';
import type { GlobalLeaderboardJson, LeaderboardRoomJson } from '#game/model/network/wire/leaderboard';
import type { PlayerJson } from '#game/model/network/wire/player';
import type { SeasonJson } from '#game/model/network/wire/season';
import { valueIn } from '#server/world/rules';
import { WireClient } from '#test/support/WireClient';
import { balance, DAY, expectRefusal, leagueRoom, MINUTE, quietLobby } from './support';

const { LEAGUE, NATIONAL_CHAMPIONSHIP, NATIONAL_CUP, CUP, WINNERS_CUP, WORLD_CUP } = MatchType;
const { WIN } = ContestResultType;
const TABLES = ['/leaderboard/teamGlobal', '/leaderboard/teamNational'];
const GROUP_CUPS = ['/cup', '/winnersCup', '/worldCup'];

const matchesOf = ({ schedule = [] }: LeaderboardRoomJson) => schedule.flatMap(({ matches }) => matches);
/**
 * `result` is told from the left team's side. Whatever is not a win there counts for the right
 * team, also a draw or a missing result, so use this only on matches that are decided.
 */
const winnerOf = ({ result, teamL, teamR }: ScheduleMatchJson) => (result === WIN ? teamL : teamR)?.id;
const loserOf = ({ result, teamL, teamR }: ScheduleMatchJson) => (result === WIN ? teamR : teamL)?.id;
/**
 * Left and right in turn, in the order of the matches. A side without a team stays in the list as
 * `undefined`, so that places can be compared.
 */
const teamsOf = (matches: ScheduleMatchJson[]) => matches.flatMap(({ teamL, teamR }) => [teamL?.id, teamR?.id]);

/**
 * Counts each line of a table again from the finished matches in its schedule, so it holds at any
 * time of the season, also before the first match.
 */
function expectTableFollowsFromSchedule(room: LeaderboardRoomJson): void {
  const { standings = [] } = room;
  for (const line of standings) {
    // One sign for each finished match of this team, seen from its own side: 1, 0 or -1. For the
    // right team a 1:2 gives 1. Goals that are left out count as 0.
    const leads = matchesOf(room)
      .filter((match) => match.finished && teamsOf([match]).includes(line.teamId))
      .map(({ teamL, goalL = 0, goalR = 0 }) => Math.sign(teamL?.id === line.teamId ? goalL - goalR : goalR - goalL));
    const [win, draw, loss] = [1, 0, -1].map((lead) => leads.filter((each) => each === lead).length);
    // Two wins, a draw and a loss make 4 played and 7 points.
    expect(line).toMatchObject({ win, draw, loss, played: leads.length, points: 3 * win + draw });
  }
  const points = standings.map((line) => line.points);
  // Only the points are compared, so the order among teams with equal points is left open.
  expect(points).toEqual(points.toSorted((a, b) => b - a));
}

/**
 * For a cup that is over. The last round holds the final and the match for third place, so it is
 * filled from the semifinals by winners and losers, while earlier rounds pass on winners alone.
 */
function expectBracketPlayedOut({ rounds = [], standing = [] }: CupJson): void {
  const [semis, last] = rounds.slice(-2).map(({ matches }) => matches);
  for (const [index, { matches }] of rounds.slice(0, -2).entries()) {
    // The order counts too: the winners of the first two matches meet in the first match of the
    // next round.
    expect(teamsOf(rounds[index + 1].matches)).toEqual(matches.map(winnerOf));
  }
  // Needed beside the other checks, because `winnerOf` would take a match without a result for a
  // win of the right team.
  expect(rounds.flatMap(({ matches }) => matches).filter(({ result }) => !result)).toEqual([]);
  expect(last.map(({ type }) => type)).toEqual([1, 2]);
  expect(teamsOf(last)).toEqual([...semis.map(winnerOf), ...semis.map(loserOf)]);
  // The three on the podium: both finalists and the winner of the match for third place.
  expect(standing.map(({ team }) => team?.id)).toEqual([winnerOf(last[0]), loserOf(last[0]), winnerOf(last[1])]);
}

test('a whole season by the clock: every table and bracket follows from its matches, and the next one begins', async () => {
  const { backend, client, room, game } = await quietLobby({ lively: true });
  const teamId = room.myTeam.id;
  const { timeLeft } = await client.data<SeasonJson>('/season/info');
  // The player looks in once a day.
  for (let visit = 0; visit < 7; visit++) {
    // Seven equal steps that end 20 minutes before the season does, so that its last tables can
    // still be read.
    backend.advance((timeLeft - 20 * MINUTE) / 7);
    for (const path of TABLES) {
      const table = await client.data<LeaderboardRoomJson>(path);
      expectTableFollowsFromSchedule(table);
      // After each jump, exactly one round in the schedule bears the present time.
      expect(table.schedule?.filter(({ timestamp }) => timestamp === backend.world.now)).toHaveLength(1);
    }
  }

  for (const path of TABLES) {
    const table = await client.data<LeaderboardRoomJson>(path);
    const met = teamsOf(matchesOf(table).filter((match) => match.finished && teamsOf([match]).includes(teamId)));
    // Both sides of his team's matches are collected, so the set has his own team in it and equals
    // the whole table once he has met everybody.
    expect(new Set(met)).toEqual(new Set(table.standings?.map((line) => line.teamId)));
  }
  expectBracketPlayedOut(await client.data<CupJson>('/nationalCup/room'));
  const medalists = new Set<string | undefined>();
  for (const path of GROUP_CUPS) {
    const { availableGroups, playoff } = await client.data<GroupPlayoffJson>(`${path}/room`);
    const groups = await Promise.all(
      availableGroups.map((name) => client.data<LeaderboardRoomJson>(`${path}/group`, { name })),
    );
    groups.forEach(expectTableFollowsFromSchedule);
    // A `state` of 1 marks the teams that go through; the sets below show that they are the very
    // teams of the first playoff round.
    const through = groups.flatMap(({ standings = [] }) => standings.filter(({ state }) => state === 1));
    expect(through.filter(({ standing }) => standing === 1)).toHaveLength(groups.length);
    expect(new Set(teamsOf(playoff?.rounds?.[0].matches ?? []))).toEqual(new Set(through.map((line) => line.teamId)));
    // A missing playoff becomes an empty cup, which has no semifinals and so fails in the helper.
    expectBracketPlayedOut(playoff ?? {});
    // A set, since a team may be on the podium of more than one cup.
    for (const { team } of playoff?.standing ?? []) medalists.add(team?.id);
  }

  // Leaves six seconds of the season, enough to read the final table. The minute after it crosses
  // the end.
  backend.advance(19.9 * MINUTE);
  const { standings = [] } = await client.data<LeaderboardRoomJson>(TABLES[0]);
  backend.advance(MINUTE);
  expect(await game.heard('seasonOver')).toHaveLength(1);
  const { seasonNumber, trophies } = await client.data<SeasonJson>('/season/info');
  expect(seasonNumber).toBe(2);
  expect(trophies?.[0]).toMatchObject({
    roomType: LEAGUE,
    place: standings.find((line) => line.teamId === teamId)?.standing,
  });
  // The table is the old one, the leagues are the new ones: the first three of twelve are now in
  // league 4, the other nine in 5.
  expect(standings.map((line) => backend.world.teams.get(line.teamId).league)).toEqual([4, 4, 4, ...Array(9).fill(5)]);
  const winnersCup = backend.world.calendar.rooms(WINNERS_CUP).flatMap(({ teamIds }) => teamIds);
  // Everyone on a podium of the three cups must be in the next winners' cup, which may have other
  // teams as well.
  expect(winnersCup).toEqual(expect.arrayContaining([...medalists]));
  expect((await leagueRoom(client)).matches.length).toBeGreaterThanOrEqual(3);
});

test.each([
  ['begins anew when it lies ahead', 30 * DAY, 2, 7],
  ['goes on after a small correction', 7 * 60 * MINUTE, 1, 7],
])('on a clock that was set back, the season %s', async (_, ms, number, days) => {
  const { backend, client } = await quietLobby();
  backend.advance(-ms);
  // The clock has to stay wrong for a while before it is believed: in the test below, a clock that
  // is off for three minutes changes nothing.
  backend.advance(11 * MINUTE);
  const { seasonNumber, timeLeft } = await client.data<SeasonJson>('/season/info');
  // Rounded to whole days, since the season has run for some minutes or hours by then.
  expect([seasonNumber, Math.round(timeLeft / DAY)]).toEqual([number, days]);
  expect((await leagueRoom(client)).matches.length).toBeGreaterThanOrEqual(3);
});

test('a clock that is wrong for a few minutes costs nobody his season', async () => {
  const { backend, switches } = await quietLobby();
  switches.buyPass();
  // Back by 30 days, and forward by as much three minutes later. In the end the clock is four
  // minutes ahead of where it began.
  for (const ms of [-30 * DAY, 3 * MINUTE, 30 * DAY, MINUTE]) backend.advance(ms);
  const { world } = backend;
  expect([world.state.season.number, world.goldenBoot.hasPass(switches.me)]).toEqual([1, true]);
});

test.each(['Spain', 'Iceland'])("every competition is open to a newcomer's team of %s", async (country) => {
  const { client, room } = await quietLobby({ country });
  const isMine = ({ teamId }: { teamId: string }) => teamId === room.myTeam.id;
  for (const path of TABLES) expect((await client.data<LeaderboardRoomJson>(path)).standings?.some(isMine)).toBe(true);
  for (const path of GROUP_CUPS) {
    // The player's own group is the first in the list, and `myGroup` gives its name.
    const { groups: [own] = [], myGroup } = await client.data<GroupPlayoffJson>(`${path}/room`);
    expect([own.name, own.standings?.some(isMine)]).toEqual([myGroup, true]);
    expect(teamsOf(matchesOf(own)).filter((id) => id === room.myTeam.id)).toHaveLength(3);
  }
  const { rounds = [] } = await client.data<CupJson>('/nationalCup/room');
  expect(teamsOf(rounds[0].matches)).toContain(room.myTeam.id);
  // A bye is a match without a right team. It counts as won by the left one, which lets `winnerOf`
  // work on it, and has no `matchId`, since there is nothing to play.
  const byes = rounds[0].matches.filter(({ teamR }) => !teamR);
  expect(byes.map(({ result, matchId }) => [result, matchId])).toEqual(Array(4).fill([WIN, undefined]));
});

test('a match that was played stands in table and schedule at once, and still when its details are forgotten', async () => {
  const { backend, client, switches, room } = await quietLobby();
  const { matchId } = room.matches[0];
  const read = async () => {
    const table = await client.data<LeaderboardRoomJson>(TABLES[0]);
    expectTableFollowsFromSchedule(table);
    return matchesOf(table).find((match) => match.matchId === matchId);
  };
  expect(await read()).toMatchObject({ finished: false });
  // Kept as a number before the match ends, because the team itself changes.
  const wins = switches.team.wins;
  switches.finishMatch(WIN);
  const result = {
    finished: true,
    ...(room.matches[0].isMyTeamLeft ? { goalL: 1, goalR: 0 } : { goalL: 0, goalR: 1 }),
  };
  expect([await read(), switches.team.wins]).toMatchObject([result, wins + 1]);
  backend.advance(60 * MINUTE);
  // After an hour the match itself can no longer be asked for, while the table below still has its
  // score.
  expect(await client.code('/contests/info', { matchId })).toBe(-13);
  expect(await read()).toMatchObject(result);
});

test('a team that wins every cup gets their trophies, whose rewards are paid once', async () => {
  const { backend, client, switches } = await quietLobby();
  // The cups are decided before the season ends, since its end is what turns places into trophies.
  for (const cup of [NATIONAL_CUP, CUP, WINNERS_CUP, WORLD_CUP] as const) switches.finishCup(cup, WIN);
  switches.endSeason();
  const { trophies = [], rewardConfig } = await client.data<SeasonJson>('/season/info');
  expect(trophies.map(({ roomType }) => roomType)).toEqual([
    LEAGUE,
    NATIONAL_CHAMPIONSHIP,
    NATIONAL_CUP,
    CUP,
    WINNERS_CUP,
    WORLD_CUP,
  ]);
  // The four cups come after the league and the national championship, whose places were not
  // arranged here.
  expect(trophies.slice(2)).toMatchObject(Array(4).fill({ season: 1, place: 1, new: true }));

  const reward = rewardConfig.find((each) => each?.matchType === WORLD_CUP)?.rewards?.[0].reward ?? [];
  const claim = { season: 1, type: WORLD_CUP };
  expect(await client.data('/season/claimReward', claim)).toMatchObject({ reward });
  // He had 100 before the claim, so the reward is added exactly once.
  expect(await balance(client, GoodsType.GOLD)).toBe(100 + valueIn(reward, GoodsType.GOLD));
  await expectRefusal(backend, client, '/season/claimReward', claim);
  // Season 2 is the one that runs now, so it has no trophy to pay for yet.
  await expectRefusal(backend, client, '/season/claimReward', { ...claim, season: 2 });
  await client.data('/season/markTrophiesSeen');
  // The last trophy is that of the world cup. It is no longer new, and its reward is empty because
  // it was claimed above.
  expect((await client.data<SeasonJson>('/season/info')).trophies?.at(-1)).toMatchObject({ new: false, reward: [] });
});

test('seasons that were missed are counted, and the one that runs is up to date', async () => {
  const { backend, client, game } = await quietLobby();
  const { timeLeft } = await client.data<SeasonJson>('/season/info');
  // Seasons last seven days, so 17 days past the end of the first are two whole seasons and three
  // days: the fourth runs and has four days left.
  backend.advance(timeLeft + 17 * DAY);
  expect(await client.data('/season/info')).toMatchObject({ seasonNumber: 4, timeLeft: 4 * DAY });
  // Three seasons have ended, but the client is told once.
  expect(await game.heard('seasonOver')).toHaveLength(1);
  const { schedule = [] } = await client.data<LeaderboardRoomJson>(TABLES[0]);
  // Three days into the season, three of its seven rounds are finished, though nobody looked in
  // meanwhile.
  expect(schedule.map(({ matches }) => matches.every(({ finished }) => finished))).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});

test.each([
  [NATIONAL_CUP, '/nationalCup/room', -38],
  [WORLD_CUP, '/worldCup/room', -1],
] as const)('cup %i can be closed for a test', async (cup, path, code) => {
  const { client, switches } = await quietLobby();
  switches.closeCup(cup);
  // A closed cup answers with a code of its own, and the other cup, which stays open, with 0.
  expect([await client.code(path), await client.code('/cup/room')]).toEqual([code, 0]);
});

test.each([
  ['among the last', 5, -1],
  ['in the middle', 3, 75],
  ['at the top', 0, 9999],
])('the global ranking of a team %s opens with the top three and a window around it', async (_, league, wins) => {
  const { client, switches, room } = await quietLobby();
  Object.assign(switches.team, { league, wins });
  const { size, myRank, standings = [] } = await client.data<GlobalLeaderboardJson>('/leaderboard/globalTeamRanking');
  const ranks = standings.map(({ standing }) => standing);

  expect(size).toBeGreaterThan(200);
  // The window is 20 ranks without a gap. Its start is taken from the answer, so only its length
  // and order are checked here; that the player is in it follows below.
  expect(ranks).toEqual([1, 2, 3, ...Array.from({ length: 20 }, (_, index) => ranks[3] + index)]);
  expect(standings.find(({ standing }) => standing === myRank)?.teamId).toBe(room.myTeam.id);
  // Both ends of a range belong to it, so these three ranks must give the same lines as in the
  // first answer.
  const range = await client.data<GlobalLeaderboardJson>('/leaderboard/globalTeamRange', {
    range: [ranks[3], ranks[5]],
  });
  expect(range.standings).toEqual(standings.slice(3, 6));
});

describe('the golden boot', () => {
  const CLAIM = '/goldenBoot/claim';

  test('a reward needs its boots, a premium one the pass too, and each is given once', async () => {
    const { backend, client, switches } = await quietLobby();
    switches.setBalance(GoodsType.GOLDEN_BOOT, 24);
    // With 24 boots, 25 is one too many. For 11 they would be enough, but there is no step at that
    // number.
    for (const milestone of [25, 11]) await expectRefusal(backend, client, CLAIM, { milestone, isPremium: false });
    await expectRefusal(backend, client, CLAIM, { milestone: 10, isPremium: true });
    switches.buyPass();
    expect(await client.data(CLAIM, { milestone: 10, isPremium: false })).toMatchObject({ stamina: 60 });
    // The premium reward of the same step is a different one and leaves the energy out of its
    // answer.
    expect(await client.data(CLAIM, { milestone: 10, isPremium: true })).not.toHaveProperty('stamina');
    // Both kinds are marked as given separately, so each must refuse a second claim.
    for (const isPremium of [false, true]) await expectRefusal(backend, client, CLAIM, { milestone: 10, isPremium });
    expect((await client.data<GoldenBootSeasonJson>('/goldenBoot/get')).steps?.slice(0, 2)).toMatchObject([
      { freeReward: { claimed: true }, premiumReward: { claimed: true } },
      { freeReward: { claimed: false } },
    ]);
  });

  test('what the pass gives lasts until the end of the season', async () => {
    const { client, switches } = await quietLobby();
    switches.buyPass();
    switches.setBalance(GoodsType.GOLDEN_BOOT, 170);
    // Three shields before the claims, so that the one from the pass shows as a fourth and its
    // loss can be seen afterwards.
    switches.setBalance(GoodsType.SHIELD, 3);
    const claim = (milestone: number) => client.data<GoldenBootClaimJson>(CLAIM, { milestone, isPremium: true });
    await claim(10);
    await claim(50);
    expect((await claim(170)).levelUp?.level).toBe(2);
    const inventory = [{ id: GoldenSkinItem.GOLDEN_BALL }];
    expect(await client.data<PlayerJson>('/player')).toMatchObject({
      inventory,
      shields: 4,
      extraShields: 1,
      staminaUpdate: 6,
    });

    switches.endSeason();
    // The skin, the extra shield and the changed `staminaUpdate` go with the season, but the three
    // shields he had of his own stay.
    expect(await client.data<PlayerJson>('/player')).toMatchObject({
      inventory: [],
      shields: 3,
      extraShields: 0,
      staminaUpdate: 5,
    });
    expect(await balance(client, GoodsType.GOLDEN_BOOT)).toBe(0);
    const { passActive, steps } = await client.data<GoldenBootSeasonJson>('/goldenBoot/get');
    expect([passActive, steps?.[0].premiumReward?.claimed]).toEqual([false, false]);
  });

  test('its ranking opens around the player, also one without a team, and can be paged to both ends', async () => {
    // The lobby's own guest is not used further. A second one logs in, who has no team under this
    // seating.
    const { backend } = await quietLobby({ seating: 'none' });
    const client = await WireClient.guest(backend);
    const { size, standings = [] } = await client.data<GoldenBootLeaderboardJson>('/goldenBoot/leaderboard');
    const range = async (from: number, to: number) =>
      (await client.data<GoldenBootLeaderboardJson>('/goldenBoot/leaderboardRange', { range: [from, to] })).standings ??
      [];
    const mine = standings.find((line) => line?.userId === client.userId);
    expect(mine).not.toHaveProperty('teamId');
    expect(standings[0]).toMatchObject({ standing: 1, score: 20, teamAvatar: {} });
    // More than 60 places from either end, so neither end is near him. A player missing from the
    // list would give 0 and fail.
    expect(Math.min(mine?.standing ?? 0, size - (mine?.standing ?? 0))).toBeGreaterThan(60);
    // A range that reaches beyond an end is cut to the ranks that exist: -5 to 2 gives 1 and 2.
    expect((await range(-5, 2)).map((line) => line?.standing)).toEqual([1, 2]);
    expect((await range(size - 1, size + 9)).map((line) => line?.standing)).toEqual([size - 1, size]);
  });
});

test('the image store hands out the skin pictures that a test gives it, and no others', async () => {
  const { backend } = await quietLobby();
  const png = Uint8Array.of(0x89, 0x50, 0x4e, 0x47);
  backend.faults.answerPicture('/premium_ball_1_field1.png', png);
  const load = (name: string) => fetch(`${backend.url}/images/${name}.png`);
  expect(new Uint8Array(await (await load('premium_ball_1_field1')).arrayBuffer())).toEqual(png);
  // A name that differs only by its ending was not given to the store, so it must not be answered
  // with the picture of the other.
  expect((await load('premium_ball_1_field1_en')).status).toBe(404);
});
