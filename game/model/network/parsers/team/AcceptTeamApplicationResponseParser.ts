/*
 * Reads the answer to accepting a team application, of which only the expiration time is taken.
 */
import type { AcceptApplicationJson } from '#game/model/network/wire/team';
import type { AcceptTeamApplicationResponseVO } from '#game/model/team/vo/AcceptTeamApplicationResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { type Maybe, pick } from '../reading';

export class AcceptTeamApplicationResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<AcceptApplicationJson>): AcceptTeamApplicationResponseVO | null {
    // An answer without that time gives an empty record, not null.
    return data ? pick(data, 'expirationTime') : null;
  }
}
