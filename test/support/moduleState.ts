/*
 * Copies the fields of a list of shared objects and classes once, when the module loads, and
 * writes them back whenever a test asks for a reset. The copies are what counts as fresh, so this
 * has to be imported before a game changes any of the holders.
 */
import { clearChanges } from '#engine/core/changes';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { SimplePeerController } from '#game/model/penalty/link/SimplePeerController';
import { platform } from '#game/platform/Platform';
import { settings } from '#game/platform/Settings';
import { AudioUtils } from '#game/utils/AudioUtils';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';

/** The singletons, and the classes with static fields, that a played game leaves changed. */
const HOLDERS: readonly object[] = [
  engine,
  facade,
  platform,
  settings,
  NetworkConfig,
  I18n,
  TimeParser,
  AudioUtils,
  BundleAssetsLoader,
  SimplePeerController,
];

function copyOf(value: unknown): unknown {
  if (value instanceof Map) return new Map(value);
  if (value instanceof Set) return new Set(value);
  return Array.isArray(value) ? [...value] : value;
}

const copyFields = (fields: object) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, copyOf(value)]));

const atFirst = HOLDERS.map(copyFields);

/** Puts all of them back to how a process finds them. */
export function resetModules(): void {
  // Comes before the loop, because `engine` is one of the holders and its fields are about to be
  // replaced.
  engine.scenes?.stage.destroy();
  clearChanges();
  for (const [index, holder] of HOLDERS.entries()) {
    // Fields that appeared since the start have to go too, and assigning alone would leave them.
    for (const name of Object.keys(holder)) Reflect.deleteProperty(holder, name);
    // Copied once more, so that the next game fills its own collections and not the kept ones.
    Object.assign(holder, copyFields(atFirst[index]));
  }
}
