import { Environment } from '#game/constants/network/Environment';
import { SandboxStore } from '#game/platform/SandboxStore';
import type { KeyValueStore } from '../KeyValueStore';
import { MemoryStore } from '../MemoryStore';
import type { PhoneBridge } from '../PhoneBridge';
import type { Platform } from '../Platform';
import { settings } from '../Settings';
import { createTestSignIn } from '../testSignIn/createTestSignIn';
import { FetchHttpClient } from './FetchHttpClient';
import { noSignIn } from './noSignIn';
import { PagePhoneBridge } from './PagePhoneBridge';
import { pageSafeArea } from './pageSafeArea';
import { quietServices } from './quietServices';
import { SocketIoConnection } from './SocketIoConnection';
import { showPaymentSheet } from './showPaymentSheet';
import { showShareSheet } from './showShareSheet';
import { showSignInSheet } from './showSignInSheet';
import { WebRtcConnection } from './WebRtcConnection';

/**
 * The ports that a phone shell hands in, and a browser's for the rest. The stand-ins for sign-in and store vouch for
 * anybody and charge nothing, so they never serve the production servers.
 */
export function createBrowserPlatform(shellPorts: Partial<Platform> = {}): Platform {
  const storage = shellPorts.storage ?? openStorage();
  const isProduction = settings.environment === Environment.PRODUCTION;
  const phone: PhoneBridge = shellPorts.phone ?? new PagePhoneBridge(isProduction ? undefined : showShareSheet);
  phone.safeArea ??= pageSafeArea;
  return {
    storage,
    credentialStore: undefined,
    store: isProduction ? undefined : new SandboxStore(storage, showPaymentSheet),
    http: new FetchHttpClient(),
    sockets: { open: (address, options, listener) => new SocketIoConnection(address, options, listener) },
    peers: { open: (options, listener) => new WebRtcConnection(options, listener) },
    signIn: isProduction ? noSignIn : createTestSignIn(storage, showSignInSheet),
    services: quietServices,
    ...shellPorts,
    phone,
  };
}

/** A browser set to block site data throws at the mere reading of `localStorage`; a web view may have none. */
function openStorage(): KeyValueStore {
  try {
    return window.localStorage ?? new MemoryStore();
  } catch {
    return new MemoryStore();
  }
}
