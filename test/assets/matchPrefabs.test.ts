/*
 * Plays parts of two match prefabs and reads their nodes while time passes: the particle count of
 * a flying icon, and the column places of a bonus formula. Both tests compare two moments, so what
 * they prove depends on how long they play before each reading.
 */
import { beforeEach, expect, it } from 'vitest';
import { Animation } from '#engine/animation/Animation';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { mountLoaded, play } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

beforeEach(() => void assembleGame());

it('a flying icon leaves a dense trail in flight, which ends when it lands', async () => {
  const icon = await mountLoaded(AssetsNames.getFlyingIcon(FlyingIconType.GOLD));
  const trail = icon.requireComponent(ParticleSystem, 'TranslationGRP/ScaleContent/Stars_particlesystem');
  icon.requireComponent(Animation).play('FlyingIconGenericFlight');
  await play(300);
  expect(trail.particleCount).toBeGreaterThan(20);
  // The total is now 1200, by which time no particle may be left, not even a fading one.
  await play(900);
  expect(trail.particleCount).toBe(0);
});

it('the numbers of a bonus formula stay under their heads when a column is hidden', async () => {
  const line = (await mountLoaded(AssetsNames.SLOT_BONUS_INFO_WINDOW)).require('Content/Content/Experience');
  const rows = [line.require('FormulaLayout'), line.require('PlayerLayout')];
  const placesOf = (name: string) => rows.map((row) => row.require(name).x);
  await play(50);
  // Keeps the x of the first row alone, as the place to compare with after the columns are hidden.
  const [before] = placesOf('Multiplier');

  for (const row of rows) for (const name of ['Level', 'LevelSigns']) row.require(name).active = false;
  await play(50);
  const [head, number] = placesOf('Multiplier');
  expect(head).toBeLessThan(before);
  // An exact comparison: both rows must close up by the same amount, or the number would slip out
  // from under its head.
  expect(number).toBe(head);
});
