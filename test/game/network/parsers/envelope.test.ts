/*
 * Pins down how response parsers turn the text of an answer into either responseData or errorData.
 * The first group covers the envelope itself; the later ones cover, across many parsers, data that
 * is null, incomplete, without its lists or with null entries. respond gives the whole result,
 * which shows failures too, and read gives the data alone. Together the tables draw the line
 * between gaps that a parser fills and gaps that make the answer unreadable.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { NetworkError } from '#game/model/network/NetworkError';
import { GetChatMessagesResponseParser } from '#game/model/network/parsers/chat/GetChatMessagesResponseParser';
import { ContestInfoResponseParser } from '#game/model/network/parsers/contest/ContestInfoResponseParser';
import { ContestRewardParser } from '#game/model/network/parsers/contest/ContestRewardParser';
import { ContestsResponseParser } from '#game/model/network/parsers/contest/ContestsResponseParser';
import { EnterSegmentResponseParser } from '#game/model/network/parsers/contest/EnterSegmentResponseParser';
import { CupResponseParser } from '#game/model/network/parsers/cup/CupResponseParser';
import { GroupPlayoffResponseParser } from '#game/model/network/parsers/cup/GroupPlayoffResponseParser';
import { DailyBonusCheckResponseParser } from '#game/model/network/parsers/dailyBonus/DailyBonusCheckResponseParser';
import { DailyBonusCollectResponseParser } from '#game/model/network/parsers/dailyBonus/DailyBonusCollectResponseParser';
import { FeatureParser } from '#game/model/network/parsers/feature/FeatureParser';
import { GameConfigParser } from '#game/model/network/parsers/game/GameConfigParser';
import { GoResponseParser } from '#game/model/network/parsers/game/GoResponseParser';
import { GoldenBootClaimRewardResponseParser } from '#game/model/network/parsers/goldenBoot/GoldenBootClaimRewardResponseParser';
import { GoldenBootGetLeaderboardResponseParser } from '#game/model/network/parsers/goldenBoot/GoldenBootGetLeaderboardResponseParser';
import { GoldenBootSeasonResponseParser } from '#game/model/network/parsers/goldenBoot/GoldenBootSeasonResponseParser';
import { GlobalLeaderboardParser } from '#game/model/network/parsers/leaderboard/GlobalLeaderboardParser';
import { LeaderboardRoomParser } from '#game/model/network/parsers/leaderboard/LeaderboardRoomParser';
import { LeagueRoomResponseParser } from '#game/model/network/parsers/league/LeagueRoomResponseParser';
import { DuelMinigameParser } from '#game/model/network/parsers/minigame/DuelMinigameParser';
import { GateShotParser } from '#game/model/network/parsers/minigame/GateShotParser';
import { PassMinigameParser } from '#game/model/network/parsers/minigame/PassMinigameParser';
import { NetworkResponseParser } from '#game/model/network/parsers/NetworkResponseParser';
import { ClaimNewsMessageRewardResponseParser } from '#game/model/network/parsers/news/ClaimNewsMessageRewardResponseParser';
import { GetAllNewsResponseParser } from '#game/model/network/parsers/news/GetAllNewsResponseParser';
import { NewsMessageParser } from '#game/model/network/parsers/news/NewsMessageParser';
import { PenaltyCollectRewardResponseParser } from '#game/model/network/parsers/penalty/PenaltyCollectRewardResponseParser';
import { PenaltyGameFinishResponseParser } from '#game/model/network/parsers/penalty/PenaltyGameFinishResponseParser';
import { PenaltyGameResponseParser } from '#game/model/network/parsers/penalty/PenaltyGameResponseParser';
import { PenaltyJoinQueueResponseParser } from '#game/model/network/parsers/penalty/PenaltyJoinQueueResponseParser';
import { PenaltyLeaderboardResponseParser } from '#game/model/network/parsers/penalty/PenaltyLeaderboardResponseParser';
import { GetPlayerResponseParser } from '#game/model/network/parsers/player/GetPlayerResponseParser';
import { GetScoreResponseParser } from '#game/model/network/parsers/score/GetScoreResponseParser';
import { ClaimSeasonRewardResponseParser } from '#game/model/network/parsers/season/ClaimSeasonRewardResponseParser';
import { SeasonInfoResponseParser } from '#game/model/network/parsers/season/SeasonInfoResponseParser';
import { GetReferralKeyResponseParser } from '#game/model/network/parsers/sharing/GetReferralKeyResponseParser';
import { ClaimLiveMatchRewardResponseParser } from '#game/model/network/parsers/startBonus/ClaimLiveMatchRewardResponseParser';
import { LiveMatchCheckRewardResponseParser } from '#game/model/network/parsers/startBonus/LiveMatchCheckRewardResponseParser';
import { GetStoreConfigResponseParser } from '#game/model/network/parsers/store/GetStoreConfigResponseParser';
import { PersonalOfferClosedResponseParser } from '#game/model/network/parsers/store/PersonalOfferClosedResponseParser';
import { PurchaseVerifyResponseParser } from '#game/model/network/parsers/store/PurchaseVerifyResponseParser';
import { AcceptTeamApplicationResponseParser } from '#game/model/network/parsers/team/AcceptTeamApplicationResponseParser';
import { ApplyTeamResponseParser } from '#game/model/network/parsers/team/ApplyTeamResponseParser';
import { GetTeamApplicationsResponseParser } from '#game/model/network/parsers/team/GetTeamApplicationsResponseParser';
import { GetTeamSampleResponseParser } from '#game/model/network/parsers/team/GetTeamSampleResponseParser';
import { GetTransfersResponseParser } from '#game/model/network/parsers/team/GetTransfersResponseParser';
import { TeamCreationValidateStringsResponseParser } from '#game/model/network/parsers/team/TeamCreationValidateStringsResponseParser';
import { TeamInfoParser } from '#game/model/network/parsers/team/TeamInfoParser';
import { TeamUpdateResponseParser } from '#game/model/network/parsers/team/TeamUpdateResponseParser';
import { TutorialResponseParser } from '#game/model/network/parsers/tutorial/TutorialResponseParser';
import { LoginResponseParser } from '#game/model/network/parsers/user/LoginResponseParser';
import { MergeAccountsReponseParser } from '#game/model/network/parsers/user/MergeAccountsReponseParser';
import { ValidateCredentialsReponseParser } from '#game/model/network/parsers/user/ValidateCredentialsReponseParser';
import { read, respond } from './read';

/**
 * The one result for anything unreadable, whether the envelope is broken or a parser fails on the
 * data inside it.
 */
const UNREADABLE = { errorData: new NetworkError(1001, "Can't parse response") };

/**
 * Turns pairs of parser class and value into named rows, so that $name in a title shows the class.
 * The value is an expected result in one table and an input in the other. A class may appear in
 * several rows, each with its own instance.
 */
function cases(rows: [new () => NetworkResponseParser, unknown][]) {
  return rows.map(([Parser, value]) => ({ name: Parser.name, parser: new Parser(), value }));
}

// Keeps the failures provoked here out of the test output; no case checks what was logged.
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

describe('the envelope', () => {
  // The base parser is used directly, as it passes the data on unchanged and leaves only the
  // envelope to test.
  const parser = new NetworkResponseParser();

  it('hands over the data of a success, even null', () => {
    expect(respond(parser, { a: 1 })).toEqual({ responseData: { a: 1 } });
    // Null is valid data for a success, so callers can't take a null responseData as a sign of
    // failure.
    expect(respond(parser, null)).toEqual({ responseData: null });
  });

  it("carries a refusal's code and description, and leaves its data unread", () => {
    const text = '{"service":{"code":-5,"errorDescription":"Bad session"}}';
    // LoginResponseParser can't cope with absent data and would give 1001. Getting -5 therefore
    // shows that the code is looked at before the data is parsed.
    expect(new LoginResponseParser().buildResponse(text)).toEqual({ errorData: new NetworkError(-5, 'Bad session') });
  });

  // Some of these are no JSON at all, such as the empty text and the HTML page. Others are valid
  // JSON without a usable service block: null, bare numbers, an empty list. The last has a code of
  // the wrong type: the string "0" doesn't pass for the number 0.
  it.each(['', 'null', '0', 'false', '<html></html>', '{}', '7', '[]', '{"service":{}}', '{"service":{"code":"0"}}'])(
    'cannot read %j',
    (text) => {
      expect(parser.buildResponse(text)).toEqual(UNREADABLE);
    },
  );
});

describe('an answer without data', () => {
  // What null data gives depends on the parser, and callers rely on the difference: parsers of
  // plain lists give an empty list, some give an object without defined fields, a few give an
  // object with preset fields, and the rest pass null on.
  it.each(
    cases([
      [GetScoreResponseParser, []],
      [FeatureParser, []],
      [ContestsResponseParser, []],
      [GetAllNewsResponseParser, []],
      [GetChatMessagesResponseParser, []],
      [GameConfigParser, {}],
      [GetReferralKeyResponseParser, {}],
      [MergeAccountsReponseParser, {}],
      [ValidateCredentialsReponseParser, {}],
      [GateShotParser, {}],
      [GetStoreConfigResponseParser, {}],
      [SeasonInfoResponseParser, {}],
      [ClaimSeasonRewardResponseParser, {}],
      [GlobalLeaderboardParser, {}],
      [GoldenBootSeasonResponseParser, {}],
      [PassMinigameParser, { nextStageOptions: null, currentStage: null }],
      [PersonalOfferClosedResponseParser, { personalOffer: null }],
      [LeaderboardRoomParser, { list: [], schedule: [] }],
      [CupResponseParser, { rounds: [], standing: [] }],
      [DuelMinigameParser, null],
      [DailyBonusCheckResponseParser, null],
      [DailyBonusCollectResponseParser, null],
      [ClaimNewsMessageRewardResponseParser, null],
      [LiveMatchCheckRewardResponseParser, null],
      [ClaimLiveMatchRewardResponseParser, null],
      [ContestInfoResponseParser, null],
      [LeagueRoomResponseParser, null],
      [GroupPlayoffResponseParser, null],
      [TeamInfoParser, null],
      [GetTeamSampleResponseParser, null],
      [ApplyTeamResponseParser, null],
      [AcceptTeamApplicationResponseParser, null],
      [GetTeamApplicationsResponseParser, null],
      [TeamUpdateResponseParser, null],
      [GoldenBootGetLeaderboardResponseParser, null],
      [PenaltyGameResponseParser, null],
      [PenaltyLeaderboardResponseParser, null],
      [PenaltyGameFinishResponseParser, null],
      [PenaltyJoinQueueResponseParser, null],
      [TutorialResponseParser, null],
    ]),
  )('gives $value from $name', ({ parser, value }) => {
    // toEqual overlooks undefined properties, so an expected {} means that no field has a defined
    // value, not that no key exists.
    expect(read(parser, null)).toEqual(value);
  });
});

describe('an answer that lacks what is always sent', () => {
  // Here the value is the data sent. Several parsers that accept null in the table above fail on a
  // half-filled answer: GameConfigParser needs both player and team once it gets an object, and
  // GetScoreResponseParser refuses an entry with a type but no value. LeagueRoomResponseParser
  // takes null, but not a string, a number or a list.
  it.each(
    cases([
      [LoginResponseParser, null],
      [GetPlayerResponseParser, null],
      [GoResponseParser, null],
      [GoResponseParser, { symbols: 'LLC' }],
      [PenaltyJoinQueueResponseParser, {}],
      [GetScoreResponseParser, [{ type: 3 }]],
      [PurchaseVerifyResponseParser, null],
      [EnterSegmentResponseParser, null],
      [NewsMessageParser, null],
      [GoldenBootClaimRewardResponseParser, null],
      [TeamCreationValidateStringsResponseParser, null],
      [GetScoreResponseParser, {}],
      [GameConfigParser, { team: {} }],
      [GameConfigParser, { player: {} }],
      [ContestRewardParser, null],
      [LeagueRoomResponseParser, 'x'],
      [LeagueRoomResponseParser, 7],
      [LeagueRoomResponseParser, []],
      [TeamUpdateResponseParser, {}],
      [PenaltyCollectRewardResponseParser, null],
    ]),
  )('fails in $name: $value', ({ parser, value }) => {
    // The failure comes back as errorData; an exception that escaped the parser would break the
    // test before the comparison.
    expect(respond(parser, value)).toEqual(UNREADABLE);
  });
});

describe('an answer without its lists', () => {
  // Empty objects sent for matches and teams become empty lists, but an empty quickMatch or
  // penalty block becomes null, as if there were none.
  const noRoom = { matches: [], teams: [], myTeam: null, feature: [], quickMatch: null, penalty: null };
  // Expected once the quick match block has some content. The row that uses it sends
  // finishedMatches with one empty object and expects an empty list, so an empty match is dropped.
  const quickMatch = { finishedMatches: [], rewardBonus: [], rewardSetConfig: [], rewardMultiplier: [] };

  // Each row holds a parser, its data and the fields that must come out. An empty entry isn't
  // handled alike everywhere: it is kept in rewardSetConfig, and in the cup's rounds it is kept
  // and gains an empty matches list. SeasonInfoResponseParser and PassMinigameParser get their
  // lists only from an object; null data leaves those lists undefined, as the earlier table shows.
  it.each([
    [SeasonInfoResponseParser, {}, { trophies: [], transferWindows: [], seasonGoals: [], rewardConfig: [] }],
    [LeagueRoomResponseParser, { matches: {}, teams: {}, quickMatch: {}, penalty: {} }, noRoom],
    [LeagueRoomResponseParser, { quickMatch: { currentMatch: {}, finishedMatches: [{}] } }, { quickMatch }],
    [LeagueRoomResponseParser, { quickMatch: { rewardSetConfig: [{}] } }, { quickMatch: { rewardSetConfig: [{}] } }],
    [LeagueRoomResponseParser, { penalty: { id: 'p' } }, { penalty: { rewardSets: [] } }],
    [CupResponseParser, { rounds: [{}] }, { rounds: [{ matches: [] }] }],
    [DailyBonusCheckResponseParser, {}, { period: [] }],
    [PassMinigameParser, {}, { options: [] }],
    [GetTransfersResponseParser, {}, { teamSample: [] }],
    [GetTeamSampleResponseParser, {}, []],
    [PenaltyGameFinishResponseParser, {}, { rewards: [] }],
    [PenaltyCollectRewardResponseParser, { reward: {} }, { reward: [] }],
  ])('reads as one with empty ones: %o, %j', (Parser, data, expected) => {
    // toMatchObject ignores fields that aren't listed but compares the length of arrays, so an
    // expected [] really demands an empty list.
    expect(respond(new Parser(), data).responseData).toMatchObject(expected);
  });
});

describe('a null among the entries of a list', () => {
  const gold = { type: 1, value: 5 };
  // The same list with and without its null entry: gap is sent, rest is expected.
  const [gap, rest] = [[null, { id: 'a' }], [{ id: 'a' }]];
  // Puts annotations where the parser looks for them, inside an action of a step, and the bots at
  // the top level. Both the input and the expected result are built with it, since these field
  // names survive parsing.
  const tutorial = (annotations: unknown[], myTeam: unknown[]) => ({
    match: [],
    myTeam,
    steps: [{ actions: [{ annotations }] }],
  });

  // The first column completes the title. The last row sends gaps in two lists at once, so a
  // failure there can come from the bots or from the annotations.
  it.each([
    ['reward', ClaimLiveMatchRewardResponseParser, { reward: [null, gold] }, { reward: [gold] }],
    ['match', ContestsResponseParser, [null, { matchId: 'a' }], [{ matchId: 'a' }]],
    ['message', GetAllNewsResponseParser, [null, { messageId: 'a' }], [{ messageId: 'a' }]],
    ['team', GetTransfersResponseParser, { teamSample: gap }, { teamSample: rest }],
    ['member', TeamInfoParser, { players: gap }, { players: rest }],
    ['application', GetTeamApplicationsResponseParser, { applications: gap }, { applications: rest }],
    ['bot or annotation', TutorialResponseParser, tutorial(gap, gap), tutorial(rest, rest)],
  ])('costs only that %s', (_entry, Parser, data, expected) => {
    // Because array lengths are compared, the null has to be removed; leaving it in place or
    // putting an empty object there would fail.
    expect(read(new Parser(), data)).toMatchObject(expected);
  });

  // The exception to the rule above. With [null, gold] the gold belongs to index 1; dropping the
  // null would move it to index 0, and a pick by index would then give the wrong reward or none.
  it('keeps its place among the daily rewards, which are picked by index', () => {
    const reward = [null, gold];
    expect(read(new DailyBonusCollectResponseParser(), { reward }).reward).toEqual(reward);
    // The check parser nests its rewards one level deeper, in each entry of period, and has to
    // keep the gap there as well.
    expect(read(new DailyBonusCheckResponseParser(), { period: [{ reward }] }).period[0].reward).toEqual(reward);
  });
});
