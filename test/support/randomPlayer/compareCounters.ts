/*
 * Compares the same counters in up to three places: the back-end's wallets, the client's proxies
 * and what the screen shows. The session is first played on until the client is idle, since a
 * number still on its way would differ without being wrong. Each source then yields rows of a seen
 * and an expected value, and unequal rows become messages. The client is read through the global
 * facade, so the session passed in must be the game that is running.
 */
import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';
import { shown, textAt } from '../road';
import type { Session } from './Session';

const COMPARED = [GoodsType.EXPERIENCE, GoodsType.GOLD, GoodsType.STAMINA, GoodsType.SKILL_POINT, GoodsType.SHIELD];
const STEP = 400;
/** Steps in a row without a scenario, a block or a request: by then the last icon has landed. */
const STEPS_AT_REST = 8;
/**
 * At 400 ms a step this gives up after 32 seconds of play, while rest needs 3.2 seconds without a
 * break.
 */
const STEPS_WAITED = 80;

type Row = [what: string, seen: unknown, expected: unknown];

/** Longer than the slowest answer takes: by so much may the client's countdown to new energy lag behind. */
const SECOND_LOOK = 30_000;

/**
 * Once the game has come to rest: what the player sees must be what the client believes, and that what the back-end
 * has in its books. Gives the differences that last; none in a game that never rests.
 */
export async function compareCounters(session: Session): Promise<string[]> {
  if ((await findDifferences(session)).length === 0) return [];
  await session.wait(SECOND_LOOK);
  // Only this second look is reported, so a difference that has settled by now is dropped.
  return findDifferences(session);
}

async function findDifferences(session: Session): Promise<string[]> {
  // Coming to rest plays the game on, so it must precede every reading below.
  if (!(await comesToRest(session)) || facade.retrieveProxy(TutorialProxy).isTutorialActive) return [];
  const isInMatch = shown('GoButton/Button') && !facade.retrieveProxy(GameProxy).gameStopped;
  const rows = [...balances(session), ...scoreBar(), ...(isInMatch ? matchPanel() : [])];
  // Strict inequality also reports a missing value: undefined differs from a number, and NaN
  // differs even from itself.
  return rows
    .filter(([, seen, expected]) => seen !== expected)
    .map(([what, seen, expected]) => `${what}: ${seen} instead of ${expected}`);
}

async function comesToRest(session: Session): Promise<boolean> {
  for (let step = 0, atRest = 0; step < STEPS_WAITED; step++) {
    await session.wait(STEP, { frame: 50 });
    // One busy step starts the count again: seven quiet steps and a busy one leave 0, not 7. The
    // state is sampled only at the end of a step.
    atRest = isAtRest() ? atRest + 1 : 0;
    if (atRest === STEPS_AT_REST) return true;
  }
  return false;
}

const FETCHES = [RequestType.GET_PLAYER_INFO, RequestType.GET_SCORE, RequestType.GET_LEAGUE_ROOM_INFO];

const isAtRest = (): boolean =>
  facade.hasMediator(MediatorNames.LOBBY_SCENE) &&
  facade.retrieveProxy(ModelActionsProxy).getAllActions().length === 0 &&
  facade.retrieveProxy(UserInputProxy).activeBlocks.length === 0 &&
  !facade.retrieveProxy(NetworkProxy).isChangingStandings() &&
  !FETCHES.some((type) => facade.retrieveProxy(NetworkProxy).haveRequest(type));

function balances({ backend: { world } }: Session): Row[] {
  const me = world.accounts.all().find(({ id }) => id === facade.retrieveProxy(UserProxy).getUserId());
  if (!me) return [];
  const believed = (type: GoodsType) =>
    type === GoodsType.SHIELD
      ? facade.retrieveProxy(PlayerProxy).shields
      : facade.retrieveProxy(ScoreProxy).getGoodsBalance(type);
  // Here the client's belief is the seen value and the wallet the expected one; for the bar and
  // the pitch, the client's belief is what is expected.
  return COMPARED.map((type) => [`The client's ${GoodsType[type]}`, believed(type), world.wallets.balance(me, type)]);
}

function scoreBar(): Row[] {
  const score = facade.retrieveProxy(ScoreProxy);
  const bar = facade.retrieveMediator(ScoreMediator);
  return [
    ['Experience on the bar', bar?.getValue(GoodsType.EXPERIENCE), score.createXpCounter().fullValue],
    ['Gold on the bar', bar?.getValue(GoodsType.GOLD), score.getGoodsBalance(GoodsType.GOLD)],
    ['Energy on the bar', bar?.getValue(GoodsType.STAMINA), score.getGoodsBalance(GoodsType.STAMINA)],
    ['Gloves on the bar', bar?.getValue(GoodsType.SHIELD), facade.retrieveProxy(PlayerProxy).shields],
  ];
}

function matchPanel(): Row[] {
  const contests = facade.retrieveProxy(ContestProxy);
  // Rounded to two decimals to match the label, so 12.3456 is compared as 12.35. A label that is
  // not shown parses to NaN and is reported.
  const metres = Math.round(contests.getMyScore() * 100) / 100;
  const distance = textAt('DistanceProgressBar/PlayerContainer/Player/Label');
  return [['Metres on the pitch', Number.parseFloat(distance ?? ''), metres]];
}
