import { createDecipheriv, createHash } from 'node:crypto';
import { Refusal } from '../../Refusal';

const HEADER = 'Salted__';

const md5 = (...parts: Buffer[]) => createHash('md5').update(Buffer.concat(parts)).digest();

/** Deciphers the salted format of `openssl enc -aes-256-cbc -md md5 -base64`. */
export function readReport(base64: string, passphrase: string): string {
  const bytes = Buffer.from(base64, 'base64');
  const secret = Buffer.concat([Buffer.from(passphrase), bytes.subarray(HEADER.length, 16)]);
  const first = md5(secret);
  const second = md5(first, secret);
  const cipher = createDecipheriv('aes-256-cbc', Buffer.concat([first, second]), md5(second, secret));
  try {
    return Buffer.concat([cipher.update(bytes.subarray(16)), cipher.final()]).toString();
  } catch {
    // The same words as for a wrong content, so that the answer tells nothing of the padding.
    throw new Refusal('No report of this game');
  }
}
