import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import type { Settings } from '#game/platform/Settings';
import type { BackendOptions } from './Backend';

type Variables = Record<string, string | undefined>;

const PLATFORMS = {
  browser: BuildTypePlatform.BROWSER,
  amazon: BuildTypePlatform.AMAZON,
  android: BuildTypePlatform.ANDROID,
  ios: BuildTypePlatform.IOS,
};
const SEATINGS = { member: 'member', captain: 'captain', none: 'none', tutorial: 'tutorial' } as const;
const SWITCH = { 0: false, 1: true };

/** What a player gets, and a test only if it asks. The web build would sell nothing for money. */
export const FULL_GAME = {
  settings: { platform: BuildTypePlatform.ANDROID },
  seating: 'tutorial',
  clock: Date.now,
  dailyBonus: true,
  startBonus: true,
  promotions: true,
  attacks: true,
} satisfies BackendOptions;

/**
 * What environment variables can set. A value that makes no sense is an error, not a silent default.
 *
 *   PORT               0 takes a free one
 *   KICKVALE_DATA      the folder of the saved world
 *   KICKVALE_SPEED     1 to 100: how many times faster matches, refills and seasons pass
 *   KICKVALE_COUNTRY   what the geolocation service answers, in English
 *   KICKVALE_SEATING   in place of the tutorial, member or captain puts a new account into a team; none lets it choose
 *   KICKVALE_PLATFORM  browser, amazon, android (the default) or ios
 *   KICKVALE_DEBUG     0 or 1
 *   KICKVALE_SETTINGS  JSON laid over the settings record, for keys and addresses
 */
export function readEnvironment(variables: Variables): BackendOptions {
  const settings: Partial<Settings> = JSON.parse(variables.KICKVALE_SETTINGS || '{}');
  if (variables.KICKVALE_PLATFORM) settings.platform = choice(variables, 'KICKVALE_PLATFORM', PLATFORMS);
  if (variables.KICKVALE_DEBUG) settings.debug = choice(variables, 'KICKVALE_DEBUG', SWITCH);
  return {
    port: number(variables, 'PORT', 0, 65535),
    dataFolder: variables.KICKVALE_DATA || undefined,
    speed: number(variables, 'KICKVALE_SPEED', 1, 100),
    country: variables.KICKVALE_COUNTRY || undefined,
    seating: choice(variables, 'KICKVALE_SEATING', SEATINGS),
    settings,
  };
}

function choice<T>(variables: Variables, name: string, values: Record<string, T>): T | undefined {
  const text = variables[name]?.toLowerCase();
  if (!text) return undefined;
  if (!Object.hasOwn(values, text)) throw new Error(`${name} must be one of: ${Object.keys(values).join(', ')}`);
  return values[text];
}

function number(variables: Variables, name: string, min: number, max: number): number | undefined {
  if (!variables[name]) return undefined;
  const value = Number(variables[name]);
  if (!(value >= min && value <= max)) throw new Error(`${name} must be a number from ${min} to ${max}`);
  return value;
}
