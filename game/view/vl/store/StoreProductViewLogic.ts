/*
 * Draws one product card: the reward amount, the picture for its type, the price button and a
 * background with markers. One setData call redraws all of it, so a card can be handed a different
 * product at any time. The product is kept too, because the tap handler and the id getter read
 * from it.
 */
import type { StoreProductViewVO } from '#game/model/store/vo/StoreProductViewVO';
import { Event, eventName } from '#game/utils/Event';
import { NodeUtils } from '#game/utils/NodeUtils';
import { NumberParser } from '#game/utils/NumberParser';
import { Colors } from '#game/view/Colors';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** What the buy button's edges and the gold icon leave to the price. */
const PRICE_MARGIN = 40;

export class StoreProductViewLogic extends ViewLogic {
  static readonly BUY_CLICKED = eventName<string>('buyClicked');

  private readonly back = this.viewData.require('BackMultisprite');
  private readonly button = this.viewData.requireComponent(ButtonAnimatedComponent, 'Button');
  private readonly icons = this.viewData.children.filter(({ name }) => name.startsWith('Icon_'));
  /**
   * The loader gets all the icon nodes; setData then leaves active just the one that is named
   * after the product's type.
   */
  private readonly picture = new ResourceLoader(...this.icons);
  private product: StoreProductViewVO | undefined;

  /**
   * Undefined until the first setData.
   */
  get id(): string | undefined {
    return this.product?.productId;
  }

  setData(product: StoreProductViewVO): void {
    const { productType, rewardValue } = product;
    this.product = product;
    setLabel(this.viewData, 'RewardLabel', rewardValue === undefined ? '' : NumberParser.parseNumber(rewardValue));
    this.picture.loadResource(product.icon);
    for (const icon of this.icons) icon.active = icon.name === `Icon_${productType}`;
    this.showPrice(product);
    this.showBack(product);
  }

  protected override registerListeners(): void {
    this.onTap('Button', () => {
      // Checked here as well as through the button's interactable flag, which also covers a tap
      // before a product is set.
      if (this.product?.isAffordable)
        this.dispatchEvent(new Event(StoreProductViewLogic.BUY_CLICKED, this.product.productId));
    });
  }

  private showPrice({ price, isAffordable, isPriceInGold }: StoreProductViewVO): void {
    const { node } = this.button;
    const gold = node.require('Layout/Icon');
    const label = setLabel(node, 'Layout/Label', price);
    this.button.interactable = isAffordable;
    gold.active = isPriceInGold;
    label.node.color = isAffordable ? Colors.LABEL_NORMAL : Colors.LABEL_RED;
    // The label gets what is left of the button: with a width of 200 and a gold icon of 30 that is
    // 200 - 40 - 30 = 130, and without the icon 160.
    NodeUtils.updateLabelOverflowSize(label, node.width - PRICE_MARGIN - (isPriceInGold ? gold.width : 0));
  }

  private showBack({
    productType,
    viewSize,
    megaOffer,
    isBestSeller,
    isBestValue,
    promotion,
  }: StoreProductViewVO): void {
    const backs = this.back.requireComponent(MultiSpriteComponent);
    // The background is found by the end of its sprite's path, which joins type and size. Empty
    // slots in the list are passed over, and without a match the index is -1.
    backs.selectedSprite = backs.sprites.findIndex((back) =>
      back?.path.endsWith(`/BackType_${productType}_Size_${viewSize}`),
    );
    // The card is as wide as its background, so this is read after the sprite is chosen.
    this.viewData.width = this.back.width;
    // Each key is the name of a marker node without its ending "Marker", so the keys have to match
    // the prefab.
    const markers = {
      MegaOffer: megaOffer,
      BestSeller: isBestSeller,
      BestValue: isBestValue,
      Promotion: promotion != null,
    };
    // The comparison with true turns a flag that is undefined into a hidden marker.
    for (const [name, isShown] of Object.entries(markers)) this.back.require(`${name}Marker`).active = isShown === true;
    // A promotion of 20 reads -20%.
    if (promotion != null) setLabel(this.back, 'PromotionMarker/Label', `-${promotion}%`);
  }
}
