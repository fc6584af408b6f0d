/*
 * Ties the match info window to the scenario that opened it: closing the window continues that
 * scenario, and a notification can lock or unlock the window meanwhile.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { MatchInfoWindowNotifications } from '#game/constants/matchInfo/MatchInfoWindowNotifications';
import { AbstractWindowAnimatedUIMediator } from '#game/view/mediators/ui/AbstractWindowAnimatedUIMediator';
import { MatchInfoWindowViewLogic } from '#game/view/vl/matchInfo/MatchInfoWindowViewLogic';

export class MatchInfoWindowMediator extends AbstractWindowAnimatedUIMediator<MatchInfoWindowViewLogic> {
  static readonly NAME = MediatorNames.MATCH_INFO_WINDOW;

  constructor(view: MatchInfoWindowViewLogic, scenarioName: string) {
    super(MatchInfoWindowMediator.NAME, view, scenarioName);
  }

  override onRegister(): void {
    super.onRegister();
    // The scenario is the one named in the constructor, not a fixed one, so the same window can
    // serve different scenarios.
    this.continueOn(MatchInfoWindowViewLogic.CLOSE_CLICKED, this.scenarioName);
  }

  protected override interests(): Interest[] {
    // Inherited interests are kept, and the lock is added after them.
    return [...super.interests(), on(MatchInfoWindowNotifications.SET_LOCKED, (locked) => this.view.setLocked(locked))];
  }
}
