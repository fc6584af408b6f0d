/*
 * Appends a client's log text to the reports, with the sender's id and world time.
 */
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { onGameSocket } from '../SocketRoute';

export const reportEvents = [
  onGameSocket(SocketCustomEvent.ClientEvent.CLIENT_LOG, ({ world, me, body, reports }) =>
    reports.append('socket', world.now, { userId: me.id, text: body.text('text') }),
  ),
];
