/*
 * Builds a grid with one swatch for each colour it is given, and reports which swatch was tapped
 * and when OK is pressed. Nothing here marks the tapped swatch: the owner answers the event with
 * setData, which writes the title and moves the mark.
 */
import type { Node } from '#engine/core/Node';
import type { Color } from '#engine/math/Color';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamCreationColorSwatchViewLogic } from './TeamCreationColorSwatchViewLogic';

export class TeamCreationColorSelectorPaletteViewLogic extends ViewLogic {
  /** Comes with the swatch's index. */
  static readonly SELECTED = eventName<number>('selected');
  static readonly OK_CLICKED = 'okClicked';

  private readonly swatches: TeamCreationColorSwatchViewLogic[];

  constructor(node: Node, colors: readonly Color[]) {
    super(node);
    // The grid is filled just once, so a different palette needs a new view.
    this.swatches = colors.map((color, index) => this.createSwatch(color, index));
    this.dispatchOnTap('OkButton', TeamCreationColorSelectorPaletteViewLogic.OK_CLICKED);
  }

  setData(title: string, selected: number): void {
    setLabel(this.viewData, 'Title', title);
    // Goes through all swatches, so the old mark is cleared along with setting the new one. An
    // index outside the palette leaves none marked.
    for (const swatch of this.swatches) swatch.setSelected(swatch.id === selected);
  }

  private createSwatch(color: Color, index: number): TeamCreationColorSwatchViewLogic {
    const node = BundleAssetsLoader.instantiate(AssetsNames.TEAM_CREATION_COLOR_SWATCH);
    this.viewData.require('Grid').addChild(node);
    // The index becomes the swatch's id, which setData compares with the selected one.
    const swatch = new TeamCreationColorSwatchViewLogic(node, color, index);
    this.forward(swatch, TeamCreationColorSwatchViewLogic.CLICKED, TeamCreationColorSelectorPaletteViewLogic.SELECTED);
    return swatch;
  }
}
