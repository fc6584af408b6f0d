/*
 * Turns the wizard's result into the request that creates or updates a team. Both requests carry
 * the same fields: the texts are cut to the limits held in TeamProxy, and the region comes from
 * GeolocationProxy, as the wizard does not ask for it.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { sendRequest } from '#game/model/network/requests';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamCreationResultVO } from '#game/model/team/vo/TeamCreationResultVO';

export class CreateTeamCommand extends SimpleCommand<TeamCreationResultVO> {
  execute({ body: result }: Notification<TeamCreationResultVO>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    // The mode must still be the one that the wizard was opened with. Only UPDATE edits the team;
    // with CREATION, or with NONE, a CREATE_TEAM request goes out.
    sendRequest(teams.teamEditMode === TeamEditMode.UPDATE ? RequestType.UPDATE_TEAM : RequestType.CREATE_TEAM, {
      name: cut(result.name, teams.teamCreationMaxNameLength),
      description: cut(result.description, teams.teamCreationMaxDescriptionLength),
      region: this.facade.retrieveProxy(GeolocationProxy).region,
      uniform: result.uniformPattern,
      colors: result.uniformColors,
      avatar: result.logo,
      levelLimit: result.levelLimit,
      accessLimited: result.accessLimited,
    });
  }
}

/** The limit counts UTF-16 units, so the cut may fall inside an emoji, whose first half then goes too. */
const cut = (text: string, maxLength: number) => text.slice(0, maxLength).replace(/\p{Surrogate}$/u, '');
