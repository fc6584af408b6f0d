/*
 * Connects the entries of a competition carousel to click events and to the lock state of their
 * features. The constructor registers four lockable competitions, each with an info button, and
 * two entries that react to plain taps. setData then spreads one LobbyMatchListVO over the flags,
 * the season timer and the registered competitions. The season time and the golden boot's badge
 * also have methods of their own, so they can change without new list data.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { MatchType } from '#game/constants/contest/MatchType';
import { FeatureLockMode } from '#game/constants/feature/FeatureLockMode';
import { FeatureType } from '#game/constants/feature/FeatureType';
import type { LobbyMatchListVO } from '#game/model/lobby/vo/LobbyMatchListVO';
import { daysText } from '#game/utils/durationTexts';
import { eventName, type SignalName } from '#game/utils/Event';
import { LoopCarouselComponent } from '#game/view/component/LoopCarouselComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { FeatureLockedTitledViewLogic } from '#game/view/vl/feature/FeatureLockedTitledViewLogic';
import { FeatureLockedViewLogic } from '#game/view/vl/feature/FeatureLockedViewLogic';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { NotificationIconViewLogic } from '#game/view/vl/navigation/NotificationIconViewLogic';

/** The carousel of competitions over the match list. */
export class LobbyMatchListHeaderViewLogic extends ViewLogic {
  static readonly LEADERBOARD_LEAGUE_CLICKED = 'matchLeaderboardLeagueClicked';
  static readonly TOURNAMENT_CLICKED = 'tournamentClicked';
  static readonly WORLD_CUP_CLICKED = 'worldCupClicked';
  static readonly WINNERS_CUP_CLICKED = 'winnersCupClicked';
  static readonly LEADERBOARD_GLOBAL_CLICKED = 'matchLeaderboardGlobalClicked';
  static readonly GOLDEN_BOOT_CLICKED = 'matchGoldenBootClicked';
  static readonly MATCH_INFO_CLICKED = eventName<MatchType>('matchInfoClicked');

  readonly loopCarousel = this.viewData.requireComponent(LoopCarouselComponent, 'ScrollView');
  /**
   * Must stay above the fields that look up their nodes through it, because field initialisers run
   * from top to bottom.
   */
  private readonly entries = this.viewData.require('ScrollView/Mask/Content');
  readonly goldenBoot = this.entries.require('GoldenBoot');
  private readonly goldenBootBadge = new NotificationIconViewLogic(this.goldenBoot.require('Notification'));
  private readonly competitions: FeatureLockedViewLogic[] = [];
  /**
   * One view holds both national flags, so a single loadFlag call with the country name serves the
   * championship and the cup.
   */
  private readonly flags = new CountryFlagViewLogic(
    this.entries.require('NationalChamp/Flag'),
    this.entries.require('NationalCup/Flag'),
  );

  constructor(node: Node) {
    super(node);
    const Header = LobbyMatchListHeaderViewLogic;
    this.addCompetition('League', FeatureType.EUROPEAN_LEAGUE, MatchType.LEAGUE, Header.LEADERBOARD_LEAGUE_CLICKED);
    this.addCompetition('Tournament', FeatureType.CUP, MatchType.CUP, Header.TOURNAMENT_CLICKED);
    this.addCompetition('WorldCup', FeatureType.WORLD_CUP, MatchType.WORLD_CUP, Header.WORLD_CUP_CLICKED);
    this.addCompetition('WinnersCup', FeatureType.WINNERS_CUP, MatchType.WINNERS_CUP, Header.WINNERS_CUP_CLICKED);
    // These two entries are not put in the competitions array, so the feature data passed to
    // setData does not reach them.
    this.dispatchOnTap(this.entries.require('LeaderboardGlobal'), Header.LEADERBOARD_GLOBAL_CLICKED);
    this.dispatchOnTap(this.goldenBoot, Header.GOLDEN_BOOT_CLICKED);
  }

  setData({ countryName, title, features }: LobbyMatchListVO): void {
    this.flags.loadFlag(countryName);
    this.updateSeasonTime(title.time);
    for (const competition of this.competitions) competition.setFeatureData(features);
  }

  /**
   * Writes the remaining season time on the league entry alone; setData comes through here as
   * well, so both ways give the same text.
   */
  updateSeasonTime(remaining: number): void {
    const label = this.entries.requireComponent(Label, 'League/TimerLabel');
    label.string = daysText(remaining);
  }

  setGoldenBootNotificationCount(count: number): void {
    this.goldenBootBadge.setNotificationCount(count);
  }

  /**
   * Expects a child with this name that has an InfoButton inside, since both are looked up with
   * require. The entry's own click is raised under the name given, while all info buttons share
   * one event and differ by the match type it carries.
   */
  private addCompetition(name: string, feature: FeatureType, type: MatchType, clicked: SignalName): void {
    const node = this.entries.require(name);
    const entry = new FeatureLockedTitledViewLogic(node, feature, FeatureLockMode.LOCK, '\n');
    this.forward(entry, FeatureLockedViewLogic.CLICKED, clicked);
    this.dispatchOnTap(node.require('InfoButton'), LobbyMatchListHeaderViewLogic.MATCH_INFO_CLICKED, () => type);
    // Being in this array is what gets the entry its feature data on each setData.
    this.competitions.push(entry);
  }
}
