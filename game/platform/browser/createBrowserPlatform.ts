import { SandboxStore } from '#game/platform/SandboxStore';
import type { KeyValueStore } from '../KeyValueStore';
import { MemoryStore } from '../MemoryStore';
import type { Platform } from '../Platform';
import { createTestSignIn } from '../testSignIn/createTestSignIn';
import { FetchHttpClient } from './FetchHttpClient';
import { PagePhoneBridge } from './PagePhoneBridge';
import { quietServices } from './quietServices';
import { SocketIoConnection } from './SocketIoConnection';
import { showSignInSheet } from './showSignInSheet';

/** The ports of a browser, with stand-ins for what only a phone or an outside service has. */
export function createBrowserPlatform(): Platform {
  const storage = openStorage();
  return {
    storage,
    credentialStore: undefined,
    store: new SandboxStore(),
    phone: new PagePhoneBridge(),
    http: new FetchHttpClient(),
    sockets: { open: (address, options, listener) => new SocketIoConnection(address, options, listener) },
    signIn: createTestSignIn(storage, showSignInSheet),
    services: quietServices,
  };
}

/** A browser set to block site data throws at the mere reading of `localStorage`. */
function openStorage(): KeyValueStore {
  try {
    return window.localStorage;
  } catch {
    return new MemoryStore();
  }
}
