/*
 * Draws one scheduled match with its clock, score, background and two teams, and raises an event
 * when the player taps a match he can enter. `updateView` redraws all of it from the data, and the
 * small getters derive its state from the stored match. The result is told from the left team's
 * side throughout.
 */
import type { Node } from '#engine/core/Node';
import { ContestResultType, getOpposite } from '#game/constants/contest/ContestResultType';
import type { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { Event } from '#game/utils/Event';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ButtonAnimatedComponent } from '../../component/ButtonAnimatedComponent';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { setLabel } from '../label/setLabel';
import { LobbyMatchPreviewViewLogic } from '../lobby/match/matchList/LobbyMatchPreviewViewLogic';
import { LobbyMatchTimerViewLogic } from '../lobby/match/matchList/LobbyMatchTimerViewLogic';
import { IScheduleMatchViewLogic } from './IScheduleMatchViewLogic';
import { LobbyScheduleTeamHeaderViewLogic } from './LobbyScheduleTeamHeaderViewLogic';

const SCORE_SEPARATOR = ' : ';

enum Background {
  PLAIN,
  MINE,
  LEFT_WON,
  RIGHT_WON,
  DRAW,
}

/** A match of a schedule. An open one of the player's team is a button that leads into it. */
export class LobbySchedyleMatchViewLogic extends LobbyMatchPreviewViewLogic implements IScheduleMatchViewLogic {
  /**
   * Only narrows the type. A plain field declaration could overwrite with undefined what the base
   * constructor has stored.
   */
  declare readonly teams: readonly LobbyScheduleTeamHeaderViewLogic[];

  private readonly clock = new LobbyMatchTimerViewLogic(this.viewData.require('TimeGroup'), false);

  constructor(node: Node) {
    super(node, LobbyScheduleTeamHeaderViewLogic);
    this.onTap(node, this.askToPlay);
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

  protected override updateView({ id, timeStart, result, goalsL = 0, goalsR = 0 }: LobbyMatchVO): void {
    const node = this.viewData;
    const finished = this.isFinished();
    // A match counts as started from the very moment of its start time.
    const hasStarted = timeStart <= TimeUtils.currentTime();
    this.clock.setData(hasStarted, timeStart);
    node.require('ScoreGroup').active = hasStarted;
    // The icon lies inside the score group, so it is visible only for a match that has started and
    // not finished.
    node.require('ScoreGroup/LiveIcon').active = !finished;
    setLabel(node, 'ScoreGroup/ScoreLabel', `${goalsL}${SCORE_SEPARATOR}${goalsR}`);

    node.requireComponent(MultiSpriteComponent).selectedSprite = this.background;
    this.teams[0].setTeamResult(finished, result);
    // For a finished 2 : 1 with a WIN, the left team gets the winner's badge, the right one gets
    // LOSS and a grey name, and the background is `LEFT_WON`.
    this.teams[1].setTeamResult(finished, getOpposite(result));
    node.requireComponent(ButtonAnimatedComponent).interactable = this.isPlayable;
    // The label also needs an id, because without one a tap leads nowhere.
    node.require('TapToPlayLabel').active = this.isPlayable && !!id;
  }

  /**
   * Both teams must be known, so a match still waiting for an opponent cannot be entered.
   */
  private get isPlayable(): boolean {
    return !!this.match?.teamL && !!this.match.teamR && this.isMy() && !this.isFinished();
  }

  private get background(): Background {
    // Open matches are dealt with first, so the results below count for finished ones only. A
    // finished match without a result falls through to `DRAW`.
    if (!this.isFinished()) return this.isPlayable ? Background.MINE : Background.PLAIN;
    if (this.match?.result === ContestResultType.WIN) return Background.LEFT_WON;
    return this.match?.result === ContestResultType.LOSS ? Background.RIGHT_WON : Background.DRAW;
  }

  private askToPlay(): void {
    const id = this.match?.id;
    if (id && this.isPlayable) this.dispatchEvent(new Event(IScheduleMatchViewLogic.PLAY_CLICKED, id));
  }
}
