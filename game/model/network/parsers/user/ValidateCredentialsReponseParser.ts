/*
 * Passes on the verdict about the credentials under a new name; without an answer the object still
 * exists and its flag is undefined, not false.
 */
import type { ValidateCredentialsJson } from '#game/model/network/wire/user';
import type { ValidateCredentialsReponseVO } from '#game/model/user/vo/ValidateCredentialsReponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import type { Maybe } from '../reading';

export class ValidateCredentialsReponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<ValidateCredentialsJson>): ValidateCredentialsReponseVO {
    return { areCredentialsValid: data?.isCredentialsValid };
  }
}
