/*
 * Shows the score, the state and the remaining time of a quick match, with one team's ranking at a
 * time. Data and the choice of a tab arrive separately and in either order; the list is filled as
 * soon as both are there. After that, new data refills the open tab and a change of tab refills
 * the list from the stored data.
 */
import type { Node } from '#engine/core/Node';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import type { QuickMatchRankingWindowVO } from '#game/model/quickMatch/vo/QuickMatchRankingWindowVO';
import { minutesText } from '#game/utils/durationTexts';
import { TimeUtils } from '#game/utils/TimeUtils';
import { setLabel } from '#game/view/vl/label/setLabel';
import { UITabButtonViewLogic } from '#game/view/vl/navigation/UITabButtonViewLogic';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';
import { QuickMatchRankingLeaderboardViewLogic } from './QuickMatchRankingLeaderboardViewLogic';

const STATE_NODES = {
  [ContestResultType.WIN]: 'Winning',
  [ContestResultType.DRAW]: 'Draw',
  [ContestResultType.LOSS]: 'Loosing',
};

/** The score of the running quick match, and a ranking of each team's players. */
export class QuickMatchRankingWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  private readonly scoreboard = this.viewData.require('Content/Scoreboard');
  private readonly list = new QuickMatchRankingLeaderboardViewLogic(this.viewData.require('Content/ScrollView'));
  private readonly tabs = [
    new UITabButtonViewLogic(this.viewData.require('Content/MyTeamTab'), true),
    new UITabButtonViewLogic(this.viewData.require('Content/EnemyTeamTab'), false),
  ];
  private data: QuickMatchRankingWindowVO | undefined;
  /**
   * Undefined until a tab is first opened, so that first call passes the equality check in
   * `openTab` for either team.
   */
  private showsMyTeam: boolean | undefined;

  constructor(node: Node) {
    super(node);
    for (const tab of this.tabs) tab.onSelected((isMyTeam) => this.openTab(isMyTeam), this);
    this.dispatchOnFirstTap(
      ['Content/CloseButton', 'Content/CloseBigButton'],
      QuickMatchRankingWindowViewLogic.CLOSE_CLICKED,
    );
  }

  setData(data: QuickMatchRankingWindowVO): void {
    this.data = data;
    // The children are matched by node name, so the names in `STATE_NODES` must equal those in the
    // prefab. For a loss, "Loosing" is switched on and its siblings off.
    for (const state of this.scoreboard.require('MatchState').children)
      state.active = state.name === STATE_NODES[data.matchStatus];
    setLabel(this.scoreboard, 'ScoreLabel', `${data.myTeamScore}:${data.enemyTeamScore}`);
    this.fillList();
  }

  openTab(isMyTeam: boolean): void {
    if (isMyTeam === this.showsMyTeam) return;
    this.showsMyTeam = isMyTeam;
    // Both tabs get the same value, since each was built with the flag of its own team.
    for (const tab of this.tabs) tab.setState(isMyTeam);
    this.fillList();
  }

  /**
   * Writes the time left at the moment of the call, so it has to be called repeatedly. Before the
   * first data it does nothing.
   */
  updateTimer(): void {
    if (this.data)
      setLabel(this.scoreboard, 'Timer/TimerValue', minutesText(TimeUtils.timeUntil(this.data.matchEndTs)));
  }

  private fillList(): void {
    if (this.data && this.showsMyTeam !== undefined)
      this.list.setLines(this.showsMyTeam ? this.data.myTeamList : this.data.enemyList);
  }
}
