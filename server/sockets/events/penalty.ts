/*
 * Ties penalty games to the game socket: a connection updates presence and then tries to pair
 * those waiting, and signals are relayed by socket id.
 */
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { CONNECTED, DISCONNECTED, onGameSocket } from '../SocketRoute';

const { CLIENT_SIGNAL, CLIENT_LEAVE_QUEUE } = SocketCustomEvent.PenaltyEvent;

export const penaltyEvents = [
  onGameSocket(CONNECTED, ({ world, me }) => {
    world.penaltyRooms.updatePresence(me);
    world.penaltyGames.pairWaiting();
  }),
  onGameSocket(DISCONNECTED, ({ world, me, socketId }) => {
    // Games go by socket, presence by player, who may still have another socket open.
    world.penaltyGames.disconnect(socketId);
    world.penaltyRooms.updatePresence(me);
  }),
  onGameSocket(CLIENT_LEAVE_QUEUE, ({ world, socketId }) => world.penaltyGames.leaveQueue(socketId)),
  onGameSocket(CLIENT_SIGNAL, ({ world, socketId, body }) => world.penaltyGames.relay(socketId, body.members.signal)),
];
