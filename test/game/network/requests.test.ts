/*
 * Drives the network proxy from the sending of a request to its callback, over a fake HTTP layer
 * and simulated time. Bare requests with a known address come from ping, while sendRequest and
 * createRequest go by the game's request types. The tests play the server through http and read
 * from recorder what the game was told, in order. Both belong to the game assembled last, so start
 * has to run again whenever a test assembles its own.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { HttpMethod } from '#game/constants/network/HttpMethod';
import { RequestType } from '#game/constants/network/RequestType';
import { SendNetworkRequestModelAction } from '#game/model/actions/SendNetworkRequestModelAction';
import { call, request, runScenario, skippableRequest } from '#game/model/actions/steps';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { NetworkRequest } from '#game/model/network/NetworkRequest';
import { createRequest, sendRequest } from '#game/model/network/requests';
import { I18n } from '#game/utils/I18n';
import { sleep } from '#test/support/engine';
import type { FakeHttp } from '#test/support/FakeHttp';
import { assembleGame, BASE_ADDRESS, type TestGame } from '#test/support/game';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';

/**
 * The order counts, as the notifications are compared with it in sequence, and one case cuts off
 * the first name.
 */
const FAILURE_ROAD = ['monitoringReportFunnelError', 'monitoringReset', 'lowerUIResetAutoSpin', 'loadMessagePopup'];

let http: FakeHttp;
let recorder: NotificationRecorder;
let network: NetworkProxy;

function start({ platform, recorder: notifications }: TestGame): void {
  http = platform.http;
  recorder = notifications;
  network = facade.retrieveProxy(NetworkProxy);
  // With their commands removed, these notifications are still recorded but set nothing off.
  for (const name of [...FAILURE_ROAD, 'addLoadingOverlay', 'removeLoadingOverlay']) facade.removeCommand(name);
}

/** Its callback shows among the notifications, as "callback" with the data and the error. */
function ping(fields: Partial<NetworkRequest> = {}, addParams = true): void {
  // The given fields come last and replace the defaults, for example an empty failNotification.
  const ping = Object.assign(new NetworkRequest(), {
    type: 'ping',
    httpMethod: HttpMethod.GET,
    endpoint: 'https://host.test',
    command: '/ping',
    successNotification: 'succeeded',
    failNotification: 'failed',
    ...fields,
  });
  // Turning the callback into a notification puts it in the same record as the others, which shows
  // that it comes after the success or fail notification.
  network.sendRequest(
    ping.setCallback((...outcome) => facade.sendNotification<string>('callback', outcome)),
    addParams,
  );
}

/**
 * The request id differs from call to call, so an address can only be matched by its pattern of 32
 * hexadecimal digits.
 */
const withId = (path: string) => expect.stringMatching(`^${BASE_ADDRESS}${path}\\?requestId=[0-9a-f]{32}$`);

const badConnections = () => recorder.only('handleBadConnection').length;

beforeEach(() => start(assembleGame()));

describe('on the wire', () => {
  it('adds the session unencoded and in order, once there is one, and never for an outside service', () => {
    ping();
    // The first ping has gone out before these are set and so carries none of them. The session id
    // holds "$&", which a plain string replacement would turn into the matched text; the expected
    // path shows it unchanged.
    for (const [name, value] of Object.entries({ userId: 'a&b', sessionId: '$& s', version: 1 }))
      network.addUrlParam(name, value);
    // The request brings a userId of its own, but the one of the session wins.
    ping({ command: '/{sessionId}', urlParams: { userId: 'mine' } });
    // Without the session parameters the request still keeps its own, here the key.
    ping({ urlParams: { key: 'k' } }, false);
    expect(http.calls.map(({ sent }) => sent.url)).toEqual([
      'https://host.test/ping',
      'https://host.test/$& s?userId=a&b&sessionId=$& s&version=1',
      'https://host.test/ping?key=k',
    ]);
  });

  it('sends headers and a body with a POST only', () => {
    const json = 'application/json; charset=utf-8';
    const headers = { 'Content-type': json, Accept: json };
    // The GET goes without headers and request id. A POST without parameters still has the body
    // "{}", and in the last one JSON keeps the null but drops the undefined segmentId.
    sendRequest(RequestType.GET_GAME_CONFIG);
    sendRequest(RequestType.MARK_TROPHIES_SEEN);
    sendRequest(RequestType.SELECT_EMOJI, { id: null, matchId: '7', segmentId: undefined });
    expect(http.calls.map(({ sent }) => sent)).toEqual([
      { method: 'GET', url: `${BASE_ADDRESS}/game-server/api/game/config`, headers: {} },
      { method: 'POST', url: withId('/game-server/api/season/markTrophiesSeen'), headers, body: '{}' },
      {
        method: 'POST',
        url: withId('/contest-service/api/contests/selectEmoji'),
        headers,
        body: '{"id":null,"matchId":"7"}',
      },
    ]);
  });

  it('refuses a request without a row: its callback gets a failure and nothing is sent', () => {
    const log = vi.spyOn(console, 'log').mockReturnValue();
    vi.spyOn(console, 'error').mockReturnValue();
    const callback = vi.fn();
    sendRequest(RequestType.XSOLLA_TOKEN).setCallback(callback);
    // The wait is longer than all attempts of a request together, so a late repeat or a second
    // callback would show.
    sleep(200_000);
    expect(log).toHaveBeenCalledWith('Request xsollaToken not implemented');
    expect(callback.mock.calls).toEqual([[null, expect.objectContaining({ requestType: 'xsollaToken' })]]);
    expect([http.calls, network.hasServices()]).toEqual([[], false]);
  });

  it.each([true, false])('sends a debug log exactly when debug is %s', (debug) => {
    // This replaces the game that was assembled before the test, because the debug setting is
    // passed in when a game is assembled.
    start(assembleGame({ settings: { debug } }));
    facade.sendNotification('debugNotificationsReportLog', 'Hello');
    // The time stamp is that of the simulated clock, and userId is null because no session has
    // been added.
    const body = { timestamp: Date.UTC(2030, 0, 1), text: 'Hello', userId: null, platform: 'browser' };
    const sent = http.calls.map((each) => [each.sent.url, each.body]);
    expect(sent).toEqual(debug ? [[withId('/game-server/debug/log'), body]] : []);
  });
});

it('fetches balances and makes claims one after the other, as they come, and lets all else through', () => {
  const { GET, POST } = HttpMethod;
  const want = (type: string, httpMethod: HttpMethod, outlivesReload = false) =>
    ping({ type, httpMethod, outlivesReload, command: `/${type}` });
  const sent = () => http.calls.map(({ sent: { url } }) => url.replace(/.*\/|\?.*/g, ''));
  want(RequestType.GO, POST);
  want(RequestType.GET_PLAYER_INFO, GET);
  want(RequestType.GET_SCORE, GET);
  want('claim', POST);
  want('payment', POST, true);
  want('config', GET);
  // While go is open, the two balances and the claim wait. The payment passes although it is a
  // POST, as it outlives a reload, and config is a GET that fetches no balance.
  expect(sent()).toEqual(['go', 'payment', 'config']);
  // Both waiting balances go out together, but the claim behind them does not.
  http.calls[0].answer('done');
  expect(sent().slice(3)).toEqual(['getPlayerInfo', 'getScore']);
  // One of the two balances is still open after this, so the claim has to wait for the other as
  // well.
  http.calls[3].answer('done');
  expect(sent()).toHaveLength(5);
  http.calls[4].answer('done');
  expect(sent().at(-1)).toBe('claim');

  // The claim is open now, so this fetch waits in the queue. Once abandoned, it must not go out
  // when the claim is answered: the count stays at 6 and the proxy no longer knows the request.
  want(RequestType.GET_SCORE, GET);
  network.abandonRequests();
  http.last().answer('done');
  expect([sent().length, network.haveRequest(RequestType.GET_SCORE)]).toEqual([6, false]);
});

it('lets no older balances replace newer ones, and has nobody wait for lost ones or longer than for one answer', () => {
  const fetchScore = () => ping({ type: RequestType.GET_SCORE, httpMethod: HttpMethod.GET });
  // Fetches of balances do not wait for each other, so all three are open at once, and only the
  // claim is held back.
  for (let time = 0; time < 3; time++) fetchScore();
  ping({ type: 'claim', httpMethod: HttpMethod.POST });
  expect(http.calls).toHaveLength(3);
  // A newer fetch is still open, so these answers are outdated and announce nothing. Their
  // callbacks are kept waiting for the newest answer.
  for (const call of http.calls.slice(0, 2)) call.answer('of before the purchase');
  expect(recorder.only('succeeded', 'callback')).toEqual([]);
  // One success is announced, followed by the callbacks of all three fetches. Only then has the
  // claim gone out, as the fourth call.
  http.last().answer('of after the purchase');
  expect(recorder.only('succeeded', 'callback')).toEqual(['succeeded', 'callback', 'callback', 'callback']);
  expect(http.calls).toHaveLength(4);
});

describe('attempts', () => {
  it('signals after 3 s, tries again after 30 s, and gives up with 300 after 150 s', () => {
    ping();
    // The waits add up to 2999, 3000, 29,999, 30,000 and 149,999 ms. Attempts start every 30 s
    // from 0 to 120 s, and each signals 3 s after its start, which makes five of both by the end.
    const states = [2999, 1, 26_999, 1, 119_999].map((milliseconds) => {
      sleep(milliseconds);
      return [http.calls.length, badConnections()];
    });
    expect(states).toEqual([
      [1, 0],
      [1, 1],
      [1, 1],
      [2, 1],
      [5, 5],
    ]);
    expect(recorder.only('failed')).toEqual([]);
    // This last millisecond ends the fifth attempt at 150 s, and only now is the failure
    // announced.
    sleep(1);
    expect(recorder.bodiesOf('failed')).toEqual([{ code: 300, message: '', requestType: 'ping' }]);
    expect(http.calls.filter(({ isOpen }) => isOpen)).toEqual([]);
  });

  it('without a network tries five times a second apart, and gives up with 301', () => {
    http.script('/ping', (each) => each.drop());
    ping();
    // Attempts at 0, 1, 2 and 3 s have failed by now, each with a signal. The fifth, at 4 s, is
    // the last: it ends in the failure and gives no signal of its own.
    sleep(3999);
    expect([http.calls.length, badConnections()]).toEqual([4, 4]);
    sleep(1);
    expect(recorder.bodiesOf('failed')).toEqual([{ code: 301, message: '', requestType: 'ping' }]);
    sleep(200_000);
    expect([http.calls.length, badConnections(), recorder.only('callback').length]).toEqual([5, 4, 1]);
  });

  it('counts time-outs and network errors together, and reports the last of them', () => {
    ping();
    // Four attempts have timed out, at 30, 60, 90 and 120 s, and the fifth is open. Dropping it
    // uses up the last attempt, so the code is 301 and not the 300 of a time-out.
    sleep(120_000);
    http.last().drop();
    expect(recorder.bodiesOf('failed')).toMatchObject([{ code: 301 }]);
  });

  it.each([
    ['a time-out', () => sleep(30_000)],
    ['a network error', () => http.last().drop()],
  ])('ends with %s, and without a word, if nobody waits for the answer any more', (_, endAttempt) => {
    let isAwaited = true;
    // The question is passed as a function because its answer changes while the request is under
    // way. It is true on sending and false when the attempt ends.
    ping({ isAwaited: () => isAwaited });
    isAwaited = false;
    endAttempt();
    sleep(200_000);
    expect([http.calls.length, recorder.only('failed', 'callback')]).toEqual([1, []]);
  });

  it('is quiet after an answer', () => {
    ping();
    // After 60 s the third attempt has just started. Clearing the record leaves only what the
    // answer itself brings about, and the wait after it shows that no fourth attempt follows.
    sleep(60_000);
    recorder.clear();
    http.last().answer('pong');
    sleep(200_000);
    expect(recorder.names).toEqual(['handleRemoveNetworkOverlay', 'succeeded', 'callback']);
    expect(recorder.bodiesOf('callback')).toEqual([['pong', null]]);
    expect(http.calls).toHaveLength(3);
  });
});

describe('failures', () => {
  it.each([
    ['failed', ['handleRemoveNetworkOverlay', 'failed', 'callback']],
    ['', ['handleRemoveNetworkOverlay', 'callback']],
  ])('with the fail notification "%s" announces %j', (failNotification, names) => {
    // An empty name means that there is no fail notification, yet the callback still gets the
    // error. A refusal is an answer, so the long wait brings no further attempt.
    ping({ failNotification });
    http.last().refuse(-99, 'Why');
    sleep(200_000);
    expect(recorder.names).toEqual(names);
    expect(recorder.bodiesOf('callback')).toEqual([[null, { code: -99, message: 'Why', requestType: 'ping' }]]);
  });

  it.each([
    [-2, FAILURE_ROAD],
    [-5, FAILURE_ROAD.slice(1)],
  ])('ends an unclaimed code %i in the reconnect popup', (code, road) => {
    I18n.init();
    sendRequest(RequestType.GET_SCORE);
    http.last().refuse(code);
    // Code -2 takes the whole road. Code -5 leaves out the funnel report at its start and is
    // otherwise the same.
    expect(recorder.only(...FAILURE_ROAD)).toEqual(road);
    expect(recorder.bodiesOf('loadMessagePopup')).toMatchObject([
      { title: 'DISCONNECT', buttonText: 'RELOAD', okNotification: 'applicationReload', addToCanvas: false },
    ]);
  });

  it('do not count beside the deletion of the account, which the server may have carried out already', () => {
    ping();
    ping({ type: RequestType.DELETE_ACCOUNT });
    // Left alone, this refusal would reach the callback. With the deletion still open it is
    // swallowed entirely, and only the deletion is heard of later.
    http.calls[0].refuse(-5);
    expect(recorder.only('succeeded', 'failed', 'callback')).toEqual([]);
    http.calls[1].answer();
    expect(recorder.only('succeeded', 'failed', 'callback')).toEqual(['succeeded', 'callback']);
  });

  it.each([false, true])('with overlay mode %s covers the screen from the first slow request to the last', (mode) => {
    const overlay = () => recorder.only('addLoadingOverlay', 'removeLoadingOverlay');
    network.overlayMode = mode;
    ping();
    ping();
    // Both requests become slow at the same moment, but the overlay is added once. The first
    // answer leaves it standing, as the other request is still open.
    sleep(3000);
    http.calls[0].answer();
    expect(overlay()).toEqual(mode ? ['addLoadingOverlay'] : []);
    http.calls[1].answer();
    expect(overlay()).toEqual(mode ? ['addLoadingOverlay', 'removeLoadingOverlay'] : []);
  });
});

describe('as a step of a scenario', () => {
  const events = {
    answer: () => http.last().answer(),
    refuse: () => http.last().refuse(-1),
    continue: () => facade.sendNotification('continueScenarioByName', 'test'),
  };

  // A plain request completes on an answer alone: a refusal does not complete it, nor does the
  // continue notification before or after. A skippable one also completes on a refusal or on
  // continue, and an answer that comes later must not complete it again.
  it.each([
    { step: request, happens: ['answer'], completions: 1 },
    { step: request, happens: ['continue', 'refuse', 'continue'], completions: 0 },
    { step: skippableRequest, happens: [], completions: 0 },
    { step: skippableRequest, happens: ['refuse'], completions: 1 },
    { step: skippableRequest, happens: ['continue', 'answer'], completions: 1 },
  ] as const)('$step.name completes $completions times on $happens', ({ step, happens, completions }) => {
    const action = step(RequestType.LEAVE_TEAM);
    const completed = vi.spyOn(action, 'makeCompleteCallback');
    // The name has to be the one that the continue event sends.
    runScenario({ name: 'test', steps: [action] });
    for (const event of happens) events[event]();
    // Compares the calls with as many empty argument lists, so both the number of completions and
    // the lack of arguments are checked.
    expect(completed.mock.calls).toEqual(Array(completions).fill([]));
  });

  it('builds its request when it runs, and passes on when there is none', () => {
    let teamId = 'early';
    // The step whose builder returns null is passed over. The team id is changed by the step
    // before the request, so "late" proves that the parameters are made when the step runs. The
    // last step is not reached, since the team request is never answered, and its request stays
    // unsent although it was created beforehand.
    runScenario({
      steps: [
        new SendNetworkRequestModelAction(() => null),
        call(() => (teamId = 'late')),
        request(RequestType.GET_TEAM_INFO, () => ({ teamId })),
        new SendNetworkRequestModelAction(createRequest(RequestType.LEAVE_TEAM)),
      ],
    });
    expect(http.calls.map(({ path, body }) => [path, body])).toEqual([['/team/info', { teamId: 'late' }]]);
  });
});
