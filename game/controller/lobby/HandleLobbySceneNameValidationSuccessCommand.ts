/*
 * Makes the temporary nickname held by UserProxy the applied one after successful validation.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UserProxy } from '#game/model/user/UserProxy';

export class HandleLobbySceneNameValidationSuccessCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(UserProxy).applyTempNickname();
  }
}
