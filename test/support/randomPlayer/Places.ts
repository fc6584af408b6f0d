/*
 * Keeps a list of the places a game can show and marks those that a player has reached. Pages and
 * tabs are marked as their notifications pass the facade; views, and the tabs that send none, are
 * found by looking at what is on show. So `lookAround` has to be called often, or a view that
 * opens and closes between two calls is missed. A mark is never taken back.
 */
import { facade } from '#engine/framework/Facade';
import { GroupPlayOffTabType } from '#game/constants/cup/GroupPlayOffTabType';
import { GoldenBootTabType } from '#game/constants/goldenBoot/GoldenBootTabType';
import { LeaderboardRoomTabType } from '#game/constants/leaderboard/LeaderboardRoomTabType';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { LobbySceneNotifications as Lobby } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { PlayerScreenType } from '#game/constants/lobby/PlayerScreenType';
import { PlayerTabType } from '#game/constants/lobby/PlayerTabType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { StoreTabType } from '#game/constants/store/StoreTabType';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { shown } from '../road';

/** Each kind of page or tab, with the notification that turns to one. */
const PAGES: [kind: string, notification: string, pages: Record<number, string>][] = [
  ['loading', LoadingSceneNotifications.SET_ACTIVE_SCREEN, LoadingSceneScreenType],
  ['match', Lobby.MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType],
  ['player', Lobby.PlayerScreen.SET_ACTIVE_SCREEN, PlayerScreenType],
  ['player tab', Lobby.PlayerScreen.SET_ACTIVE_TAB, PlayerTabType],
  ['league', Lobby.LeaderboardRoom.SET_ACTIVE_TAB, LeaderboardRoomTabType],
  ['golden boot', Lobby.GoldenBoot.SET_ACTIVE_TAB_STATE, GoldenBootTabType],
  ['groups', Lobby.GroupPlayoffScreen.SET_ACTIVE_TAB, GroupPlayOffTabType],
  ['store', StoreNotifications.SET_ACTIVE_TAB, StoreTabType],
];
/** Tabs that their view turns to by itself, and a node that shows with each. The store opens with its first. */
const UNANNOUNCED = { 'league: SCHEDULE': 'LeaderboardScreen/ScheduleTab', 'store: STAMINA': 'Tabs/TabEnergy' };
/**
 * Left out of the list at the start, so that they do not count as missed. Should one be visited
 * after all, it is added then.
 */
const UNUSED = [
  // No flow turns to these.
  'loading: PLAYER_CREATION',
  'loading: WELCOME_TO_DIVISION',
  // The carousel keeps the national cup's entry hidden.
  'match: TOURNAMENT',
];

/** Where a player has been: every view that has a mediator's name, and every page and tab. */
export class Places {
  /**
   * Keyed by place, with false for what is still to be reached, so the gaps can be told from the
   * record alone.
   */
  readonly visited: Record<string, boolean> = {};

  /**
   * Has to run before the game turns any page, since the spy hears only what is sent from then on.
   */
  constructor() {
    const pages = PAGES.flatMap(([kind, , pages]) => namesIn(pages).map((name) => `${kind}: ${name}`));
    for (const place of [...Object.keys(MediatorNames), ...pages, TUTORIAL_END]) {
      if (!UNUSED.includes(place)) this.visited[place] = false;
    }
    facade.spy(({ name, body }) => {
      // Most notifications match no row; the empty array then leaves `pages` undefined.
      const [kind, , pages] = PAGES.find(([, notification]) => notification === name) ?? [];
      // The body is the page's number, and the enumeration's reverse mapping turns it into the
      // name used in the key.
      if (pages && typeof body === 'number') this.visit(`${kind}: ${pages[body]}`);
    });
  }

  get count(): number {
    return Object.values(this.visited).filter(Boolean).length;
  }

  visit(place: string): void {
    this.visited[place] = true;
  }

  lookAround(): void {
    for (const [place, name] of Object.entries(MediatorNames)) if (isShown(name)) this.visit(place);
    // `||=` keeps an earlier visit when the tab is hidden again, and skips the search once it has
    // been seen.
    for (const [place, path] of Object.entries(UNANNOUNCED)) this.visited[place] ||= !!shown(path);
  }
}

export const TUTORIAL_END = 'the end of the tutorial';

/**
 * A numeric enumeration holds both directions at run time, names as well as numbers. Only the
 * strings are names.
 */
const namesIn = (enumeration: object) => Object.values(enumeration).filter((value) => typeof value === 'string');

function isShown(name: string): boolean {
  // For a mediator with a view, being registered is not enough: its node must be active along with
  // all its parents. Any other counts as soon as it is registered.
  const mediator = facade.retrieveMediator(name);
  return mediator instanceof ViewLogicMediator ? mediator.viewLogic.getNode().activeInHierarchy : !!mediator;
}
