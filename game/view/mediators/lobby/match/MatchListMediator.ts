/*
 * Connects the list of matches, its header and its penalty card with the lobby. Clicks on the
 * cards ask to play, to claim or to see information, and the header's buttons open other pages of
 * the match screen. Data flows back from several groups of notifications, because the list also
 * shows the season time, the golden boot count, the online state of teams and figures of the
 * penalty room. Where a click opens a page, the tutorial's hand is taken away as well.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { LobbyMatchListCardsViewLogic as Cards } from '#game/view/vl/lobby/match/matchList/LobbyMatchListCardsViewLogic';
import { LobbyMatchListHeaderViewLogic as Header } from '#game/view/vl/lobby/match/matchList/LobbyMatchListHeaderViewLogic';
import { LobbyMatchMatchListViewLogic as List } from '#game/view/vl/lobby/match/matchList/LobbyMatchMatchListViewLogic';
import { LobbyPenaltyGameButtonViewLogic as PenaltyCard } from '#game/view/vl/penalty/room/LobbyPenaltyGameButtonViewLogic';
import { MatchScreenPageMediator } from './MatchScreenPageMediator';

const { GoldenBoot, GroupPlayoffScreen, LeaderboardGlobal, LeaderboardRoom, MatchScreen } = LobbySceneNotifications;
const { STOP_POINTING_AT_THING } = TutorialNotifications;

export class MatchListMediator extends MatchScreenPageMediator<List> {
  override onRegister(): void {
    // The cards raise their events on this object and not on the list, so each of their relays has
    // to name it as the source.
    const { cards } = this.viewLogic;
    this.relay(Cards.MATCH_PLAY_CLICKED, MatchScreen.PLAY_MATCH_CLICKED, cards);
    this.relay(Cards.MATCH_REWARD_CLAIM_CLICKED, MatchScreen.REWARD_CLAIM_CLICKED, cards);
    this.relay(Cards.MATCH_INFO_CLICKED, MatchScreen.MATCH_INFO_CLICKED, cards);
    this.relay(Cards.TEAM_INFO_CLICKED, MatchScreen.TEAM_INFO_CLICKED, cards);
    this.relay(Cards.QUICK_MATCH_INFO_CLICKED, MatchScreen.QUICK_MATCH_INFO_CLICKED, cards);
    this.relay(List.ADD_FRIENDS_CLICKED, MatchScreen.ADD_FRIENDS_CLICKED);
    // The same event has two routes: one asks to add friends, the other ends the tutorial's
    // pointing. Both are needed, as neither implies the other.
    this.relay(List.ADD_FRIENDS_CLICKED, STOP_POINTING_AT_THING);
    this.relay(List.TUTORIAL_CANCELED, STOP_POINTING_AT_THING);
    this.relay(List.MATCH_LIST_SCROLL_COMPLETED, ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME);
    this.relayHeader(this.viewLogic.header);
    // The penalty card's events are heard on cards and not on penaltyRoom, which can be absent, as
    // the optional calls in interests() show. The listeners can therefore be set up before there
    // is such a card.
    this.relay(PenaltyCard.PLAY_CLICKED, MatchScreen.PENALTY_PLAY_CLICKED, cards);
    this.relay(PenaltyCard.CLAIM_CLICKED, MatchScreen.PENALTY_CLAIM_REWARD_CLICKED, cards);
    this.relay(PenaltyCard.INFO_CLICKED, MatchScreen.PENALTY_INFO_CLICKED, cards);
    this.relay(PenaltyCard.MULTIPLIER_CLICKED, MatchScreen.PENALTY_MULTIPLIER_CLICKED, cards);
    this.relay(PenaltyCard.LEADERBOARD_CLICKED, MatchScreen.PENALTY_LEADERBOARD_CLICKED, cards);
  }

  protected override interests(): Interest[] {
    // The handlers keep the list and look up its cards and penaltyRoom when a notification
    // arrives, so a penalty card that appears later is reached too. While there is none, a
    // multiplier, rank or online count is dropped, and nothing here keeps it for later.
    const list = this.viewLogic;
    return [
      on(MatchScreen.SET_DATA, (data) => list.setData(data)),
      on(MatchScreen.REMOVE_CONTEST_FROM_LIST, (id) => list.removeContestFromList(id)),
      on(MatchScreen.SCROLL_MATCH_LIST, (scroll) => list.scrollListTo(scroll)),
      on(GoldenBoot.SET_NOTIFICATION_ICON_COUNT, (count) => list.header.setGoldenBootNotificationCount(count)),
      on(SeasonNotifications.TIMER_UPDATED, (remaining) => list.header.updateSeasonTime(remaining)),
      on(ContestNotifications.SEGMENT_TIMER_TICK, () => list.cards.timerTick()),
      on(TeamSocketNotifications.UPDATE_TEAM_ONLINE, (update) => list.cards.updateTeamOnline(update)),
      on(MatchScreen.PENALTY_SET_MULTIPLIER, (multiplier) => list.cards.penaltyRoom?.selectMultiplier(multiplier)),
      on(MatchScreen.SET_PENALTY_RANK, (rank) => list.cards.penaltyRoom?.updateRanking(rank)),
      on(LobbySceneNotifications.PenaltyRoomScreen.SET_ONLINE_DATA, (count) =>
        list.cards.penaltyRoom?.updateOnline(count),
      ),
    ];
  }

  /** Each entry opens its page, and then takes the tutorial's hand away. */
  private relayHeader(header: Header): void {
    // Calling openCup(type) sends nothing yet; it returns the listener that will. The three cup
    // buttons thus share one notification and differ in the match type alone.
    const openCup = (type: MatchType) => () => this.sendNotification(GroupPlayoffScreen.OPEN_CLICKED, type);
    // The keys are the event names, so they have to differ from each other: with two equal keys
    // the later entry would replace the earlier one, and one button would open the wrong page.
    const openers = {
      [Header.LEADERBOARD_LEAGUE_CLICKED]: () => this.sendNotification(LeaderboardRoom.OPEN_CLICKED, MatchType.LEAGUE),
      [Header.LEADERBOARD_GLOBAL_CLICKED]: () => this.sendNotification(LeaderboardGlobal.OPEN_CLICKED),
      [Header.GOLDEN_BOOT_CLICKED]: () => this.sendNotification(GoldenBoot.OPEN_CLICKED),
      [Header.TOURNAMENT_CLICKED]: openCup(MatchType.CUP),
      [Header.WINNERS_CUP_CLICKED]: openCup(MatchType.WINNERS_CUP),
      [Header.WORLD_CUP_CLICKED]: openCup(MatchType.WORLD_CUP),
    };
    // Each event gets its opener first and the relay second, which gives the order described above
    // as long as listeners run in the order they were added. A click on the winners' cup, for
    // example, sends OPEN_CLICKED with WINNERS_CUP and then STOP_POINTING_AT_THING.
    for (const [event, open] of Object.entries(openers)) {
      header.addEventListener(event, open, this);
      this.relay(event, STOP_POINTING_AT_THING, header);
    }
    // Kept out of the table because this click leaves the tutorial's hand alone.
    this.relay(Header.MATCH_INFO_CLICKED, MatchScreen.MATCH_INFO_CLICKED, header);
  }
}
