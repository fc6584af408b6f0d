import { expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { until } from '#test/support/backend';
import { centerOf } from '#test/support/engine';
import { comeToRest, expectPlayGoesOn } from '#test/support/minigame';
import { isTurnAnswered, tapGo } from '#test/support/turn';
import { gameScreen, sitDown } from './table';

/** How many players stand in the middle of a column, as the keepers do. */
function playersOnColumns(): number {
  const placesIn = (container: string) =>
    gameScreen()
      .container.require(`Field/${container}`)
      .children.map((node) => ({ name: node.name, ...centerOf(node) }));
  const columns = placesIn('TargetContainer');
  return placesIn('PlayersContainer').filter(
    ({ name, x, y }) =>
      name === 'GamePlayerAvatar' && columns.some((column) => Math.hypot(column.x - x, column.y - y) < 1),
  ).length;
}

it('keeps the players in their places, and plays on, when the screen changes its shape during a turn', async () => {
  const table = await sitDown();
  for (const width of [864, 1440]) {
    tapGo(table.backend, 'CCE');
    await until(isTurnAnswered);
    const before = playersOnColumns();
    engine.view.setFrameSize({ width, height: 1920 });
    await comeToRest();
    expect([before > 1, playersOnColumns()]).toEqual([true, before]);
  }
  await expectPlayGoesOn(table);
});
