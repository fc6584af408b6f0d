/**
 * Names the messages for socket connection and disconnection; a connection carries a string.
 */
export const SocketNotifications = {
  SOCKET_CONNECTED: 'socketConnected',
  DISCONNECT_SOCKETS: 'socketDisconnectAll',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [SocketNotifications.SOCKET_CONNECTED]: string;
  }
}
