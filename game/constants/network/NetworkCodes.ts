/** Result codes of the server. -11 and -38 have two meanings each; the request that failed tells which. */
export enum NetworkCodes {
  SUCCESS = 0,
  USER_NOT_FOUND = -2,
  INVALID_SESSION = -5,
  USERNAME_NULL = -6,
  USERNAME_INVALID_LENGTH = -7,
  USERNAME_PROFANE = -8,
  USERNAME_INVALID_CHARACTERS = -9,
  COULD_NOT_JOIN_TEAM_IS_FULL = -10,
  COULD_NOT_JOIN_TEAM_RETRY_LIMIT_REACHED = -11,
  GUEST_LOGIN_IS_NOT_AVAILABLE = -11,
  TRANSFER_IS_NOT_AVAILABLE = -12,
  CONTEST_MATCH_IS_NOT_VALID = -13,
  CONTEST_SEGMENT_IS_INVALID = -15,
  COULD_NOT_CREATE_NEW_TEAM = -26,
  INVALID_TEAM_STRINGS = -27,
  MERGE_LIMIT_REACHED = -38,
  NATIONAL_CUP_IS_NOT_AVAILABLE = -38,
  /** What the player wanted only looked possible: his client had not heard the latest of a team or its match. */
  TEAM_HAS_CHANGED = -50,
}
