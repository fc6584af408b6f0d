/*
 * Runs the region lookup as a step of a scenario, with a stored region or with an answer from the
 * geolocation service. The outcome puts the model, the storage and the number of times the next
 * step ran side by side, so a lookup that blocks the scenario shows up as well.
 */
import { expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { call, runScenario } from '#game/model/actions/steps';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { GetRegionModelAction } from '#game/model/geolocation/GetRegionModelAction';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import { assembleGame, BASE_ADDRESS } from '#test/support/game';

function findRegion(region: string) {
  const storage = new MemoryStore({ region });
  const { platform, recorder } = assembleGame({ settings: { keys: { geolocation: 'key1' } }, platform: { storage } });
  const done = vi.fn();
  // Set on the game's own network proxy; the address checked below must come out without it.
  facade.retrieveProxy(NetworkProxy).addUrlParam('sessionId', 'secret');
  runScenario({ steps: [new GetRegionModelAction(), call(done)] });
  const outcome = () => [
    facade.retrieveProxy(GeolocationProxy).region,
    storage.getItem('region'),
    done.mock.calls.length,
  ];
  return { http: platform.http, recorder, outcome };
}

it('never asks again for a stored region', () => {
  const { http, outcome } = findRegion('Peru');
  expect([http.calls, outcome()]).toEqual([[], ['Peru', 'Peru', 1]]);
});

it.each([
  ['{"country":"Chile"}', 'Chile'],
  ['{"status":"fail"}', null],
  ['{"country":{}}', null],
  ['<html>', null],
])('asks without the session, and silently makes of %s the region %s', (answer, region) => {
  const { http, recorder, outcome } = findRegion('');
  expect(http.last().sent.url).toBe(`${BASE_ADDRESS}/json?fields=country&key=key1`);
  http.last().answerRaw(answer);
  // An answer without a usable country, even one that is not JSON, leaves the model at null and
  // still lets the scenario continue once.
  expect(outcome()).toEqual([region, region ?? '', 1]);
  expect(recorder.names).toEqual(['handleRemoveNetworkOverlay']);
});
