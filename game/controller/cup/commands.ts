/*
 * Ties the two outcomes of a cup info request to their commands: one stores the room, the other
 * handles the error.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { CupNotifications } from '#game/constants/cup/CupNotifications';
import { HandleCupErrorResponseCommand } from './HandleCupErrorResponseCommand';
import { HandleCupInfoCommand } from './HandleCupInfoCommand';

export const cupCommands: CommandList = [
  [CupNotifications.HANDLE_GET_INFO, HandleCupInfoCommand],
  [CupNotifications.HANDLE_GET_INFO_ERROR, HandleCupErrorResponseCommand],
];
