/*
 * Keeps the latest data for one score and draws it only while the panel is switched on; data that
 * arrives earlier is drawn by open. Opening and closing both go through move, so one motion
 * replaces the other. Rows are created on demand and reused from one draw to the next.
 */
import { Animation } from '#engine/animation/Animation';
import { ScrollView } from '#engine/ui/ScrollView';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { UpperUIGoalPointsStatsVO } from '#game/model/matchUI/vo/UpperUIGoalPointsStatsVO';
import { I18n } from '#game/utils/I18n';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { AnimatedNumberLabelViewLogic, Mode } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import { showTeam } from './showTeam';
import { UpperUIGoalPointsStatsLineViewLogic } from './UpperUIGoalPointsStatsLineViewLogic';

const ARROW_X = 162;

/** Drops down under a score and lists who has earned the points in its gauge. */
export class UpperUIGoalPointsStatsViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly scroll = this.viewData.requireComponent(ScrollView, 'Content/ScrollView');
  private readonly total = new AnimatedNumberLabelViewLogic(this.viewData.require('Content/Label'), Mode.MIN_MAX);
  /** Those that the present list does not need are switched off, and wait for a longer one. */
  private readonly lines: UpperUIGoalPointsStatsLineViewLogic[] = [];
  private data: UpperUIGoalPointsStatsVO | undefined;
  private motion: ViewAction | undefined;

  /**
   * Stays true while the closing clip runs, as the node is switched off only after it.
   */
  get active(): boolean {
    return this.viewData.active;
  }

  /**
   * The side whose data came last, even when the panel is closed; undefined before the first
   * setData.
   */
  get isLeft(): boolean | undefined {
    return this.data?.isLeft;
  }

  setData(data: UpperUIGoalPointsStatsVO): void {
    this.data = data;
    if (this.active) this.draw(data);
  }

  /**
   * The node is switched on before the list is drawn and the clip is played.
   */
  open(): void {
    this.viewData.active = true;
    if (this.data) this.draw(this.data);
    this.move(playClip(this.animation, 'GoalPointsProgressStatsOpen'));
  }

  close(instant = false): void {
    const hide = run(() => {
      this.viewData.active = false;
    });
    // Even an instant close goes through move, so that it stops an opening clip that is still
    // running.
    this.move(instant ? hide : inTurn(playClip(this.animation, 'GoalPointsProgressStatsClose'), hide));
  }

  /**
   * Stopping the former motion also drops the hide at the end of a close, which would otherwise
   * switch off a panel that has just been opened again.
   */
  private move(motion: ViewAction): void {
    this.motion?.stop();
    this.motion = motion;
    motion.play();
  }

  private draw({ isLeft, isMyTeam, currentPoints, maxPoints, team }: UpperUIGoalPointsStatsVO): void {
    const arrow = this.viewData.require('Content/Arrow');
    for (const node of [arrow, this.viewData.require('Content/Background')]) showTeam(node, isMyTeam);
    arrow.x = isLeft ? -ARROW_X : ARROW_X;
    this.total.setPostfix(` ${I18n.get('scene.game.goalProgressStats.goalPoints')}`);
    this.total.setData(currentPoints, maxPoints);
    this.viewData.require('Content/Well/EmptyLabel').active = team.length === 0;
    // The pool only grows. With five rows and three players, rows 3 and 4 are switched off; with
    // seven players, two rows are added.
    while (this.lines.length < team.length) this.addLine();
    this.lines.forEach((line, index) => {
      line.viewData.active = index < team.length;
      if (line.viewData.active) line.setData(team[index]);
    });
    // A scroll still in motion could carry the list away from the top again. As this is part of
    // every draw, new data for an open panel also returns it to the top.
    this.scroll.stopAutoScroll();
    this.scroll.scrollToTop();
  }

  private addLine(): void {
    const node = BundleAssetsLoader.instantiate(AssetsNames.UPPER_UI_GOAL_POINTS_STATS_LINE);
    this.scroll.content.addChild(node);
    this.lines.push(new UpperUIGoalPointsStatsLineViewLogic(node));
  }
}
