/*
 * Wraps a text with the current time, the user's id and the platform's name and sends it as a
 * single request.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { getName } from '#game/constants/application/BuildTypePlatform';
import { RequestType } from '#game/constants/network/RequestType';
import { sendRequest } from '#game/model/network/requests';
import { UserProxy } from '#game/model/user/UserProxy';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { TimeUtils } from '#game/utils/TimeUtils';

/** A developer's hook: in debug builds it sends a text to the back-end's debug service. */
export class ReportDebugLogCommand extends SimpleCommand {
  execute({ body: text }: Notification): void {
    // Leaving here, before anything is gathered, lets callers send the notification in any build
    // without testing the debug flag themselves.
    if (!EnvironmentConfig.debug) return;
    sendRequest(RequestType.REPORT_DEBUG_LOG, {
      timestamp: TimeUtils.currentTime(),
      text,
      userId: this.facade.retrieveProxy(UserProxy).getUserId(),
      platform: getName(EnvironmentConfig.platform),
    });
  }
}
