/*
 * Renames the wire fields of the team configuration to the game's own names: a createPrice of 50
 * becomes a createPriceGold of 50. Values pass through unconverted, and the answer must be
 * present.
 */
import type { TeamConfigJson } from '#game/model/network/wire/team';
import type { TeamConfigVO } from '#game/model/team/vo/TeamConfigVO';
import { NetworkResponseParser } from '../NetworkResponseParser';

export class TeamConfigResponseParser extends NetworkResponseParser {
  override parseResponse(data: TeamConfigJson): TeamConfigVO {
    return {
      createPriceGold: data.createPrice,
      updatePriceGold: data.updatePrice,
      closedTransferPrice: data.closedTransferPrice,
      teamCreationAvailable: data.createTeamAvailable,
      maxNameLength: data.nameLength,
      maxDescriptionLength: data.descriptionLength,
      startLeague: data.startLeague,
    };
  }
}
