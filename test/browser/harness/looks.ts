/*
 * Judges screenshots, either by the colour at chosen points or against an earlier picture.
 */
import { expect } from 'vitest';
import type { GamePage } from './GamePage';

export type Probes = Record<string, [x: number, y: number, color: string]>;

export async function expectColors(game: GamePage, probes: Probes): Promise<void> {
  const screen = await game.screenshot();
  // Soft, so one wrong probe doesn't hide the rest.
  for (const [what, [x, y, color]] of Object.entries(probes))
    expect.soft(screen.colorAt(x, y, color), what).toBe(color);
}

export const looksAsBefore = async (game: GamePage) => {
  const { pixels } = await game.screenshot();
  // Compares bytes, without the tolerance `colorAt` allows.
  return async () => expect((await game.screenshot()).pixels.equals(pixels), 'the same picture').toBe(true);
};
