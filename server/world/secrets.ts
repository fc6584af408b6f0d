import { createHash, randomBytes } from 'node:crypto';

export function createSecret(): string {
  return randomBytes(32).toString('hex');
}

/** The only form in which tokens and session ids are kept. */
export function digest(secret: string): string {
  return createHash('sha256').update(secret).digest('hex');
}
