/*
 * Takes a nickname from an edit box and decides whether it may be confirmed. Two flags feed that
 * decision: isNameValid, from the length check or from a warning set by the owner, and
 * isButtonAvailable, which the owner controls. A change to either ends in updateView, which keeps
 * the warning, the button and the availability event in step.
 */
import type { Node } from '#engine/core/Node';
import { EditBox } from '#engine/text/EditBox';
import { Label } from '#engine/text/Label';
import { NicknameConfirmEditDataVO } from '#game/model/user/vo/NicknameConfirmEditDataVO';
import type { NicknameSelectionVO } from '#game/model/user/vo/NicknameSelectionVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/**
 * Both limits are allowed: 3 and 20 characters pass, 2 and 21 do not.
 */
const MIN_NAME_LENGTH = 3;
const MAX_NAME_LENGTH = 20;

/** The entry of a nickname. It checks the length itself; all other rules are the server's. */
export class NicknameSelectionViewLogic extends ViewLogic {
  /** Comes with a `NicknameConfirmEditDataVO`. */
  static readonly NAME_SELECTED = eventName<NicknameConfirmEditDataVO>('nameSelected');
  /** Comes with whether the name can be confirmed from now on. */
  static readonly AVAILABILITY_CHANGED = eventName<boolean>('availabilityChanged');

  readonly button = this.viewData.require('ConfirmButton');
  readonly editbox = this.viewData.require('NameEntry/EditBox');

  private readonly confirm = this.button.requireComponent(ButtonAnimatedComponent);
  private readonly entry = this.editbox.requireComponent(EditBox);
  private readonly warning = this.viewData.requireComponent(Label, 'NameEntry/InvalidNameLabel');
  private isNameValid = true;
  private isButtonAvailable = true;
  private data: NicknameSelectionVO | undefined;

  constructor(node: Node) {
    super(node);
    this.onTap(this.button, this.onConfirm);
    this.editbox.on(EditBox.TEXT_CHANGED, this.checkLength, this);
    this.entry.placeholder = I18n.get('scene.loading.nickname.nicknameBoxPlaceholder');
  }

  get name(): string {
    return this.entry.string;
  }

  /**
   * Counts UTF-16 units, so many an emoji takes two or more of the permitted length.
   */
  get nameLength(): number {
    return this.name.length;
  }

  set buttonAvailable(available: boolean) {
    this.isButtonAvailable = available;
    this.updateView();
  }

  setData(data: NicknameSelectionVO): void {
    this.data = data;
    this.updateDefaultState();
  }

  /** Puts the default name back, unchecked. A warning goes with the name that it was about. */
  updateDefaultState(): void {
    // Before setData there is no default name to go back to, and the entry is left alone.
    if (!this.data) return;
    this.entry.string = this.data.defaultName;
    this.isNameValid = true;
    this.updateView();
  }

  /** The warning stays, and the button is off, until the name is edited. */
  showNameWarning(text: string): void {
    this.isNameValid = false;
    this.warning.string = text;
    this.updateView();
  }

  private checkLength(): void {
    this.isNameValid = this.nameLength >= MIN_NAME_LENGTH && this.nameLength <= MAX_NAME_LENGTH;
    // A valid name leaves the old text in the label, which updateView then hides.
    if (!this.isNameValid) this.warning.string = I18n.get('scene.lobby.player.nameInvalidLength');
    this.updateView();
  }

  private updateView(): void {
    this.warning.node.active = !this.isNameValid;
    // The warning follows the name alone, while the button needs both flags. A button switched off
    // by the owner therefore brings up no warning.
    const isAvailable = this.isNameValid && this.isButtonAvailable;
    // The button itself serves as the memory of the last state, so the event goes out on a change
    // only. With the button available, going from 2 to 3 characters sends true once, and a fourth
    // sends nothing.
    if (isAvailable === this.confirm.interactable) return;
    this.confirm.interactable = isAvailable;
    this.dispatchEvent(new Event(NicknameSelectionViewLogic.AVAILABILITY_CHANGED, isAvailable));
  }

  private onConfirm(): void {
    // The tap listener sits on the node, so the state of the button component is checked here too.
    if (!this.confirm.interactable) return;
    this.dispatchEvent(new Event(NicknameSelectionViewLogic.NAME_SELECTED, new NicknameConfirmEditDataVO(this.name)));
  }
}
