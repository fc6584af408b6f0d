import { expect, it } from 'vitest';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { Backend } from '#server/Backend';
import { startOf } from '#server/world/matches';
import { requestsTo, until } from '#test/support/backend';
import { enterQuietMatch } from '#test/support/match';
import { mishaps } from '#test/support/minigame';
import { enterQuietLobby, shown, textAt } from '#test/support/road';

const ROOM = '/league/room';

/** The player comes back from the background, and the list of matches that he is sent is older than the event. */
async function returnDuring(backend: Backend, event: () => void): Promise<void> {
  const sendList = backend.faults.answerLate(ROOM);
  const before = requestsTo(backend, ROOM).length;
  const returned = mishaps.pause();
  await until(() => requestsTo(backend, ROOM).length > before);
  event();
  sendList();
  await returned;
}

it('keeps a goal that falls while the matches are fetched', async () => {
  const { backend } = await enterQuietMatch();
  await returnDuring(backend, () => backend.switches.scoreGoal('own'));
  expect(['Left', 'Right'].map((side) => textAt(`UpperUI/Score${side}/ScoreLabel`))).toEqual(['1', '0']);
});

it('keeps a final whistle, and the reward that waits since, that blows while the matches are fetched', async () => {
  const { backend } = await enterQuietLobby();
  const { switches, world } = backend;
  await until(() => world.now >= startOf(switches.match), 600_000);
  world.pitch.run(switches.position(), 0);
  await returnDuring(backend, () => switches.finishMatch(ContestResultType.WIN));
  await until(() => shown('ScoreGroup/ClaimButton'), 5000);
});
