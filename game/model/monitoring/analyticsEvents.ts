/*
 * Translates funnel events into the names and parameters that the analytics services receive.
 * MonitoringProxy looks an event up in both maps independently, so one event may reach both
 * services, one or none. An event missing from the Facebook map is not sent there; one missing
 * from the Firebase map still goes out under its own name if it is a composed event. A second
 * entry for the same key would replace the first without an error.
 */
import { FacebookEventName } from '#game/constants/monitoring/FacebookEventName';
import { FirebaseEventName } from '#game/constants/monitoring/FirebaseEventName';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';

/**
 * Runs when the module loads, so MonitoringFunnelEvent must have been evaluated by then; an import
 * cycle that delays it would make this line fail.
 */
const { MainGameFlow, SocialFlow, PurchaseFlow, LoginInvitationFlow } = MonitoringFunnelEvent;

/** What Firebase calls each funnel event. */
export const FIREBASE_EVENTS: ReadonlyMap<string, FirebaseEventName> = new Map([
  [MainGameFlow.APP_LAUNCH, FirebaseEventName.APP_LAUNCH],
  [MainGameFlow.APP_LOADING_50, FirebaseEventName.APP_LOADING_50],
  [MainGameFlow.LOGIN_POPUP_SHOWN, FirebaseEventName.LOGIN_POPUP_SHOWN],
  [MainGameFlow.LOGIN_CLICKED, FirebaseEventName.LOGIN_CLICKED],
  [MainGameFlow.LOGGED_IN, FirebaseEventName.LOGGED_IN],
  [MainGameFlow.GOOGLE_LOGIN_FAILED, FirebaseEventName.GOOGLE_LOGIN_FAILED],
  [MainGameFlow.FACEBOOK_LOGIN_FAILED, FirebaseEventName.FACEBOOK_LOGIN_FAILED],
  [MainGameFlow.FACEBOOK_LOGIN_STATUS_ERROR, FirebaseEventName.FACEBOOK_LOGIN_STATUS_ERROR],
  [MainGameFlow.NICKNAME_SELECTION_SHOWN, FirebaseEventName.NICKNAME_SELECTION_SHOWN],
  [MainGameFlow.NICKNAME_SELECTED, FirebaseEventName.NICKNAME_SELECTED],
  [MainGameFlow.WELCOME_CLICKED, FirebaseEventName.WELCOME_CLICKED],
  [MainGameFlow.TEAM_JOIN_CLICKED, FirebaseEventName.TEAM_JOIN_CLICKED],
  [MainGameFlow.TEAM_SELECTED, FirebaseEventName.TEAM_SELECTED],
  [MainGameFlow.LOBBY_SCENE_LOADED, FirebaseEventName.LOBBY_SCENE_LOADED],
  [MainGameFlow.FIRST_MATCH_SELECTED, FirebaseEventName.FIRST_MATCH_SELECTED],
  [MainGameFlow.FIRST_SEGMENT_SELECTED, FirebaseEventName.FIRST_SEGMENT_SELECTED],
  [MainGameFlow.GAME_SCENE_LOADED, FirebaseEventName.GAME_SCENE_LOADED],
  [MainGameFlow.GO_CLICKED, FirebaseEventName.GO_CLICKED],
  [MainGameFlow.OUT_OF_STAMINA, FirebaseEventName.OUT_OF_STAMINA],
  [MainGameFlow.TUTORIAL_COMPLETED, FirebaseEventName.TUTORIAL_COMPLETED],
  [MainGameFlow.TUTORIAL_SKIPPED, FirebaseEventName.TUTORIAL_SKIPPED],
  [MainGameFlow.SECOND_LEVEL_ACHIEVED, FirebaseEventName.SECOND_LEVEL_ACHIEVED],
  [MainGameFlow.PASS_MINIGAME_SPIN, FirebaseEventName.PASS_MINIGAME_SPIN],
  [MainGameFlow.PASS_MINIGAME_FINISHED, FirebaseEventName.PASS_MINIGAME_FINISHED],
  [MainGameFlow.PASS_NEXT_SPIN, FirebaseEventName.PASS_NEXT_SPIN],
  [MainGameFlow.ACCOUNT_DELETED, FirebaseEventName.ACCOUNT_DELETED],
  [MainGameFlow.CONVERSION_LEVEL_UP_5, FirebaseEventName.CONVERSION_LEVEL_5],
  [MainGameFlow.CONVERSION_2ND_LOGIN, FirebaseEventName.CONVERSION_2ND_LOGIN],
  [MainGameFlow.CONVERSION_2ND_DAY, FirebaseEventName.CONVERSION_2ND_DAY],
  [MainGameFlow.CONVERSION_7TH_DAY, FirebaseEventName.CONVERSION_7TH_DAY],
  [MainGameFlow.CONVERSION_28TH_DAY, FirebaseEventName.CONVERSION_28TH_DAY],
  [SocialFlow.ADD_FRIENDS_CLICKED, FirebaseEventName.ADD_FRIENDS_CLICKED],
  [SocialFlow.SHARE_INVITE_CLICKED, FirebaseEventName.SHARE_INVITE_CLICKED],
  [PurchaseFlow.OPEN_STORE_CLICKED, FirebaseEventName.OPEN_STORE_CLICKED],
  [PurchaseFlow.PRODUCT_CLICKED, FirebaseEventName.PRODUCT_CLICKED],
  [PurchaseFlow.PRODUCT_PURCHASED, FirebaseEventName.PRODUCT_PURCHASED],
  [PurchaseFlow.PRODUCT_VALIDATED, FirebaseEventName.PRODUCT_VALIDATED],
  [PurchaseFlow.GOLDEN_PASS_ACTIVATE_CLICKED, FirebaseEventName.GOLDEN_PASS_ACTIVATE_CLICKED],
  [PurchaseFlow.GOLDEN_PASS_ACTIVATED, FirebaseEventName.GOLDEN_PASS_ACTIVATED],
  [LoginInvitationFlow.WINDOW_OPENED, FirebaseEventName.LOGIN_INVITATION_WINDOW_OPENED],
  [LoginInvitationFlow.LOGIN_CLICKED, FirebaseEventName.LOGIN_INVITATION_LOGIN_CLICKED],
  [LoginInvitationFlow.CLOSED, FirebaseEventName.LOGIN_INVITATION_CLOSED],
  [LoginInvitationFlow.ACCOUNT_ATTACHED, FirebaseEventName.LOGIN_INVITATION_ACCOUNT_ATTACHED],
  [LoginInvitationFlow.ACCOUNT_SWITCHED, FirebaseEventName.LOGIN_INVITATION_ACCOUNT_SWITCHED],
]);

/**
 * Both events here are in the Firebase map too. CONVERSION_LEVEL_UP_5, for example, goes to
 * Facebook as LEVEL_UP_5 and to Firebase as CONVERSION_LEVEL_5. The parameters for a new entry
 * belong in the table below, under its Facebook name.
 */
export const FACEBOOK_EVENTS: ReadonlyMap<string, FacebookEventName> = new Map([
  [MainGameFlow.OUT_OF_STAMINA, FacebookEventName.OUT_OF_STAMINA],
  [MainGameFlow.CONVERSION_LEVEL_UP_5, FacebookEventName.LEVEL_UP_5],
]);

/**
 * Keyed by Facebook name, not by funnel event. The Record type makes the compiler demand an entry
 * for each FacebookEventName. Each report passes on the same object, not a copy, so a change made
 * to it would show in later reports; Readonly protects only the outer table.
 */
export const FACEBOOK_PARAMS: Readonly<Record<FacebookEventName, object>> = {
  [FacebookEventName.OUT_OF_STAMINA]: { fb_success: true, fb_content_id: 1 },
  [FacebookEventName.LEVEL_UP_5]: { fb_description: 'Second login' },
};
