import type { Environment } from '#game/constants/network/Environment';

export type ServiceName =
  | 'gameService'
  | 'scoreService'
  | 'userService'
  | 'funnelService'
  | 'paymentService'
  | 'contestService'
  | 'chatService'
  | 'admin'
  | 'xsolla'
  | 'images'
  | 'debug';

export interface ServiceAddresses extends Readonly<Record<ServiceName, string>> {
  readonly environment: Environment;
}

/** The addresses in use: `NetworkConfig.gameService`. They are installed at start-up, before any request is built. */
export const NetworkConfig = {
  setInstance(addresses: ServiceAddresses): void {
    Object.assign(NetworkConfig, addresses);
  },
} as ServiceAddresses & { setInstance(addresses: ServiceAddresses): void };
