/*
 * Shows two teams and either a timer or a score, depending on whether the match has finished.
 * setData stores the match and fills both sides, then updateView draws what changes with time.
 * timerTick repeats only that second step from the stored match, and subclasses extend the same
 * step.
 */
import type { Node } from '#engine/core/Node';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamHeaderViewLogic } from '#game/view/vl/team/TeamHeaderViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';
import { LobbyMatchTimerViewLogic } from './LobbyMatchTimerViewLogic';

/**
 * The order fixes the meaning of the indices: 0 is left and 1 is right in teams, infoButtons and
 * setData alike.
 */
const SIDES = ['TeamL', 'TeamR'];

/** Two teams with a clock between them, or the score once they have played. Base of cards and schedule lines. */
export class LobbyMatchPreviewViewLogic extends ViewLogic {
  /** Left, then right; as are the buttons. */
  readonly teams: readonly TeamHeaderViewLogic[];
  readonly infoButtons = SIDES.map((side) => new TeamInfoButtonViewLogic(this.viewData.require(`${side}/ClickTarget`)));

  protected match: LobbyMatchVO | undefined;
  private readonly timer: LobbyMatchTimerViewLogic | undefined;

  /**
   * A subclass can pass another header class, which is then used for both sides.
   */
  constructor(node: Node, TeamHeader = TeamHeaderViewLogic) {
    super(node);
    this.teams = SIDES.map((side) => new TeamHeader(node.require(side)));
    // The timer is optional: a node without one still shows teams and score.
    const timer = node.find('Timer');
    this.timer = timer && new LobbyMatchTimerViewLogic(timer, true);
  }

  setData(match: LobbyMatchVO): void {
    this.match = match;
    [match.teamL, match.teamR].forEach((team, side) => {
      this.teams[side].setData(team);
      this.infoButtons[side].setData(team?.id);
    });
    this.updateView(match);
  }

  /**
   * Does nothing until the first setData.
   */
  timerTick(): void {
    if (this.match) this.updateView(this.match);
  }

  protected updateView({ finished = false, timeStart, goalsL = 0, goalsR = 0 }: LobbyMatchVO): void {
    this.timer?.setData(finished, timeStart);
    this.viewData.require('ScoreGroup').active = finished;
    // Missing goals count as 0, so a finished match with only goalsL = 2 reads 2:0.
    if (finished) setLabel(this.viewData, 'ScoreGroup/Score/Label', `${goalsL}:${goalsR}`);
  }
}
