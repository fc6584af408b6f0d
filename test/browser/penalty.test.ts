/*
 * Lets two pages play a shoot-out against each other through one back-end. What they say to each
 * other over WebRTC is noted in the pages, and what they report at the end is read from the
 * back-end's requests.
 */
import { expect, test } from 'vitest';
import { Body } from '#server/Body';
import { readReport } from '#server/world/penalty/readReport';
import { bePatient } from './harness/bePatient';
import type { GamePage } from './harness/GamePage';
import { joinGame, openGame } from './harness/open';

const SCREEN = { size: { width: 135, height: 240 }, touch: true };

async function enterLobby(game: GamePage): Promise<void> {
  await game.tap('ButtonGuest');
  await game.tap('NicknameGroup/ConfirmButton');
  await game.node('PenaltyMatch/Button');
}

/** Notes each message that the page's data channel sends. */
function listenToChannel(): void {
  const said: string[] = [];
  const { send } = RTCDataChannel.prototype;
  // Replaced on the prototype, so it also covers a channel that is made later. It must be a
  // `function`, as `this` is the channel on which the original is called.
  RTCDataChannel.prototype.send = function (this: RTCDataChannel, text: unknown) {
    said.push(String(text));
    Reflect.apply(send, this, [text]);
  };
  Object.assign(window, { said });
}

/** Widens the best part of the hit zone, so that every shot is on target however slow the machine is. */
async function makeEveryShotCount(game: GamePage): Promise<void> {
  const topBar = await game.node('TopContent');
  await topBar.evaluate(({ parent }) =>
    parent?.require('SliderContent/Slider/TargetZone/Green').setContentSize(2000, 64),
  );
}

test('two pages are paired, play over WebRTC, and come to the same result', async () => {
  const { game: ann, backend } = await openGame(SCREEN, { clock: Date.now, lively: false });
  const pages = [ann, await joinGame(backend, SCREEN)];
  // Acts on both pages at the same time: one after the other, the first could wait for an opponent
  // that has not come yet.
  const onBoth = <Result>(act: (game: GamePage) => Promise<Result>) => Promise.all(pages.map(act));
  backend.switches.shortenShootOuts(2);
  await onBoth(enterLobby);
  await onBoth((game) => game.page.evaluate(listenToChannel));
  await onBoth((game) => game.page.evaluate(bePatient));
  await onBoth((game) => game.send('lobbyMatchPenaltyPlayClicked'));
  await onBoth(makeEveryShotCount);
  await onBoth((game) => game.node('RewardContent'));

  // The string is evaluated in the page as an expression and reads the global that
  // `listenToChannel` left there.
  for (const said of await onBoth((game) => game.page.evaluate<string[]>('said'))) {
    expect(said.map((text) => JSON.parse(text).event)).toEqual(
      expect.arrayContaining(['penaltyStrikeTargetSelected', 'penaltyResult']),
    );
  }
  const reports = backend.requests
    .filter(({ path }) => path.endsWith('/finishGame'))
    .map(({ body }) => readReport(new Body(body).text('gameResult'), backend.options.penaltyPassphrase));
  // Sorted, the two reports must be opposite in both digits: 00 goes with 11, and 01 with 10. Two
  // equal reports, or 01 with 11, would fail.
  expect(reports.sort().join()).toMatch(/^(00,11|01,10)$/);
  // Booleans sort as text, `false` before `true`, so this asks for one badge in all, on whichever
  // page.
  expect((await onBoth((game) => game.isShown('MyPlayer/WinnerBadge'))).sort()).toEqual([false, true]);
});
