/** What the bench and the tests play. */

/** The way to a screen, by what is tapped. */
export type Way = readonly string[];

/** From the match list. */
export const LOBBY_SCREENS: Readonly<Record<string, Way>> = {
  player: ['PlayerButton'],
  store: ['ShopButton'],
  team: ['TeamButton'],
  news: ['NewsButton'],
  chat: ['ChatButton'],
  league: ['Content/League'],
  'golden boot': ['Content/GoldenBoot'],
  cup: ['Content/Tournament'],
  'world cup': ['Content/WorldCup'],
  "winners' cup": ['Content/WinnersCup'],
  'world ranking': ['Content/LeaderboardGlobal'],
};

/** From the match list too: what lies deeper than a lobby screen. */
export const WINDOWS: Readonly<Record<string, Way>> = {
  'league rules': ['League/InfoButton'],
  'penalty rules': ['PenaltyMatch/InfoButton'],
  'penalty ranking': ['PenaltyMatch/LeaderboardButton'],
  'quick match rules': ['QuickMatchMini/InfoButton'],
  friends: ['AddFriendsButton'],
  'other team': ['TeamR/ClickTarget'],
  settings: ['PlayerButton', 'SettingsButton'],
  history: ['PlayerButton', 'TabHistory'],
  'kit editor': ['PlayerButton', 'CustomizeButton'],
  transfers: ['TeamButton', 'TransfersButton'],
  'league schedule': ['Content/League', 'ScheduleButton'],
  'boot ranking': ['Content/GoldenBoot', 'RankingTab'],
  'play-offs': ['Content/Tournament', 'PlayoffButton'],
  'match info': ['TimeGroup/../InfoButton'],
};

/** Hands that pay and open no minigame, so that the match screen stays. */
export const PLAIN_HANDS = ['LLC', 'CCL', 'GGL', 'LLL', 'EEE', 'CCC'];
export const MINIGAME_HANDS = ['GGG', 'KKK', 'VVV', 'PPP'];
export const ROUND_HANDS = [...MINIGAME_HANDS, ...PLAIN_HANDS, ...PLAIN_HANDS.slice(1)];

/** A world in which one match outlasts any run, and nobody else fills the news or the chat. */
export const LONG_MATCH = { speed: 0.02, lively: false };
