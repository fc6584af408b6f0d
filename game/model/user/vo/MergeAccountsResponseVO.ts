/*
 * Every field is optional, so a reader must handle each one's absence.
 */
import type { UserCredentialsVO } from './UserCredentialsVO';

export interface MergeAccountsResponseVO {
  isPlayerUnchanged?: boolean;
  userCredentials?: UserCredentialsVO[];
  newGuid?: string;
}
