/*
 * Shows one emoji or, when it has no id, a close button in its place, and reports a tap along with
 * the id held at that moment.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { eventName } from '#game/utils/Event';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** One emoji of the list. The button without an id takes the emoji off. */
export class GameEmojiButtonViewLogic extends ViewLogic {
  static readonly CLICKED = eventName<number | undefined>('clicked');

  private readonly icon = new ResourceLoader(this.viewData.require('Icon'));
  private id: number | undefined;

  /**
   * The test is against undefined and not for truth, so an id of 0 still counts as an emoji.
   */
  setId(id: number | undefined): void {
    this.id = id;
    if (id !== undefined) this.icon.loadResource(AssetsNames.getGameEmoji(id));
    this.icon.getNode().active = id !== undefined;
    this.viewData.require('CloseButton').active = id === undefined;
  }

  protected override registerListeners(): void {
    this.dispatchOnTap(this.viewData, GameEmojiButtonViewLogic.CLICKED, () => this.id);
  }
}
