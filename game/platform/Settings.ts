import { BuildTypePlatform } from '../constants/application/BuildTypePlatform';
import { Environment } from '../constants/network/Environment';
import type { IceServer } from './PeerClient';
import type { SafeAreaInsets } from './PhoneBridge';

export type UrlName =
  | 'PRIVACY'
  | 'CONTACTS'
  | 'INSTAGRAM_PAGE'
  | 'FACEBOOK_PAGE'
  | 'FACEBOOK_GAME_GROUP'
  | 'FONT_LICENSE'
  | 'BARLOW_FONT'
  | 'LICENSES'
  | 'STORE_GOOGLE'
  | 'STORE_APPLE';

type KeyName = 'geolocation' | 'facebookAppId' | 'googleClientId' | 'attribution' | 'penaltyPassphrase';

/** What tells one build from another. It is read from "settings.json" beside the page at start, never compiled in. */
export interface Settings {
  environment: Environment;
  /** A scheme and a host without a trailing slash, for each environment that this build may reach. */
  baseAddresses: Partial<Record<Environment, string>>;
  platform: BuildTypePlatform;
  debug: boolean;
  forceDesktopScreenRatio: boolean;
  /** The geolocation service's base address, without a trailing slash. */
  geolocationAddress: string;
  merchantAddress: string;
  urls: Partial<Record<UrlName, string>>;
  keys: Partial<Record<KeyName, string>>;
  /** The STUN and TURN servers of the penalty game's peer link. Two pages on one machine need none. */
  iceServers: IceServer[];
  /** To try a notch out in a browser: in frame pixels, in place of what the page itself says. */
  safeArea: SafeAreaInsets | undefined;
}

const DEFAULTS: Settings = {
  environment: Environment.PRODUCTION,
  baseAddresses: {},
  platform: BuildTypePlatform.ANDROID,
  debug: false,
  forceDesktopScreenRatio: false,
  geolocationAddress: '',
  merchantAddress: '',
  urls: {},
  keys: {},
  iceServers: [],
  safeArea: undefined,
};

export const settings: Readonly<Settings> = { ...DEFAULTS };

/** Called once, before the program starts. What the record leaves out takes its default. */
export function applySettings(record: Partial<Settings>): void {
  Object.assign(settings, DEFAULTS, record);
}
