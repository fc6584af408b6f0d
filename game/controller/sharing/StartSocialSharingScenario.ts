/*
 * Runs the add-friends step as a scenario. It loads the window's prefab, requests a referral key
 * if none is stored, creates the view, waits for the close button and then reports the step as
 * completed.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { AddFriendsWindowNotifications } from '#game/constants/sharing/AddFriendsWindowNotifications';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { blockWhileLoading, showUntilContinued } from '#game/controller/ui/windowSteps';
import { hideLoadingOverlay, request, runScenario, send } from '#game/model/actions/steps';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';

/** Shows the add-friends window until its close button continues the scenario. */
export class StartSocialSharingScenario extends SimpleCommand {
  execute(): void {
    const name = ScenarioNames.ADD_FRIENDS_WINDOW_SCENARIO;
    // The key is tested while the step list is built, before the loading begins; a stored key
    // leaves false in the list in place of the request. The request stands before CREATE_VIEW
    // because sharing does nothing without a key.
    runScenario({
      name,
      beforeLoad: blockWhileLoading(name),
      assets: [AssetsNames.ADD_FRIENDS_WINDOW],
      steps: [
        !this.facade.retrieveProxy(SocialSharingProxy).referralKey && request(RequestType.GET_REFERRAL_KEY),
        hideLoadingOverlay(),
        send(AddFriendsWindowNotifications.CREATE_VIEW),
        showUntilContinued(name, MediatorNames.ADD_FRIENDS),
        send(SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED),
      ],
    });
  }
}
