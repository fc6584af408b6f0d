/*
 * Fills the title of a room's table if its match type is the one on show, and hides it otherwise.
 * The same class serves differently built title nodes, so the league and flag parts are looked up
 * as optional. The remaining time comes first with the title data and is later refreshed through
 * updateTime, both by way of showTime.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import type { MatchType } from '#game/constants/contest/MatchType';
import type { LeaderboardRoomTitleVO } from '#game/model/leaderboard/vo/LeaderboardRoomTitleVO';
import { daysText } from '#game/utils/durationTexts';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { LeagueIconLoader } from '#game/view/vl/team/LeagueIconLoader';

/** The head of the table of one kind of room. A league has its division, a national championship its flag. */
export class LeaderboardRoomTitleViewLogic extends ViewLogic {
  /**
   * Undefined where the title has no such node; setData then skips the text.
   */
  private readonly leagueLabel = this.viewData.find('LeagueLayout/LeagueLabel')?.getComponent(Label);
  private readonly leagueIcon = new LeagueIconLoader(this.viewData.find('LeagueLayout/LeagueIcon'));
  private readonly flag = new CountryFlagViewLogic(this.viewData.find('CardBack/Flag'));

  constructor(
    node: Node,
    private readonly matchType: MatchType,
  ) {
    super(node);
  }

  setData(title: LeaderboardRoomTitleVO, type: MatchType): void {
    const node = this.viewData;
    node.active = type === this.matchType;
    // A hidden title keeps its old texts, as a later setData with its type fills them all again.
    if (!node.active) return;
    this.showTime(title.time);
    setLabel(node, 'SeasonLabel', I18n.get('scene.lobby.match.seasonTitle', { value: title.seasonNumber ?? '' }));
    setLabel(node, 'TitleLabel', title.singleLineTitle);
    setLabel(node, 'CardBack/Label', title.multipleLinesTitle);
    if (this.leagueLabel) this.leagueLabel.string = leagueName(title.league);
    this.leagueIcon.loadLeague(title.league);
    this.flag.loadFlag(title.region);
  }

  updateTime(remaining: number): void {
    // Also false while a parent is hidden, in which case the timer text stays as it was.
    if (this.viewData.activeInHierarchy) this.showTime(remaining);
  }

  private showTime(remaining: number): void {
    const value = daysText(remaining);
    setLabel(this.viewData, 'SeasonTimer', I18n.get('scene.lobby.match.seasonTimer', { value }));
  }
}

/**
 * Zero is a league of its own and must be tested before the truthiness check, which would treat it
 * like undefined. So 0 gives the super league's title, 3 the numbered title with 3, and undefined
 * an empty text.
 */
function leagueName(league: number | undefined): string {
  if (league === 0) return I18n.get('scene.lobby.match.superLeagueTitle');
  return league ? I18n.get('scene.lobby.match.leagueTitle', { value: league }) : '';
}
