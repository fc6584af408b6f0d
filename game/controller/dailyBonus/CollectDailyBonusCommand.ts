/*
 * Claims the prize behind the chosen target, with input blocked and a loading overlay that comes
 * late.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { blockInputs, request, runScenario, showLateLoadingOverlay } from '#game/model/actions/steps';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';

export class CollectDailyBonusCommand extends SimpleCommand {
  execute(): void {
    // Both ids are read before the scenario starts, so the request carries this choice even if the
    // proxy changes in the meantime.
    const { selectedId, currentDayId } = this.facade.retrieveProxy(DailyBonusProxy);
    runScenario({
      steps: [
        blockInputs(OverlayRequests.COLLECT_DAILY_BONUS),
        showLateLoadingOverlay(),
        request(RequestType.COLLECT_DAILY_BONUS, () => ({ selectedId, selectedDay: currentDayId })),
      ],
    });
  }
}
