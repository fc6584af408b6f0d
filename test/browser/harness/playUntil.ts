import { expect } from 'vitest';
import type { GamePage } from './GamePage';

const MINUTE = 60_000;

export const PLAY = 'TimeGroup/Button';
export const GO = 'GoButton/Button';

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

/** In real time, and with nothing but taps on what is shown: the prompts, and then these controls. */
export async function playUntil(game: GamePage, isThere: () => unknown, ...controls: string[]): Promise<void> {
  const look = async () => (await isThere()) || game.tapAny([...PROMPTS, ...controls]);
  await expect.poll(look, { timeout: 10 * MINUTE, interval: 250, message: `${isThere}` }).toBeTruthy();
}
