/*
 * Holds the request table against the list of request types, the routes of the back-end and the
 * proxy that carries requests out. The first two checks compare names and addresses without
 * sending anything. The last one sends requests of each type in the table, answers them by hand
 * and collects what the callback hears. Each test starts from a newly assembled game, since the
 * proxy is fetched from the shared facade.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { RequestType } from '#game/constants/network/RequestType';
import type { NetworkError } from '#game/model/network/NetworkError';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { createRequest } from '#game/model/network/requests';
import { requestTable } from '#game/model/network/requestTable';
import { routes } from '#server/routes/index';
import { assembleGame, BASE_ADDRESS, type TestGame } from '#test/support/game';

const types = Object.keys(requestTable) as RequestType[];
/** Rows of the protocol that nothing builds, or only a command that nothing starts. */
const NEVER_SENT = [
  RequestType.GET_PLAYER_CONFIG,
  RequestType.FEATURE_LEVELS,
  RequestType.GET_MY_TEAM,
  RequestType.GET_TEAM_CREATION_CONFIG,
  RequestType.CONTESTS,
  RequestType.VALIDATE_USER_CREDENTIALS,
  RequestType.MERGE_ACCOUNTS,
  RequestType.RESET_USER,
  RequestType.REPORT_FUNNEL_EVENT,
  RequestType.REPORT_NATIVE_CRASH,
  RequestType.REPORT_GENERAL_EVENT,
  RequestType.REPORT_USER_CREATED,
];
let game: TestGame;

beforeEach(() => {
  game = assembleGame();
});

it('has a row for every type that can be sent', () => {
  // The list is exact: a new type without a row fails here, and so does a row added for one of
  // these three.
  const missing = Object.values(RequestType).filter((type) => !types.includes(type));
  expect(missing).toEqual(['xsollaToken', 'sacrificeUser', 'reportReturningUser']);
});

it('meets one route of the back-end with each request that the game sends, and leaves no route over', () => {
  const addressOf = (type: RequestType) => {
    const { httpMethod, url } = createRequest(type);
    return `${httpMethod} ${url}`;
  };
  const sent = types.filter((type) => !NEVER_SENT.includes(type)).map(addressOf);
  const served = routes.map(({ method, service, path }) => `${method} ${BASE_ADDRESS}${service}${path}`);
  // Sorted lists are compared, not sets, so a route listed twice fails as well as one that is
  // missing.
  expect(served.toSorted()).toEqual(sent.toSorted());
  // This covers the rows that are never sent too: no two types may share both method and address.
  expect(new Set(types.map(addressOf)).size).toBe(types.length);
});

it.each(types)('%s has exactly one outcome, whatever the answer', (type) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const outcomesOf = (text: string) => {
    const outcomes: (NetworkError | null)[] = [];
    const request = createRequest(type).setCallback((_, error) => outcomes.push(error));
    // Without their commands the two notifications cannot start further game code, whose own
    // requests could be the ones that last() finds.
    for (const name of [request.successNotification, request.failNotification]) facade.removeCommand(name);
    facade.retrieveProxy(NetworkProxy).sendRequest(request);
    game.platform.http.last().answerRaw(text);
    return outcomes;
  };
  // A success is collected as null and a failure as its error. A list of exactly one entry
  // therefore proves that the callback ran once.
  const unreadable = [{ code: 1001, message: "Can't parse response", requestType: type }];

  // Empty text, broken JSON, values that are no envelope, and envelopes without a service or its
  // code all have to end in the same failure.
  for (const text of ['', 'null', '<html>', '{"service":{"code":0},"da', '7', '[]', '{"data":{}}', '{"service":{}}'])
    expect(outcomesOf(text), text).toEqual(unreadable);

  // What a parser can make nothing of may pass as an empty record; it must never be left without an outcome.
  for (const data of [null, 7, 'text', [null], {}, { teams: [null], rewards: 7, matches: [7], steps: [null] }])
    expect([[null], unreadable]).toContainEqual(outcomesOf(JSON.stringify({ service: { code: 0 }, data })));

  // The method is replaced on the prototype, so it also holds for the parser of the request that
  // outcomesOf creates anew. This has to come last, as the parser throws from here on.
  vi.spyOn(Object.getPrototypeOf(createRequest(type).parser), 'parseResponse').mockImplementation(() => {
    throw new TypeError('Malformed');
  });
  expect(outcomesOf('{"service":{"code":0},"data":{}}')).toEqual(unreadable);
  // A parser that throws must not leave its request behind as pending.
  expect(facade.retrieveProxy(NetworkProxy).hasServices()).toBe(false);
});
