/*
 * Pairs network notifications with the commands that answer them, as one list to register. Most of
 * the commands stand alone, but the bad connection and overlay removal commands work as a pair:
 * the first sets the hasOverlay flag in the network proxy and the second clears it.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { SocketNotifications } from '#game/constants/network/SocketNotifications';
import { DisconnectAllSocketConnectionsCommand } from './DisconnectAllSocketConnectionsCommand';
import { HandleBadConnectionCommand } from './HandleBadConnectionCommand';
import { HandleRemoveNetworkOverlayCommand } from './HandleRemoveNetworkOverlayCommand';
import { HandleServerResponseErrorCommand } from './HandleServerResponseErrorCommand';
import { HandleSocketConnectedCommand } from './HandleSocketConnectedCommand';
import { InitNetworkConfigCommand } from './InitNetworkConfigCommand';

/**
 * A new command needs an entry here, or a registration elsewhere, before its notification can
 * start it.
 */
export const networkCommands: CommandList = [
  [SocketNotifications.SOCKET_CONNECTED, HandleSocketConnectedCommand],
  [SocketNotifications.DISCONNECT_SOCKETS, DisconnectAllSocketConnectionsCommand],
  [NetworkNotifications.HANDLE_SERVER_ERROR, HandleServerResponseErrorCommand],
  [NetworkNotifications.HANDLE_BAD_CONNECTION, HandleBadConnectionCommand],
  [NetworkNotifications.HANDLE_REMOVE_NETWORK_OVERLAY, HandleRemoveNetworkOverlayCommand],
  [NetworkNotifications.INIT_NETWORK_CONFIG, InitNetworkConfigCommand],
];
