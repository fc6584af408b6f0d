/*
 * Overwrites the stored last event with null, the same entry that the crash handler reads for its
 * report.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';

export class MonitoringResetStorageDataCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.LAST_EVENT, null);
  }
}
