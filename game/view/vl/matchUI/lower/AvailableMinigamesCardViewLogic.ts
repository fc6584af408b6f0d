/*
 * Shows one minigame as a small card with its name. The symbol is fixed for the card's life and
 * picks both the text and the picture, while the skin can be changed later without a new card.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { CompoundItem } from '#game/constants/goldenBoot/CompoundItem';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';
import { setLabel } from '#game/view/vl/label/setLabel';

/** A minigame's slot card in small, with its name. */
export class AvailableMinigamesCardViewLogic extends ViewLogic {
  private readonly picture = new GoldenSkinLoader(CompoundItem.SLOT_CARD, '', this.viewData.require('Sprite'));

  constructor(
    node: Node,
    readonly symbol: SlotSymbolType,
    skin: GoldenSkinVO | null | undefined,
  ) {
    super(node);
    const key: string = `scene.game.minigames.type${symbol}`;
    setLabel(node, 'Label', I18n.get(key));
    // The picture needs the symbol, which is assigned only once super has returned.
    this.updateGoldenSkin(skin);
  }

  updateGoldenSkin(skin: GoldenSkinVO | null | undefined): void {
    // The plain card's picture goes along with the skin, as the skin may be null or undefined.
    this.picture.loadSkinOr(AssetsNames.getSlotCard(this.symbol), skin, this.symbol);
  }
}
