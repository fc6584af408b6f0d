/*
 * Asks a test backend for the answers that a client reads on its way into the lobby, and runs them
 * through the client's own parsers, so that server and parsers are held to one format. A guest
 * logs in, finds his league room, connects to the game channel and lets ten minutes pass. After
 * that, `read` fetches one path after another with the parser for it. Values from the room, such
 * as the team's id, league and level, are looked for again in the config, the ranking and the
 * messages.
 */
import { expect, test } from 'vitest';
import { GetChatMessagesResponseParser } from '#game/model/network/parsers/chat/GetChatMessagesResponseParser';
import { GameConfigParser } from '#game/model/network/parsers/game/GameConfigParser';
import { GoldenBootSeasonResponseParser } from '#game/model/network/parsers/goldenBoot/GoldenBootSeasonResponseParser';
import { GlobalLeaderboardParser } from '#game/model/network/parsers/leaderboard/GlobalLeaderboardParser';
import { LeagueRoomResponseParser } from '#game/model/network/parsers/league/LeagueRoomResponseParser';
import type { NetworkResponseParser } from '#game/model/network/parsers/NetworkResponseParser';
import { GetAllNewsResponseParser } from '#game/model/network/parsers/news/GetAllNewsResponseParser';
import { GetPlayerResponseParser } from '#game/model/network/parsers/player/GetPlayerResponseParser';
import { GetScoreResponseParser } from '#game/model/network/parsers/score/GetScoreResponseParser';
import { SeasonInfoResponseParser } from '#game/model/network/parsers/season/SeasonInfoResponseParser';
import { GetReferralKeyResponseParser } from '#game/model/network/parsers/sharing/GetReferralKeyResponseParser';
import { GetStoreConfigResponseParser } from '#game/model/network/parsers/store/GetStoreConfigResponseParser';
import { GetTeamApplicationsResponseParser } from '#game/model/network/parsers/team/GetTeamApplicationsResponseParser';
import { LoginResponseParser } from '#game/model/network/parsers/user/LoginResponseParser';
import type { GlobalLeaderboardJson } from '#game/model/network/wire/leaderboard';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { leagueRoom, MINUTE } from './support';

test("the client's parsers make whole records of every answer on the road to the lobby", async () => {
  const backend = await startBackend({ seating: 'captain' });
  const client = await WireClient.guest(backend, 'token');
  const me = client.userId;
  const { myTeam } = await leagueRoom(client);
  await client.connect('game');
  backend.switches.teams.close();
  backend.advance(10 * MINUTE);

  // Sends the request, hands the raw text of the answer to the parser and returns the record,
  // typed after that parser's `parseResponse`. The path goes along as the message of the
  // expectation, so a failure tells which answer could not be read.
  async function read<Parser extends NetworkResponseParser>(path: string, parser: Parser, body?: object) {
    const { responseData, errorData } = parser.buildResponse(await (await client.send(path, body)).text());
    expect(errorData, path).toBeUndefined();
    // The cast is for the compiler alone. That the record is really there is shown by the
    // expectations on it, which fail on `undefined`.
    return responseData as NonNullable<ReturnType<Parser['parseResponse']>>;
  }
  // These match by type and refuse `undefined` and `null`, so a field that gets lost between
  // server and parser fails the test even where its value may vary.
  const [text, number] = [expect.any(String), expect.any(Number)];
  const goods = { type: number, value: number };

  // The token is the one the client was made with, so a second login must lead to the same person
  // and not to a new one.
  expect(await read('/login/guest', new LoginResponseParser(), { authToken: 'token' })).toMatchObject({
    id: me,
    nickname: text,
    sessionId: text,
    credentials: [{ credentialType: 'GUEST' }],
    segmentationType: { 0: 'A', 1: 'A' },
  });

  const config = await read('/game/config', new GameConfigParser());
  expect(config).toMatchObject({
    minRequiredVersion: text,
    team: { startLeague: myTeam.league },
    referral: { reward: goods },
  });
  expect(config.mutliplier?.[0]).toMatchObject({ multiplier: 1, levelRequired: 1 });
  expect(config.referral?.link).toContain(config.referral?.linkKeys[0]);
  // Every distance must lie in a zone.
  const borders = config.pitch?.zones?.flatMap(({ range }) => range) ?? [];
  // Three zones give six borders, and comparing the second with the third, and the fourth with the
  // fifth, shows that a zone begins where the one before it ends. Zones of 0–30, 30–70 and 70–100
  // on a pitch of 100 would pass; a gap from 30 to 35 would not.
  expect(borders).toEqual([0, borders[2], borders[1], borders[4], borders[3], config.pitch?.pitchLength]);

  expect(await read('/player', new GetPlayerResponseParser())).toMatchObject({
    level: 1,
    levelStartXp: 0,
    nextLevelXp: number,
    staminaData: { maxStamina: 50, nextStamina: number, staminaRegenerationTime: number, staminaTimer: 0 },
    tutorial: null,
    skills: { attack: 0, defend: 0, speed: 0 },
  });
  expect(await read('/score', new GetScoreResponseParser())).toContainEqual({ type: 3, value: 50 });

  const room = await read('/league/room', new LeagueRoomResponseParser());
  expect(room.myTeam?.players.find(({ isMe }) => isMe)).toMatchObject({ id: me, isCaptain: true, online: true });
  // Ten minutes have passed since the room was first read, and still four matches must be listed
  // of which none is finished.
  expect(room.matches.map(({ finished }) => finished)).toEqual([false, false, false, false]);
  expect(room.matches[0].segments[0].participantsR[0]).toMatchObject({
    userId: text,
    multiplierScore: [{ score: number }],
  });
  expect(room.quickMatch?.currentMatch).toMatchObject({
    contestInfo: { matchType: 6 },
    teamAvatarL: { frame: number },
  });
  // Measured by the world's clock, which `advance` has moved, and not by that of the machine.
  expect(room.penalty?.finishTs).toBeGreaterThan(backend.world.now);

  // The same path is read without the parser first, to have the number of lines that the parser
  // must keep.
  const { standings } = await client.data<GlobalLeaderboardJson>('/leaderboard/globalTeamRanking');
  const ranking = await read('/leaderboard/globalTeamRanking', new GlobalLeaderboardParser());
  // No list has a length of -1, so an answer without standings fails here and does not pass as an
  // empty ranking.
  expect(ranking.list).toHaveLength(standings?.length ?? -1);
  // The ranking and the room are built by different parsers, and must agree on the team's stars.
  expect(ranking.list?.find(({ teamId }) => teamId === myTeam.id)).toMatchObject({ stars: room.myTeam?.level });

  const store = await read('/config', new GetStoreConfigResponseParser());
  expect(store.commonBlocks?.[0].products?.[0]).toMatchObject({ price: { usd: number }, rewards: [goods] });

  expect((await read('/goldenBoot/get', new GoldenBootSeasonResponseParser())).steps?.[0]).toMatchObject({
    freeReward: { goodsReward: goods, claimed: false },
    premiumReward: { skin: text },
  });
  // `toEqual` and not `toMatchObject`: a further field with a value would fail here.
  expect(await read('/referral/getReferrerKey', new GetReferralKeyResponseParser())).toEqual({ key: text });
  expect(await read('/season/info', new SeasonInfoResponseParser())).toMatchObject({ seasonNumber: 1, trophies: [] });
  // An empty list has no first entry and would fail, so these last answers must have at least one
  // entry each.
  expect((await read('/getMessages', new GetChatMessagesResponseParser()))[0]).toMatchObject({
    room: myTeam.id,
    userId: me,
    systemMessage: 1,
  });
  expect((await read('/news/getAllMessages', new GetAllNewsResponseParser()))[0]).toMatchObject({ reward: goods });
  expect((await read('/team/applications', new GetTeamApplicationsResponseParser())).applications[0]).toMatchObject({
    name: text,
    team: { name: text },
  });
});
