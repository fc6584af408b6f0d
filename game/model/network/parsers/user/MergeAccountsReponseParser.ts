/*
 * Translates the result of an account merge, renaming the active-player flag and reading
 * credentials through the login parser. A missing answer gives an empty object, not null, so its
 * fields can be read and are undefined.
 */
import type { MergeAccountsJson } from '#game/model/network/wire/user';
import type { MergeAccountsResponseVO } from '#game/model/user/vo/MergeAccountsResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import type { Maybe } from '../reading';
import { LoginResponseParser } from './LoginResponseParser';

export class MergeAccountsReponseParser extends NetworkResponseParser {
  private readonly login = new LoginResponseParser();

  override parseResponse(data: Maybe<MergeAccountsJson>): MergeAccountsResponseVO {
    if (!data) return {};
    return {
      isPlayerUnchanged: data.isCurrentPlayerActive,
      userCredentials: this.login.parseCredentials(data.userCredentials),
      newGuid: data.newGuid,
    };
  }
}
