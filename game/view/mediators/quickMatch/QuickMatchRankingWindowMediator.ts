/*
 * Feeds the quick match ranking window and continues its scenario when it is closed. The data
 * arrives by notification, and each tick of the contest's segment timer makes the view update its
 * timer.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { QuickMatchRankingWindowViewLogic } from '#game/view/vl/quickMatch/QuickMatchRankingWindowViewLogic';

export class QuickMatchRankingWindowMediator extends AbstractWindowAnimatedUIMediator<QuickMatchRankingWindowViewLogic> {
  static readonly NAME = MediatorNames.QUICK_MATCH_RANKING_WINDOW;

  constructor(view: QuickMatchRankingWindowViewLogic, scenarioName: string) {
    super(QuickMatchRankingWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    super.onRegister();
    // Uses the scenario name given at construction, so the window is not bound to one fixed
    // scenario.
    this.continueOn(QuickMatchRankingWindowViewLogic.CLOSE_CLICKED, this.scenarioName);
  }

  protected override interests(): Interest[] {
    // The base's interests are spread in first; a list without them would cut the window off from
    // the notifications the base handles.
    return [
      ...super.interests(),
      on(QuickMatchRankingWindowNotifications.SET_DATA, (data) => this.view.setData(data)),
      on(ContestNotifications.SEGMENT_TIMER_TICK, () => this.view.updateTimer()),
    ];
  }
}
