/*
 * Names the two outcomes of asking for a cup's information and gives each its body: the room on
 * success, the network error on failure.
 */
import type { CupRoomVO } from '#game/model/cup/vo/CupRoomVO';
import type { NetworkError } from '#game/model/network/NetworkError';

export const CupNotifications = {
  HANDLE_GET_INFO: 'cupHandleGetInfo',
  HANDLE_GET_INFO_ERROR: 'cupHandleGetInfoError',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [CupNotifications.HANDLE_GET_INFO]: CupRoomVO;
    [CupNotifications.HANDLE_GET_INFO_ERROR]: NetworkError;
  }
}
