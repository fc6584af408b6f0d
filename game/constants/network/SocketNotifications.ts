export const SocketNotifications = {
  SOCKET_CONNECTED: 'socketConnected',
  DISCONNECT_SOCKETS: 'socketDisconnectAll',
} as const;
