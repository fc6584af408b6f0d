import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { CONNECTED, DISCONNECTED, onGameSocket, QUICK_MATCH_ROOM, type SocketCall, teamRoomOf } from '../SocketRoute';

const { ClientEvent } = SocketCustomEvent;

const updatePresence = ({ world, me }: SocketCall) => world.players.setOnline(me, world.pushes.isConnected(me.id));

export const roomEvents = [
  onGameSocket(CONNECTED, updatePresence),
  onGameSocket(DISCONNECTED, updatePresence),
  onGameSocket(ClientEvent.CLIENT_JOIN_ROOM, ({ world, me, socketId, join }) => {
    join(teamRoomOf(me.id));
    world.pushes.catchUp(me.id, socketId);
    world.players.tellPresence(me, socketId);
    world.accounts.thankReferrer(me);
  }),
  // Open to all: it carries only the announced quick match, which stands on everybody's list before he enters it.
  onGameSocket(ClientEvent.CLIENT_JOIN_QUICK_MATCH_ROOM, ({ join }) => join(QUICK_MATCH_ROOM)),
];
