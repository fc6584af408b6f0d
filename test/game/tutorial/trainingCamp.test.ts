/*
 * Plays the tutorial from bubble to bubble and compares what the game holds at that moment with
 * what the bubble claims. The stops must follow the order of the story, since play only runs
 * forward.
 */
import { expect, test } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { SHOOTING_DISTANCE } from '#server/world/play/tables';
import { playFor } from '#test/support/backend';
import { sleep } from '#test/support/engine';
import { expectCountersSettled } from '#test/support/minigame';
import { textAt } from '#test/support/road';
import { currentBubble, enterTutorial, playTutorial } from '#test/support/tutorial';

const playUntil = (id: string) => playTutorial(() => currentBubble()?.annotationId === id);
const distance = () => facade.retrieveProxy(ContestProxy).getMyScore();
const goals = () => textAt('ScoreLeft/ScoreLabel');

test('what the coach says is true, and he lets each goal be seen before he speaks', async () => {
  await enterTutorial();
  // A shot may be announced only once the distance has passed the server's own shooting distance,
  // which is read from its tables.
  await playUntil('firstGateShotAvailable');
  expect(distance()).toBeGreaterThan(SHOOTING_DISTANCE);
  await playUntil('firstGateShotSuccess');
  expect(goals()).toBe('1');
  await playUntil('firstPassCompleted');
  expect(distance()).toBeGreaterThanOrEqual(50);
  await playUntil('secondGateShotAvailable');
  expect(distance()).toBeGreaterThan(SHOOTING_DISTANCE);
  await playUntil('secondGateShotSuccess');
  // The score is back at 0 after this pause, so the 1 expected below must come from a new goal.
  await playFor(5000);
  expect(goals()).toBe('0');
  await playUntil('secondModuleFinalGoal');
  expect(goals()).toBe('1');
});

test('a player who lets the energy countdown run out keeps what he has won', async () => {
  const { backend } = await enterTutorial();
  await playUntil('experienceExplanation');
  await playFor(2000);
  // Passes 200 seconds one at a time, with no input from the player, to let the countdown run out.
  for (let second = 0; second < 200; second++) sleep(1000);
  await playFor(500);
  await playUntil('enterMatch2nd');
  expectCountersSettled(backend);
});
