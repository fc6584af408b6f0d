/*
 * Shows a message with a confirm button and, if the data asks for them, a second button and a
 * close button. The constructor fills the whole view once from the data. Each button only raises
 * its own event, so closing the popup or acting on the answer is up to the listener. In debug mode
 * the space bar stands in for the confirm button from the moment the popup is on the stage until
 * it is freed.
 */
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { EnvironmentConfig } from '#game/platform/EnvironmentConfig';
import { Event } from '#game/utils/Event';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { setLabel } from '#game/view/vl/label/setLabel';
import { PopupViewLogic } from './PopupViewLogic';

const CONFIRM = 'ButtonContainer/ConfirmButton';
const SECONDARY = 'ButtonContainer/SecondaryButton';
const CLOSE = 'CloseButton';

/** The looks of the confirm button. */
const GREEN = 0;
/**
 * GREEN and RED are sprite indexes on the confirm button, so they must match the order of its
 * sprites.
 */
const RED = 1;

export class MessagePopupViewLogic extends PopupViewLogic {
  static readonly OK_CLICK = 'okClick';
  static readonly SECONDARY_CLICK = 'secondaryClick';
  static readonly CLOSE_CLICKED = 'closeClick';

  constructor(node: Node, data: MessagePopupVO) {
    super(node);
    this.addToCanvas = data.addToCanvas;
    this.updateView(data);
  }

  /** Only from now on, or the key that closes the popup before this one would close this one too. */
  override onAddedToStage(): void {
    if (EnvironmentConfig.debug) engine.events.on(EngineEvent.KEY_DOWN, this.onKeyDown, this);
  }

  override free(): void {
    // The key listener hangs on the engine's shared events, not on the popup's node, so it has to
    // be removed by owner here. Left in place, it would keep answering the space bar for a popup
    // that is gone.
    engine.events.offOwner(this);
    super.free();
  }

  protected override registerListeners(): void {
    this.dispatchOnTap(CONFIRM, MessagePopupViewLogic.OK_CLICK);
    this.dispatchOnTap(SECONDARY, MessagePopupViewLogic.SECONDARY_CLICK);
    this.dispatchOnTap(CLOSE, MessagePopupViewLogic.CLOSE_CLICKED);
  }

  private updateView(data: MessagePopupVO): void {
    const node = this.viewData;
    setLabel(node, 'Message', data.text);
    setLabel(node, 'Title', data.title);
    setLabel(node, `${CONFIRM}/Label`, data.buttonText);
    // Red marks an answer that destroys something.
    node.requireComponent(MultiSpriteComponent, CONFIRM).selectedSprite = data.destructive ? RED : GREEN;
    // The second label is written only when its button is wanted, but the button's visibility is
    // set either way.
    if (data.hasSecondButton) setLabel(node, `${SECONDARY}/Label`, data.secondaryButtonText);
    node.require(SECONDARY).active = data.hasSecondButton;
    node.require(CLOSE).active = data.hasCloseButton;
  }

  private onKeyDown(code: string): void {
    // Raises the same event as a tap on the confirm button, so listeners cannot tell the two
    // apart.
    if (code === 'Space') this.dispatchEvent(new Event(MessagePopupViewLogic.OK_CLICK));
  }
}
