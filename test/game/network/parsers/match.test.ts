/*
 * Feeds hand-written answers to the parsers of turns, minigames, contests, league rooms, seasons
 * and rankings, and compares the records that come out. Each answer goes through read, which sends
 * it as JSON text in a successful envelope, so a key set to undefined never reaches a parser while
 * a null does. An answer holds little more than what its case is about, so the expectations also
 * pin what a parser fills in for the rest. Where toEqual is used the whole record counts;
 * toMatchObject looks only at the fields it names.
 */
import { describe, expect, it } from 'vitest';
import { ContestInfoResponseParser } from '#game/model/network/parsers/contest/ContestInfoResponseParser';
import { ContestsResponseParser } from '#game/model/network/parsers/contest/ContestsResponseParser';
import { GroupPlayoffResponseParser } from '#game/model/network/parsers/cup/GroupPlayoffResponseParser';
import { GoResponseParser } from '#game/model/network/parsers/game/GoResponseParser';
import { GoldenBootGetLeaderboardResponseParser } from '#game/model/network/parsers/goldenBoot/GoldenBootGetLeaderboardResponseParser';
import { GlobalLeaderboardParser } from '#game/model/network/parsers/leaderboard/GlobalLeaderboardParser';
import { LeagueRoomResponseParser } from '#game/model/network/parsers/league/LeagueRoomResponseParser';
import { DuelMinigameParser } from '#game/model/network/parsers/minigame/DuelMinigameParser';
import { GateShotParser } from '#game/model/network/parsers/minigame/GateShotParser';
import { PassMinigameParser } from '#game/model/network/parsers/minigame/PassMinigameParser';
import { PenaltyLeaderboardResponseParser } from '#game/model/network/parsers/penalty/PenaltyLeaderboardResponseParser';
import { SeasonInfoResponseParser } from '#game/model/network/parsers/season/SeasonInfoResponseParser';
import { TeamGeneralVO } from '#game/model/team/vo/TeamGeneralVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { read } from './read';

const GOLD = { type: 2, value: 50 };

describe('a turn', () => {
  // The data is spread last, so a case could replace the stamina that each turn here starts with.
  const turn = (data: object) => read(new GoResponseParser(), { stamina: 9, ...data });
  const action = (data: object) => turn({ action: data }).action;

  it('has a level-up only when the answer does', () => {
    // Neither action nor rewards is sent in the first turn, and both still come out as null. A
    // null levelUp must vanish instead: toEqual takes an undefined key for an absent one, but not
    // a null one.
    const plain = { stamina: 9, symbols: 'LLC', action: null, rewards: null };
    expect(turn({ symbols: 'LLC', levelUp: null })).toEqual(plain);
    expect(turn({ levelUp: { level: 3, rewards: [GOLD] } }).levelUp).toMatchObject({ level: 3, rewards: [GOLD] });
  });

  it('leaves the blocks of other actions null', () => {
    // The record has a key for each of the four blocks, whichever one is sent. Inside the block
    // that is sent, the options left out become null as well.
    expect(action({ type: 3, passInfo: { currentStage: 0 } })).toEqual({
      type: 3,
      passInfo: { currentStage: 0, nextStageOptions: null },
      presentInfo: null,
      gateShotInfo: null,
      duelInfo: null,
    });
  });

  it('holds the icon size of a present between 1 and 3', () => {
    // The sizes 0 and 5 are pulled to the nearest bound, 1 and 3, and 2 stays. JSON drops the
    // undefined one, so the fourth present arrives as an empty object and gets 1.
    const presents = [0, 2, 5, undefined].map((viewType) => ({ viewType }));
    expect(action({ type: 7, presents })?.presentInfo?.map((present) => present.rewardViewType)).toEqual([1, 2, 3, 1]);
  });

  it("builds a duel's opponent and keeps the places of missing cards", () => {
    // The opposite of 0 is a real value and has to come out as 0, not as something missing.
    const card = { chances: 2, type: 3, opposite: 0 };
    // The gap stays in opponentCards as a null, so the card after it keeps index 1. The list of
    // the player is not sent and becomes an empty one. Picture, avatar id and premium time arrive
    // as three flat fields and end up together in one AvatarVO.
    expect(
      action({
        type: 8,
        duelInfo: { opponentAvatar: 'a.png', opponentAvatarId: 4, premiumUntil: 9, opponentCards: [null, card] },
      })?.duelInfo,
    ).toEqual({ opponentAvatar: new AvatarVO('a.png', 4, 9), playerCards: [], opponentCards: [null, card] });
  });
});

describe('minigame results', () => {
  it('default to an empty reward for a duel and to none for a gate shot', () => {
    // Both answers are empty objects, so these values are the parsers' own defaults. Code that
    // reads a gate shot has to expect a null reward, where a duel gives a list without entries.
    expect(read(new DuelMinigameParser(), {})).toEqual({ reward: [], gateShot: null, levelUpInfo: null });
    expect(read(new GateShotParser(), {})).toEqual({ reward: null, levelUpInfo: null });
  });

  it('reveal every option of a pass, and the gate shot that it leads to', () => {
    // The first option has no reward and gets a null one. The order of the options has to stay as
    // sent, since targetId and the options belong to the same answer.
    const result = read(new PassMinigameParser(), {
      targetId: 1,
      currentStage: 2,
      options: [{ fail: true }, { gateShot: true, reward: [GOLD] }],
      gateShot: { opponentId: 'u2' },
      levelUpInfo: { level: 4 },
    });
    expect(result).toMatchObject({
      targetId: 1,
      currentStage: 2,
      options: [
        { fail: true, reward: null },
        { gateShot: true, reward: [GOLD] },
      ],
      gateShot: { opponentId: 'u2' },
      levelUpInfo: { level: 4 },
    });
  });
});

describe('contests', () => {
  const contest = (data: object) => read(new ContestInfoResponseParser(), data);

  it.each([true, false])('are turned to show my team on the left (isMyTeamLeft %s)', (isMyTeamLeft) => {
    // The flag is sent once for the whole contest; two segments show that it reaches more than the
    // first. With isMyTeamLeft false, both come out with inverted true.
    const { segments } = contest({ isMyTeamLeft, segments: [{}, {}] });
    expect(segments.map((segment) => segment.inverted)).toEqual([!isMyTeamLeft, !isMyTeamLeft]);
  });

  it('rename their keys and have defaults', () => {
    // The keys team and startBonusAvailable come out as teamId and liveRewardAvailable. The
    // segment is sent as an empty object, and its goals, points and participants still can be read
    // without a check for null.
    expect(contest({ team: 't2', startBonusAvailable: true, segments: [{}] })).toMatchObject({
      teamId: 't2',
      liveRewardAvailable: true,
      liveBonus: [],
      hidden: false,
      segments: [{ goalPointsL: {}, goalsR: [], participantsR: [] }],
    });
  });

  it('drop participants without an id and mark the first of the best as leader', () => {
    // The participant without an id has the most points, 9, so a leader picked before the dropping
    // would be the wrong one. Of the rest, b and c share 4 points, and b comes first.
    const participantsL = [
      { userId: 'a', totalPoints: 1 },
      { userId: null, totalPoints: 9 },
      { userId: 'b', totalPoints: 4 },
      { userId: 'c', totalPoints: 4 },
    ];
    // In the second segment nobody has points yet, so x and y are equal and the first one leads. A
    // side without participants has no leader, which leaves leaderR of the first segment
    // undefined.
    const [played, fresh] = contest({
      segments: [{ participantsL }, { participantsR: [{ userId: 'x' }, { userId: 'y' }] }],
    }).segments;
    expect(played.participantsL.map(({ userId }) => userId)).toEqual(['a', 'b', 'c']);
    expect([played.leaderL, played.leaderR, fresh.leaderR]).toEqual(['b', undefined, 'x']);
  });

  it('take a null for a value that is not there', () => {
    // A default value in JavaScript replaces undefined but not null, so a null that is sent needs
    // handling of its own. Here emoji turns into undefined and totalPoints into 0.
    const participantsL = [{ userId: 'a', emoji: null, totalPoints: null }];
    const [participant] = contest({ segments: [{ participantsL }] }).segments[0].participantsL;
    expect([participant.emoji, participant.totalPoints]).toEqual([undefined, 0]);
  });

  it('are listed by their start, equal ones as sent', () => {
    // A starts at 100 and moves to the front. B and C both start at 200 and must not swap.
    const list = read(new ContestsResponseParser(), [
      { matchId: 'B', matchStart: 200 },
      { matchId: 'A', matchStart: 100 },
      { matchId: 'C', matchStart: 200 },
    ]);
    expect(list.map(({ matchId }) => matchId)).toEqual(['A', 'B', 'C']);
  });
});

it('reads a league room with its quick match and penalty room, also for a player without a team', () => {
  const rewards = [{ placeRange: [1, 3], reward: [GOLD] }];
  // No team and no lists of teams, matches or features are sent: the team becomes null and the
  // lists empty. The contest inside the current match has its team renamed to teamId, just as a
  // contest read on its own. The second reward set has no range and is known by isDefault alone.
  const room = read(new LeagueRoomResponseParser(), {
    quickMatch: {
      currentMatch: { matchId: 'q', players: [{ id: 'u1', isMe: true }], contestInfo: { team: 't2' } },
      finishedMatches: [],
      rewardBonus: [],
      rewardSetConfig: [{ goalsRange: [0, 5], rewards }],
      rewardMultiplier: [],
    },
    penalty: {
      id: 'p',
      rewardSets: [
        { range: [0, 99], rewards },
        { isDefault: true, rewards: [] },
      ],
    },
  });
  expect(room).toMatchObject({
    myTeam: null,
    teams: [],
    matches: [],
    feature: [],
    quickMatch: {
      currentMatch: {
        players: [{ id: 'u1', isMe: true }],
        playersOnline: [],
        teamAvatarL: null,
        contestInfo: { teamId: 't2' },
      },
      rewardSetConfig: [{ goalsRange: [0, 5], rewards }],
    },
    penalty: { rewardSets: [{ range: [0, 99], rewards }, { isDefault: true }] },
  });
});

it('lists the trophies of a season newest first', () => {
  // Sent as 3, 5, 4, the seasons are in neither order, so keeping or reversing the list would not
  // give 5, 4, 3.
  const trophies = [3, 5, 4].map((season) => ({ season, roomType: 1, new: true, leagueId: 2, reward: [GOLD] }));
  const season = read(new SeasonInfoResponseParser(), {
    seasonNumber: 6,
    timeLeft: 10,
    trophies,
    transferWindows: [],
    seasonGoals: [],
    rewardConfig: [null, { matchType: 1 }],
  });
  // Four keys change their names on the way: roomType to type, new to isNew, leagueId to league
  // and reward to rewards.
  expect(season.trophies).toEqual(
    [5, 4, 3].map((number) => ({ season: number, type: 1, isNew: true, league: 2, rewards: [GOLD], teamAvatar: null })),
  );
  // The null keeps its place, so the entry after it is still found at index 1.
  expect(season.rewardConfig).toEqual([null, { matchType: 1, rewards: null }]);
  expect(season.createInfo()).toEqual({ seasonNumber: 6, timeLeft: 10 });
});

describe('rankings', () => {
  it('rename the columns of a group table and leave an undecided pairing open', () => {
    // Several columns change their names: standing 4 comes out as rank 4, played 10 as games 10
    // and level 42 as stars 42.
    const standings = [
      { name: 'Owls', standing: 4, played: 10, win: 6, draw: 1, loss: 3, points: 19, level: 42, state: 1 },
    ];
    // Neither a playoff nor its availability is sent. The playoff then is an empty one rather than
    // null, and the tournament counts as available.
    const { groups, playoff, tornamentIsAvailable } = read(new GroupPlayoffResponseParser(), {
      groups: [{ standings, schedule: [{ matches: [{ teamL: { name: 'Owls' } }] }] }],
    });
    expect(groups[0].list).toEqual([
      {
        teamName: 'Owls',
        teamAvatar: null,
        rank: 4,
        games: 10,
        wins: 6,
        draws: 1,
        losses: 3,
        points: 19,
        stars: 42,
        state: 1,
      },
    ]);
    // The side that is not decided yet is null, not a team without a name. The class of the other
    // side is asked for by expect.any, since toEqual alone does not compare classes.
    expect(groups[0].schedule[0].matches).toEqual([{ teamL: expect.any(TeamGeneralVO), teamR: null }]);
    expect(playoff).toEqual({ rounds: [], standing: [] });
    expect(tornamentIsAvailable).toBe(true);
  });

  it('count as empty for teams and as missing for players when no lines are sent', () => {
    expect(read(new GlobalLeaderboardParser(), {})).toEqual({ size: 0, list: [] });
    expect(read(new GoldenBootGetLeaderboardResponseParser(), {}).standings).toBeNull();
    // A null line stays in the list, so the player after it keeps the second place.
    expect(
      read(new PenaltyLeaderboardResponseParser(), { standings: [null, { score: 3, country: 'Peru' }] }).standings,
    ).toEqual([null, { score: 3, country: 'Peru' }]);
  });
});
