import type { KeyValueStore } from '../KeyValueStore';
import { MemoryStore } from '../MemoryStore';
import type { Platform } from '../Platform';
import { PagePhoneBridge } from './PagePhoneBridge';

/** The ports of a browser, with stand-ins for what only a phone or an outside service has. */
export function createBrowserPlatform(): Platform {
  return {
    storage: openStorage(),
    credentialStore: undefined,
    phone: new PagePhoneBridge(),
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
