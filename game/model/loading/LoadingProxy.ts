/*
 * Supplies the step lists for the preload, the time after login, the lobby and the return from the
 * background, and keeps the state that loading shares with the rest of the game. Most builders
 * only describe work: requests and asset loads happen when a scenario runs the steps. Some
 * choices, however, are made while a list is built, such as whether payments are available,
 * whether the matches are stale and whether there is a real team. A list should therefore be built
 * only once the data it depends on has arrived.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { MatchType } from '#game/constants/contest/MatchType';
import { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { SceneNames } from '#game/constants/scene/SceneNames';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { SendNetworkRequestModelAction } from '#game/model/actions/SendNetworkRequestModelAction';
import {
  call,
  hideLoadingOverlay,
  onlyIf,
  pause,
  request,
  type Steps,
  send,
  sendEvaluated,
  sequence,
  skippableRequest,
} from '#game/model/actions/steps';
import { CheckClientVersionModelAction } from '#game/model/application/CheckClientVersionModelAction';
import { LoadAssetAction } from '#game/model/assets/LoadAssetAction';
import { PreloadSceneAction } from '#game/model/assets/PreloadSceneAction';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { refreshContests } from '#game/model/contest/refreshContests';
import { GetRegionModelAction } from '#game/model/geolocation/GetRegionModelAction';
import { createRequest } from '#game/model/network/requests';
import { MakeSocketConnectionModelAction } from '#game/model/network/socket/MakeSocketConnectionModelAction';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import { PlatformIdentifier } from '#game/model/social/PlatformIdentifier';
import { InitPurchaseProxyModelAction } from '#game/model/store/InitPurchaseProxyModelAction';
import { LoadPersonalOfferAssetModelAction } from '#game/model/store/LoadPersonalOfferAssetModelAction';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { isSameId } from '#game/utils/isSameId';
import { POPUP_ASSETS, SCREEN_ASSETS, SOUNDS } from './commonAssets';
import { describeProgress } from './describeProgress';
import { LoadInventoryAssetsModelAction } from './LoadInventoryAssetsModelAction';
import type { LoadingScenarioProgressTrackVO } from './vo/LoadingScenarioProgressTrackVO';

/** For how long matches that no socket keeps up to date are still trusted, in milliseconds. */
const MATCHES_FRESH_FOR = 10_000;

/** A step each, since the bar counts steps. */
const loadAll = (paths: readonly string[]): ModelAction[] => paths.map((path) => new LoadAssetAction(path));

/** The state of the road to the lobby, and the lists of steps that its scenarios are made of. */
export class LoadingProxy extends ModelProxy {
  static readonly NAME = ProxyNames.LOADING;

  /** The player's data has just come with the login, so the lobby's load need not ask for it again. */
  coldStart = true;
  /** The device remembers a login platform. */
  loggedIn = false;
  loadingScenarioTrackProgressList: readonly LoadingScenarioProgressTrackVO[] = [];
  /** Held back until an account merge has ended. */
  loginDelayedNotification: { readonly name: string; readonly body?: unknown } | undefined;

  /**
   * Keyed by notification, with the percentage as the value. Several notifications may share a
   * threshold, but registering the same one again replaces its earlier threshold.
   */
  private readonly triggers = new Map<string, number>();

  constructor() {
    super(LoadingProxy.NAME);
  }

  /** The notification goes out once, when the bar first reaches that percentage. */
  registerLoadingTrigger(threshold: number, notification: string): void {
    this.triggers.set(notification, threshold);
  }

  removeLoadingTrigger(notification: string): void {
    this.triggers.delete(notification);
  }

  /**
   * With thresholds of 30 and 60, a percentage of 45 gives the first notification and 60 gives
   * both, in the order of registration. Nothing is removed here, so sending each one only once
   * depends on calling removeLoadingTrigger after it has been sent.
   */
  getLoadingTriggers(percentage: number): string[] {
    return [...this.triggers].filter(([, threshold]) => threshold <= percentage).map(([notification]) => notification);
  }

  /** Sends the notification that was held back, if there is one. */
  checkDelayedNotification(): void {
    const delayed = this.loginDelayedNotification;
    // Cleared before sending, so that a listener can hold back another notification without having
    // it wiped, and a nested call does not send this one twice.
    this.loginDelayedNotification = undefined;
    if (delayed) this.sendNotification(delayed.name, delayed.body);
  }

  /**
   * The popup root is registered only after its assets have loaded, and before the long list of
   * screen assets begins. Each description precedes the group of loads that it announces.
   */
  createCommonLoadingActions(): ModelAction[] {
    return [
      ...loadAll(POPUP_ASSETS),
      send(PopupsNotifications.REGISTER_POPUP_ROOT),
      ...loadAll(SCREEN_ASSETS),
      new GetRegionModelAction(),
      describeProgress('scene.loading.progressSceneAssets'),
      new PreloadSceneAction(SceneNames.LOBBY_SCENE),
      describeProgress('scene.loading.progressAudioAssets'),
      ...loadAll(SOUNDS),
    ];
  }

  /**
   * The game configuration and the version check come before any request for the player's own
   * data. The list serves the after-login scenario and also the lobby's load whenever that is not
   * a cold start.
   */
  createAfterLoginLoadingActions(): ModelAction[] {
    return [
      request(RequestType.GET_GAME_CONFIG),
      new CheckClientVersionModelAction(),
      request(RequestType.GET_PLAYER_INFO),
      request(RequestType.GET_LEAGUE_ROOM_INFO),
      request(RequestType.GET_SCORE),
      request(RequestType.GOLDEN_BOOT_SEASON),
      request(RequestType.GET_REFERRAL_KEY),
      ...this.createCommonPaymentAction(),
    ];
  }

  /** A player may linger over his nickname while the matches that came with the login are played and end. */
  createCatchUpActions(): ModelAction[] {
    // The limit itself still counts as fresh: an age of 10,000 ms asks for nothing, while 10,001
    // ms brings one request. During the tutorial the list stays empty whatever the age.
    const isStale = this.facade.retrieveProxy(ContestProxy).listAge > MATCHES_FRESH_FOR;
    const { isTutorialActive } = this.facade.retrieveProxy(TutorialProxy);
    return isStale && !isTutorialActive ? [request(RequestType.GET_LEAGUE_ROOM_INFO)] : [];
  }

  createCommonPaymentAction(): ModelAction[] {
    // An empty list adds nothing when spread, so without payments the loading bar does not count
    // these three steps either.
    if (!this.facade.retrieveProxy(PlatformIdentifier).arePaymentsAvailable()) return [];
    return [
      skippableRequest(RequestType.GET_STORE_CONFIG),
      new InitPurchaseProxyModelAction(),
      new LoadPersonalOfferAssetModelAction(true),
    ];
  }

  createLoadingLobbyActions(): ModelAction[] {
    const team = this.teams.getMyTeam();
    // The tutorial gives the player a team with a fixed id. It must not count here, or the
    // sockets, chat and news would be requested for a team that exists only in the tutorial.
    const hasRealTeam = team !== undefined && team.id !== TutorialProxy.MY_TEAM_ID;
    // The team check and the season request are wrapped in one sequence and so count as a single
    // step of the bar. The check leads the list, ahead of the inventory pictures, the leaderboard
    // and the team's data.
    return [
      sequence([this.createTeamCheck(), request(RequestType.SEASON_INFO)]),
      new LoadInventoryAssetsModelAction(),
      request(RequestType.GET_GLOBAL_LEADERBOARD),
      ...(hasRealTeam ? this.createLoadTeamDataActions() : []),
    ];
  }

  /**
   * The quick match is joined after the game socket's step and before the chat socket's. Wrapping
   * it in a call means that contests and matches are looked up when that step is reached, not
   * while the list is built.
   */
  createLoadTeamDataActions(): ModelAction[] {
    const { gameSocket, chatSocket } = this.facade.retrieveProxy(SocketProviderProxy);
    return [
      new MakeSocketConnectionModelAction(gameSocket),
      call(() => this.joinRunningQuickMatch()),
      new MakeSocketConnectionModelAction(chatSocket),
      this.createChatHistoryAction(),
      request(RequestType.GET_NEWS_MESSAGES),
      this.createApplicationsAction(),
    ];
  }

  createResumeFromBackgroundLoadingActionsWithBlock(): Steps {
    return [request(RequestType.GET_PLAYER_INFO), refreshContests(), request(RequestType.GET_SCORE)];
  }

  /**
   * Shares no request with the list for resuming under a block, so a full refresh needs both. Chat
   * history and applications use the same helpers as the first load of the team's data.
   */
  createResumeFromBackgroundLoadingActionsWithoutBlock(): ModelAction[] {
    return [
      this.createChatHistoryAction(),
      request(RequestType.GET_NEWS_MESSAGES),
      request(RequestType.SEASON_INFO),
      this.createApplicationsAction(),
    ];
  }

  /** Whoever has just been kicked would find no way to a new team in the lobby. The message's reload leads there. */
  private createTeamCheck(): ModelAction {
    // Having no team is normal during the tutorial, so only a player outside it counts as out. The
    // condition is passed as a function, since the team may change between building the list and
    // reaching this step.
    const isOut = () => !this.teams.getMyTeam() && !this.facade.retrieveProxy(TutorialProxy).isTutorialActive;
    const tell = sendEvaluated(MessagePopupNotifications.OPEN, () => this.teams.createReloadMessage());
    return onlyIf(isOut, [hideLoadingOverlay(), tell, pause()]);
  }

  private createChatHistoryAction(): ModelAction {
    // The room is worked out by a function instead of being fixed with the list, and is null for a
    // player without a team.
    return skippableRequest(RequestType.GET_CHAT_MESSAGES, () => ({ room: this.teams.getMyTeam()?.id ?? null }));
  }

  /**
   * For anyone but the captain the factory yields undefined, so no request for applications is
   * created. The captaincy is checked inside the factory, not when the step is built.
   */
  private createApplicationsAction(): ModelAction {
    return new SendNetworkRequestModelAction(() =>
      this.teams.isPlayerCaptain() ? createRequest(RequestType.CAPTAIN_GET_APPLICATIONS) : undefined,
    );
  }

  private joinRunningQuickMatch(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // Takes the first unfinished quick match among the contests; with none there is nothing to
    // join.
    const contest = contests.contests.find(
      ({ finished, matchType }) => !finished && matchType === MatchType.QUICK_MATCH,
    );
    if (!contest) return;
    const matches = this.facade.retrieveProxy(QuickMatchProxy).getMatches();
    // The contest knows only its match id and the player's team id, so the pair of teams comes
    // from the quick match with the same id. If that is absent, the error is logged and nothing is
    // thrown, which lets the loading go on.
    const match = matches.find(({ matchId }) => isSameId(matchId, contest.matchId));
    if (match) contests.joinQuickMatchRoom(contest.myTeamId, [match.teamL, match.teamR]);
    else console.error(`The contest ${contest.matchId} has no quick match`);
  }

  private get teams(): TeamProxy {
    return this.facade.retrieveProxy(TeamProxy);
  }
}
