/*
 * Checks the choice of a text table by device language, the filling of phrases and the labels
 * bound to a key. The table loader is replaced by one whose phrase is the table's own code, so the
 * text shown reveals which table was loaded.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { TextTable } from '#assets/i18n/TextTable';
import * as tables from '#assets/i18n/tables';
import { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { RichText } from '#engine/text/RichText';
import { I18n } from '#game/utils/I18n';
import { LocalizedLabelComponent } from '#game/view/component/LocalizedLabelComponent';
import { bootEngine, mount } from '#test/support/engine';

beforeEach(() => {
  vi.spyOn(tables, 'loadTable').mockImplementation(async (code) => {
    // French stands for a table that fails to load.
    if (code === 'fr') throw new Error('offline');
    return { time: { zeroTime: code, postFix: '<b>%{name}</b>, %{count}' } } as TextTable;
  });
});

/**
 * The language must be set before load, which picks the table by it.
 */
async function startIn(language: string): Promise<void> {
  const host = bootEngine();
  host.device = { ...host.device, language };
  await I18n.load();
  I18n.init();
}

describe('I18n', () => {
  // The table's name can differ from the language code, as with cs and cz. A language without a
  // table reads the English one but keeps its own code, and the match is case-sensitive, so PT
  // finds none.
  it.each([
    ['pt-BR', 'pt', 'pt'],
    ['cs-CZ', 'cz', 'cs'],
    ['el-GR', 'gr', 'el'],
    ['sv-SE', 'en', 'sv'],
    ['PT', 'en', 'PT'],
    ['', 'en', 'en'],
  ])('the language %j gets the table %s', async (language, table, code) => {
    await startIn(language);
    expect([I18n.get('time.zeroTime'), I18n.getLanguage()]).toEqual([table, code]);
  });

  it('speaks English when the table cannot be fetched', async () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    await startIn('fr');
    // The mocked English table would say "en", so this phrase comes from the built-in texts.
    expect(I18n.get('time.zeroTime')).toBe('just now');
    error.mockRestore();
  });

  it('fills in values as they stand, and escapes them for a rich text', async () => {
    await startIn('en');
    // As a replacement string, $& would insert the matched text, and the %{count} inside the name
    // must not be filled in turn. The count of 0 has to be printed although it is falsy.
    const params = { name: '$&<u>%{count}', count: 0, unused: 1 };
    expect(I18n.get('time.postFix', params)).toBe('<b>$&<u>%{count}</b>, 0');
    // Only the values are escaped, so the phrase keeps its own bold tags.
    expect(I18n.getRich('time.postFix', params)).toBe('<b>$&amp;&lt;u&gt;%{count}</b>, 0');
  });

  it('gives a key without a phrase back', async () => {
    await startIn('en');
    // @ts-expect-error A literal key is checked against the tables.
    expect(I18n.get('time')).toBe('time');
    // Number makes this a key that the compiler cannot check against the tables as a literal.
    expect(I18n.get(`time.month_${Number('12')}`)).toBe('time.month_12');
  });

  // The rich text already holds the right words and must still announce its update once.
  it.each([
    { Text: Label, string: 'time.zeroTime' },
    { Text: RichText, string: 'pt' },
  ])('fills a bound $Text.name when it loads, and says so once', async ({ Text, string }) => {
    await startIn('pt');
    const node = new Node();
    const text = node.addComponent<Label | RichText>(Text, { string });
    const updated = vi.fn();
    node.addComponent(LocalizedLabelComponent, { textKey: 'time.zeroTime' });
    node.on('stringUpdate', updated);
    mount(node);
    expect([text.string, updated.mock.calls.length]).toEqual(['pt', 1]);
  });
});
