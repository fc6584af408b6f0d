/*
 * Reports taps on a row of buttons by index, and taps on a separate random button, and paints each
 * button in its colour. The index is the button's place among its siblings, so their order in the
 * prefab decides which colour each one stands for.
 */
import type { Node } from '#engine/core/Node';
import type { Color } from '#engine/math/Color';
import { Label } from '#engine/text/Label';
import { eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** A named button for each of the three colours, and one that leaves them to chance. */
export class TeamCreationColorSelectorListViewLogic extends ViewLogic {
  /** Comes with the button's index. */
  static readonly BUTTON_CLICKED = eventName<number>('buttonClicked');
  static readonly RANDOM_CLICKED = 'randomClicked';

  private readonly buttons = this.viewData.require('Buttons').children;

  constructor(node: Node) {
    super(node);
    this.dispatchOnTap('RandomButton', TeamCreationColorSelectorListViewLogic.RANDOM_CLICKED);
    for (const [index, button] of this.buttons.entries()) {
      this.dispatchOnTap(button, TeamCreationColorSelectorListViewLogic.BUTTON_CLICKED, () => index);
    }
  }

  /**
   * Needs a colour for each button, in the order of the buttons.
   */
  setColors(colors: readonly Color[]): void {
    for (const [index, button] of this.buttons.entries()) button.require('Fill').color = colors[index];
  }

  /**
   * Read from the button's own label; the index has to be that of an existing button.
   */
  nameOf(index: number): string {
    return this.buttons[index].requireComponent(Label, 'Label').string;
  }
}
