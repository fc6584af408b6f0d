/*
 * Keeps just the two verdicts, one on the team's name and one on its description, and passes them
 * on unchanged; the answer must be present.
 */
import type { ValidateStringsJson } from '#game/model/network/wire/team';
import type { TeamCreationValidateStringsResponseVO } from '#game/model/team/vo/TeamCreationValidateStringsResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { pick } from '../reading';

export class TeamCreationValidateStringsResponseParser extends NetworkResponseParser {
  override parseResponse(data: ValidateStringsJson): TeamCreationValidateStringsResponseVO {
    return pick(data, 'nameValid', 'descriptionValid');
  }
}
