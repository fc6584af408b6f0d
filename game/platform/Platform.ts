import type { HttpClient } from './HttpClient';
import type { KeyValueStore } from './KeyValueStore';
import type { OutsideServices } from './OutsideServices';
import type { PeerClient } from './PeerClient';
import type { PhoneBridge } from './PhoneBridge';
import type { SignInServices } from './SignInServices';
import type { SocketClient } from './SocketClient';
import type { StorePlugin } from './StorePlugin';

/** The ports through which the game reaches what lies outside it, the engine's host apart. */
export interface Platform {
  storage: KeyValueStore;
  /** The phone's protected store for credentials, where there is one. */
  credentialStore: KeyValueStore | undefined;
  phone: PhoneBridge;
  /** The phone's store, where there is one. */
  store: StorePlugin | undefined;
  http: HttpClient;
  sockets: SocketClient;
  peers: PeerClient;
  signIn: SignInServices;
  services: OutsideServices;
}

export const platform = {} as Readonly<Platform>;

/** Called once, before the program starts. */
export function installPlatform(ports: Platform): void {
  Object.assign(platform, ports);
}
