/*
 * Checks how values are written to the device storage and read back, where credentials are kept,
 * and what happens when the storage fails. The proxy is created after the device is prepared, so
 * that it works on the stores given there.
 */
import { expect, it, vi } from 'vitest';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import { prepareDevice } from '#test/support/game';

// Strings are stored as they are, without JSON quotes, and undefined becomes the text null. Text
// that does not parse reads back as null instead of throwing.
it.each([
  [true, 'true', true],
  [12, '12', 12],
  [undefined, 'null', null],
  [{ effectsVolume: 0.5 }, '{"effectsVolume":0.5}', { effectsVolume: 0.5 }],
  ['{broken', '{broken', null],
  ['', '', null],
])('stores %j as %j and reads it back as %j', (value, text, object) => {
  prepareDevice();
  const storage = new LocalStorageProxy();
  storage.set('key', value);
  expect([storage.get('key'), storage.getObject('key')]).toEqual([text, object]);
});

it('moves the credentials, and only them, into the protected store', () => {
  const plain = new MemoryStore({ guestAuthToken: 'old secret', region: 'PL' });
  const vault = new MemoryStore();
  prepareDevice({ platform: { storage: plain, credentialStore: vault } });
  const storage = new LocalStorageProxy();
  storage.set('customLoginToken', 'new secret');
  const keys = ['guestAuthToken', 'customLoginToken', 'region'];

  expect(keys.map((key) => storage.get(key))).toEqual(['old secret', 'new secret', 'PL']);
  // The old token began in the plain store, so null here shows that it was moved and not just
  // copied.
  expect(keys.map((key) => plain.getItem(key))).toEqual([null, null, 'PL']);
  expect(keys.map((key) => vault.getItem(key))).toEqual(['old secret', 'new secret', null]);

  storage.delete('guestAuthToken');
  expect(storage.get('guestAuthToken')).toBeNull();
});

it.each([
  ['full', ['setItem']],
  ['out of reach', ['getItem', 'setItem', 'removeItem']],
] as const)('goes on from memory when the storage is %s', (_state, failing) => {
  const device = new MemoryStore({ region: 'PL', lastSeason: '3' });
  const logged = vi.spyOn(console, 'error').mockReturnValue();
  // The unreachable assertion throws, which makes each listed operation fail like a broken
  // storage.
  for (const operation of failing) vi.spyOn(device, operation).mockImplementation(() => expect.unreachable());
  prepareDevice({ platform: { storage: device } });
  const storage = new LocalStorageProxy();
  storage.set('region', 'ES');
  storage.delete('lastSeason');
  // The device still holds the old season, so the deletion has to be remembered in memory to win
  // over it.
  expect(['region', 'lastSeason', 'userGUID'].map((key) => storage.get(key))).toEqual(['ES', null, null]);
  // Several operations fail in the second case, yet only one error may be logged.
  expect(logged).toHaveBeenCalledOnce();
});
