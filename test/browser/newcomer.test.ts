/*
 * Plays the whole path of a new user in one go, from the guest login to the claimed reward. Each
 * step names a condition and the controls that may lead to it, and the next step starts from the
 * screen it reached. The back-end's switches settle chance and the end of the match, and its list
 * of requests proves what the game asked for.
 */
import { expect, test } from 'vitest';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { FULL_GAME } from '#server/environment';
import { openGame } from './harness/open';
import { GO, PLAY, playUntil } from './harness/playUntil';

test('a new user gets from the login through the tutorial to a team, its match and the reward', async () => {
  const { game, backend } = await openGame({ size: { width: 135, height: 240 }, touch: true }, FULL_GAME);
  const { switches } = backend;
  const asked = (path: string) => backend.requests.filter((request) => request.path === path).length;

  const play = (isThere: () => unknown, ...controls: string[]) => playUntil(game, isThere, ...controls);

  await play(() => game.isShown('NicknameGroup/ConfirmButton'), 'ButtonGuest');
  await play(() => game.isShown('TutorialSkipButton'), 'NicknameGroup/ConfirmButton');
  await play(() => game.isShown('TeamSelectionLine'), GO, PLAY);
  // No turn of the tutorial has gone to `/go`, so the two requests awaited further down belong to
  // the match alone.
  expect([asked('/tutorial/next'), asked('/go')]).toEqual([2, 0]);

  await play(() => switches.me.teamId, 'Buttons/JoinButton');
  await play(() => asked('/dailyBonusMinigame/collect'));

  switches.nextTurns('LLL', 'GGG');
  switches.nextGateShots('goal');
  await play(() => asked('/go') >= 2, GO, PLAY);
  // Both halves are needed: the window is also not shown before the shot has been asked for.
  await play(async () => asked('/gateShot') && !(await game.isShown('GateShotMinigameWindow')));

  switches.finishMatch(ContestResultType.WIN);
  await play(() => game.isShown('WinTitle'), 'ScoreGroup/ClaimButton');
  await play(() => game.isShown('MatchSelection'), 'CollectButton');
  expect(asked('/contests/claim')).toBe(1);
  const goldShown = async () => Number(await game.label('GoldBalance/CountLabel'));
  // Polls, as the label may reach the new balance later than the back-end does.
  await expect.poll(goldShown).toBe(switches.balance(GoodsType.GOLD));
});
