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
  'match info': ['TimeGroup/../InfoButton'],
};

/** Hands that pay and open no minigame, so that the match screen stays. */
export const PLAIN_HANDS = ['LLC', 'CCL', 'GGL', 'LLL', 'EEE', 'CCC'];
export const MINIGAME_HANDS = ['GGG', 'KKK', 'VVV', 'PPP'];
