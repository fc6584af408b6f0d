/*
 * Reads the stamina that is left after joining the penalty queue.
 */
import type { StaminaJson } from '#game/model/network/wire/goods';
import type { PenaltyJoinQueueResponseVO } from '#game/model/penalty/vo/PenaltyJoinQueueResponseVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { demand, type Maybe, pick } from '../reading';

export class PenaltyJoinQueueResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<StaminaJson>): PenaltyJoinQueueResponseVO | null {
    // A non-empty answer without `stamina` throws and fails the request, while 0 passes. The timer
    // is optional and is simply left out.
    return data ? { ...demand(data, 'stamina'), ...pick(data, 'timeToStaminaUpdate') } : null;
  }
}
