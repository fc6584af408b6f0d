import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';

/** The tutorial's turns send no request, so this one keeps the session alive. */
export class TutorialCheckSessionCommand extends SimpleCommand {
  execute(): void {
    sendRequest(RequestType.TUTORIAL_SESSION_CHECK);
  }
}
