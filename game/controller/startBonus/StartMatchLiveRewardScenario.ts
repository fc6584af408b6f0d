/*
 * Runs the live match reward from the free moment to the removal of its window. The view is
 * created with the checked rewards, the claim is sent, and then the stamina and the slot bonus are
 * updated.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { SlotBonusUINotifications } from '#game/constants/matchUI/SlotBonusUINotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { waitForFreeMoment } from '#game/controller/ui/freeMoments';
import { destroyViews } from '#game/controller/ui/windowSteps';
import { pause, runScenario, send } from '#game/model/actions/steps';
import type { LiveMatchCheckRewardResponseVO } from '#game/model/startBonus/vo/LiveMatchCheckRewardResponseVO';

const SCENARIO_NAME = ScenarioNames.MATCH_LIVE_REWARD_SCENARIO;
/**
 * The command table binds these same two names, so the pauses below reach the commands that create
 * the window and send the claim.
 */
const { CREATE_VIEW, CLAIM_REWARD } = ContestNotifications.LiveMatchRewardWindow;

/** It raises no block, and the window's button passes no input gate, so it can be answered over any flow. */
export class StartMatchLiveRewardScenario extends SimpleCommand<LiveMatchCheckRewardResponseVO> {
  execute({ body: { reward } }: Notification<LiveMatchCheckRewardResponseVO>): void {
    // The first pause holds the steps while the window stands, so the claim waits for the player.
    // The second ends when the claim's handler continues the scenario by name, after any credit.
    // The updates therefore follow the credit, and the window goes last.
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        waitForFreeMoment(SCENARIO_NAME),
        send(TutorialNotifications.STOP_POINTING_AT_THING),
        pause(CREATE_VIEW, reward ?? []),
        pause(CLAIM_REWARD),
        send(ScoreNotifications.STAMINA_SCORE_UPDATED),
        send(SlotBonusUINotifications.UPDATE, true),
        destroyViews(MediatorNames.LIVE_MATCH_REWARD_WINDOW),
      ],
    });
  }
}
