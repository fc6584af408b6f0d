import type { CommandList } from '#engine/framework/SimpleCommand';

const features = import.meta.glob<Record<string, CommandList>>('../**/commands.ts', { eager: true });

/** The lists that each feature's folder exports from its `commands.ts`, joined in the order of the folders' names. */
export const commandLists: readonly CommandList[] = Object.keys(features)
  .sort()
  .flatMap((file) => Object.values(features[file]));
