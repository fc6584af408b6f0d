import { Mediator } from '#engine/framework/Mediator';
import type { BodyOf } from '#engine/framework/Notification';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import type { EventGiving, SignalName } from '#game/utils/Event';
import type { ViewLogic } from '../../vl/core/ViewLogic';

export class ViewLogicMediator<View extends ViewLogic = ViewLogic> extends Mediator<View> {
  get viewLogic(): View {
    return this.viewComponent;
  }

  /** Turns an event of the view, or of a part of it, into a notification, with the event's data as its body. */
  protected relay<Name extends string>(event: EventGiving<BodyOf<Name>>, notification: Name, source?: ViewLogic): void;
  protected relay(event: string, notification: string, source: ViewLogic = this.viewLogic): void {
    source.addEventListener(event, ({ data }) => this.sendNotification(notification, data), this);
  }

  /** Lets the scenario go on at each such event of the view. */
  protected continueOn(event: SignalName, scenarioName: string): void {
    const goOn = () => this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, scenarioName);
    this.viewLogic.addEventListener(event, goOn, this);
  }
}
