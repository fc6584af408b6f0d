import type { Page } from 'playwright-core';

/** What JavaScript has learned since the oldest browsers that the game promises, by the object that holds it. */
const LATER = {
  AbortSignal: 'any',
  Array: 'fromAsync',
  'Array.prototype': 'toReversed toSorted toSpliced with',
  'ArrayBuffer.prototype': 'resize transfer transferToFixedLength',
  'Iterator.prototype': 'drop every filter find flatMap forEach map reduce some take toArray',
  Map: 'groupBy',
  'Map.prototype': 'getOrInsert getOrInsertComputed',
  Object: 'groupBy',
  Promise: 'try withResolvers',
  RegExp: 'escape',
  'Set.prototype': 'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
  'String.prototype': 'isWellFormed toWellFormed',
  URL: 'canParse parse',
};

/** Runs in the page, before its scripts. A package that began to need one of these would fail there. */
function forget(later: Record<string, string>): void {
  for (const [path, names] of Object.entries(later)) {
    const holder = path.split('.').reduce<object>((parent, name) => Reflect.get(parent, name) ?? {}, globalThis);
    for (const name of names.split(' ')) Reflect.deleteProperty(holder, name);
  }
}

export const becomeOldest = (page: Page): Promise<unknown> => page.addInitScript(forget, LATER);
