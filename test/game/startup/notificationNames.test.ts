/*
 * Collects the notification constants of the game into one map from dotted path to name, then
 * checks it against the command table and for duplicates.
 */
import { describe, expect, it } from 'vitest';
import commandTable from './commandTable.json';

type NameGroup = { [key: string]: string | NameGroup };

const modules = import.meta.glob<NameGroup>('../../../game/constants/**/*Notifi{cations,ciations}.ts', { eager: true });

/**
 * Nested groups become dotted paths: { A: { B: 'x' } } gives [['A.B', 'x']].
 */
function flatten(group: NameGroup, prefix = ''): [path: string, name: string][] {
  return Object.entries(group).flatMap(([key, value]) =>
    typeof value === 'string' ? [[prefix + key, value]] : flatten(value, `${prefix}${key}.`),
  );
}

const names = new Map(Object.values(modules).flatMap((exports) => flatten(exports)));

describe('notification names', () => {
  it('declares every name of the command table under its constant', () => {
    const mismatches = commandTable.filter((row) => names.get(`${row.group}.${row.constant}`) !== row.name);
    expect(mismatches).toEqual([]);
  });

  it('never gives two constants the same name', () => {
    const values = [...names.values()];
    // A repeated name is found where its first index differs from its own.
    expect(values.filter((name, index) => values.indexOf(name) !== index)).toEqual([]);
  });
});
