/*
 * Plays the user for code that opens a text field: `open` keeps the request, and typing, Return
 * and leaving become calls on its callbacks until `close` drops it.
 */
import type { TextField, TextFieldRequest, TextInput } from '../text/TextInput';

/** The keyboard of a test: tap an edit box, then `type`. */
export class HeadlessTextInput implements TextInput {
  /** What the open field shows. */
  value = '';
  private request: TextFieldRequest | undefined;

  get isOpen(): boolean {
    return this.request !== undefined;
  }

  open(request: TextFieldRequest): TextField {
    // A field still open learns that it has lost the focus before the new request takes its place.
    this.request?.onLeave();
    this.request = request;
    this.value = request.value;
    return {
      setValue: (value) => {
        this.value = value;
      },
      place: () => {},
      close: () => {
        this.request = undefined;
      },
    };
  }

  /** Appends to the field's text. */
  type(text: string): void {
    this.replaceAll(this.value + text);
  }

  replaceAll(text: string): void {
    this.value = text;
    // Unlike `setValue`, which changes the text silently, this reports it.
    this.focused.onInput(text);
  }

  pressReturn(): void {
    if (this.focused.mode === 'multiline') this.type('\n');
    else this.focused.onReturn();
  }

  leave(): void {
    // Only reports the leaving; `isOpen` stays true until `close` is called.
    this.focused.onLeave();
  }

  private get focused(): TextFieldRequest {
    if (!this.request) throw new Error('No edit box has the focus');
    return this.request;
  }
}
