/*
 * Message names for network configuration, connection trouble and server errors. Only
 * `HANDLE_SERVER_ERROR` has a body type here, the `NetworkError` that describes the failure.
 */
import type { NetworkError } from '#game/model/network/NetworkError';

export const NetworkNotifications = {
  HANDLE_SERVER_ERROR: 'handleServerError',
  HANDLE_BAD_CONNECTION: 'handleBadConnection',
  HANDLE_REMOVE_NETWORK_OVERLAY: 'handleRemoveNetworkOverlay',
  INIT_NETWORK_CONFIG: 'initNetworkConfig',
  HANDLE_GET_SOCIAL_DATA_ERROR: 'handleGetSocialDataError',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [NetworkNotifications.HANDLE_SERVER_ERROR]: NetworkError;
  }
}
