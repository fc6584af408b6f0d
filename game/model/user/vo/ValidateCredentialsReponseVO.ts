/**
 * Holds one optional flag, so an absent answer differs from `false`.
 */
export interface ValidateCredentialsReponseVO {
  areCredentialsValid?: boolean;
}
