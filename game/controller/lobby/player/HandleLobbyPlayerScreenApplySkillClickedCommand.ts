/*
 * Spends skill points on the player's skills through a scenario: inputs are blocked, the chosen
 * points are sent to the server, the local skills and balance are changed, and the skills are
 * redrawn. The redraw has to come last, as UPDATE_SKILLS reads the very proxies that spend
 * changes.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { blockInputs, call, request, runScenario, send } from '#game/model/actions/steps';
import type { LobbyPlayerSkillsEditViewVO } from '#game/model/lobby/vo/LobbyPlayerSkillsEditViewVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { UserInputCommand } from '../../core/UserInputCommand';

const SCENARIO_NAME = ScenarioNames.APPLY_SKILL_SCENARIO;

export class HandleLobbyPlayerScreenApplySkillClickedCommand extends UserInputCommand<LobbyPlayerSkillsEditViewVO> {
  protected handledExecute({ body: points }: Notification<LobbyPlayerSkillsEditViewVO>): void {
    runScenario({
      name: SCENARIO_NAME,
      steps: [
        blockInputs(SCENARIO_NAME),
        request(RequestType.APPLY_PLAYER_SKILLS, () => points),
        call(() => this.spend(points)),
        send(LobbySceneNotifications.PlayerScreen.UPDATE_SKILLS),
      ],
    });
  }

  /**
   * Moves the points from the balance into the skills. With attack unset and 2 points given to it,
   * attack becomes 0 + 2 = 2 and the SKILL_POINT goods change by -2.
   */
  private spend(points: LobbyPlayerSkillsEditViewVO): void {
    const { skills } = this.facade.retrieveProxy(PlayerProxy);
    for (const skill of ['attack', 'defend', 'speed'] as const) {
      skills[skill] = (skills[skill] ?? 0) + points[skill];
      this.facade.retrieveProxy(ScoreProxy).addGoods(GoodsType.SKILL_POINT, -points[skill]);
    }
  }
}
