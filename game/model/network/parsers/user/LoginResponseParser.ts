/*
 * Flattens the login answer into one user object, with account flags, session id and the nested
 * user info side by side. Reading the credentials is a public step of its own, because
 * MergeAccountsReponseParser meets the same list.
 */
import type { CredentialsJson, LoginJson, UserInfoJson } from '#game/model/network/wire/user';
import type { UserCredentialsVO } from '#game/model/user/vo/UserCredentialsVO';
import type { UserDataVO } from '#game/model/user/vo/UserDataVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';

export class LoginResponseParser extends NetworkResponseParser {
  override parseResponse(data: LoginJson): UserDataVO {
    // Later entries win in this literal, so sessionId and guid are set last. Without userInfo the
    // spread adds nothing and id, nickname and credentials are absent; without sessionInfo the
    // sessionId is undefined.
    return {
      ...pick(
        data,
        'authToken',
        'firstLogin',
        'removeReferrerKey',
        'accountAttached',
        'socialConnectionRewardAvailable',
        'customToken',
      ),
      ...(data.userInfo && this.parseUserInfo(data.userInfo)),
      sessionId: data.sessionInfo?.sessionId,
      guid: data.originGuid,
    };
  }

  parseCredentials(list: Maybe<CredentialsJson[]>): UserCredentialsVO[] {
    return listOf(list).map((json) => pick(json, 'credentialType', 'credentialValue'));
  }

  private parseUserInfo(json: UserInfoJson): UserDataVO {
    return {
      id: json.userId,
      ...pick(json, 'nickname', 'avatarUrl', 'segmentationType'),
      credentials: this.parseCredentials(json.userCredentials),
    };
  }
}
