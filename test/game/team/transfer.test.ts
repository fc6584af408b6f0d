/*
 * Plays the transfer window end to end against the test backend: joining, applying, paying and the
 * season's opening times. A test opens the window through a helper, which may prepare the backend
 * first, then picks a line by its caption, confirms, and compares the screen with what the backend
 * holds or has been asked. Answers arrive asynchronously, so a check on their outcome has to
 * follow settle or until.
 */
import { describe, expect, test } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import type { Team } from '#server/world/State';
import { until } from '#test/support/backend';
import { sleep, tap } from '#test/support/engine';
import { balanceOf } from '#test/support/game';
import { isInLobby, press, requireShown, shown, textAt } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import {
  asked,
  atTutorialEnd,
  inTransferWindow,
  lines,
  lineToTap,
  listedTeam,
  myTeam,
  openTransferWindow,
  runningScenarios,
  search,
  settle,
  touch,
} from './choosing';

const MINUTE = 60_000;
const OK = 'MessagePopup/ButtonContainer/ConfirmButton';
const CONFIRM = 'ConfirmationWindow/ConfirmButton';

/**
 * The order is fixed as status, timer caption, free transfers, because the tests pick single texts
 * by index.
 */
const header = () =>
  ['StatusLabel', 'TimerCaption', 'FreeTransfersLabel'].map((name) => textAt(`TransferWindow/${name}`));
/**
 * Duplicates are dropped, so a single entry means that all lines agree; undefined stands for a
 * line that shows no price.
 */
const prices = () => [...new Set(lines().map(({ price }) => price))];
const gold = () => balanceOf(GoodsType.GOLD);

/**
 * Returns the line as it was read before the tap, so that a caller can still look up its team
 * after the list has changed. It does not wait for the outcome of the confirmation; callers settle
 * or wait for it themselves.
 */
async function choose(caption: string) {
  const line = await lineToTap(caption);
  await touch(line.button);
  tap(requireShown(CONFIRM));
  return line;
}

/**
 * The old lobby has to go first: without that wait isInLobby could hold at once for the lobby
 * being left, and the team would be checked too early.
 */
async function expectReloadInto(team: Team): Promise<void> {
  await until(() => !facade.hasMediator(MediatorNames.LOBBY_SCENE));
  await until(isInLobby);
  expect(myTeam()?.id).toBe(team.id);
  expect([shown('TransferWindow'), runningScenarios()]).toEqual([undefined, []]);
}

describe('the transfer window', () => {
  test('moves a player for nothing once he has confirmed, and takes no taps meanwhile', async () => {
    const { backend } = await inTransferWindow();
    expect([header(), prices()]).toEqual([['OPEN', 'CLOSES IN:', 'FREE TRANSFERS: 2'], [undefined]]);
    await touch(lines()[0].node);
    expect(textAt('TeamInfo/TeamHeader/NameGroup/NameLabel')).toBeDefined();
    await touch('Footer/JoinButton');
    await touch('ConfirmationWindow/CancelButton');
    await touch('TeamInfo/CloseButton');
    expect(asked(backend, '/team/join')).toEqual([]);

    // Holds back the reply to the join until answer() is called, which leaves time to tap while
    // the request is under way.
    const answer = backend.faults.answerLate('/team/join');
    const line = await choose('JOIN');
    // Neither tap may have an effect: the other line must not open a confirmation, and the close
    // button must not hide the window.
    for (const node of [lines()[1].button, requireShown('TeamTransferWindow/CloseButton')]) tap(node);
    expect([shown(CONFIRM), shown('TransferWindow')?.active]).toEqual([undefined, true]);
    const team = listedTeam(backend, line);
    answer();
    await expectReloadInto(team);
    expect(gold()).toBe(100);
  });

  test("closes behind a newcomer who has opened it over the list at the tutorial's end", async () => {
    const { backend } = await atTutorialEnd();
    await openTransferWindow();
    const team = listedTeam(backend, await choose('JOIN'));
    await until(() => myTeam()?.id === team.id && isAllowed());
    expect([shown('TransferWindow'), runningScenarios()]).toEqual([undefined, []]);
  });

  test('can be closed again after a refused join, and opens without the last search', async () => {
    const { backend, game } = await inTransferWindow();
    await search(game, lines()[0].name);
    // The team fills up in the backend only after the list was shown, so its line still reads JOIN
    // and the refusal comes from the server.
    backend.switches.teams.fill(listedTeam(backend, lines()[0]));
    await choose('JOIN');
    await press(OK);
    await settle();
    expect(lines().map(({ isFull }) => isFull)).toEqual([true]);
    await press('TeamTransferWindow/CloseButton');
    expect(runningScenarios()).toEqual([]);

    await openTransferWindow();
    await choose('APPLY');
    await settle();
    // Ten lines, where the search had left one, show that the old search text no longer filters.
    expect(lines()).toHaveLength(10);
  });

  test('offers a team that has opened meanwhile for what it is now', async () => {
    const { backend } = await inTransferWindow();
    // Object.assign changes the backend's own team in place, while the list on screen still says
    // APPLY. The choice below looks for the same caption and so has to land on the same line.
    const team = Object.assign(listedTeam(backend, await lineToTap('APPLY')), { needsApproval: false });
    await choose('APPLY');
    await settle();
    expect([lines().find(({ name }) => name === team.name)?.caption, shown('MessagePopup')]).toEqual([
      'JOIN',
      undefined,
    ]);
    await press('TeamTransferWindow/CloseButton');
    expect(runningScenarios()).toEqual([]);
  });

  test('shows what an application costs, and that a withdrawal or a rejection gives it back', async () => {
    const { backend } = await inTransferWindow(({ switches }) => {
      switches.teams.useUpFreeTransfers();
      switches.setBalance(GoodsType.GOLD, 50);
    });
    // Gold, distinct prices and the number of pending applications, compared as one value at each
    // stage.
    const state = () => [gold(), prices(), lines().filter(({ isPending }) => isPending).length];
    expect(state()).toEqual([50, ['50'], 0]);
    await choose('APPLY');
    await settle();
    // What he has paid would pay for another team too.
    expect(state()).toEqual([0, [undefined], 1]);
    // The second application takes the place of the first: one stays pending, and the 50 already
    // paid carry over, so the gold remains 0.
    await choose('APPLY');
    await settle();
    expect(state()).toEqual([0, [undefined], 1]);
    await touch((await lineToTap('CANCEL')).button);
    expect(state()).toEqual([50, ['50'], 0]);

    await choose('APPLY');
    await settle();
    backend.switches.teams.answerApplication('reject');
    await until(() => gold() === 50);
    await settle();
    expect(state()).toEqual([50, ['50'], 0]);
  });

  test.each(['in the lobby', 'in the background'])(
    'tells an applicant who is accepted %s, and he comes back in his new team',
    async (where) => {
      const { backend } = await inTransferWindow();
      const team = listedTeam(backend, await choose('APPLY'));
      await settle();
      expect(header()[2]).toBe('FREE TRANSFERS: 1');
      // With the sockets gone the acceptance cannot be pushed to the client, which has to learn of
      // it through the resume notification instead.
      if (where === 'in the background') backend.sockets.dropAll();
      backend.switches.teams.answerApplication('accept');
      if (where === 'in the background')
        facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
      await until(() => shown(OK));
      expect(textAt('MessagePopup/Message')).toBe(`${team.name} accepted your join request.`);
      await press(OK);
      await expectReloadInto(team);
    },
  );

  test.each(['JOIN', 'APPLY'])('leads a short purse from %s to the shop, and is back afterwards', async (caption) => {
    const { backend, game } = await inTransferWindow(({ switches }) => {
      // The two numbers are the times until the window opens and closes, so it is still shut here
      // and a move costs 50, one more than the purse holds.
      switches.teams.setTransferWindow(MINUTE, 2 * MINUTE);
      switches.setBalance(GoodsType.GOLD, 49);
    });
    // Forgets the requests made while the window was being opened, so that the last check covers
    // only what follows the choice.
    backend.requests.length = 0;
    await choose(caption);
    await settle();
    expect(shown('TransferWindow')).toBeUndefined();
    expect(game.recorder.names).toContain(StoreNotifications.SET_ACTIVE_TAB);
    await press('LowerUI/PlayerButton');
    expect(prices()).toEqual(['50 in red']);
    expect(backend.requests.filter(({ path }) => path.includes('/team/'))).toEqual([]);
  });

  test("counts down to each edge of the season's window, where it closes its dialog and shows the new price", async () => {
    await inTransferWindow(({ switches }) => switches.teams.setTransferWindow(2.5 * MINUTE, 5 * MINUTE));
    // Two and a half minutes show as 2min, since the label rounds down to whole minutes.
    expect([...header().slice(0, 2), textAt('TimerLabel')]).toEqual(['CLOSED', 'OPENING IN:', '0d:0h:2min']);
    await touch(lines()[0].button);
    sleep(1.5 * MINUTE);
    // About one minute is left, and a moment more or less tips the rounded-down label to 1 or 0,
    // so both pass.
    expect(textAt('TransferWindow/TimerLabel')).toMatch(/^0d:0h:[01]min$/);
    sleep(MINUTE);
    expect([header()[0], shown(CONFIRM)]).toEqual(['OPEN', undefined]);
    // The status changes with the clock, but the prices may follow later, hence the wait.
    await until(() => prices()[0] === undefined);
    sleep(2.5 * MINUTE);
    expect(header()[0]).toBe('CLOSED');
    await until(() => prices()[0] === '50');
  });
});
