/*
 * Checks that nothing of one player leaks into the next game in the same process. A snapshot of
 * the registered proxies is taken at the login screen, a match or the tutorial is played, the
 * account is deleted, and a second snapshot must equal the first. The facade is shared by the
 * whole run, so a field that survives a reset shows up as a difference. A second test plays a
 * match and pins down which proxies a plain reload resets for the same player.
 */
import { isDeepStrictEqual } from 'node:util';
import { expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { LoginBody } from '#game/model/network/wire/requests';
import { TimerProxy } from '#game/model/timer/TimerProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import type { Backend } from '#server/Backend';
import { online, requestsTo, startGameBackend, until } from '#test/support/backend';
import { launchGame } from '#test/support/game';
import { enterMatch } from '#test/support/match';
import { launchOnline, press, shown, signUp } from '#test/support/road';
import { playTurn } from '#test/support/turn';
import { currentStep, playTutorial } from '#test/support/tutorial';

type State = Record<string, Record<string, unknown>>;

/** These go on from one player to the next. */
const OF_THE_RUN: Record<string, string[]> = {
  [ProxyNames.CURRENT_SCENE]: ['current'],
  [ProxyNames.SCENE_LOADER]: ['lastRequest'],
  [ProxyNames.PAYMENTS]: ['isInitialized'],
};

/** The fields of every registered proxy. */
function readState(): State {
  // Entries are the proxy's own enumerable fields, so getters on a class and # fields stay out of
  // the comparison. The values are kept by reference and not copied.
  const entries = facade.listProxies().map((proxy) => {
    const ignored = proxy instanceof TimerProxy ? ['timer', 'countedTo'] : (OF_THE_RUN[proxy.proxyName] ?? []);
    return [proxy.proxyName, Object.fromEntries(Object.entries(proxy).filter(([field]) => !ignored.includes(field)))];
  });
  return Object.fromEntries(entries);
}

/** Such as "scoreProxy.balances". */
const differences = (one: State, other: State): string[] =>
  Object.keys({ ...one, ...other }).flatMap((name) =>
    Object.keys({ ...one[name], ...other[name] })
      .filter((field) => !isDeepStrictEqual(one[name]?.[field], other[name]?.[field]))
      .map((field) => `${name}.${field}`),
  );

const isAtLogin = () => shown('ButtonGuest');
/** No longer in its first session, which a deletion ends. */
const device = () => ({ platform: { storage: new MemoryStore({ userStatus: '2' }) } });

async function playMatch(backend: Backend): Promise<void> {
  await enterMatch(backend, device());
  await playTurn(backend, 'LLC');
}

async function playTraining(backend: Backend): Promise<void> {
  await launchOnline(backend, device());
  await signUp();
  await playTutorial(() => currentStep() === '1.4');
}

it.each([
  { seating: 'member' as const, play: playMatch, marks: 50 },
  { seating: 'tutorial' as const, play: playTraining, marks: 40 },
])('gives the player after a deleted $seating a game like any first one', async ({ seating, play, marks }) => {
  const backend = await startGameBackend({ seating, lively: false });
  // This first launch serves only to read the untouched state. The play function launches again
  // with a device of its own, as device() makes a new store on every call.
  await launchGame(online(backend, device()));
  await until(isAtLogin);
  const fresh = readState();

  await play(backend);
  // Without this lower bound the empty list further down would prove nothing, since a play that
  // changed no field would pass as well.
  expect(differences(fresh, readState()).length).toBeGreaterThan(marks);
  facade.sendNotification('userDeleteAccount');
  await until(isAtLogin);
  expect(differences(fresh, readState())).toEqual([]);

  await press('ButtonGuest');
  // Requests are not cleared in between, so the first guest login is the one made during play and
  // the second follows the deletion.
  await until(() => requestsTo(backend, '/login/guest').length === 2);
  const [first, second] = requestsTo(backend, '/login/guest').map(({ query, body }) => ({
    session: query.sessionId,
    ...(body as LoginBody),
  }));
  expect(second).toMatchObject({ session: undefined, loginNeverPerformed: true });
  expect(second.guid).not.toBe(first.guid);
});

it('forgets the game under way, and keeps the rest, when the same player starts over', async () => {
  const backend = await startGameBackend({ lively: false });
  await playMatch(backend);
  const played = readState();
  // The state is read in the same synchronous run as the reload, before a new login could fill the
  // proxies again.
  facade.sendNotification('applicationReload');
  const forgetful = differences(played, readState()).map((field) => field.split('.')[0]);
  expect([...new Set(forgetful)].sort()).toEqual([
    'chatSocketProxy',
    'contestProxy',
    'dailyRewardProxy',
    'gameSocketProxy',
    'goldenBootProxy',
    'loadingProxy',
    'penaltyGameProxy',
    'socialNetworkProxy',
    'tutorialProxy',
    'uiProxy',
  ]);
});
