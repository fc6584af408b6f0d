import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import { NodeEventType } from '../core/events';
import { watchFields } from '../core/watchFields';
import type { Label } from './Label';
import type { InputMode, TextField } from './TextInput';

/** Text that the player edits after a tap on its node. Meanwhile a field of the device stands in for `textLabel`. */
export class EditBox extends Component {
  // Emitted on the node, with the edit box. Writing `string` emits nothing.
  static readonly TEXT_CHANGED = 'text-changed';
  static readonly EDITING_RETURN = 'editing-return';
  static readonly EDITING_ENDED = 'editing-ended';

  string = '';
  inputMode: InputMode = 'line';
  /** Limits what is typed; 0 for no limit. */
  maxLength = 0;
  /** Shows the text, and gives the field its box and its look. */
  textLabel!: Label;
  /** Shown while the text is empty. */
  placeholderLabel: Label | undefined = undefined;
  /** Empty: the placeholder label keeps its own text. */
  placeholder = '';

  private field: TextField | undefined;
  private hasLabels = false;

  static {
    watchFields(EditBox, ['string', 'placeholder'], (box) => {
      if (box.hasLabels) box.show();
    });
  }

  /** A phone shows its keyboard only when this is called within a touch. */
  focus(): void {
    if (this.field || !this.enabledInHierarchy) return;
    const { font, lineHeight, horizontalAlign, node } = this.textLabel;
    this.field = engine.host.textInput.open({
      mode: this.inputMode,
      value: this.string,
      maxLength: this.maxLength,
      name: this.placeholderLabel?.string ?? '',
      font,
      lineHeight,
      color: node.color,
      align: horizontalAlign,
      onInput: (value) => this.onInput(value),
      onReturn: () => this.onReturn(),
      onLeave: () => this.blur(),
    });
    this.textLabel.enabled = false;
    this.placeField();
    this.schedule(this.placeField);
  }

  blur(): void {
    const { field } = this;
    if (!field) return;
    this.field = undefined;
    field.close();
    this.unschedule(this.placeField);
    this.textLabel.enabled = true;
    this.node.emit(EditBox.EDITING_ENDED, this);
  }

  protected override onLoad(): void {
    this.hasLabels = true;
    this.show();
  }

  protected override onEnable(): void {
    this.node.on(NodeEventType.TOUCH_END, this.focus, this);
  }

  protected override onDisable(): void {
    this.node.offOwner(this);
    this.blur();
  }

  private show(): void {
    const { string, placeholder, placeholderLabel } = this;
    this.textLabel.string = string;
    this.field?.setValue(string);
    if (!placeholderLabel) return;
    placeholderLabel.node.active = string === '';
    if (placeholder) placeholderLabel.string = placeholder;
  }

  /** Every frame while editing: any ancestor may move, and the screen may turn. */
  private placeField(): void {
    const { node } = this.textLabel;
    const { x, y, height } = node.worldBox;
    this.field?.place(engine.view.worldToFrame({ x, y: y + height }), node, node.worldScale.x * engine.view.scale);
  }

  private onInput(typed: string): void {
    const text = this.admit(typed);
    this.field?.setValue(text);
    if (text === this.string) return;
    this.string = text;
    this.node.emit(EditBox.TEXT_CHANGED, this);
  }

  private onReturn(): void {
    this.blur();
    this.node.emit(EditBox.EDITING_RETURN, this);
  }

  /** Pasted and dictated text gets past a field's own limits. */
  private admit(typed: string): string {
    const text = this.inputMode === 'numeric' ? typed.replace(/\D/g, '') : typed;
    if (this.maxLength <= 0 || text.length <= this.maxLength) return text;
    // The cut may have gone through the two halves of an emoji.
    return text.slice(0, this.maxLength).replace(/[\uD800-\uDBFF]$/, '');
  }
}
