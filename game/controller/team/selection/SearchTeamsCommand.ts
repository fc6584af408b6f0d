/*
 * Keeps the search text in TeamProxy and then requests the matching teams under the loading
 * overlay. The text is stored first, so it is in place by the time the answer comes.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { request, runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class SearchTeamsCommand extends SimpleCommand<string> {
  execute({ body: text }: Notification<string>): void {
    this.facade.retrieveProxy(TeamProxy).searchText = text;
    runScenario({ steps: [showLoadingOverlay(), request(RequestType.SEARCH_TEAMS, () => ({ text }))] });
  }
}
