/*
 * Skips the rest of the tutorial: it tells the server the last completed step, reports the skip
 * and reloads the application, which makes any further cleaning up here needless.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { blockInputs, request, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

const NAME = ScenarioNames.TUTORIAL_SKIP_SCENARIO;

/** Not a tap command: skipping works under every input block of the tutorial. */
export class HandleTutorialSkipClickedCommand extends SimpleCommand {
  execute(): void {
    // Read at the click and kept by the closure below, so the request carries this step even if
    // the proxy moves on before it is sent.
    const lastStep = this.facade.retrieveProxy(TutorialProxy).lastCompletedStep;
    // The report and the reload come after the request, and the reload comes last since nothing
    // should be expected to run behind it.
    runScenario({
      name: NAME,
      steps: [
        blockInputs(NAME),
        request(RequestType.TUTORIAL_SKIP, () => ({ lastStep })),
        unblockInputs(NAME),
        send(MonitoringNotifications.REPORT_FUNNEL_EVENT, MonitoringFunnelEvent.MainGameFlow.TUTORIAL_SKIPPED),
        send(ApplicationNotifications.RELOAD_APPLICATION),
      ],
    });
  }
}
