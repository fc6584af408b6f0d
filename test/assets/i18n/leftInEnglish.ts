/** `all`, `all but` some language codes, or the codes themselves. */
type Languages = string;

/** Keys by group, separated by blanks. `*` stands for any text, and `!` takes a key out again. */
type Keys = Record<string, string>;

/**
 * The table test holds a translation to this list in both directions: a key selected here must
 * have the English text, and one that is not must differ from it, unless the text is in
 * `SPELLED_ALIKE`. A pattern that is too wide therefore fails as surely as a forgotten key. The
 * order of the entries has no effect, because the selections of all entries that cover a language
 * are united. A new language falls under each "all" and "all but" entry from the start, and has to
 * be added by its code to the others.
 */
const LEFT_IN_ENGLISH: Record<Languages, Keys> = {
  all: {
    'scene.loading': 'buttonGuest buttonApple team.buttonKicked team.buttonJoinLevelLimit',
    'scene.lobby': 'player.personalRewardTitle leaderboard.nationalCup goldenBoot.passMessageButton penaltyReward.*',
    'scene.lobby.penaltyMatch': '* !buttonPlay !nextButton',
    'scene.lobby.penaltyRoom': '* !buttonContinue',
    'popup.quickMatch': '* !buttonCollect',
    popup: `quickMatchInfo.* groupPlayoffScreen.* trainingContestWindow.* matchInfo.description.groupPlayoffCompetition
      trophyReward.buttonOk matchSegmentClosedFailure.button matchInvalid.button levelUp.button seasonEnd.button
      liveMatchReward.button kick.button teamApplicationAccepted.button joinTeamFailure.button purchaseSuccess.button
      teamCreation.buttonColorOk settings.logout settings.credits`,
    'popup.dailyBonus': 'proceedButton shootAgain earnReward',
    window: 'loginInvitation.* general.closeButton',
    time: 'unitMinutes unitMinutesShort monthShort_*',
    tutorial: 'skipLabel',
  },
  'all but es': { 'scene.game': 'field.vs duelMinigame.vs' },
  'all but fr hr': { 'scene.game.duelMinigame.help': 'instructionCardType', common: 'goldenPass.title' },
  'all but gr tr': { 'scene.game.minigames': 'topLine' },
  'all but hu pt': { 'popup.matchInfo': 'leaguePosition' },
  'all but pl': { score: 'experienceLevel' },
  'de pl': {
    'scene.loading': 'progress*',
    'scene.game': 'roll.outOfStamina goalProgressStats.goalPoints',
    'scene.game.segmentClosedUI': 'titleSegment titleRegularTime buttonSegment',
    'scene.game.minigames': 'bottomLine typeG typeP',
    'scene.game.duelMinigame': 'chooseLabel chances_* card_1 card_4 help.*',
    'scene.lobby': 'chat.sendAsSpecial schedule.draw goldenBoot.* tournament.*',
    'scene.lobby.team': 'transferButton player lastSeen goals editLabel close',
    'scene.lobby.transfer': 'title closed status closesIn openIn createTeam',
    'scene.lobby.news': 'tabs.gifts message.referralReward message.opponentLostDuel message.opponentWonDuel',
    'scene.lobby.match': 'matchType_2 matchType_3 matchType_4 current past future newSeason addFriends',
    'scene.lobby.matchReward': 'topText buttonStats statsTitle yourTeam opponentTeam backButton rewardAssistBonus',
    'scene.lobby.leaderboard': '* !header* !button',
    'scene.lobby.globalLeaderboard': '* !headerRank !headerTeam',
    'scene.lobby.trophy': '* !season !place',
    popup: `levelUp.rewards liveMatchReward.bonus goalinfo.* addFriends.* invalidVersion.text invalidVersion.button
      teamCreation.info.startLeague minigameGateShot.defended`,
    'popup.store': 'megaOffer bestSeller bestValue title',
    'popup.dailyBonus': 'title collectButton day',
    time: 'month_*',
  },
  'de fr pl': {
    'scene.loading.team': 'approvalPending buttonApply buttonCancel',
    'scene.game': 'segmentClosedUI.buttonPenalty penaltyTitle duelMinigame.card_0',
    'scene.lobby.navigationBar': 'player store notifications messages',
    'scene.lobby.player': 'applyButton customizeButton skillPoints profileTitle historyTitle levelBonus',
    'scene.lobby.team': 'level requestsButton historyTitle ownLabel transferStatus',
    'scene.lobby.team.edit': 'confirm close makeCaptainTitle playerManageTitle',
    'scene.lobby.transfer': 'freeTransfers confirmButton cancelButton confirmationTitle',
    'scene.lobby.teamRequests': 'title slotsAvailable rejectButton cancelButton approvalTimer',
    'scene.lobby.chat': 'sendButton messagePlaceholder',
    'scene.lobby.news': 'message.joinTeamRequest message.teamRequest* messageRequestsButton',
    'scene.lobby.match': `upcoming finished Winner competitionTitle featuredMatch competitionsViewall tabToday
      tabSchedule defaultMatch`,
    popup: `matchInfo.* trophyReward.* trophyAppear.* seasonEnd.buttonShare storeEnergyReward.* sale.*
      teamApplicationAccepted.text`,
    'popup.teamCreation': 'info.updateTitle info.accessLimited buttonCreate',
    window: 'slotBonusInfo.*',
    chat: 'systemPlayerKicked systemPlayerKickedInactive',
  },
  'cz de es gr hr it nl pl ro tr': { 'scene.lobby.team': 'position' },
  'cz de es gr pl pt ro tr': { 'scene.lobby.match': 'EUROPEAN_CUP' },
  'cz de fr hr hu nl pl ro': { 'scene.loading.team': 'info' },
  'cz de gr hr it pl pt': { 'scene.lobby.match': 'WINNERS_CUP' },
  'cz de gr hu nl pl pt tr': { 'scene.lobby.match': 'NATIONAL_CUP' },
  'cz de gr hu pl pt ro tr': { 'scene.lobby.match': 'EUROPEAN_TOURNAMENT' },
  'cz de hr hu nl pl pt ro': { 'scene.lobby.chat': 'playersOnline' },
  'cz de hr hu nl pl ro': { popup: 'invalidVersion.title' },
  'cz de hr hu nl ro': { popup: 'kick.title teamApplicationAccepted.title' },
  'cz de hr nl pl ro': { 'scene.lobby.tournament': 'place_*' },
  'cz de hu pl': { 'scene.game.duelMinigame': 'card_3 card_5' },
  'cz de pl': { 'scene.lobby.match': 'NATIONAL_CHAMPIONSHIP', 'popup.teamCreation.logo': 'groupSymbol color3' },
  'cz de': { 'popup.levelUp': 'level' },
  'cz es gr hu it nl pt ro tr': { 'scene.lobby.leaderboard': 'headerGames' },
  'cz hr hu it nl pt ro tr': { 'scene.lobby.segment': 'matchplay' },
  'all but de fr': { 'scene.lobby.leaderboard': 'headerWins' },
  'all but de fr pl': { 'scene.lobby.leaderboard': 'headerDraws headerLosses' },
  'all but de pl': { 'scene.lobby.leaderboard': 'headerPoints' },
  'cz gr': { 'scene.lobby.trophy': 'NATIONAL_* EUROPEAN_* WINNERS_*' },
  'hr hu nl ro tr': { 'scene.lobby.trophy': 'NATIONAL_CHAMP,' },
  'es hu it nl ro tr': { 'scene.lobby.trophy': 'EUROPEAN_TOUR,' },
  'es hu nl pt tr': { 'scene.lobby.trophy': 'NATIONAL_CUP' },
  'hr it pt': { 'scene.lobby.trophy': 'WINNERS_CUP' },
  'de fr nl pl ro': { 'scene.game.minigames': 'typeV' },
  'de fr nl pl': { 'scene.lobby': 'navigationBar.team team.teamTitle', 'popup.teamCreation': 'buttonUpdate' },
  'de fr pl ro': { 'scene.lobby.teamRequests': 'acceptButton' },
  'de fr': { popup: 'store.tabGold settings.version teamCreation.info.level teamCreation.info.fieldLevel' },
  'de gr hu nl pl pt ro': { 'scene.lobby.match': 'NATIONAL_LEAGUE' },
  'de gr nl pl pt': { 'scene.lobby.match': 'superLeagueTitle', 'popup.seasonEnd': 'superLeague' },
  'de gr nl': { 'scene.lobby.match': 'leagueTitle', 'popup.seasonEnd': 'league' },
  'de hu pl': { 'scene.game': 'minigames.typeK duelMinigame.card_2' },
  'de nl pl': { 'scene.lobby.transfer': 'open' },
  'de nl': { 'scene.lobby.match': 'live', tutorial: 'matchTitle' },
  'es it': { 'scene.lobby.team.edit': 'kickButtonNo', popup: 'deleteAccount.buttonNo leaveTeam.buttonNo' },
  'fr pl': { 'popup.settings': 'Language' },
  'gr pt ro': { 'scene.lobby.match': 'EUROPEAN_LEAGUE' },
  cz: { 'scene.lobby.match': 'buttonPlayOtherSegment' },
  de: { 'scene.lobby.match': 'buttonTutorial', popup: 'seasonEnd.leagueTitle settings.sounds' },
  es: {
    popup: 'matchInvalid.title matchSegmentClosedFailure.title joinTeamFailure.title',
    'popup.teamCreation.uniform': 'color1 color2',
  },
  fr: {
    'scene.lobby': 'segment.goal leaderboard.leagueDivision leaderboard.timer*',
    'scene.lobby.globalLeaderboard': 'tab* headerLevel',
    'scene.lobby.trophy': '* !season',
    'popup.teamCreation': 'info.description',
  },
  gr: { 'scene.game.roll': 'autoSpinOn', 'scene.lobby.match': 'leagueDay' },
  hu: { 'scene.lobby.team.edit': 'kickMessage' },
  nl: {
    'scene.game.roll': 'multiplierUpper',
    'scene.lobby': 'chat.title news.claimButton match.buttonClaimRewards trophy.claimRewardButton',
    tutorial: 'myTeamName',
  },
  pl: { popup: 'settings.userId present.button minigameGateShot.goal minigameGateShot.button' },
  ro: { 'popup.settings': 'toggle.off' },
};

/** The game's name, units and words that several languages spell as English does. */
export const SPELLED_ALIKE = 'KICKVALE MAX XP m d h s sec. cs. CS FINAL APRIL AUGUST SEPTEMBER NOVEMBER DECEMBER'.split(
  ' ',
);

/** Those of `allKeys` whose text in this language is the English one on purpose. */
export function keysLeftInEnglish(code: string, allKeys: string[]): Set<string> {
  // One language usually falls under several entries. For "es" these include "all", "all but de
  // fr" and "es it", but not "all but es". The same group may turn up in more than one of them, so
  // the groups are kept as a flat list of pairs and not merged into one object, where a later
  // group would replace an earlier one.
  const groups = Object.entries(LEFT_IN_ENGLISH)
    .filter(([languages]) => covers(languages, code))
    .flatMap(([, keys]) => Object.entries(keys));
  // The set drops keys that were selected twice. Exclusions work only inside their own string: for
  // "pl", the entry "de pl" takes `headerWins` out of the leaderboard group, but "all but de fr"
  // selects it, so it is in the result. To free a key for translation, every entry that selects it
  // for that language has to change.
  return new Set(groups.flatMap(([group, patterns]) => select(allKeys, group, patterns)));
}

/**
 * English itself is named nowhere, so "en" is covered by "all" and by each "all but" entry. That
 * does no harm, as its texts are compared with themselves.
 */
function covers(languages: Languages, code: string): boolean {
  // Compares whole words, so the order of the codes does not matter, and "all" and "but" are
  // merely two words that equal no code.
  const named = languages.split(' ').includes(code);
  // After "all", the codes are the exceptions, and being named means not being covered: "all but
  // gr tr" is false for "tr" and true for "de". A plain "all" names nobody and so covers everyone.
  return languages.startsWith('all') ? !named : named;
}

/**
 * Works through the patterns from left to right, each adding to the selection or taking from it.
 * With "* !buttonPlay !nextButton" the star first selects the whole group, then two keys leave it
 * again. An exclusion has to follow the pattern that it limits: placed first, it would find
 * nothing to take out, and the star would bring its key back.
 */
function select(allKeys: string[], group: string, patterns: string): string[] {
  let selected: string[] = [];
  // Any white space separates, so a long string may run over several lines. A comma does not: in
  // "NATIONAL_CHAMP," it belongs to the key.
  for (const pattern of patterns.split(/\s+/)) {
    // Group and pattern are simply joined by a dot, so a key can be split between them at any of
    // its dots: `settings.userId` under "popup" and `userId` under "popup.settings" mean the same.
    const path = `${group}.${pattern.replace('!', '')}`;
    // The dots are escaped before the star is replaced, or the dot of the new ".*" would be
    // escaped as well. Only the first star of a pattern is replaced, so a pattern can have one. It
    // also stands for further dots and for no text at all: "tab*" matches a key that ends in
    // "tab". The anchors keep "title" from matching `titleSegment`.
    const matcher = new RegExp(`^${path.replaceAll('.', '\\.').replace('*', '.*')}$`);
    const matches = allKeys.filter((key) => matcher.test(key));
    // A key that was renamed or removed would otherwise leave a dead pattern behind. Exclusions
    // are checked too. The error appears only when an entry covers the language that is asked for.
    if (matches.length === 0) throw new Error(`No key matches ${path}`);
    // Keys may be in the selection twice here, which the filter can cope with: it removes each
    // copy of a match.
    selected = pattern.startsWith('!') ? selected.filter((key) => !matches.includes(key)) : [...selected, ...matches];
  }
  return selected;
}
