import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { Environment } from '#game/constants/network/Environment';
import type { Settings } from '#game/platform/Settings';

export const SETTINGS_PATH = '/settings.json';

/**
 * The record that the page reads at start. The environment is STAGE1 because LOCAL expects the services
 * on two fixed ports, and switches payments off.
 */
export function createSettings(origin: string, overrides: Partial<Settings> = {}): Partial<Settings> {
  return {
    environment: Environment.STAGE1,
    baseAddresses: { [Environment.STAGE1]: origin },
    geolocationAddress: origin,
    platform: BuildTypePlatform.BROWSER,
    debug: false,
    ...overrides,
    keys: keysOf(overrides),
  };
}

/** The page and the back-end take the penalty passphrase from here. The default is for play on one machine. */
export function keysOf({ keys }: Partial<Settings> = {}) {
  return { penaltyPassphrase: 'kickvale-local-1', ...keys };
}
