import type { CommandList } from '#engine/framework/SimpleCommand';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { HandlePenaltyGameRoomResponseCommand } from './HandlePenaltyGameRoomResponseCommand';

export const penaltyCommands: CommandList = [
  [PenaltyGameNotifications.HANDLE_ROOM_RESPONSE, HandlePenaltyGameRoomResponseCommand],
];
