import { facade } from '#engine/framework/Facade';
import { RequestType } from '#game/constants/network/RequestType';
import { call, onlyIf, request, type Steps } from '#game/model/actions/steps';
import { ContestProxy } from './ContestProxy';

/**
 * Fetches the matches while a socket tells of them too. An answer may be older than what the socket has told in the
 * meantime, a final whistle for instance, and would undo it: then they are fetched once more.
 */
export function refreshContests(): Steps {
  const contests = facade.retrieveProxy(ContestProxy);
  let eventCount = 0;
  return [
    call(() => {
      eventCount = contests.eventCount;
    }),
    request(RequestType.GET_LEAGUE_ROOM_INFO),
    onlyIf(() => contests.eventCount !== eventCount, [request(RequestType.GET_LEAGUE_ROOM_INFO)]),
  ];
}
