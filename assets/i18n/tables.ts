import en from './en';
import type { TextTable } from './TextTable';

export type { TextKey, TextTable } from './TextTable';

/** English ships with the code; every other table is a chunk of its own, so a player downloads only one. */
const LOADERS = {
  en: async () => ({ default: en }),
} satisfies Record<string, () => Promise<{ default: TextTable }>>;

/** A table's code. Czech is `cz` and Greek `gr`, unlike their browser subtags. */
export type LanguageCode = keyof typeof LOADERS;

export const LANGUAGE_CODES = Object.keys(LOADERS) as readonly LanguageCode[];

export function isLanguageCode(code: string): code is LanguageCode {
  return Object.hasOwn(LOADERS, code);
}

export async function loadTable(code: LanguageCode): Promise<TextTable> {
  return (await LOADERS[code]()).default;
}
