/*
 * Drives an edit box through the text input of the booted engine, as a player would by tapping,
 * typing and pressing return. The helper mounts the box with its two labels and records its events
 * with the text held at that moment. The tests then compare three things that must agree: the text
 * of the box, the value of the open field and what the labels show.
 */
import { expect, it } from 'vitest';
import type { ComponentProps } from '#engine/prefab/jsx-runtime';
import { componentAt } from '#engine/prefab/refs';
import { EditBox } from '#engine/text/EditBox';
import { Label } from '#engine/text/Label';
import { bootEngine, mount, tap } from '#test/support/engine';

/**
 * The settings are spread after the default placeholder, so a test can replace that, but before
 * the two labels, which therefore stay wired to the child nodes.
 */
function editBox(settings: ComponentProps<EditBox> = {}) {
  const keyboard = bootEngine().textInput;
  const node = mount(
    <node width={400} height={100}>
      <EditBox
        placeholder="Name"
        {...settings}
        textLabel={componentAt('Text', Label)}
        placeholderLabel={componentAt('Placeholder', Label)}
      />
      <node name="Text">
        <Label />
      </node>
      <node name="Placeholder">
        <Label />
      </node>
    </node>,
  );
  const events: string[] = [];
  for (const type of [EditBox.TEXT_CHANGED, EditBox.EDITING_RETURN, EditBox.EDITING_ENDED]) {
    node.on(type, ({ string }: EditBox) => events.push(`${type} ${string}`));
  }
  // A label that is disabled, hidden by a parent or empty contributes nothing, so an empty list
  // means that neither label shows a text.
  const shown = () =>
    node.getComponentsInChildren(Label).flatMap((label) => (label.enabledInHierarchy && label.string) || []);
  return { node, box: node.requireComponent(EditBox), keyboard, events, shown };
}

it('shows the placeholder, then the field alone, then the text', () => {
  const { node, keyboard, events, shown } = editBox();
  expect(shown()).toEqual(['Name']);
  tap(node);
  keyboard.type('Ada');
  // While the field is open both labels are out of sight, so the typed text is not drawn twice.
  expect(shown()).toEqual([]);
  keyboard.pressReturn();
  expect([shown(), keyboard.isOpen]).toEqual([['Ada'], false]);
  expect(events).toEqual(['text-changed Ada', 'editing-ended Ada', 'editing-return Ada']);
});

// Length counts UTF-16 units. The emoji takes two, so after "ab" it would reach 4 of 3 and is
// dropped whole instead of being cut in half.
it.each([
  [{ inputMode: 'numeric' }, '1 2a3', '123'],
  [{ maxLength: 3 }, 'abcd', 'abc'],
  [{ maxLength: 3 }, 'ab😀', 'ab'],
] as const)('with %j takes of "%s" only "%s"', (settings, typed, taken) => {
  const { node, box, keyboard } = editBox(settings);
  tap(node);
  keyboard.type(typed);
  // The field is corrected too, so what the player sees there does not drift from the text of the
  // box.
  expect([box.string, keyboard.value]).toEqual([taken, taken]);
});

it('passes a text set by code to the open field without an event, and closes the field with its node', () => {
  const { node, box, keyboard, events } = editBox({ string: 'sent' });
  tap(node);
  box.string = '';
  expect([keyboard.value, events]).toEqual(['', []]);
  node.destroy();
  expect(keyboard.isOpen).toBe(false);
});

it('shows what is written to it while it is disabled', () => {
  const { box, shown } = editBox();
  box.enabled = false;
  box.placeholder = 'Locked';
  expect(shown()).toEqual(['Locked']);
  box.string = '12';
  expect(shown()).toEqual(['12']);
});
