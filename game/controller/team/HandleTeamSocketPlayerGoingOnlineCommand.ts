/*
 * Marks the member named by the event as online; changePresence does the work, with true for
 * coming online.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { MemberEventJson } from '#game/model/network/wire/socket';
import { changePresence } from './presence';

export class HandleTeamSocketPlayerGoingOnlineCommand extends SimpleCommand<MemberEventJson> {
  execute({ body: event }: Notification<MemberEventJson>): void {
    changePresence(event, true);
  }
}
