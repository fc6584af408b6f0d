/*
 * Shows the chosen stake as a picture and a label, and reports taps on itself. It keeps no stake
 * of its own, so a tap changes nothing until select is called from outside.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** The stake button of the card and of the room's pages. */
export class PenaltyMultiplierViewLogic extends ViewLogic {
  static readonly CLICKED = 'multiplierClicked';

  private readonly picture = new ResourceLoader(this.viewData.require('Button'));

  /**
   * A multiplier of 3 loads the picture for 3 and writes "X3".
   */
  select(multiplier: number): void {
    this.picture.loadResource(AssetsNames.getPenaltyButtonMultiplier(multiplier));
    setLabel(this.viewData, 'Button/Label', `X${multiplier}`);
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('Button', PenaltyMultiplierViewLogic.CLICKED);
  }
}
