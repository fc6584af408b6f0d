import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { AddFriendsWindowNotifications } from '#game/constants/social/AddFriendsWindowNotifications';
import { SocialShareNotifications } from '#game/constants/social/SocialShareNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { pause, request, runScenario, send } from '#game/model/actions/steps';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { SocialSharingProxy } from '#game/model/social/SocialSharingProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';

/** Shows the add-friends window until its close button continues the scenario. */
export class StartSocialSharingScenario extends SimpleCommand {
  execute(): void {
    const name = ScenarioNames.ADD_FRIENDS_WINDOW_SCENARIO;
    runScenario({
      name,
      beforeLoad: [
        send(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO(name)),
        send(SceneNotifications.ADD_LOADING_OVERLAY),
      ],
      assets: [AssetsNames.ADD_FRIENDS_WINDOW],
      steps: [
        !this.facade.retrieveProxy(SocialSharingProxy).referralKey && request(RequestType.GET_REFERRAL_KEY),
        send(SceneNotifications.REMOVE_LOADING_OVERLAY),
        send(AddFriendsWindowNotifications.CREATE_VIEW),
        pause(UINotifications.PLAY_UI_WINDOW_APPEAR, MediatorNames.ADD_FRIENDS),
        send(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, name),
        pause(),
        pause(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, MediatorNames.ADD_FRIENDS),
        send(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(MediatorNames.ADD_FRIENDS)),
        send(SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED),
      ],
    });
  }
}
