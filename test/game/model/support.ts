/*
 * Builds the shared starting point for the model tests: a logged-in player with a team, a league
 * match and open sockets. The league data goes in as the answer to a real request, so it passes
 * through the same handlers as in play.
 */
import { facade } from '#engine/framework/Facade';
import { MatchType } from '#game/constants/contest/MatchType';
import { RequestType } from '#game/constants/network/RequestType';
import { PitchProxy } from '#game/model/game/PitchProxy';
import { sendRequest } from '#game/model/network/requests';
import { ChatSocketProxy } from '#game/model/network/socket/ChatSocketProxy';
import { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import type { TeamPlayerJson } from '#game/model/network/wire/team';
import { UserProxy } from '#game/model/user/UserProxy';
import { sleep } from '#test/support/engine';
import type { TestGame } from '#test/support/game';
import { assembleGame } from '#test/support/game';

/**
 * The arrow calls the method on the facade itself; a bare reference to it would lose its object.
 */
export const proxy: typeof facade.retrieveProxy = (key) => facade.retrieveProxy(key);

const member = (id: string, level: number, more: Partial<TeamPlayerJson> = {}) => ({ id, name: id, level, ...more });
/**
 * A function, so that the two segments of a match never share their goal counters.
 */
const segment = () => ({
  type: 0,
  timeRange: [0, 9e15],
  goalPointsL: { current: 0, max: 9 },
  goalPointsR: { current: 0, max: 9 },
});

/** "me" is captain of "ours", which plays on side R of match "m1" against "theirs". Both sockets are connected. */
export function enterLobby(): TestGame {
  const game = assembleGame();
  proxy(UserProxy).setData({ id: 'me' });
  proxy(PitchProxy).setConfig({ pitchLength: 100 });
  // The answer below goes to the latest request, so nothing else may be sent in between.
  sendRequest(RequestType.GET_LEAGUE_ROOM_INFO);
  game.platform.http.last().answer({
    myTeam: {
      id: 'ours',
      colors: [0, 1, 2],
      maxPlayers: 4,
      botCount: 1,
      players: [member('me', 5, { isCaptain: true }), member('mate', 3), member('bot', 1, { isBot: true })],
    },
    teams: [{ id: 'theirs', players: [member('rival', 7)] }],
    matches: [
      {
        matchId: 'm1',
        matchType: MatchType.LEAGUE,
        matchStart: 0,
        team: 'theirs',
        isMyTeamLeft: false,
        segments: [segment(), segment()],
      },
    ],
  });
  proxy(GameSocketProxy).connect();
  proxy(ChatSocketProxy).connect();
  // Gives the connections a moment of engine time to open before pushes arrive.
  sleep(1);
  // Setup notifications are forgotten here, but the HTTP call stays in the list of paths.
  game.recorder.clear();
  return game;
}
