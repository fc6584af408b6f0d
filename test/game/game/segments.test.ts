/*
 * Plays whole matches against the test backend and checks how the game gets from one segment to
 * the next, to penalties, to the reward and back to the match list. sitDown starts a match and
 * gives the backend, whose switches end segments or matches, and a recorder of the notifications
 * sent. Tests bring the end about at awkward moments, such as during a request, a level-up or a
 * lost connection. They then check that each step is taken once, that counters agree with the
 * backend and that play can go on.
 */
import { describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { QuickMatchInfoWindowNotificiations } from '#game/constants/quickMatch/QuickMatchInfoWindowNotificiations';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { GameProxy } from '#game/model/game/GameProxy';
import { sendRequest } from '#game/model/network/requests';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import type { Backend } from '#server/Backend';
import { playFor, requestsTo, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { matchList, playNextMatch } from '#test/support/match';
import {
  acceptLevelUp,
  comeToRest,
  expectCountersSettled,
  expectNothingLeft,
  expectPlayGoesOn,
  isRunning,
  mishaps,
  type Table,
} from '#test/support/minigame';
import { press, requireShown, shown, textAt } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { isTurnAnswered, playTurn, tapGo } from '#test/support/turn';
import { contests, gameScreen, sitDown } from './table';

const { Game } = LobbySceneNotifications;
const { CLAIM_REWARD, ENTER_SEGMENT } = ContestNotifications;
const { CONTINUE_SCENARIO_BY_NAME } = ScenarioNotifications;
/**
 * One point short of 100 experience, so that the next turn that pays experience also brings a
 * level-up.
 */
const ABOUT_TO_LEVEL_UP: [GoodsType, number] = [GoodsType.EXPERIENCE, 99];
const BANNER = 'SegmentClosedUI/TitleLabel';

const tapBack = () => tap(requireShown('BackButtonContainer'));
const isStopped = () => facade.retrieveProxy(GameProxy).gameStopped;
/**
 * The ids of the looping sounds now playing. Comparing the list before and after a change of
 * segment shows whether the same loop has gone on.
 */
const crowd = () => engine.audio.playing.filter(({ loop }) => loop).map(({ id }) => id);
const avatarsOn = (field: string) =>
  gameScreen()
    .container.require(`${field}/PlayersContainer`)
    .children.filter(({ name }) => name === 'GamePlayerAvatar').length;
/**
 * Waits for both, because the segment's id may have changed while the game is still stopped.
 */
const untilSegment = (id: number) => until(() => contests().currentSegmentId === id && !isStopped());

/**
 * A level-up can open at any time before the reward and cover it, so it is accepted anew on each
 * poll until the button to collect is there.
 */
async function collectReward(): Promise<void> {
  await until(() => {
    acceptLevelUp();
    return shown('CollectButton');
  });
  await press('CollectButton');
  await comeToRest();
}

/** Each starts a turn and returns at that moment of it, with the way to let the turn go on. */
const MOMENTS = Object.entries<(table: Table) => Promise<(() => void) | undefined>>({
  // Returns once the backend's balance has grown: the turn is booked there, but its answer is held
  // back until the returned function is called. The other moments hold nothing back and return
  // undefined.
  async 'the request is out'({ backend }) {
    const answer = backend.faults.answerLate('/go');
    const before = backend.switches.balance(GoodsType.EXPERIENCE);
    tapGo(backend, 'LLC');
    await until(() => backend.switches.balance(GoodsType.EXPERIENCE) > before);
    return answer;
  },
  async 'the cards turn'({ backend }) {
    tapGo(backend, 'LLC');
    await until(isTurnAnswered);
  },
  // The recorder keeps every name it has seen, so this also succeeds if the icons set off between
  // two polls.
  async 'icons are in the air'({ backend, recorder }) {
    tapGo(backend, 'LLC');
    await until(() => recorder.names.includes(FlyingIconNotifications.SHOW));
  },
  async 'the level-up is open'({ backend }) {
    tapGo(backend, 'LLC');
    await until(() => shown('LevelUpWindow'));
  },
});

it('leads from the kick-off over half time to the reward, and on to the next match', async () => {
  const table = await sitDown();
  const { switches } = table.backend;
  // Both are kept from the kick-off: the loop to show that half time does not change it, the id to
  // show that the reward is claimed for this match and that the following one is another.
  const [matchId, loop] = [contests().currentMatchId, crowd()];
  expect([loop.length, avatarsOn('Field') > 8]).toEqual([1, true]);
  await playTurn(table.backend, 'LLC');

  await mishaps.timeOver(table);
  expect(textAt(BANNER)).toBe('TIME OVER\nNEXT TIME STARTING SOON...');
  await untilSegment(1);
  expect([crowd(), shown(BANNER)]).toEqual([loop, undefined]);
  await playTurn(table.backend, 'LLC');

  switches.finishMatch(ContestResultType.WIN);
  await until(isStopped);
  expect(textAt(BANNER)).toBe('MATCH OVER');
  await collectReward();
  // One claim with the first match's id, and no avatars left on the pitch.
  expect([table.recorder.bodiesOf(CLAIM_REWARD), avatarsOn('Field')]).toEqual([[matchId], 0]);
  await expectPlayGoesOn(table);
  expect(contests().currentMatchId).not.toBe(matchId);
});

it('settles a drawn knock-out match on the penalty field', async () => {
  const table = await sitDown();
  table.backend.switches.goToPenalties();
  await until(isStopped);
  expect(textAt(BANNER)).toBe('REGULAR TIME OVER\nPENALTY STARTING SOON...');
  await untilSegment(2);
  // The normal pitch gives way to the penalty pitch, with striker and keeper alone on it. The next
  // match has to reverse this, which the last line checks.
  expect([shown('Container/Field'), avatarsOn('PenaltyField')]).toEqual([undefined, 2]);
  await playTurn(table.backend, 'CCE');
  table.backend.switches.finishMatch(ContestResultType.WIN);
  await collectReward();
  await playNextMatch();
  expect([shown('Container/PenaltyField'), avatarsOn('Field') > 8]).toEqual([undefined, true]);
});

it.each(MOMENTS)('enters the next segment once when time is over while %s', async (_, reach) => {
  const table = await sitDown(ABOUT_TO_LEVEL_UP);
  const goOn = await reach(table);
  await mishaps.timeOver(table);
  // The held answer, if there is one, is let go only after time is over, so it arrives in the
  // middle of the change of segment.
  goOn?.();
  await untilSegment(1);
  await expectPlayGoesOn(table);
  // The entry made by sitting down is not among these, so the one counted here is the entry into
  // the second segment.
  expect(table.recorder.only(ENTER_SEGMENT)).toHaveLength(1);
});

it.each(MOMENTS)('pays the reward once when the final whistle blows while %s', async (_, reach) => {
  const table = await sitDown(ABOUT_TO_LEVEL_UP);
  const goOn = await reach(table);
  table.backend.switches.finishMatch(ContestResultType.WIN);
  // Waits until the scenario for the end has been told to continue; an answer released sooner
  // would reach a client that has not yet dealt with the whistle.
  await until(() => table.recorder.bodiesOf(CONTINUE_SCENARIO_BY_NAME).includes(ScenarioNames.TIME_OVER_SCENARIO));
  goOn?.();
  await collectReward();
  expect([table.recorder.only(CLAIM_REWARD).length, gameScreen().isActive]).toEqual([1, false]);
  expectNothingLeft();
  expectCountersSettled(table.backend);
});

// The backend closes the segment before the tap while the client still takes it for open. In the
// second row the sockets are dropped first, so no push can tell the client and it has to learn of
// the end in another way.
it.each([
  ['the whistle is on its way', () => {}],
  ['its socket is lost', ({ sockets }: Backend) => sockets.dropAll()],
])('gives the stake of a turn back that comes too late while %s, and leads on', async (_, happen) => {
  const { backend, recorder } = await sitDown();
  happen(backend);
  backend.switches.closeSegment();
  tapGo(backend);
  await until(() => shown(BANNER));
  await playFor(500);
  // The refused turn must not show as an error message.
  expect(recorder.only(MessagePopupNotifications.OPEN)).toEqual([]);
  expectCountersSettled(backend);
  await untilSegment(1);
  // The counters are compared at the banner, after the change and after another turn, since a
  // stake given back twice or taken again later would show only then.
  expectCountersSettled(backend);
  await playTurn(backend, 'LLC');
  expectCountersSettled(backend);
});

// The delay says where the answer falls: with 0 it comes under the banner, with 3000 it is kept
// until the next segment is running.
it.each([
  ['while the banner stands', 0],
  ['in the next segment', 3000],
])('books a turn that is answered %s, and plays it there no more', async (_, delay) => {
  const table = await sitDown([GoodsType.STAMINA, 2]);
  const { backend, recorder } = table;
  const answer = backend.faults.answerLate('/go');
  tapGo(backend, 'GGG');
  // The balance falling from 2 to 1 shows that the backend has taken the stake, so this turn
  // counts and must not be refunded.
  await until(() => backend.switches.balance(GoodsType.STAMINA) === 1);
  await mishaps.timeOver(table);
  await playFor(delay);
  if (delay === 0) answer();
  await untilSegment(1);
  await playFor(100);
  // In the second row the old turn is still unanswered here, and the button must be usable all the
  // same.
  expect(isAllowed(LowerUINotifications.GO_CLICKED)).toBe(true);
  answer();
  await playFor(5000);
  // The five seconds before this leave room for a gate shot of the old turn to open, which must
  // not happen in the new segment.
  expect(recorder.only(GateShotNotifications.CREATE_VIEW)).toEqual([]);
  expectCountersSettled(backend);
  await playTurn(backend, 'LLC');
  expectCountersSettled(backend);
});

it('gives the stake back of a turn that was held back until its segment had ended, and is never sent', async () => {
  const table = await sitDown();
  const { backend } = table;
  const answer = backend.faults.answerLate('/league/room');
  // This request stays unanswered and keeps the turn's own request waiting in the client. By the
  // time the answer comes the segment has ended, so the turn has to be dropped without reaching
  // the backend.
  sendRequest(RequestType.GET_LEAGUE_ROOM_INFO);
  tapGo(backend);
  await mishaps.timeOver(table);
  // Only the id is awaited here; that play has resumed is checked after the held answer is out.
  await until(() => contests().currentSegmentId === 1);
  answer();
  await untilSegment(1);
  await playFor(1000);
  expect(requestsTo(backend, '/go')).toEqual([]);
  expectCountersSettled(backend);
});

// Two ends pile up behind the open choice: first the segment closes, then the whole match. Picking
// the present must lead to the reward and not into a segment of a match that is over.
it('pays the reward of a match that has ended while the player chose a present in its first segment', async () => {
  const { backend } = await sitDown();
  tapGo(backend, 'PPP');
  await until(() => shown('Option_2'));
  backend.switches.closeSegment();
  await playFor(4000);
  backend.switches.finishMatch(ContestResultType.WIN);
  await press('Option_2');
  await collectReward();
  expectNothingLeft();
});

it('shows a level-up that a gift brings only after the reward of the match that ends meanwhile', async () => {
  const { backend } = await sitDown(ABOUT_TO_LEVEL_UP);
  const { switches, faults } = backend;
  const [welcome] = switches.me.account.news;
  // Five more experience on top of 99 is what brings the level-up, and it becomes known to the
  // client only with the answer to the claim.
  welcome.reward = { type: GoodsType.EXPERIENCE, value: 5 };
  await press('NewsButton');
  await playFor(500);
  const answer = faults.answerLate('/news/claimMessage');
  tap(requireShown('NewsContent/ScrollView/Mask/Content/NewsMessage/Body/Reward/Button'));
  switches.finishMatch(ContestResultType.WIN);
  // Gives the end of the match time to get under way before the claim is answered.
  await playFor(4000);
  answer();
  await collectReward();
  expectNothingLeft();
});

it('goes on to the reward when a message that covered the final whistle is closed', async () => {
  const table = await sitDown();
  facade.sendNotification(MessagePopupNotifications.OPEN, new MessagePopupVO({ text: 'Thank you' }));
  await until(() => shown('MessagePopup'));
  table.backend.switches.finishMatch(ContestResultType.WIN);
  await playFor(4000);
  // The banner already stands beneath the message, but the way to the reward stays open until the
  // message is confirmed; the claim must then be made once, not again for the time spent waiting.
  expect(textAt(BANNER)).toBe('MATCH OVER');
  await press('MessagePopup/ButtonContainer/ConfirmButton');
  await collectReward();
  expect(table.recorder.only(CLAIM_REWARD)).toHaveLength(1);
  expectNothingLeft();
});

it.each([
  ['time is over', ({ switches }: Backend) => switches.closeSegment(), () => untilSegment(1)],
  ['the final whistle blows', ({ switches }: Backend) => switches.finishMatch(ContestResultType.WIN), collectReward],
])('leads on when %s while the player is still joining the segment', async (_, end, goOn) => {
  const table = await sitDown();
  tapBack();
  const answer = table.backend.faults.answerLate('/contests/joinSegment');
  tap(matchList().cards.matches[0].button);
  // More than one, because sitting down has already joined a segment; the second request is the
  // one held back.
  await until(() => requestsTo(table.backend, '/contests/joinSegment').length > 1);
  end(table.backend);
  // The end has to be noticed while joining is still unanswered, and the late answer must not set
  // the stopped game going again.
  await until(isStopped);
  answer();
  await goOn();
  await expectPlayGoesOn(table);
});

describe('the back button', () => {
  it('waits for the end of a turn, and does not haunt the next visit', async () => {
    const table = await sitDown();
    tapGo(table.backend, 'LLC');
    await until(isTurnAnswered);
    tapBack();
    expect(gameScreen().isActive).toBe(true);
    await comeToRest();
    expect([gameScreen().isActive, crowd(), avatarsOn('Field')]).toEqual([false, [], 0]);

    await playNextMatch();
    // The first moment, with the request out. A tap on the back button that was still remembered
    // from the previous visit would leave the game at the end of this turn, instead of going on to
    // segment 1.
    const answer = await MOMENTS[0][1](table);
    await mishaps.timeOver(table);
    answer?.();
    await comeToRest();
    expect([gameScreen().isActive, contests().currentSegmentId]).toEqual([true, 1]);
  });

  it('ends the time over along with its banner', async () => {
    const table = await sitDown();
    await mishaps.timeOver(table);
    tapBack();
    // The scenario has to stop at the tap itself. If it ran on behind the match list, it would
    // enter the next segment without the player, which the three seconds below would bring to
    // light.
    expect(isRunning(ScenarioNames.TIME_OVER_SCENARIO)).toBe(false);
    await playFor(3000);
    expect([gameScreen().isActive, table.recorder.only(ENTER_SEGMENT)]).toEqual([false, []]);
    await playNextMatch();
    await untilSegment(1);
    await expectPlayGoesOn(table);
  });
});

it.each([
  ['a segment that closed', false],
  ['a match that ended', true],
])('notices, once, %s while the game was in the background', async (_, finished) => {
  const { recorder } = await sitDown();
  // The flags are set on the model directly, without a notification, as if the news had been
  // missed. Resuming has to find them by itself, and the second resume must not report the end
  // again.
  Object.assign(contests().getCurrentContestSegment() ?? {}, { closed: true });
  Object.assign(contests().getCurrentContest() ?? {}, { finished });
  facade.sendNotification(Game.UPDATE_AFTER_RESUME_FROM_BACKGROUND);
  facade.sendNotification(Game.UPDATE_AFTER_RESUME_FROM_BACKGROUND);
  expect(recorder.bodiesOf(Game.TIME_OVER)).toMatchObject([{ matchOver: finished }]);
});

it('shows the energy that was refilled and the goal that fell while the game was in the background', async () => {
  const { backend } = await sitDown([GoodsType.STAMINA, 0]);
  // Sorted, because the test does not fix which side the opponent plays on.
  const goals = () => ['Left', 'Right'].map((side) => textAt(`UpperUI/Score${side}/ScoreLabel`)).sort();
  expect([!!shown('OutOfStaminaLabel'), goals()]).toEqual([true, ['0', '0']]);
  // The connection goes first, so neither the new balance nor the goal can reach the client before
  // it comes back from the pause.
  backend.sockets.dropAll();
  backend.switches.setBalance(GoodsType.STAMINA, 5);
  backend.switches.scoreGoal('opponent');
  await mishaps.pause();
  expect([!!shown('OutOfStaminaLabel'), goals()]).toEqual([false, ['0', '1']]);
});

it('goes back to the list when the rest of the match has passed under the half-time banner', async () => {
  const table = await sitDown();
  const { backend, recorder } = table;
  const entries = recorder.only(ENTER_SEGMENT).length;
  await mishaps.timeOver(table);
  // The match ends while the banner still announces the next segment. That segment must not be
  // entered any more, so the number of entries stays as it was.
  backend.switches.finishMatch();
  await until(() => contests().currentMatchId === undefined);
  expect(recorder.only(ENTER_SEGMENT)).toHaveLength(entries);
});

it('explains the quick match on the first visit only', async () => {
  const { recorder } = await sitDown();
  Object.assign(contests().getCurrentContest() ?? {}, { matchType: MatchType.QUICK_MATCH });
  // Sent twice to stand for two visits; the explanation may start for the first alone.
  facade.sendNotification(Game.PREPARE_GAME_CONTENT);
  facade.sendNotification(Game.PREPARE_GAME_CONTENT);
  expect(recorder.only(QuickMatchInfoWindowNotificiations.START_SCENARIO)).toHaveLength(1);
});

it('leads out of a finished match as soon as the level-up has been read', async () => {
  const { backend } = await sitDown(ABOUT_TO_LEVEL_UP);
  tapGo(backend, 'LLC');
  await until(() => shown('LevelUpWindow'));
  backend.switches.finishMatch(ContestResultType.WIN);
  // The final whistle has time to take effect behind the open level-up, so that reading it is all
  // that keeps the game from moving on.
  await playFor(4000);
  acceptLevelUp();
  await until(() => !shown('LevelUpWindow'));
  await until(() => !gameScreen().isActive, 1000);
});
