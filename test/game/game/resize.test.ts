/*
 * Changes the width of the frame in the middle of a turn, once to 864 and once to 1440, and checks
 * that the players keep their share of the pitch and that play goes on.
 */
import { expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { until } from '#test/support/backend';
import { centerOf } from '#test/support/engine';
import { comeToRest, expectPlayGoesOn } from '#test/support/minigame';
import { isTurnAnswered, tapGo } from '#test/support/turn';
import { gameScreen, sitDown } from './table';

/** Where the players stand, in parts of the pitch's half height: 1 is the touchline. */
function heights(): number[] {
  const { container } = gameScreen();
  const pitch = container.require('Field/TargetContainer');
  const players = container
    .require('Field/PlayersContainer')
    .children.filter(({ name }) => name === 'GamePlayerAvatar');
  // Doubling turns the distance from the middle into a share of the half height: 300 on a pitch
  // 1000 high gives 0.6.
  return players.map((player) => (2 * Math.abs(centerOf(player).y - centerOf(pitch).y)) / pitch.height);
}

it('keeps the players in their places, and plays on, when the screen changes its shape during a turn', async () => {
  const table = await sitDown();
  for (const width of [864, 1440]) {
    tapGo(table.backend, 'CCE');
    await until(isTurnAnswered);
    engine.view.setFrameSize({ width, height: 1920 });
    await comeToRest();
    expect(heights().length).toBeGreaterThan(1);
    // The outermost player must be neither drawn in towards the middle nor pushed out to the
    // touchline.
    expect(Math.max(...heights())).toBeGreaterThan(0.5);
    expect(Math.max(...heights())).toBeLessThan(0.9);
  }
  await expectPlayGoesOn(table);
});
