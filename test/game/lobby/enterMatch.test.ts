import { expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { startGameBackend } from '#test/support/backend';
import { enterMatch } from '#test/support/match';

it('leads from Play into the open segment', async () => {
  const backend = await startGameBackend();
  const { recorder } = await enterMatch(backend);
  expect(facade.retrieveProxy(ContestProxy).currentSegmentId).toBe(0);
  expect(recorder.names).toContain('gameScenePrepareGameContent');
});
