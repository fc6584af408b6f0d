/*
 * Maps each request type to the body that goes with it, so that a caller who names a type is held
 * to the right fields. Small private shapes such as a team, a match or a segment are shared by
 * several requests and combined by intersection where a request needs more. A change to one of
 * them therefore reaches all the requests that use it.
 */
import type { RequestType } from '#game/constants/network/RequestType';
import type { PurchasePlatform } from '#game/constants/store/PurchasePlatform';
import type { TeamAvatarJson } from './team';
import type { CredentialsJson } from './user';

/** A page of a ranking: the first place and the last. */
interface RangeBody {
  /**
   * Typed as a plain list, so the compiler does not check that there are two entries. The first
   * fifty places are `[1, 50]`.
   */
  range: readonly number[];
}

interface RegionBody {
  /** A country code; null where the player cannot be placed. */
  region: string | null;
}

interface TeamBody {
  teamId: string;
}

interface MatchBody {
  matchId: string;
}

/** Of no match outside one. */
interface SegmentBody {
  /**
   * The type leaves the two fields independent, so keeping match and segment paired is up to the
   * caller.
   */
  matchId?: string;
  segmentId?: number;
}

interface ApplicantBody {
  applingUser: string;
}

interface MemberBody {
  userToModify: string;
}

/**
 * Creating and updating a team take the same body, so an update sends the whole design and not
 * just the changed fields.
 */
interface TeamDesignBody extends RegionBody {
  name: string;
  description: string;
  uniform: number;
  colors: number[];
  avatar: TeamAvatarJson;
  /**
   * Null is accepted here, while `TeamGeneralJson` declares a plain number for the same field.
   */
  levelLimit: number | null;
  accessLimited: boolean;
}

export interface LoginBody extends RegionBody {
  /** The server's name for the client's platform. */
  platform: string;
  /**
   * The key is required even though its value may be missing, so a caller has to decide on it. In
   * JSON, null is kept and an undefined value drops the key.
   */
  authToken: string | null | undefined;
  /** The installation's identifier. */
  guid: string | null | undefined;
  loginNeverPerformed: boolean;
  /** From the login platform's profile, as is `name`; absent for a guest. */
  avatar?: string;
  name?: string;
  /** Null on every login but the installation's first. */
  referrerKey: string | null;
  /** The device's guest token, whatever the login platform. */
  guestKey: string | null;
  /** `authToken` is a stored custom token, not one that the platform has just issued. */
  isTokenCustom: boolean;
}

/** What each request carries. One without a line carries nothing. */
export interface RequestBodies {
  /**
   * The logins share one body, which has no field for the login platform; the request type is what
   * tells them apart.
   */
  [RequestType.FB_STANDALONE_LOGIN]: LoginBody;
  [RequestType.GOOGLE_LOGIN]: LoginBody;
  [RequestType.APPLE_LOGIN]: LoginBody;
  [RequestType.GUEST_LOGIN]: LoginBody;
  [RequestType.STAGE_GUEST_LOGIN]: LoginBody;
  [RequestType.UPDATE_USER_DATA]: { nickname: string };
  [RequestType.VALIDATE_USER_CREDENTIALS]: CredentialsJson;
  /**
   * The current credentials may be undefined, but the key must still be written out. The requested
   * ones are mandatory.
   */
  [RequestType.MERGE_ACCOUNTS]: {
    currentCred: CredentialsJson | undefined;
    requestedCred: CredentialsJson;
    requestedName: string | undefined;
    requestedAvatar: string | undefined;
  };

  [RequestType.APPLY_PLAYER_SKILLS]: { attack: number; defend: number; speed: number };
  [RequestType.UPDATE_PLAYER_VIEW_TYPE]: { viewType: number };

  /**
   * The four proofs of purchase are all optional, so the compiler does not check that the one sent
   * fits the platform.
   */
  [RequestType.VALIDATE_PAYMENT]: {
    productId: string;
    platform: PurchasePlatform | undefined;
    token?: string;
    purchaseToken?: string;
    receipt?: string;
    signedRequest?: string;
  };
  /**
   * Has a body, but an empty one: `{}` compiles and `{ id: 1 }` does not.
   */
  [RequestType.PERSONAL_OFFER_CLOSED]: Record<string, never>;

  /**
   * `object` takes any non-primitive value, so the fields of these reports are not checked here.
   */
  [RequestType.REPORT_FUNNEL_EVENT]: object;
  [RequestType.REPORT_FUNNEL_ERROR]: object | undefined;
  [RequestType.REPORT_NATIVE_CRASH]: object | undefined;
  [RequestType.REPORT_GENERAL_EVENT]: { userId: string | null; eventIds: string[] };
  [RequestType.REPORT_USER_CREATED]: { guid: string; platform: string };
  [RequestType.REPORT_DEBUG_LOG]: { timestamp: number; text: unknown; userId: string | null; platform: string };

  /**
   * The multiplier and the nearby players are required with or without a match; only the match and
   * segment may be left out.
   */
  [RequestType.GO]: SegmentBody & { multiplier: number; playersNearby: string[] | null };
  [RequestType.GATE_SHOT]: { targetId: number };
  [RequestType.PASS_MINIGAME]: { targetId: number; activeTargets: number[] };
  [RequestType.DUEL_MINIGAME]: { targetType: number };
  [RequestType.SEND_PRESENT]: { optionId: number };
  /**
   * The day is mandatory, while the selected id may be null.
   */
  [RequestType.COLLECT_DAILY_BONUS]: { selectedId: number | null; selectedDay: number };

  [RequestType.GET_TEAMS_SAMPLE]: RegionBody;
  [RequestType.JOIN_TEAM]: TeamBody;
  [RequestType.GET_TEAM_INFO]: TeamBody;
  [RequestType.CREATE_TEAM]: TeamDesignBody;
  [RequestType.UPDATE_TEAM]: TeamDesignBody;
  [RequestType.TEAM_CREATION_VALIDATE_STRINGS]: { name: string; description: string };
  [RequestType.MAKE_CAPTAIN]: MemberBody;
  [RequestType.KICK_PLAYER_FROM_TEAM]: MemberBody;
  [RequestType.SEARCH_TEAMS]: { text: string };
  [RequestType.GET_TRANSFERS_DATA]: RegionBody;
  [RequestType.APPLY_TEAM]: TeamBody;
  [RequestType.CANCEL_TEAM_APPLICATION]: TeamBody;
  [RequestType.CAPTAIN_ACCEPT_APPLICATION]: ApplicantBody;
  [RequestType.CAPTAIN_REJECT_APPLICATION]: ApplicantBody;
  [RequestType.CAPTAIN_CANCEL_APPLICATION_APPROVE]: ApplicantBody;

  [RequestType.CONTEST_INFO]: MatchBody;
  [RequestType.MATCH_CLAIM_REWARD]: MatchBody;
  [RequestType.ENTER_SEGMENT]: SegmentBody;
  [RequestType.CHECK_LIVE_MATCH_REWARD]: MatchBody;
  [RequestType.CLAIM_LIVE_MATCH_REWARD]: MatchBody;
  [RequestType.CLAIM_TROPHY_REWARD]: { season: number; type: number };
  [RequestType.SELECT_EMOJI]: SegmentBody & { id: number | null };

  [RequestType.GET_GLOBAL_LEADERBOARD_RANGE_DATA]: RangeBody;
  [RequestType.GET_CUP_GROUP]: { name: string };
  [RequestType.GET_WINNERS_CUP_GROUP]: { name: string };
  [RequestType.GET_WORLD_CUP_GROUP]: { name: string };

  /** A team's room; null without a team. */
  [RequestType.GET_CHAT_MESSAGES]: { room: string | null };
  /**
   * Takes strings only, although a message of the feed may have a numeric id, which must be
   * converted first.
   */
  [RequestType.GET_NEWS_SINGLE_MESSAGE]: { messageId: string };
  [RequestType.CLAIM_NEWS_MESSAGE_REWARD]: SegmentBody & { messageId: string };
  [RequestType.SEND_CAPTAIN_MESSAGE]: { text: string };

  [RequestType.CLAIM_GOLDEN_BOOT_REWARD]: { milestone: number; isPremium: boolean };
  [RequestType.GET_GOLDEN_BOOT_LEADERBOARD_RANGE_DATA]: RangeBody;

  /**
   * `PenaltyGameProxy.getSocketId` yields undefined while there is no socket, which this type lets
   * through.
   */
  [RequestType.PENALTY_JOIN_QUEUE]: { multiplier: number; socketId: string | undefined };
  /**
   * A string, whereas `result` in `PenaltyFinishJson` is a boolean or a number, so the two cannot
   * be compared directly.
   */
  [RequestType.PENALTY_FINISH_GAME]: { gameResult: string };
  [RequestType.GET_PENALTY_LEADERBOARD_RANGE_DATA]: RangeBody;

  [RequestType.TUTORIAL_SKIP]: { lastStep: number };
}
