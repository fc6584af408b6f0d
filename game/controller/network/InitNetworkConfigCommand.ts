import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { NetworkConfigFactory } from '#game/model/network/NetworkConfigFactory';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';

/** A developer may store an environment's number on a device to send its HTTP requests there. Sockets do not follow. */
export class InitNetworkConfigCommand extends SimpleCommand {
  execute(): void {
    const stored = Number(this.facade.retrieveProxy(LocalStorageProxy).get(LocalStorageKey.LAST_ENVIRONMENT));
    const environment = NetworkConfigFactory.isEnvironmentValid(stored) ? stored : EnvironmentConfig.currentEnvironment;
    NetworkConfig.setInstance(NetworkConfigFactory.createConfig(environment));
  }
}
