import english from '#assets/i18n/en';
import { isLanguageCode, type LanguageCode, loadTable, type TextKey } from '#assets/i18n/tables';
import { engine } from '#engine/core/Engine';
import { escapeMarkup } from '#engine/text/markup';

type TextParams = Readonly<Record<string, string | number | null | undefined>>;

/** A literal key must be in the tables; one that is built at run time is taken on trust. */
type CheckedKey<Key extends string> =
  Record<never, never> extends Record<Key, true> ? Key : Key extends TextKey ? Key : TextKey;

interface TextGroup {
  readonly [name: string]: string | TextGroup;
}

/** The languages whose table is not named as their browser subtag. */
const TABLE_CODES: Readonly<Record<string, string>> = { cs: 'cz', el: 'gr' };

const PLACEHOLDER = /%\{(\w+)\}/g;

const flatten = (group: TextGroup, prefix = ''): [key: string, phrase: string][] =>
  Object.entries(group).flatMap(([name, value]) =>
    typeof value === 'string' ? [[prefix + name, value]] : flatten(value, `${prefix}${name}.`),
  );

/** The texts in the player's language, by dotted key. The language is chosen once a run. */
export class I18n {
  static readonly DEFAULT_LANGUAGE: LanguageCode = 'en';

  private static readonly tables = new Map<LanguageCode, TextGroup>();
  private static phrases: ReadonlyMap<string, string> | undefined;

  /** Fetches the table that `init` will choose. It never rejects: without that table the game speaks English. */
  static async load(): Promise<void> {
    const code = I18n.tableCode();
    try {
      I18n.tables.set(code, await loadTable(code));
    } catch (error) {
      console.error(error);
    }
  }

  static init(): void {
    I18n.phrases = new Map(flatten(I18n.tables.get(I18n.tableCode()) ?? english));
  }

  /** The phrase with its placeholders filled. A key without a phrase gives itself; before `init`, all is empty. */
  static get<Key extends string>(key: CheckedKey<Key>, params: TextParams = {}): string {
    return I18n.fill(key, params, String);
  }

  /** For a rich text: the phrase keeps its markup, but the values, which other players may have typed, have none. */
  static getRich<Key extends string>(key: CheckedKey<Key>, params: TextParams = {}): string {
    return I18n.fill(key, params, escapeMarkup);
  }

  /** The web view's two letters as they stand, also when no table exists for them. */
  static getLanguage(): string {
    return engine.host.device.language.slice(0, 2) || I18n.DEFAULT_LANGUAGE;
  }

  private static tableCode(): LanguageCode {
    const language = I18n.getLanguage();
    const code = TABLE_CODES[language] ?? language;
    return isLanguageCode(code) ? code : I18n.DEFAULT_LANGUAGE;
  }

  private static fill(key: string, params: TextParams, write: (value: string) => string): string {
    if (!I18n.phrases) return '';
    const phrase = I18n.phrases.get(key);
    return phrase?.replace(PLACEHOLDER, (_, name: string) => write(String(params[name] ?? ''))) ?? key;
  }
}
