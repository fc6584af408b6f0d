/*
 * Runs whole simulated worlds, mostly on a clock that the tests move by hand, and compares what a
 * client hears as events with what it gets on request. The tests cover seating, the timetable, a
 * match from first strike to result, team life, the names of simulated clubs, and how the world
 * copes with a broken record. Most enter a lobby, note its room, advance the clock and then read
 * the events or the room again. The noted room matters, as its first match is the one that is
 * followed.
 */
import { describe, expect, test } from 'vitest';
import { MatchType } from '#game/constants/contest/MatchType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { ChatMessageJson } from '#game/model/network/wire/chat';
import type { ContestJson, GoalJson, GoalPointsJson } from '#game/model/network/wire/contest';
import type { NewsMessageJson } from '#game/model/network/wire/news';
import type { PlayerJson } from '#game/model/network/wire/player';
import type { TeamApplicationJson, TeamApplicationsJson } from '#game/model/network/wire/team';
import type { Backend } from '#server/Backend';
import { clubWordsOf, FOUNDING_COUNTRIES } from '#server/world/clubs';
import { endOf, startOf } from '#server/world/matches';
import type { Team } from '#server/world/State';
import { isTeamName } from '#server/world/teamDesign';
import { MOTTOS } from '#server/world/words';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { DAY, enterLobby, joined, leagueRoom, MINUTE, personOf, SECOND } from './support';

interface Move {
  contestId: string;
  segmentId: number;
  playerId: string;
  isLeft: boolean;
}
interface Strike extends Move {
  goals: GoalJson[];
  goalPoints: GoalPointsJson;
  playerPointsIncrement: number;
}

/**
 * Time until the next open segment starts, or 0 if one is running: starts 20 seconds ago and 40
 * seconds ahead give 0. With no open segment, Math.min of nothing is Infinity, so an empty
 * timetable fails the callers' upper bound instead of passing it.
 */
function waitForSegment(matches: ContestJson[], now: number): number {
  const segments = matches.flatMap((match) => match.segments ?? []).filter(({ closed }) => !closed);
  return Math.max(0, Math.min(...segments.map(({ timeRange }) => timeRange[0] - now)));
}

describe('seating', () => {
  test('newcomers get a team of their country, also of a new country and when the first team is full', async () => {
    const backend = await startBackend();
    const teamIds = new Set<string>();
    // Each token makes another guest. Ten of them are more than the first team takes in, which the
    // final count of team ids proves.
    for (let count = 0; count < 10; count++) {
      const client = await WireClient.guest(backend, `token${count}`, { region: 'Iceland' });
      const { myTeam, matches, teams } = await leagueRoom(client);
      teamIds.add(myTeam.id);
      expect(myTeam.region).toBe('Iceland');
      expect(myTeam.players?.length).toBeLessThanOrEqual(myTeam.maxPlayers);
      expect(myTeam.players?.filter(({ isMe }) => isMe)).toMatchObject([{ id: client.userId, isCaptain: false }]);
      // The teams sent along are exactly those that the matches name: none missing, none to spare.
      expect(new Set(teams.map(({ id }) => id))).toEqual(new Set(matches.map(({ team }) => team)));
    }
    expect(teamIds.size).toBeGreaterThan(1);
  });

  test('without seating there is no team, and nothing to play', async () => {
    const client = await WireClient.guest(await startBackend({ seating: 'none' }));
    expect(await leagueRoom(client)).toMatchObject({ myTeam: null, matches: [] });
  });
});

describe('the timetable', () => {
  test('a segment is never more than a minute away: all day, and after weeks of absence', async () => {
    const backend = await startBackend();
    const client = await WireClient.guest(backend);
    // The 120 short pauses add up to 34 minutes. As 17 and 60 have no common divisor, they reach
    // every second of a minute in turn, so a gap in the timetable can't hide between two looks.
    for (const pause of [0, ...Array<number>(120).fill(17 * SECOND), 12 * MINUTE, DAY, 30 * DAY]) {
      backend.advance(pause);
      const { matches } = await leagueRoom(client);
      expect(waitForSegment(matches, backend.world.now)).toBeLessThanOrEqual(MINUTE);
      expect(matches.length).toBeLessThanOrEqual(6);
    }
  });

  test.each([20 * MINUTE, 2 * DAY])('side rooms begin anew on a clock set back by %i ms', async (ms) => {
    const { backend, client, room } = await enterLobby();
    backend.advance(-ms);
    // The room is read once while the clock is back, before time goes on; the result isn't needed.
    await leagueRoom(client);
    backend.advance(3 * MINUTE);
    const { quickMatch, penalty } = await leagueRoom(client);
    // In the shorter case the clock is now still 17 minutes behind the moment the lobby was
    // entered, so a quick match kept from then would have the old id.
    expect(quickMatch.currentMatch?.matchId).not.toBe(room.quickMatch.currentMatch?.matchId);
    expect(quickMatch.currentMatch?.startTs).toBeLessThanOrEqual(backend.world.now + 3 * MINUTE);
    expect(penalty.startTs).toBeLessThanOrEqual(backend.world.now);
  });

  test('a client that puts every announced match last keeps its list in the order of kick-off', async () => {
    const { backend, client, room, game } = await enterLobby();
    backend.advance(9 * MINUTE);
    const announced = (await game.heard<{ contestId: string }>('contestCreated')).map(({ contestId }) => contestId);
    // The first match is left out, as it has gone from the server's list after nine minutes.
    const held = [...room.matches.slice(1).map(({ matchId }) => matchId), ...announced];
    const { matches } = await leagueRoom(client);
    // Only the last place of an id counts, as a match announced again moves to the end: b, c, b
    // becomes c, b. What remains must have the server's order.
    expect(held.filter((id, index) => held.lastIndexOf(id) === index)).toEqual(matches.map(({ matchId }) => matchId));
    expect(matches.at(-1)?.matchStart).toBeGreaterThan(backend.world.state.season.start + DAY);
  });

  test('no team has two matches at once, however many people come and go, and nobody waits long', async () => {
    const backend = await startBackend({ lively: false });
    const { world } = backend;
    const clients = await Promise.all(
      Array.from({ length: 12 }, (_, number) => WireClient.guest(backend, `${number}`)),
    );
    const people = clients.map((client) => personOf(backend, client));
    // Teams are picked at random, so several people may share one, and their teams may well meet
    // each other.
    for (const person of people) world.teams.join(person, world.random.pick(world.teams.all()));
    const waits = people.map(() => 0);
    for (let time = 0; time < DAY / 2; time += 10 * SECOND) {
      backend.advance(10 * SECOND);
      for (const [number, person] of people.entries()) {
        // Each person comes or goes about once in 200 steps, and the half day has 4320 of them.
        if (world.random.chance(1 / 200)) world.players.setOnline(person, !person.online);
        const matches = world.timetable.fixturesOf(person.teamId ?? '');
        // The start counts and the end doesn't, so a match that begins the moment another ends is
        // not a second one at once.
        const running = matches.filter((match) => startOf(match) <= world.now && world.now < endOf(match));
        // Only an unbroken wait is counted: a running match or going offline sets it back to 0. In
        // steps of ten seconds, eleven in a row pass the check below and the twelfth fails it.
        waits[number] = person.online && running.length === 0 ? waits[number] + 10 * SECOND : 0;
        expect([running.length < 2, waits[number] < 2 * MINUTE]).toEqual([true, true]);
      }
    }
  });

  test('a newcomer in a team that is only booked as a later opponent still plays within a minute', async () => {
    const { backend, room } = await enterLobby();
    const newcomer = await WireClient.guest(backend, 'newcomer');
    // The second match of the lobby is still to come, so its opponent is a team that is booked for
    // later.
    backend.world.teams.join(personOf(backend, newcomer), backend.world.teams.get(room.matches[1].team));
    expect(waitForSegment((await leagueRoom(newcomer)).matches, backend.world.now)).toBeLessThanOrEqual(MINUTE);
  });

  test('the events of a match add up to the match that the server then describes', async () => {
    const { backend, switches, client, room, game } = await enterLobby();
    const { matchId } = room.matches[0];
    switches.scoreGoal('own');
    // Long enough for the first match to be over, so that the description fetched next is the
    // final one.
    backend.advance(9.5 * MINUTE);
    const match = await client.data<ContestJson>('/contests/info', { matchId });
    const strikes = (await game.heard<Strike>('contestGoalStrike')).filter(({ contestId }) => contestId === matchId);

    const score = { L: 0, R: 0 };
    for (const [segmentId, segment] of (match.segments ?? []).entries()) {
      for (const side of ['L', 'R'] as const) {
        // A strike names its segment by the index in the list and its side by a flag; together
        // they pick the strikes that make up one half of a segment.
        const own = strikes.filter((strike) => strike.segmentId === segmentId && strike.isLeft === (side === 'L'));
        const participants = segment[`participants${side}`] ?? [];
        expect(segment[`goals${side}`]).toEqual(own.flatMap(({ goals }) => goals));
        // Each strike carries the goal points as they stand after it, so the last one has to agree
        // with the segment. Without any strike on a side, the sum further down would have nothing
        // to match, so both sides must have struck in each segment.
        expect(segment[`goalPoints${side}`]).toEqual(own.at(-1)?.goalPoints);
        expect(participants.length).toBeGreaterThanOrEqual(5);
        expect(participants.reduce((sum, each) => sum + each.goalPoints, 0)).toBe(own.at(-1)?.goalPoints.current);
        for (const { userId, totalPoints } of participants) {
          const shots = own.filter(({ playerId }) => playerId === userId);
          // Unlike the goal points, a participant's total is never sent as such by a strike; it
          // has to come out as the sum of the increments.
          expect(totalPoints).toBe(shots.reduce((sum, shot) => sum + shot.playerPointsIncrement, 0));
        }
        score[side] += segment[`goals${side}`]?.length ?? 0;
      }
    }
    // Keeps the comparisons above from passing on a match without goals.
    expect(score.L + score.R).toBeGreaterThan(0);
    // Seen from the player's team: 1 to 3 is a win, 1, if that team is on the right, and a loss,
    // -1, if it is on the left.
    const result = Math.sign(match.isMyTeamLeft ? score.L - score.R : score.R - score.L);
    expect(match).toMatchObject({ finished: true, hasReward: false, result });
    expect(await game.heard('contestFinished')).toContainEqual({
      contestId: matchId,
      hasReward: false,
      segments: [{ segmentId: (match.segments?.length ?? 0) - 1 }],
    });

    // An announced match must be usable at once: its id leads to the match, and that to an
    // opponent that can be looked up.
    const [created] = await game.heard<{ contestId: string }>('contestCreated');
    const next = await client.data<ContestJson>('/contests/info', { matchId: created.contestId });
    expect(await client.data('/team/info', { teamId: next.team })).toMatchObject({ id: next.team });
  });

  test('emojis come and go every few seconds on both sides, and never fill the pitch', async () => {
    const { backend, room, game } = await enterLobby();
    backend.advance(4 * MINUTE);
    const heard = await game.heard<Move & { emoji: number | null }>('contestEmojiUpdate');
    const changes = heard.filter(({ contestId }) => contestId === room.matches[0].matchId);
    // With the bounds below, this allows from 46 to 112 changes.
    const secondsApart = 225 / changes.length;
    expect(secondsApart).toBeGreaterThan(2);
    expect(secondsApart).toBeLessThan(5);
    expect(new Set(changes.map(({ isLeft }) => isLeft)).size).toBe(2);
    // A later entry of a Map replaces an earlier one, which leaves the last change of each player.
    // Null stands for an emoji taken away, so it isn't counted as showing.
    const showing = [...new Map(changes.map(({ playerId, emoji }) => [playerId, emoji])).values()];
    expect(showing.filter((emoji) => emoji !== null).length).toBeLessThanOrEqual(5);
  });

  test('a drawn knock-out match gets one penalty segment, and a winner even if that ends level', async () => {
    const { backend, client, room, game } = await enterLobby({ lively: false });
    const { matchId } = room.matches[0];
    // Set before the clock moves, as it decides what happens once the second segment ends in a
    // draw.
    backend.switches.match.needsWinner = true;
    backend.advance(9.5 * MINUTE);

    const match = await client.data<ContestJson>('/contests/info', { matchId });
    expect(match).toMatchObject({ finished: true, segments: [{ type: 0 }, { type: 0 }, { type: 1 }] });
    // Both sides together have one goal, so the match can't stay a draw.
    expect([...(match.segments?.[2].goalsL ?? []), ...(match.segments?.[2].goalsR ?? [])]).toHaveLength(1);
    // The whole list is compared: the end of the penalty segment is not announced by this event,
    // and only the second segment brings the extra time along.
    expect(await game.heard('contestSegmentClosed')).toEqual([
      { contestId: matchId, segments: [{ segmentId: 0 }] },
      {
        contestId: matchId,
        segments: [{ segmentId: 1 }],
        extraTime: {
          type: 1,
          timeRange: match.segments?.[2].timeRange,
          goalPoints: { current: 0, max: 30 },
          penaltyDistance: match.penaltyDistance,
        },
      },
    ]);
  });

  test('a fast world on a running clock plays a match by itself, on true times', async () => {
    // Nobody advances the clock here; the match has to end while the poll keeps asking.
    const { room, game } = await enterLobby({ clock: Date.now, speed: 400 });
    const finished = { contestId: room.matches[0].matchId };
    await expect.poll(() => game.heard('contestFinished')).toContainEqual(expect.objectContaining(finished));
    // The end of the second segment, as announced at the start, must really have passed. If it is
    // missing, NaN makes the comparison fail.
    expect(Date.now()).toBeGreaterThanOrEqual(room.matches[0].segments?.[1].timeRange[1] ?? Number.NaN);
  });

  test('only its room follows a quick match, but everybody hears its end and of the next one', async () => {
    const { backend, client, room, game } = await enterLobby();
    const follower = await (await WireClient.guest(backend, 'follower')).connect('game');
    // The follower alone joins the room of the quick match; the lobby's own connection doesn't,
    // and serves as the comparison.
    await follower.emit('joinQuickMatchRoom', {});
    const contestId = room.quickMatch.currentMatch?.matchId;
    backend.advance(10 * MINUTE + SECOND);

    const isQuick = (move: Move) => move.contestId === contestId;
    expect(await follower.heard('quickMatchPlayerJoined')).not.toEqual([]);
    expect((await follower.heard<Move>('contestSegmentUpdate')).some(isQuick)).toBe(true);
    expect((await game.heard<Move>('contestSegmentUpdate')).some(isQuick)).toBe(false);
    expect((await game.heard<Move>('contestFinished')).some(isQuick)).toBe(true);
    // Matching a list also checks its length, so there is exactly one announcement, and it
    // describes the match that the room now shows as current.
    expect(await game.heard('contestQuickMatchAnnouncement')).toMatchObject([
      {
        globalRegion: (await client.data<PlayerJson>('/player')).globalRegion,
        matchInfo: (await leagueRoom(client)).quickMatch.currentMatch,
      },
    ]);
  });
});

describe('team life', () => {
  test('team-mates chat and send presents, which only their receiver can fetch', async () => {
    const { backend, client, room, game } = await enterLobby();
    // Connected before time moves on, so that the lines said in these twenty minutes are heard.
    const chat = await joined(client, 'chat');
    backend.advance(10 * MINUTE);
    backend.advance(10 * MINUTE);
    const mates = room.myTeam.players?.filter(({ isMe }) => !isMe).map(({ id }) => id);

    const [line] = await chat.heard<ChatMessageJson>('serverSendChatMessage');
    expect(mates).toContain(line.userId);
    const [{ newsMessageId: messageId }] = await game.heard<{ newsMessageId: string }>('teamPlayerSentPresent');
    const present = await client.data<NewsMessageJson>('/news/getMessage', { messageId });
    expect(present).toMatchObject({ type: NewsMessageType.PLAYER_PRESENT, claimed: false });
    // A present holds either a reward or an action, and one of them has to be there.
    expect(present.reward ?? present.action).toBeDefined();
    expect(mates).toContain(present.senderId);
    expect(await (await WireClient.guest(backend, 'other')).code('/news/getMessage', { messageId })).toBe(-1);
  });

  test('a captain gets applications, which lapse; a member may not see them', async () => {
    const { backend, client, game } = await enterLobby({ seating: 'captain' });
    backend.switches.teams.close();
    const list = async () => (await client.data<TeamApplicationsJson>('/team/applications')).applications;
    // Goes second by second, as the moment of the first application isn't fixed; the loop relies
    // on one coming.
    while (backend.switches.team.applications.length === 0) backend.advance(SECOND);
    backend.options.lively = false;
    const [{ application }] = await game.heard<{ application: TeamApplicationJson }>('teamApplicationCreated');
    const { id, createdTs, expirationTime } = application;
    expect((await list())[0]).toMatchObject({ id, createdTs, status: 1 });

    // Stops exactly on the expiration time, so an application has lapsed at that moment and not
    // just after it.
    backend.advance(expirationTime - backend.world.now);
    expect(await game.heard('teamApplicationCanceled')).toEqual([{ playerId: id }]);
    expect((await list()).map((each) => each.createdTs)).not.toContain(createdTs);

    // Changes the seating of the running back-end, so the next guest becomes a member and not a
    // captain.
    backend.options.seating = 'member';
    expect(await (await WireClient.guest(backend, 'member')).code('/team/applications')).not.toBe(0);
  });
});

test('simulated clubs sound like their country, and nothing they are called or say comes twice on a screen', async () => {
  const { world } = await startBackend();
  const townOf = ({ name, region }: Team) => clubWordsOf(region).towns.find((town) => name.includes(town));
  for (const { teamIds } of world.state.season.rooms) {
    const towns = teamIds.map((id) => townOf(world.teams.get(id)));
    // Needed beside the count below, in which a single name without a known town would pass as one
    // more distinct value.
    expect(towns).not.toContain(undefined);
    expect(new Set(towns).size).toBe(towns.length);
  }
  // Each team contributes two groups, its country and its league. The same group comes up
  // repeatedly, which costs time but changes no result.
  const groups = world.teams
    .all()
    .flatMap(({ region, league }) => [
      world.teams.all().filter((team) => team.region === region),
      world.teams.all().filter((team) => team.league === league),
    ]);
  for (const group of groups) {
    const mottos = group.map(({ description }) => MOTTOS.find((motto) => description.includes(motto)));
    expect(mottos).not.toContain(undefined);
    expect(new Set(mottos).size).toBe(mottos.length);
  }
  // Puts every town into every name pattern of these countries, so the names that no club has
  // drawn yet are checked against the rules for team names as well.
  const possible = [...FOUNDING_COUNTRIES, 'Canada', 'Iceland'].flatMap((country) => {
    const { names, towns } = clubWordsOf(country);
    return towns.flatMap((town) => names.map((name) => name.replace('*', town)));
  });
  expect(possible.filter((name) => !isTeamName(name))).toEqual([]);
});

test('no two simulated teams share a name, also when there are more teams than plain names', async () => {
  const { world } = await startBackend();
  const names = () => world.teams.all().map(({ name }) => name);
  // At the start the plain names suffice, so none has a number in it.
  expect(names().filter((name) => /\d/.test(name))).toEqual([]);
  // The growing count gives each new region a name of its own. The hundred Danish teams that
  // follow then compete for the names of one country.
  while (names().length < 450) world.founder.foundRegion(`Island ${names().length}`);
  for (let count = 0; count < 100; count++) world.founder.foundTeam('Denmark', 5, false);
  expect(new Set(names()).size).toBe(names().length);
});

describe('one odd record', () => {
  test('a team alone in its country still has matches, and no national cup', async () => {
    const backend = await startBackend({ seating: 'none' });
    const client = await WireClient.guest(backend);
    backend.world.teams.join(personOf(backend, client), backend.world.founder.foundTeam('Atlantis', 5, false));
    for (const pause of [0, 10 * MINUTE, 8 * DAY]) {
      backend.advance(pause);
      expect(waitForSegment((await leagueRoom(client)).matches, backend.world.now)).toBeLessThanOrEqual(MINUTE);
      // The cup is refused each time, while the matches above go on, even eight days later.
      expect(await client.code('/nationalCup/room')).toBe(-38);
    }
  });

  test('the broken cups of other countries leave a team its matches', async () => {
    const { backend, client } = await enterLobby({ log: () => {} });
    const { world, switches } = backend;
    const foreign = world.calendar.rooms(MatchType.NATIONAL_CUP).filter(({ name }) => name !== switches.team.region);
    for (const { rounds } of foreign)
      for (const round of rounds) Object.assign(round, { start: world.now, fixtures: null });
    // Eight steps of five minutes take the world 40 minutes past the start that the broken rounds
    // were given.
    for (let pause = 0; pause < 8; pause++) {
      backend.advance(5 * MINUTE);
      expect((await leagueRoom(client)).matches.length).toBeGreaterThanOrEqual(3);
    }
  });

  test.each<[string, (backend: Backend) => unknown]>([
    ['a match', ({ switches }) => Object.assign(switches.match, { segments: [] })],
    ['a team', ({ switches }) => Object.assign(switches.team, { applications: null })],
    [
      'a room',
      ({ world }) => Object.assign(world.calendar.rooms(MatchType.NATIONAL_CUP)[0], { rounds: [{ start: 0 }] }),
    ],
  ])('%s that is broken is reported once, and the world goes on for the others', async (_, breakIt) => {
    // Collects the log of the whole run, so the last check covers both the match and the eight
    // days: one report, neither none nor one for each tick.
    const lines: string[] = [];
    const { backend, client, room, game } = await enterLobby({ log: (line) => lines.push(line) });
    await WireClient.guest(backend, 'other', { region: 'Japan' });
    breakIt(backend);
    backend.advance(9 * MINUTE);
    // Holds for all three rows, so the lobby's first match is reported as finished even where a
    // match is the broken record.
    expect(await game.heard('contestFinished')).toContainEqual(
      expect.objectContaining({ contestId: room.matches[0].matchId }),
    );

    backend.advance(8 * DAY);
    expect(await client.data('/season/info')).toMatchObject({ seasonNumber: 2 });
    expect(lines).toEqual([expect.stringContaining('broken')]);
  });
});
