/** The salted format of `openssl enc -aes-256-cbc -md md5 -base64`, which the servers read. */
import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js';

const HEADER = utf8ToBytes('Salted__');
const SALT_LENGTH = 8;

export function encipher(text: string, passphrase: string, salt: Uint8Array = randomBytes(SALT_LENGTH)): string {
  const bytes = concatBytes(HEADER, salt, cipherFor(passphrase, salt).encrypt(utf8ToBytes(text)));
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

/** Throws when the text was not enciphered with this passphrase. */
export function decipher(base64: string, passphrase: string): string {
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0)).subarray(HEADER.length);
  const plain = cipherFor(passphrase, bytes.subarray(0, SALT_LENGTH)).decrypt(bytes.slice(SALT_LENGTH));
  return new TextDecoder('utf-8', { fatal: true }).decode(plain);
}

/** Three chained digests: the first two are the key, the third is the initialisation vector. */
function cipherFor(passphrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5(secret);
  const second = md5(concatBytes(first, secret));
  return cbc(concatBytes(first, second), md5(concatBytes(second, secret)));
}
