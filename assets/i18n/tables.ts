import en from './en';
import type { TextTable } from './TextTable';

export type { TextKey, TextTable } from './TextTable';

/** English ships with the code; every other table is a chunk of its own, so a player downloads only one. */
const LOADERS = {
  cz: () => import('./cz'),
  de: () => import('./de'),
  en: async () => ({ default: en }),
  es: () => import('./es'),
  fr: () => import('./fr'),
  gr: () => import('./gr'),
  hr: () => import('./hr'),
  hu: () => import('./hu'),
  it: () => import('./it'),
  nl: () => import('./nl'),
  pl: () => import('./pl'),
  pt: () => import('./pt'),
  ro: () => import('./ro'),
  tr: () => import('./tr'),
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
