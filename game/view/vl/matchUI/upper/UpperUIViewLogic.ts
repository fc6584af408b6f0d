/*
 * Spreads the match data over headers, info buttons, scores and timers, and passes taps on to its
 * listeners. In each pair index 0 is the left side and 1 the right, and the data is handed out by
 * that index. setData comes before setScoreData, because it tells the scores whether this is a
 * quick match, which changes how they show a goal. It also records on which side the player's team
 * stands, and flying icons find their score by that.
 */
import type { Node } from '#engine/core/Node';
import type { Point, Rect } from '#engine/math/geometry';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { UpperUIScoreVO } from '#game/model/matchUI/vo/UpperUIScoreVO';
import type { UpperUIVO } from '#game/model/matchUI/vo/UpperUIVO';
import type { UpdateTeamOnlineVO } from '#game/model/team/vo/UpdateTeamOnlineVO';
import { Event, eventName } from '#game/utils/Event';
import { TeamHeaderViewLogic } from '#game/view/vl/team/TeamHeaderViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';
import type { TutorialHandTarget } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { TutorialAnnotationTargetProviderViewLogic } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { GoalInfoViewLogic } from './GoalInfoViewLogic';
import { showTeam } from './showTeam';
import { UpperUIGoalPointsStatsViewLogic } from './UpperUIGoalPointsStatsViewLogic';
import { UpperUIQuickMatchRankingViewLogic } from './UpperUIQuickMatchRankingViewLogic';
import { UpperUITeamScoreViewLogic } from './UpperUITeamScoreViewLogic';
import { UpperUITimerViewLogic } from './UpperUITimerViewLogic';

/** The scoreboard. Its pairs hold the left side of the screen first. */
export class UpperUIViewLogic extends TutorialAnnotationTargetProviderViewLogic {
  /** With whether it was the left score. */
  static readonly SCORE_CLICKED = eventName<boolean>('scoreClicked');

  /**
   * One for each layout of the scoreboard. All are given the same data, though setData leaves only
   * one of them visible.
   */
  readonly timers = ['Timer', 'PenaltyUI/Timer', 'QMRankTimer'].map(
    (path) => new UpperUITimerViewLogic(this.viewData.require(path)),
  );
  readonly goalPointsStats = new UpperUIGoalPointsStatsViewLogic(this.viewData.require('GoalPointsStats'));
  readonly quickMatchButton = new UpperUIQuickMatchRankingViewLogic(
    this.viewData.require('QMRankTimer/RankingsButton'),
  );

  private readonly headers = this.pair('Team').map((node) => new TeamHeaderViewLogic(node));
  private readonly infoButtons = this.pair('Team').map(
    (node) => new TeamInfoButtonViewLogic(node.require('ClickTarget')),
  );
  private readonly scores = this.pair('Score').map((node) => new UpperUITeamScoreViewLogic(node));
  private readonly goalInfo = new GoalInfoViewLogic(this.viewData.require('GoalInfo'));
  private isMyTeamLeft = true;
  private isQuickMatch = false;

  constructor(node: Node) {
    super(node);
    for (const button of this.infoButtons) this.forward(button, TeamInfoButtonViewLogic.INFO_CLICKED);
    this.pair('Score').forEach((score, side) => {
      // The mode is checked at the time of the tap, since the handlers are attached once, before
      // any match data is known.
      this.onTap(score, () => {
        if (!this.isQuickMatch) this.dispatchEvent(new Event(UpperUIViewLogic.SCORE_CLICKED, side === 0));
      });
    });
  }

  /**
   * The left score, the right score and the points panel, in this order; the panel's box is
   * included whether it is open or not.
   */
  get goalPointsStatsBoundingBoxes(): Rect[] {
    return [...this.scores, this.goalPointsStats].map(({ viewData }) => viewData.worldBox);
  }

  setData({ teamLeft, teamRight, timer, penalty, quickMatch }: UpperUIVO): void {
    [teamLeft, teamRight].forEach((team, side) => {
      this.headers[side].setData(team);
      this.infoButtons[side].setData(team.id);
      this.scores[side].isQuickMatch = quickMatch;
      // A team whose `isMyTeam` is undefined counts as the opponent's, so both sides can get the
      // opponent's glow.
      showTeam(this.pair('TeamGlow')[side], team.isMyTeam === true);
    });
    this.isMyTeamLeft = teamLeft.isMyTeam === true;
    this.isQuickMatch = quickMatch;
    // The three conditions exclude one another, and quick match goes before penalty: with both
    // set, only QMRankTimer shows.
    this.viewData.require('Timer').active = !penalty && !quickMatch;
    this.viewData.require('PenaltyUI').active = penalty && !quickMatch;
    this.viewData.require('QMRankTimer').active = quickMatch;
    for (const each of this.timers) each.setData(timer);
    // Needs the headers to have their new teams already, as the sum is read from them.
    this.countOnline();
  }

  /**
   * A side that is left out keeps the score it shows, and the card appears only when a goal is
   * included.
   */
  setScoreData({ left, right, updateAnimated, goal }: UpperUIScoreVO): void {
    if (left) this.scores[0].setData(left, updateAnimated);
    if (right) this.scores[1].setData(right, updateAnimated);
    if (!goal) return;
    this.goalInfo.setData(goal);
    this.goalInfo.playAnimation();
  }

  updateTeamOnline(update: UpdateTeamOnlineVO): void {
    for (const header of this.headers) header.updateOnline(update);
    this.countOnline();
  }

  /**
   * Leaves teams, timers and the side of the player's team as they are until the next setData.
   */
  reset(): void {
    this.goalInfo.reset();
    for (const score of this.scores) score.reset();
    this.isQuickMatch = false;
  }

  getFlyingIconDestination(payload?: FlyingIconPayloadVO): Point | undefined {
    if (payload?.kind !== 'goalPoints') return undefined;
    // Equal flags mean the left score. With the player's team on the right, a payload of the
    // opponent compares false with false and goes left, while one of the player's own team goes
    // right.
    return this.scores[payload.isMyTeam === this.isMyTeamLeft ? 0 : 1].viewData.worldPosition;
  }

  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget): TutorialHandTarget {
    return target === TutorialAnnotationOverlayViewTarget.MATCH_SCORE ? this.viewData : null;
  }

  /**
   * The order of the result is what ties an index to a side everywhere in this class.
   */
  private pair(name: string): Node[] {
    return [this.viewData.require(`${name}Left`), this.viewData.require(`${name}Right`)];
  }

  private countOnline(): void {
    this.quickMatchButton.setOnline(this.headers[0].online + this.headers[1].online);
  }
}
