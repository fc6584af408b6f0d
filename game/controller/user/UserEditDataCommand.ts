/*
 * Saves an edited nickname and face, first on the server and then in the local models. The
 * scenario is put together from the state at the click: unchanged values add no request, and the
 * closing notifications depend on the scene shown at that time.
 */
import type { Notification } from '#engine/framework/Notification';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { isOnLoadingScene, isOnLobbyScene } from '#game/controller/scene/currentScene';
import { blockInputs, call, request, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import type { NicknameConfirmEditDataVO } from '#game/model/user/vo/NicknameConfirmEditDataVO';

const SCENARIO = ScenarioNames.EDIT_PLAYER_SCENARIO;

/** Sends what has changed of name and face. A refused name stops the scenario before the face is sent. */
export class UserEditDataCommand extends UserInputCommand<NicknameConfirmEditDataVO> {
  protected handledExecute({ body: edit }: Notification<NicknameConfirmEditDataVO>): void {
    const { name, face } = edit;
    const user = this.facade.retrieveProxy(UserProxy);
    // An undefined face means that none was chosen. With face 3 in use, choosing 3 again sends
    // nothing, while choosing 4 sends a request.
    const isNewFace = face !== undefined && face !== this.facade.retrieveProxy(PlayerProxy).currentViewType;
    // A condition that is false leaves its place in the list without a step. The conditions are
    // evaluated here, before the first step runs, and not again when their turn comes. The local
    // models are changed after the requests, so a refused edit does not reach them.
    runScenario({
      name: SCENARIO,
      steps: [
        blockInputs(SCENARIO),
        name !== user.getNickname() && [
          call(() => user.setTempNickname(name)),
          request(RequestType.UPDATE_USER_DATA, () => ({ nickname: name })),
        ],
        isNewFace && request(RequestType.UPDATE_PLAYER_VIEW_TYPE, () => ({ viewType: face })),
        call(() => this.applyLocally(edit)),
        unblockInputs(SCENARIO),
        isOnLoadingScene() && send(ApplicationNotifications.NICKNAME_CHECK_LOADING_CHECK_COMPETED),
        isOnLobbyScene() && [
          send(LobbySceneNotifications.PlayerScreen.UPDATE_GENERAL_INFO),
          isNewFace && send(LobbySceneNotifications.UPDATE_NAVIGATION_BAR_DATA),
          send(LobbySceneNotifications.PlayerScreen.CLOSE_PLAYER_EDIT_CLICKED),
        ],
      ],
    });
  }

  /**
   * Brings the player's own entry in the team into line with the edit, so that the team shows the
   * new name and face. Without a team or an entry in it, only the player's own face is updated.
   */
  private applyLocally({ name, face }: NicknameConfirmEditDataVO): void {
    const userId = this.facade.retrieveProxy(UserProxy).getUserId();
    const member = this.facade.retrieveProxy(TeamProxy).getMyTeam()?.getPlayer(userId);
    if (member) member.name = name;
    // The name is already applied by now; without a chosen face, the current one must not be
    // overwritten with undefined.
    if (face === undefined) return;
    this.facade.retrieveProxy(PlayerProxy).currentViewType = face;
    if (member) member.viewType = face;
  }
}
