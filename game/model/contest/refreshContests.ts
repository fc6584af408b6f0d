import { facade } from '#engine/framework/Facade';
import { RequestType } from '#game/constants/network/RequestType';
import { call, onlyIf, request, type Steps } from '#game/model/actions/steps';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';

/**
 * Fetches the matches and their teams while a socket tells of them too. An answer may be older than what the socket has
 * told in the meantime, a final whistle for instance, and would undo it: then they are fetched once more.
 */
export function refreshContests(): Steps {
  const { gameSocket } = facade.retrieveProxy(SocketProviderProxy);
  let eventCount = 0;
  return [
    call(() => {
      eventCount = gameSocket.eventCount;
    }),
    request(RequestType.GET_LEAGUE_ROOM_INFO),
    onlyIf(() => gameSocket.eventCount !== eventCount, [request(RequestType.GET_LEAGUE_ROOM_INFO)]),
  ];
}
