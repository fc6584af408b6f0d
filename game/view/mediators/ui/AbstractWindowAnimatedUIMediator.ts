/*
 * Ties a window's appear and disappear clips to a scenario. A notification carrying a mediator
 * name starts a clip, the view reports its end, and the scenario given at construction is told to
 * continue.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';

/** Plays the window's clips when asked by its name, and continues its scenario at the end of each. */
export abstract class AbstractWindowAnimatedUIMediator<
  View extends AbstractWindowAnimatedUIViewLogic = AbstractWindowAnimatedUIViewLogic,
> extends ViewLogicMediator<View> {
  constructor(
    name: string,
    view: View,
    protected readonly scenarioName: string,
  ) {
    super(name, view);
  }

  get view(): View {
    return this.viewLogic;
  }

  /**
   * A subclass that overrides this must call it too, or the end of a clip will not move the
   * scenario on.
   */
  override onRegister(): void {
    this.view.addEventListener(
      AbstractWindowAnimatedUIViewLogic.WINDOW_ANIMATION_COMPLETED,
      this.continueScenario,
      this,
    );
  }

  protected override interests(): Interest[] {
    return [
      on(UINotifications.PLAY_UI_WINDOW_APPEAR, (name) => {
        // The notifications are shared by the windows built on this base, so each one compares the
        // name and ignores requests meant for another.
        if (name === this.mediatorName) this.view.playWindowAppear();
      }),
      on(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, (name) => {
        if (name === this.mediatorName) this.view.playWindowDisappear();
      }),
    ];
  }

  protected continueScenario(): void {
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, this.scenarioName);
  }
}
