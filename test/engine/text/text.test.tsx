/*
 * Checks how labels and rich texts break, shrink, align and style their lines, by reading the runs
 * of the finished layout and the size of the node. The helpers mount one component at font size
 * 20, so expected widths and heights can be counted by hand: a box of 100 by 48 holds two lines of
 * ten characters. Label cases cover the overflow modes, and RichText cases cover markup, escaping
 * and pictures in the line.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { SpriteAtlas } from '#engine/assets/SpriteAtlas';
import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { ComponentProps } from '#engine/prefab/jsx-runtime';
import { Label } from '#engine/text/Label';
import { escapeMarkup } from '#engine/text/markup';
import { RichText } from '#engine/text/RichText';
import type { TextComponent } from '#engine/text/TextComponent';
import { bootEngine, mount } from '#test/support/engine';

beforeEach(() => void bootEngine());

// At font size 20 a character is 10 wide and a line 24 high.
const label = (settings: ComponentProps<Label>, width = 100, height = 48) =>
  mount(
    <node width={width} height={height}>
      <Label fontSize={20} horizontalAlign="left" {...settings} />
    </node>,
  ).requireComponent(Label);

const richText = (settings: ComponentProps<RichText>) =>
  mount(
    <node>
      <RichText fontSize={20} {...settings} />
    </node>,
  ).requireComponent(RichText);

const textsOf = (text: TextComponent) => text.layout.runs.map((run) => run.text);
const sizeOf = ({ node }: TextComponent) => [node.width, node.height];

describe('Label', () => {
  // An empty line yields no run but still counts in the height, hence 72 for two runs. Wrapping
  // drops spaces at the end of a line and keeps those at its start. A word longer than a line is
  // cut at ten characters, a joined emoji never. Clamping keeps all three lines and the height of
  // 48, and leaves the rest to the clip flag.
  it.each([
    ['none', ' <b>a \n\nb', [' <b>a ', 'b'], [60, 72]],
    ['wrap', 'one two three four', ['one two', 'three four'], [100, 48]],
    ['wrap', ' a\nexactly 10   ', [' a', 'exactly 10'], [100, 48]],
    ['wrap', 'a goooooooooooooooooooal', ['a gooooooo', 'oooooooooo', 'ooal'], [100, 72]],
    ['wrap', '12345678👨‍👩‍👧', ['12345678', '👨‍👩‍👧'], [100, 48]],
    ['clamp', 'one two three four five', ['one two', 'three four', 'five'], [100, 48]],
  ] as const)('with overflow %s lays out %j', (overflow, string, lines, size) => {
    const text = label({ overflow, string });
    expect([textsOf(text), sizeOf(text), text.layout.clip]).toEqual([lines, size, overflow === 'clamp']);
  });

  it('leaves no short word alone on a line of a centred text', () => {
    const text = label({ overflow: 'wrap', horizontalAlign: 'center', string: 'aaa bbb cc d\ne' });
    // Filling each line greedily would give "aaa bbb cc" and a lone "d". The "e" stays alone
    // because a line break in the text put it there.
    expect(textsOf(text)).toEqual(['aaa bbb', 'cc d', 'e']);
  });

  // Wrapping is tried against shrinking. For the five words, three lines would need size 13.3 to
  // fit the height of 48, while two lines of at most 14 characters allow 100 / 14 * 2 = 14.3, so
  // two lines win. At size 10 a character is 5 wide, which leaves room for 20 of them, or 19 and
  // the ellipsis. The single W is limited by its height, 48 / 1.2 = 40, so cutting could not help
  // and it goes below its least size.
  it.each([
    ['what fits not at all', { string: 'short' }, ['short'], 20],
    ['by wrapping, where that is enough', { string: 'one two three' }, ['one two', 'three'], 20],
    ['a long word without cutting it', { string: 'goooooooooooooooooal' }, ['goooooooooooooooooal'], 10],
    ['wrapped lines', { string: 'aaaa bbbb cccc dddd eeee' }, ['aaaa bbbb cccc', 'dddd eeee'], 20 / 1.4],
    [
      'a name to its least size, and cuts the rest',
      { string: 'W'.repeat(30), minFontSize: 10 },
      [`${'W'.repeat(19)}…`],
      10,
    ],
    ['a name whole, while it stays legible', { string: 'W'.repeat(20), minFontSize: 10 }, ['W'.repeat(20)], 10],
    ['a name whole, if no cut would make it larger', { string: 'W', fontSize: 80, minFontSize: 60 }, ['W'], 40],
  ])('shrinks %s', (_, settings, lines, fontSize) => {
    const text = label({ overflow: 'shrink', ...settings });
    expect([textsOf(text), sizeOf(text)]).toEqual([lines, [100, 48]]);
    expect(text.layout.runs[0].font.size).toBeCloseTo(fontSize);
  });

  // The text is 20 wide in a box of 100 and 24 high in one of 48, so centring shifts it by 40 and
  // 12. Here y grows downwards and starts at 19 for the first line.
  it.each([
    ['left', 'top', 0, 19],
    ['center', 'center', 40, 31],
    ['right', 'bottom', 80, 43],
  ] as const)('aligns %s and %s', (horizontalAlign, verticalAlign, x, y) => {
    const text = label({ overflow: 'clamp', string: 'ab', horizontalAlign, verticalAlign });
    expect(text.layout.runs).toMatchObject([{ x, y }]);
  });

  it('follows its text and its width at once while shown, and on demand while hidden', () => {
    const text = label({ overflow: 'wrap', string: 'one' });
    text.string = 'one two three';
    expect(text.node.height).toBe(48);
    text.node.width = 50;
    // At 50 wide each of the three words needs its own line, 3 * 24.
    expect(text.node.height).toBe(72);
    text.node.active = false;
    text.node.width = 200;
    // Once the node is hidden, the new width has to be asked for explicitly; the text then fits on
    // one line.
    text.layoutNow();
    expect(text.node.height).toBe(24);
  });
});

describe('RichText', () => {
  it('nests styles, and any closing tag closes the innermost', () => {
    // The names in closing tags do not matter: the first one ends the bold, so c is still red, and
    // the next ends the colour. The last one finds nothing open and is ignored.
    const { runs } = richText({ string: '<color=#ff0000>a<b>b</color>c</b><u><size=40>d</></u></b>e' }).layout;
    const styles = runs.map(({ text, color, font, underline }) => [
      text,
      color?.toHex(),
      font.weight,
      font.size,
      underline,
    ]);
    expect(styles).toEqual([
      ['a', '#ff0000', 600, 20, false],
      ['b', '#ff0000', 800, 20, false],
      ['c', '#ff0000', 600, 20, false],
      ['d', undefined, 600, 40, true],
      ['e', undefined, 600, 20, false],
    ]);
    // Runs of different sizes on a line share one y, even next to the text of size 40.
    expect(new Set(runs.map(({ y }) => y)).size).toBe(1);
  });

  it.each(['<size=900>Bob</b>', '&lt; & <br/>', "<img src='x' />"])('shows the escaped name %s as typed', (name) => {
    expect(textsOf(richText({ string: `<b>${escapeMarkup(name)}</b>` }))).toEqual([name]);
  });

  it('keeps a word whole across styles, and is as high as its lines', () => {
    const text = richText({ string: "it is <b>Bob</b>'s<br/>1 < 2", maxWidth: 100, lineHeight: 30 });
    // "it is Bob" has nine characters and would fit, but the word goes on with "'s" in another
    // style, which makes eleven, so all of it moves down.
    expect(textsOf(text)).toEqual(['it is', 'Bob', "'s", '1 < 2']);
    expect(text.layout.runs.map(({ y }) => y)).toEqual([22, 52, 52, 82]);
    expect(sizeOf(text)).toEqual([100, 90]);
  });

  it('sets pictures in the line and leaves unknown ones out', () => {
    const frame = { size: { width: 96, height: 48 } } as SpriteFrame;
    const imageAtlas = new SpriteAtlas(new Map([['ball', frame]]));
    const { runs, pictures } = richText({ string: "5 <img src='ball' /><img src='no' />!", imageAtlas }).layout;
    // The picture is scaled to a height of 22 and keeps its ratio of two to one, hence 44 wide. It
    // follows two characters at x 20, and the exclamation mark starts at 20 + 44 = 64, with no gap
    // for the unknown picture.
    expect(pictures).toEqual([{ frame, x: 20, y: 1, width: 44, height: 22 }]);
    expect(runs.map(({ x }) => x)).toEqual([0, 64]);
  });
});
