/*
 * Checks that news arriving during a fetch is not undone by the older answer. A helper holds back
 * the list of matches, lets an event happen, then releases the list; the tests use it for a goal,
 * changes in the team and a final whistle. Other tests announce matches one by one and either
 * delay their details or make them fail.
 */
import { expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { Backend } from '#server/Backend';
import type { TeamSwitches } from '#server/TeamSwitches';
import { startOf } from '#server/world/matches';
import type { Match, Player } from '#server/world/State';
import { playFor, requestsTo, until } from '#test/support/backend';
import { enterQuietMatch } from '#test/support/match';
import { mishaps } from '#test/support/minigame';
import { enterQuietLobby, shown, textAt } from '#test/support/road';

const ROOM = '/league/room';
const INFO = '/contests/info';

/** The player comes back from the background, and the list of matches that he is sent is older than the event. */
async function returnDuring(backend: Backend, event: () => void): Promise<void> {
  const sendList = backend.faults.answerLate(ROOM);
  const before = requestsTo(backend, ROOM).length;
  const returned = mishaps.pause();
  // The request has to be in before the event, or the list could already contain it and nothing
  // would be put to the test.
  await until(() => requestsTo(backend, ROOM).length > before);
  event();
  // Released last: the return waits for this answer, so awaiting it earlier would never end.
  sendList();
  await returned;
}

it('keeps a goal that falls while the matches are fetched', async () => {
  const { backend } = await enterQuietMatch();
  await returnDuring(backend, () => backend.switches.scoreGoal('own'));
  expect(['Left', 'Right'].map((side) => textAt(`UpperUI/Score${side}/ScoreLabel`))).toEqual(['1', '0']);
});

it('lists the matches in the order of their announcements, whichever answer comes first', async () => {
  const { backend } = await enterQuietLobby();
  const listed = () => facade.retrieveProxy(ContestProxy).contests.map(({ matchId }) => matchId);
  const league = ({ type }: Match) => type !== MatchType.QUICK_MATCH;
  const before = backend.world.timetable.fixturesOf(backend.switches.team.id).filter(league);
  const [next, ...later] = before.map(({ id }) => id);
  // Holds the first two detail requests; those of further matches are answered at once.
  const answers = [1, 2].map(() => backend.faults.answerLate(INFO));
  // The first fixture is announced last, so that the order of announcement differs from that of
  // the timetable.
  for (const contestId of [...later, next]) backend.push('contestCreated', { contestId });
  await until(() => requestsTo(backend, INFO).length === before.length);
  await playFor(500);
  // The second answer goes out before the first, with time between them, so that they arrive in
  // the wrong order.
  for (const answer of answers.toReversed()) {
    answer();
    await playFor(500);
  }
  expect(listed().filter((id) => before.some((match) => match.id === id))).toEqual([...later, next]);
});

it.each([
  ['silently leaves out an announced match of a team that the player is just out of', -13, undefined],
  ['says so when an announced match cannot be fetched', -1, 'MessagePopup'],
])('%s', async (_, code, message) => {
  const { backend } = await enterQuietLobby();
  backend.faults.fail(INFO, code);
  backend.push('contestCreated', { contestId: backend.switches.match.id });
  await until(() => requestsTo(backend, INFO).length > 0);
  // Leaves time for a popup to open; without it the silent case would pass too early.
  await playFor(1000);
  expect(shown('MessagePopup')?.name).toBe(message);
});

it.each<[string, (teams: TeamSwitches, mate: Player) => void]>([
  ['has joined', (teams) => teams.fill()],
  ['has left', (teams, mate) => teams.kick(mate)],
  ['is the new captain', (teams, mate) => teams.makeCaptain(mate)],
])('keeps it that a team-mate %s while the matches are fetched', async (_, change) => {
  const { backend, switches } = await enterQuietLobby();
  const { teams, team } = switches;
  await returnDuring(backend, () => change(teams, teams.mates()[0]));
  const held = facade.retrieveProxy(TeamProxy).getMyTeam();
  // Compared as sorted copies: the same members count, not their order, and the server's own list
  // stays as it is.
  expect(held?.players.map(({ id }) => id).sort()).toEqual([...team.memberIds].sort());
  expect(held?.getCaptainId()).toBe(team.captainId);
});

it('keeps a final whistle, and the reward that waits since, that blows while the matches are fetched', async () => {
  const { backend } = await enterQuietLobby();
  const { switches, world } = backend;
  // The whistle needs a match that is under way, so the world's clock has to reach its start
  // first.
  await until(() => world.now >= startOf(switches.match), 600_000);
  world.pitch.run(switches.position(), 0);
  await returnDuring(backend, () => switches.finishMatch(ContestResultType.WIN));
  // The held list still shows the match as running. Taken as it is, it would hide the result and
  // the button to claim the reward.
  await until(() => shown('ScoreGroup/ClaimButton'), 5000);
});
