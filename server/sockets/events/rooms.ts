import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { CONNECTED, DISCONNECTED, onGameSocket, QUICK_MATCH_ROOM, type SocketCall, teamRoomOf } from '../SocketRoute';

const { ClientEvent } = SocketCustomEvent;

const updatePresence = ({ world, me }: SocketCall) => world.players.setOnline(me, world.pushes.isConnected(me.id));

export const roomEvents = [
  onGameSocket(CONNECTED, updatePresence),
  onGameSocket(DISCONNECTED, updatePresence),
  onGameSocket(ClientEvent.CLIENT_JOIN_ROOM, ({ me, join }) => join(teamRoomOf(me.id))),
  onGameSocket(ClientEvent.CLIENT_JOIN_QUICK_MATCH_ROOM, ({ join }) => join(QUICK_MATCH_ROOM)),
];
