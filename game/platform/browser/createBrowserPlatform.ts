import { SandboxStore } from '#game/platform/SandboxStore';
import type { KeyValueStore } from '../KeyValueStore';
import { MemoryStore } from '../MemoryStore';
import type { Platform } from '../Platform';
import { FetchHttpClient } from './FetchHttpClient';
import { PagePhoneBridge } from './PagePhoneBridge';
import { SocketIoConnection } from './SocketIoConnection';

/** The ports of a browser, with stand-ins for what only a phone or an outside service has. */
export function createBrowserPlatform(): Platform {
  return {
    storage: openStorage(),
    credentialStore: undefined,
    store: new SandboxStore(),
    phone: new PagePhoneBridge(),
    http: new FetchHttpClient(),
    sockets: { open: (address, options, listener) => new SocketIoConnection(address, options, listener) },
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
