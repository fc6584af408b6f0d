/*
 * Fills the header of a match from one `setData` call, which passes the teams to their two sides
 * and compares the current time with the match's times. Before the start it shows the timer, and
 * from the start on the score. Because the time is read only in that call, the header changes from
 * timer to score at the next `setData`.
 */
import type { Node } from '#engine/core/Node';
import { MatchType } from '#game/constants/contest/MatchType';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import { showIfPresent } from '#game/view/vl/core/optionalParts';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';
import { LobbyMatchSegmentListHeaderTeamViewLogic } from './LobbyMatchSegmentListHeaderTeamViewLogic';

/**
 * The index is shared by `infoButtons`, `teams` and the pair in `setData`, so left has to stay
 * first in all three.
 */
const SIDES = ['TeamL', 'TeamR'];

/** The strip over a match's details: both teams, and the score or the time of the kick-off. It does not tick. */
export class LobbyMatchSegmentListHeaderViewLogic extends ViewLogic {
  /** Left, then right; none where the layout has no "ClickTarget". */
  readonly infoButtons = SIDES.map((side) => {
    const target = this.viewData.find(`${side}/ClickTarget`);
    return target && new TeamInfoButtonViewLogic(target);
  });

  private readonly teams = SIDES.map(
    (side) => new LobbyMatchSegmentListHeaderTeamViewLogic(this.viewData.require(side)),
  );

  setData(match: LobbyMatchVO): void {
    // A match without an end counts as ending at its start, so it is never marked live: with a
    // start of 1000, no moment is both at least 1000 and below 1000.
    const { teamL, teamR, timeStart, timeEnd = timeStart } = match;
    [teamL, teamR].forEach((team, side) => {
      this.teams[side].setData(team);
      this.infoButtons[side]?.setData(team?.id);
    });

    const now = TimeUtils.currentTime();
    const hasBegun = timeStart <= now;
    // `find` is used because the timer is optional in the layout, while the score group is
    // required.
    const timer = this.viewData.find('Timer');
    if (timer) timer.active = !hasBegun;
    if (timer?.active) this.showKickOff(timer, timeStart, now);
    this.viewData.require('ScoreGroup').active = hasBegun;
    showIfPresent(this.viewData, 'ScoreGroup/Live', hasBegun && now < timeEnd);

    this.write('ScoreGroup/ScoreLabelLeft', match.goalsL);
    this.write('ScoreGroup/ScoreLabelRight', match.goalsR);
    this.write('StatsLine/Left/StarsLabel', teamL?.teamStars);
    this.write('StatsLine/Right/StarsLabel', teamR?.teamStars);
    this.write('StatsLine/LeagueLabel', competitionText(match));
  }

  private showKickOff(timer: Node, start: number, now: number): void {
    this.write('Timer/TimeLabel', TimeParser.parseToLocaleHours(start, true));
    const hint = timer.find('DaysLayout');
    if (!hint) return;
    const text = TimeParser.getDaysLabelText(TimeParser.distanceInDays(now, start));
    // An empty text from the parser means there is nothing to say about days, so the whole hint
    // goes and not only its label.
    hint.active = text !== '';
    this.write('Timer/DaysLayout/DaysLabel', text);
  }

  /**
   * The default turns a missing value, such as the stars of an absent team, into 0.
   */
  private write(path: string, value: string | number = 0): void {
    setLabel(this.viewData, path, value);
  }
}

/** The season's day names the league, so that a match of another competition goes by its title. */
function competitionText({ matchType, title, seasonDay = 1, seasonDuration = 1 }: LobbyMatchVO): string {
  // A league match shows its day even if it has a title, and another match without a title falls
  // through to the same line. Missing season numbers give day 1 of 1.
  if (matchType !== MatchType.LEAGUE && title) return title;
  return I18n.get('scene.lobby.match.leagueDay', { current: seasonDay, max: seasonDuration });
}
