/*
 * Checks the command lists used at startup against a JSON table that serves as the reference for
 * names, commands and order. The first two tests compare the lists themselves; the others assemble
 * a game and ask the facade what was registered.
 */
import { expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { commandLists } from '#game/controller/startup/commandTable';
import { assembleGame } from '#test/support/game';
import table from './commandTable.json';

/**
 * Gives -1 for a name without a row; the table lookup then yields undefined, and the comparison of
 * commands fails.
 */
const rowOf = (name: string) => table.findIndex((row) => row.name === name);

it('gives every listed notification the command of its row, and only one', () => {
  const rows = commandLists.flat();
  expect(rows.map(([name, command]) => [name, command.name])).toEqual(
    rows.map(([name]) => [name, table[rowOf(name)]?.command]),
  );
  expect(new Set(rows.map(([name]) => name)).size).toBe(rows.length);
});

it("keeps each feature's list in the table's order", () => {
  for (const list of commandLists) {
    const names = list.map(([name]) => name);
    expect(names).toEqual(names.toSorted((a, b) => rowOf(a) - rowOf(b)));
  }
});

it('registers every row', () => {
  assembleGame({ settings: { debug: true } });
  expect(table.filter((row) => !facade.hasCommand(row.name))).toEqual([]);
});

it.each([true, false])('has the admin hook exactly when debug is %s', (debug) => {
  assembleGame({ settings: { debug } });
  expect(facade.hasCommand('adminTest')).toBe(debug);
});
