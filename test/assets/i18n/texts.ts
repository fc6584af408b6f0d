import { LANGUAGE_CODES, type LanguageCode, loadTable } from '#assets/i18n/tables';

/** A table by dotted key, in its own order. */
type Texts = Record<string, string>;

function flatten(group: object, prefix = ''): [key: string, text: string][] {
  return Object.entries(group).flatMap(([name, value]) =>
    typeof value === 'string' ? [[prefix + name, value]] : flatten(value, `${prefix}${name}.`),
  );
}

export const TEXTS = Object.fromEntries(
  await Promise.all(LANGUAGE_CODES.map(async (code) => [code, Object.fromEntries(flatten(await loadTable(code)))])),
) as Record<LanguageCode, Texts>;

export const TAG = /<[^>]*>/g;
export const PLACEHOLDER = /%\{[^}]*\}/g;

/** What is left of a text without its markup and placeholders. */
export const wording = (text: string) => text.replace(TAG, '').replace(PLACEHOLDER, '');
