import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import { GoodsType } from '#game/constants/score/GoodsType';
import { CountryCodes } from './CountryCodes';
import { I18n } from './I18n';
import { decipher, encipher } from './passphraseCipher';

/** From a capital letter to its regional indicator symbol, two of which make a flag. */
const REGIONAL_INDICATOR_OFFSET = 0x1f1e6 - 'A'.charCodeAt(0);
const VALUE_SEPARATOR = '_';

export class StringUtils {
  static isEmpty(text: string | null | undefined): text is '' | null | undefined {
    return !text;
  }

  static getIndeces<T>(list: Iterable<T>, element: T): number[] {
    return [...list].flatMap((other, index) => (other === element ? index : []));
  }

  /** 64 hexadecimal digits. They serve as login tokens, so they come from the system's secure source. */
  static generateRandomString(): string {
    return bytesToHex(randomBytes(32));
  }

  /** "Germany" gives "1F1E9-1F1EA". */
  static countryNameToFlagResourceName(country: string | null | undefined): string | null {
    if (!country || !Object.hasOwn(CountryCodes.CODES, country)) return null;
    const symbols = Array.from(
      CountryCodes.CODES[country],
      (letter) => letter.charCodeAt(0) + REGIONAL_INDICATOR_OFFSET,
    );
    return symbols.map((symbol) => symbol.toString(16).toUpperCase()).join('-');
  }

  static generateRewardPostfix({ type }: { readonly type: GoodsType }): string {
    if (type === GoodsType.EXPERIENCE) return I18n.get('score.xp');
    return type === GoodsType.DISTANCE ? I18n.get('score.distance') : '';
  }

  /** @param month 0 for January */
  static createDateString(day: number, month: number): string {
    return `${I18n.get(`time.month_${month}`)} ${String(day).padStart(2, '0')}`;
  }

  /** A title has a "_" where two lines would break: the replacement is "\n" for two lines and " " for one. */
  static createMatchTitleString(title: string | null | undefined, replacement?: string | null): string | null {
    if (!title) return null;
    // A title without a phrase comes back as its key, whose last segment is the title itself.
    const phrase = I18n.get(`scene.lobby.match.${title}`);
    const text = phrase ? phrase.slice(phrase.lastIndexOf('.') + 1) : title;
    return text.replace('_', (mark) => replacement ?? mark);
  }

  static createEncryptedKey(passphrase: string, ...values: readonly (string | number | boolean)[]): string {
    return encipher(values.join(VALUE_SEPARATOR), passphrase);
  }

  static decryptKey(passphrase: string, encrypted: string): string[] {
    return decipher(encrypted, passphrase).split(VALUE_SEPARATOR);
  }
}
