/*
 * Turns an environment number into the set of service addresses. Ask isEnvironmentValid before
 * createConfig, which does not check. The addresses join the environment's base with a fixed path
 * per service, except for the merchant address, which comes whole from the settings.
 */
import { Environment } from '#game/constants/network/Environment';
import { settings } from '#game/platform/Settings';
import type { ServiceAddresses } from './NetworkConfig';

type ByEnvironment = Readonly<Partial<Record<Environment, string>>>;

/** Knows where each installation of the back-end keeps its services. */
export class NetworkConfigFactory {
  static readonly DEFAULT_SERVER_PORT = ':3020';

  static readonly NAME_MAP: ByEnvironment = {
    [Environment.STAGE1]: 'stage-1',
    [Environment.STAGE2]: 'stage-2',
    [Environment.PREPROD]: 'preprod',
    [Environment.PRODUCTION]: 'production',
    [Environment.LOCAL]: 'local',
  };

  static get IP_MAP(): ByEnvironment {
    // The settings come last, so an address they give for LOCAL replaces the built-in one.
    return { [Environment.LOCAL]: 'http://127.0.0.1', ...settings.baseAddresses };
  }

  /** An environment whose address this build's settings leave out cannot be chosen. */
  static isEnvironmentValid(environment: number): environment is Environment {
    return environment in NetworkConfigFactory.NAME_MAP && environment in NetworkConfigFactory.IP_MAP;
  }

  static getEnvironmentIP(environment: Environment): string {
    return NetworkConfigFactory.IP_MAP[environment] ?? '';
  }

  static getEnvironmentName(environment: Environment): string | undefined {
    return NetworkConfigFactory.NAME_MAP[environment];
  }

  static createConfig(environment: Environment): ServiceAddresses {
    const base = NetworkConfigFactory.getEnvironmentIP(environment);
    // LOCAL reaches the game server by port, so its gameService ends in ':3020/api'; elsewhere it
    // ends in '/game-server/api'. The services built directly on base have the same paths in every
    // environment.
    const game = base + (environment === Environment.LOCAL ? NetworkConfigFactory.DEFAULT_SERVER_PORT : '/game-server');
    return {
      environment,
      gameService: `${game}/api`,
      scoreService: `${game}/api`,
      admin: `${game}/admin`,
      debug: `${game}/debug`,
      userService: `${base}/user-service/api`,
      funnelService: `${base}/funnel-service/api`,
      paymentService: `${base}/payment-service/api`,
      contestService: `${base}/contest-service/api`,
      chatService: `${base}/chat-service/api`,
      images: `${base}/images`,
      xsolla: settings.merchantAddress,
    };
  }
}
