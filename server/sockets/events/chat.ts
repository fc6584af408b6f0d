import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { onChatSocket, teamRoomOf } from '../SocketRoute';

const { ClientEvent, ChatEvent } = SocketCustomEvent;

export const chatEvents = [
  onChatSocket(ClientEvent.CLIENT_JOIN_ROOM, ({ me, join }) => join(teamRoomOf(me.id))),

  onChatSocket(
    ChatEvent.CLIENT_SEND_CHAT_MESSAGE,
    ({ world, me, body, join }) => {
      // The writer hears the own line even if the join got lost.
      join(teamRoomOf(me.id));
      world.chat.say(me, body.text('text'), body.flag('isSpecial'));
    },
    ChatEvent.SERVER_CHAT_ERROR,
  ),
];
