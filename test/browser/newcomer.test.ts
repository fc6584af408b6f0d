import { expect, test } from 'vitest';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { FULL_GAME } from '#server/environment';
import { openGame } from './harness/open';

const MINUTE = 60_000;
const PLAY = 'TimeGroup/Button';
const GO = 'GoButton/Button';
/** What asks for a tap wherever it shows, the frontmost first. */
const PROMPTS = [
  'TutorialAnnotation/SkipContent',
  'LevelUpWindow/Body/Layout/OkButton',
  'LiveMatchRewardWindow/Content/OkButton',
  'ResultContent/ButtonContinue',
  'PassMinigameWindow/ButtonContinue',
  'Animation/ProceedButton',
  'Target/Target_0/Target',
  'Targets/Target_1',
];

test('a new user gets from the login through the tutorial to a team, its match and the reward', {
  timeout: 20 * MINUTE,
}, async () => {
  const { game, backend } = await openGame({ size: { width: 135, height: 240 }, touch: true }, FULL_GAME);
  const { switches } = backend;
  const asked = (path: string) => backend.requests.filter((request) => request.path === path).length;

  /** In real time, and with nothing but taps on what is shown. */
  async function playUntil(isThere: () => unknown, ...controls: string[]): Promise<void> {
    const look = async () => (await isThere()) || game.tapAny([...PROMPTS, ...controls]);
    await expect.poll(look, { timeout: 10 * MINUTE, interval: 250, message: `${isThere}` }).toBeTruthy();
  }

  await playUntil(() => game.isShown('NicknameGroup/ConfirmButton'), 'ButtonGuest');
  await playUntil(() => game.isShown('TutorialSkipButton'), 'NicknameGroup/ConfirmButton');
  await playUntil(() => game.isShown('TeamSelectionLine'), GO, PLAY);
  expect([asked('/tutorial/next'), asked('/go')]).toEqual([2, 0]);

  await playUntil(() => switches.me.teamId, 'Buttons/JoinButton');
  await playUntil(() => asked('/dailyBonusMinigame/collect'));

  switches.nextTurns('LLL', 'GGG');
  switches.nextGateShots('goal');
  await playUntil(() => asked('/go') >= 2, GO, PLAY);
  await playUntil(async () => asked('/gateShot') && !(await game.isShown('GateShotMinigameWindow')));

  switches.finishMatch(ContestResultType.WIN);
  await playUntil(() => game.isShown('WinTitle'), 'ScoreGroup/ClaimButton');
  await playUntil(() => game.isShown('MatchSelection'), 'CollectButton');
  expect(asked('/contests/claim')).toBe(1);
  const goldShown = async () => Number(await game.label('GoldBalance/CountLabel'));
  await expect.poll(goldShown).toBe(switches.balance(GoodsType.GOLD));
});
