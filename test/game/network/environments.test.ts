/*
 * Checks how an environment number kept in storage redirects requests while the settings say
 * PRODUCTION. Of the stored values tried, only 3 and 7 change the request addresses; the others
 * fall back to the live ones, and the game socket stays on the live address in every row.
 */
import { expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { Environment } from '#game/constants/network/Environment';
import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import { assembleGame } from '#test/support/game';

/**
 * Environment 5 has an address here and still falls back to live, so a listed address alone
 * doesn't make a stored value count.
 */
const settings = {
  environment: Environment.PRODUCTION,
  baseAddresses: { 3: 'https://preprod', 4: 'https://live', 5: 'https://retired' },
};
const LIVE = ['https://live/game-server/api', 'https://live/user-service/api'];

it.each([
  ['3', ['https://preprod/game-server/api', 'https://preprod/user-service/api']],
  ['7', ['http://127.0.0.1:3020/api', 'http://127.0.0.1/user-service/api']],
  ['1', LIVE],
  ['5', LIVE],
  ['x', LIVE],
  ['', LIVE],
])('with the environment "%s" stored, requests go to %j and sockets stay', (lastEnvironment, addresses) => {
  const { platform } = assembleGame({ settings, platform: { storage: new MemoryStore({ lastEnvironment }) } });
  facade.retrieveProxy(GameSocketProxy).connect();
  expect([NetworkConfig.gameService, NetworkConfig.userService]).toEqual(addresses);
  expect(platform.sockets.game.address).toBe('https://live');
});
