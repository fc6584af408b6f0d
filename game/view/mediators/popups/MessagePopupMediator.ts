/*
 * Carries a message popup from its appearance to the player's answer. Registration asks for an
 * input block and starts listening to the buttons; each button then ends in a shared step that
 * sends the configured notifications and asks for the block to be lifted.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { MessagePopupMediatorVO } from '#game/model/popups/MessagePopupMediatorVO';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { MessagePopupViewLogic } from '#game/view/vl/popups/MessagePopupViewLogic';
import { PopupMediator } from './PopupMediator';

/** Each button closes, then notifies, then unblocks: its notification is handled while only it can pass the gate. */
export class MessagePopupMediator extends PopupMediator<MessagePopupViewLogic> {
  static readonly NAME = MediatorNames.MESSAGE_POPUP;

  /**
   * Kept for the popup's whole life because the add and the remove request must carry the same
   * block.
   */
  private readonly block: BlockInputsVO;

  constructor(
    view: MessagePopupViewLogic,
    private readonly data: MessagePopupMediatorVO,
  ) {
    super(MessagePopupMediator.NAME, view);
    // A missing notification adds nothing, and a list is spread out: 'A' for OK with ['B', 'C']
    // for the secondary button gives ['A', 'B', 'C'].
    const allowed = [data.okNotification ?? [], data.secondaryNotification ?? []].flat();
    this.block = new BlockInputsVO(OverlayRequests.MESSAGE, false, allowed);
  }

  get isUrgent(): boolean {
    return this.data.urgent;
  }

  /** Only now is the popup on screen. Until then, the one before it needs its taps. */
  override onRegister(): void {
    this.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, this.block);
    this.viewLogic.addEventListener(MessagePopupViewLogic.OK_CLICK, this.onConfirm, this);
    this.viewLogic.addEventListener(MessagePopupViewLogic.SECONDARY_CLICK, this.onSecondary, this);
    this.viewLogic.addEventListener(MessagePopupViewLogic.CLOSE_CLICKED, this.onClose, this);
  }

  private onConfirm(): void {
    // A persistent popup stays open after OK, yet its notification still goes out.
    if (!this.data.persistent) this.close();
    this.answer(this.data.okNotification, this.data.okBody);
  }

  private onSecondary(): void {
    this.close();
    this.answer(this.data.secondaryNotification, this.data.secondaryBody);
  }

  private onClose(): void {
    this.close();
    this.answer(this.data.closeNotification);
  }

  private answer(notification: string | readonly string[] | undefined, body?: unknown): void {
    // An undefined notification sends nothing, and neither does an empty string. The names of a
    // list go out in order without the body, which only a single name carries.
    if (typeof notification !== 'string') for (const name of notification ?? []) this.sendNotification(name);
    else if (notification) this.sendNotification(notification, body);
    this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, this.block);
  }
}
