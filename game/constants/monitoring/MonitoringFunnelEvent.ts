/** Reported once per installation. `TUTORIAL_STEP`, `PASS_MINIGAME_STAGE` and `SLOT_SPIN` are prefixes. */
const MainGameFlow = {
  APP_LAUNCH: 'appLaunch',
  APP_LOADING_50: 'appLoading50',
  LOGIN_POPUP_SHOWN: 'loginPopupShown',
  LOGIN_CLICKED: 'loginClicked',
  LOGGED_IN: 'loggedIn',
  GOOGLE_LOGIN_FAILED: 'googleLoginFailed',
  FACEBOOK_LOGIN_FAILED: 'facebookLoginFailed',
  FACEBOOK_LOGIN_STATUS_ERROR: 'facebookLoginStatusError',
  NICKNAME_SELECTION_SHOWN: 'nicknameSelectionShown',
  NICKNAME_SELECTED: 'nicknameSelected',
  WELCOME_CLICKED: 'welcomeClicked',
  TEAM_JOIN_CLICKED: 'teamJoinClicked',
  TEAM_SELECTED: 'teamSelected',
  LOBBY_SCENE_LOADED: 'lobbySceneLoaded',
  FIRST_MATCH_SELECTED: 'firstMatchSelected',
  FIRST_SEGMENT_SELECTED: 'firstSegmentSelected',
  GAME_SCENE_LOADED: 'gameSceneLoaded',
  GO_CLICKED: 'goClicked',
  OUT_OF_STAMINA: 'outOfStamina',
  TUTORIAL_STEP: 'tutorialStep',
  TUTORIAL_COMPLETED: 'tutorialCompleted',
  TUTORIAL_SKIPPED: 'tutorialSkipped',
  SECOND_LEVEL_ACHIEVED: 'secondLevelAchieved',
  PASS_MINIGAME_SPIN: 'passMinigameSpin',
  PASS_MINIGAME_STAGE: 'passMinigameStage_',
  PASS_MINIGAME_FINISHED: 'passMinigameFinished',
  PASS_NEXT_SPIN: 'passNextSpin',
  SLOT_SPIN: 'slotSpin_',
  ACCOUNT_DELETED: 'accountDeleted',
  CONVERSION_LEVEL_UP_5: 'conversionLevelUp5',
  CONVERSION_2ND_LOGIN: 'conversion2ndLogin',
  CONVERSION_2ND_DAY: 'conversion2ndDay',
  CONVERSION_7TH_DAY: 'conversion7thDay',
  CONVERSION_28TH_DAY: 'conversion28thDay',
} as const;

/**
 * Kept apart from `MainGameFlow`, so `isMainFlow` returns false for these events.
 */
const SocialFlow = {
  ADD_FRIENDS_CLICKED: 'addFriendsClicked',
  SHARE_INVITE_CLICKED: 'shareInviteClicked',
} as const;

const PurchaseFlow = {
  OPEN_STORE_CLICKED: 'openStoreClicked',
  PRODUCT_CLICKED: 'productClicked',
  PRODUCT_PURCHASED: 'productPurchased',
  PRODUCT_VALIDATED: 'productValidated',
  GOLDEN_PASS_ACTIVATE_CLICKED: 'goldenPassActivateClicked',
  GOLDEN_PASS_ACTIVATED: 'goldenPassActivated',
} as const;

/**
 * `LOGIN_CLICKED` also exists in `MainGameFlow`, but its value there is `loginClicked`, so the two
 * steps stay distinct in reports.
 */
const LoginInvitationFlow = {
  WINDOW_OPENED: 'loginInvitationOpened',
  LOGIN_CLICKED: 'loginInvitationLoginClicked',
  CLOSED: 'loginInvitationClosed',
  ACCOUNT_ATTACHED: 'loginInvitationAccountAttached',
  ACCOUNT_SWITCHED: 'loginInvitationAccountSwitched',
} as const;

/**
 * Built once from the values, not the keys, so lookups take the reported string: `goClicked` is
 * found, `GO_CLICKED` is not.
 */
const mainFlowEvents = new Set<string>(Object.values(MainGameFlow));

const Utils = {
  // Matches whole strings. The bare prefix `slotSpin_` is in the set, but `slotSpin_3` is not, so
  // composed events need the checks below.
  isMainFlow: (event: string) => mainFlowEvents.has(event),
  // Finds the prefix anywhere in the string. `tutorialStep_module_1_step_2` matches, while
  // `tutorialCompleted` and `tutorialSkipped` do not.
  isTutorialEvent: (event: string) => event.includes(MainGameFlow.TUTORIAL_STEP),
  isSlotSpinEvent: (event: string) => event.includes(MainGameFlow.SLOT_SPIN),
  // The trailing underscore belongs to the prefix: `passMinigameStage_2` matches,
  // `passMinigameSpin` does not.
  isPassMinigameStageEvent: (event: string) => event.includes(MainGameFlow.PASS_MINIGAME_STAGE),
  /** An event made of a prefix and numbers. */
  isComposedEvent: (event: string): boolean =>
    Utils.isTutorialEvent(event) || Utils.isSlotSpinEvent(event) || Utils.isPassMinigameStageEvent(event),
  // Module 2 and step 3 give `tutorialStep_module_2_step_3`. The result must keep the
  // `TUTORIAL_STEP` prefix, or `isTutorialEvent` and `isComposedEvent` would no longer recognize
  // it.
  createTutorialEvent: (module: number, step: number) => `${MainGameFlow.TUTORIAL_STEP}_module_${module}_step_${step}`,
};

/** The steps of a player's progress that are reported to analytics. */
export const MonitoringFunnelEvent = { MainGameFlow, SocialFlow, PurchaseFlow, LoginInvitationFlow, Utils } as const;
