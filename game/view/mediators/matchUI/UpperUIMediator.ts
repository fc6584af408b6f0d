/*
 * Runs the upper panel of the match, with its team info, score, goal points statistics, timers and
 * quick match ranking button. Clicks go out as notifications, and updates come in from the panel's
 * own group, from contest ticks and from the team socket. The state of the goal points statistics
 * can also be read directly through getters, which pass on the view's current values and keep no
 * copy here.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import type { Point, Rect } from '#engine/math/geometry';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import type { FlyingIconDestination } from '#game/model/flyingIcon/FlyingIconDestination';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import { TutorialTargetMediator } from '#game/view/mediators/tutorial/TutorialTargetMediator';
import { UpperUIQuickMatchRankingViewLogic } from '#game/view/vl/matchUI/upper/UpperUIQuickMatchRankingViewLogic';
import { UpperUIViewLogic } from '#game/view/vl/matchUI/upper/UpperUIViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';

export class UpperUIMediator extends TutorialTargetMediator<UpperUIViewLogic> implements FlyingIconDestination {
  static readonly NAME = MediatorNames.UPPER_UI;

  constructor(view: UpperUIViewLogic) {
    super(UpperUIMediator.NAME, view);
  }

  get goalPointsStatsActive(): boolean {
    return this.viewLogic.goalPointsStats.active;
  }

  /**
   * Can be undefined as well as true or false, so a plain falsy test would mix up "right" with "no
   * side known".
   */
  get goalPointsStatsIsLeft(): boolean | undefined {
    return this.viewLogic.goalPointsStats.isLeft;
  }

  get goalPointsStatsBoundingBoxes(): Rect[] {
    return this.viewLogic.goalPointsStatsBoundingBoxes;
  }

  /**
   * The icon type is ignored: the landing point depends on the payload alone. Without a payload
   * the view is still asked, and the answer may be undefined.
   */
  getFlyingIconDestination(_type: FlyingIconType, payload?: FlyingIconPayloadVO): Point | undefined {
    return this.viewLogic.getFlyingIconDestination(payload);
  }

  override onRegister(): void {
    this.relay(TeamInfoButtonViewLogic.INFO_CLICKED, UpperUINotifications.TEAM_INFO_CLICKED);
    this.relay(UpperUIViewLogic.SCORE_CLICKED, UpperUINotifications.TEAM_SCORE_CLICKED);
    // The ranking button raises its own click event, so it is named as the source. The two relays
    // above listen on the panel's view, even though one event constant belongs to the team info
    // button.
    this.relay(
      UpperUIQuickMatchRankingViewLogic.CLICKED,
      UpperUINotifications.QUICK_MATCH_RANKING_CLICKED,
      this.viewLogic.quickMatchButton,
    );
  }

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    // Goal points calls go to the nested statistics view, and the rest to the panel itself. The
    // close notification carries an instant value, which is passed on unchanged.
    return [
      on(UpperUINotifications.SET_DATA, (data) => view.setData(data)),
      on(UpperUINotifications.SET_SCORE_DATA, (score) => view.setScoreData(score)),
      on(UpperUINotifications.SET_GOAL_POINTS_DATA, (stats) => view.goalPointsStats.setData(stats)),
      on(UpperUINotifications.OPEN_GOAL_POINTS_UI, () => view.goalPointsStats.open()),
      on(UpperUINotifications.CLOSE_GOAL_POINTS_UI, (instant) => view.goalPointsStats.close(instant)),
      on(UpperUINotifications.RESET, () => view.reset()),
      on(ContestNotifications.SEGMENT_TIMER_TICK, () => {
        // The timers are read from the view at each tick, so the set current at that moment is
        // advanced. With no timers the loop does nothing.
        for (const timer of view.timers) timer.timerTick();
      }),
      on(TeamSocketNotifications.UPDATE_TEAM_ONLINE, (update) => view.updateTeamOnline(update)),
    ];
  }
}
