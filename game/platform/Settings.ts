import { BuildTypePlatform } from '../constants/application/BuildTypePlatform';
import { Environment } from '../constants/network/Environment';
import type { IceServer } from './PeerClient';

export type UrlName =
  | 'PRIVACY'
  | 'CONTACTS'
  | 'INSTAGRAM_PAGE'
  | 'FACEBOOK_PAGE'
  | 'FACEBOOK_GAME_GROUP'
  | 'FONT_LICENSE'
  | 'BARLOW_FONT'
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
  /** For a phone build opened in a browser: the insets that the stand-in bridge reports, in frame pixels. */
  safeArea: { top: number; bottom: number } | 'silent';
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
  safeArea: { top: 0, bottom: 0 },
};

export const settings: Readonly<Settings> = { ...DEFAULTS };

/** Called once, before the program starts. What the record leaves out takes its default. */
export function applySettings(record: Partial<Settings>): void {
  Object.assign(settings, DEFAULTS, record);
}
