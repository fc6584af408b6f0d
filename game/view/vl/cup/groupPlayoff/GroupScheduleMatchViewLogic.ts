/*
 * Fills one schedule line with its teams, score or start time, timer and play button. `setData`
 * keeps the match and derives the whole line from it, while `timerTick` later renews just the
 * timer and the live icon from the kept match. The tap handlers read that same match when the tap
 * comes, so a line given new data reports the new match.
 */
import { getOpposite } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import type { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { StringUtils } from '#game/utils/StringUtils';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { EventTimerViewLogic } from '#game/view/vl/lobby/match/matchList/EventTimerViewLogic';
import { IScheduleMatchViewLogic } from '#game/view/vl/schedule/IScheduleMatchViewLogic';
import { LobbyScheduleTeamHeaderViewLogic } from '#game/view/vl/schedule/LobbyScheduleTeamHeaderViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';

/**
 * Index 0 is left and 1 is right. `setData` pairs these with `[teamL, teamR]`, so the order must
 * stay the same in both.
 */
const SIDES = ['TeamL', 'TeamR'];

/** A match of a group or a play-off. One without an id is a pairing only: still to come, or won without a game. */
export class GroupScheduleMatchViewLogic extends ViewLogic implements IScheduleMatchViewLogic {
  readonly teams = SIDES.map((side) => new LobbyScheduleTeamHeaderViewLogic(this.viewData.require(side)));
  readonly infoButtons = SIDES.map((side) => new TeamInfoButtonViewLogic(this.viewData.require(`${side}/ClickTarget`)));

  private readonly timer = new EventTimerViewLogic(this.viewData.require('Timer'));
  private match: LobbyMatchVO | undefined;

  setData(match: LobbyMatchVO): void {
    // Stored before anything else, because `isFinished`, `isMy` and `timerTick` below read the
    // field and not the argument.
    this.match = match;
    const { id, teamL, teamR, result, timeStart } = match;
    const node = this.viewData;
    // A result without an id means a win without a game; with neither, the pairing is still to
    // come. The loose `!=` treats null and undefined alike.
    const isTechnicalWin = !id && result != null;
    for (const [side, team] of [teamL, teamR].entries()) {
      this.teams[side].setData(team);
      this.infoButtons[side].setData(team?.id);
      // The result is kept from the left team's side, so the right team gets its opposite: a win
      // on the left shows as a loss on the right.
      this.teams[side].setTeamResult(this.isFinished(), side === 0 ? result : getOpposite(result));
      // After a technical win the missing team gets no name at all, whereas in a pairing still to
      // come the header keeps what its own `setData` put there.
      if (isTechnicalWin && !team) this.teams[side].clearNameLabel();
    }
    // Playing takes a match with an id, both teams known, one of them the user's, and no finish
    // yet.
    node.require('Layout/Button').active = !!(id && teamL && teamR) && this.isMy() && !this.isFinished();
    node.require('Layout/ScoreGroup').active = !!id;
    setLabel(node, 'Layout/ScoreGroup/ScoreLeft', match.goalsL ?? 0);
    setLabel(node, 'Layout/ScoreGroup/ScoreRight', match.goalsR ?? 0);
    node.require('TechnicalWinLabel').active = isTechnicalWin;
    // Shown for a pairing still to come whose start lies ahead. It goes by the clock at the time
    // of this call, and a start equal to the present moment already counts as past.
    node.require('StartTimeContent').active = !id && !isTechnicalWin && timeStart > TimeUtils.currentTime();
    const start = new Date(timeStart);
    setLabel(node, 'StartTimeContent/Date', StringUtils.createDateString(start.getDate(), start.getMonth()));
    setLabel(node, 'StartTimeContent/Time', TimeParser.parseToLocaleHours(timeStart, true));
    // Sets the timer and live icon at once instead of leaving the previous match's state until the
    // next tick.
    this.timerTick();
  }

  timerTick(): void {
    if (!this.match) return;
    // Without an end the start stands in for it, giving the timer a span of zero length.
    const { timeStart, timeEnd = timeStart } = this.match;
    const phase = this.timer.update({ startTs: timeStart, finishTs: timeEnd });
    this.viewData.require('LiveIcon').active = phase === 'EndsIn';
  }

  isFinished(): boolean {
    return this.match?.finished ?? false;
  }

  isMy(): boolean {
    return !!(this.match?.teamL?.isMyTeam || this.match?.teamR?.isMyTeam);
  }

  getType(): CupMatchFinalType | undefined {
    return this.match?.cupType;
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('Layout/Button', IScheduleMatchViewLogic.PLAY_CLICKED, () => this.match?.id ?? '');
    this.dispatchOnTap(
      'InfoButton',
      IScheduleMatchViewLogic.INFO_CLICKED,
      () => this.match?.matchType ?? MatchType.CUP,
    );
  }
}
