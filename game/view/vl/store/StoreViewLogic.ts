/*
 * Fills a growing set of product cards for the open tab and makes room for the offer banner above
 * them. setData redraws both the banner and the cards, while a tap on a tab redraws the cards
 * alone. Buy taps from the cards and from the banner leave as one event with the product id, so
 * the owner handles a purchase in a single place.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { ScrollView } from '#engine/ui/ScrollView';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { StoreTabType } from '#game/constants/store/StoreTabType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { PersonalOfferViewVO } from '#game/model/store/vo/PersonalOfferViewVO';
import type { StoreViewVO } from '#game/model/store/vo/StoreViewVO';
import { eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { UITabButtonViewLogic } from '#game/view/vl/navigation/UITabButtonViewLogic';
import { PersonalOfferViewLogic } from './PersonalOfferViewLogic';
import { StoreProductViewLogic } from './StoreProductViewLogic';

/** Two tabs of product cards, under the banner of the personal offer. */
export class StoreViewLogic extends ViewLogic {
  static readonly PRODUCT_BUY_CLICKED = eventName<string>('productBuyClicked');

  private readonly tabs = [
    new UITabButtonViewLogic(this.viewData.require('Tabs/TabEnergy'), StoreTabType.STAMINA),
    new UITabButtonViewLogic(this.viewData.require('Tabs/TabGold'), StoreTabType.GOLD),
  ];
  private readonly list = this.viewData.requireComponent(ScrollView, 'Content');
  private readonly banner = new PersonalOfferViewLogic(this.viewData.require('PersonalOffer'));
  /** What moves up when there is no banner, with its place below one. */
  private readonly belowBanner = ['Tabs', 'Content']
    .map((path) => this.viewData.requireComponent(Widget, path))
    .map((widget) => ({ widget, top: widget.top ?? 0 }));
  /** Those that the open tab does not need are switched off. */
  private readonly cards: StoreProductViewLogic[] = [];
  /**
   * Kept from one setData to the next, so fresh data does not throw the player back to the first
   * tab.
   */
  private activeTab = StoreTabType.STAMINA;
  private data: StoreViewVO | undefined;

  constructor(node: Node) {
    super(node);
    for (const tab of this.tabs) tab.onSelected((type) => this.setActiveTab(type), this);
    this.forward(this.banner, PersonalOfferViewLogic.PURCHASE_CLICKED, StoreViewLogic.PRODUCT_BUY_CLICKED);
  }

  setData(data: StoreViewVO): void {
    // Stored first, because setPersonalOffer does nothing without data and setActiveTab takes its
    // products from it.
    this.data = data;
    this.setPersonalOffer(data.personalOffer);
    this.setActiveTab(this.activeTab);
  }

  setActiveTab(type: StoreTabType): void {
    this.activeTab = type;
    for (const tab of this.tabs) tab.setState(type);
    // Before the first setData there are no products, and the tab is simply empty.
    const products = (type === StoreTabType.GOLD ? this.data?.commonProducts : this.data?.internalProducts) ?? [];
    // Cards are added but not removed. Going from 5 products to 3 hides the last two cards, and
    // going back to 5 uses them again without creating new ones.
    while (this.cards.length < products.length) this.addCard();
    this.cards.forEach((card, index) => {
      card.viewData.active = index < products.length;
      // A hidden card is not refilled, so it keeps its last product and that product's id.
      if (card.viewData.active) card.setData(products[index]);
    });
    this.list.scrollToTop();
  }

  setPersonalOffer(offer: PersonalOfferViewVO | undefined): void {
    // An offer that comes before the store's data is dropped; setData brings the offer that
    // belongs to its data.
    if (!this.data) return;
    const banner = this.banner.viewData;
    banner.active = offer !== undefined;
    // Counted from the stored place, not the current one, so repeated calls do not add up. With a
    // stored top of 300 and a banner 200 high, the widget sits at 300 with an offer and at 100
    // without.
    for (const { widget, top } of this.belowBanner) widget.top = offer ? top : top - banner.height;
    if (offer) this.banner.setData(offer);
  }

  hidePersonalOffer(): void {
    this.banner.hideOffer();
  }

  /** The product's card, or else the banner; neither while the store is closed. In world space. */
  getFlyingIconSource(payload?: FlyingIconPayloadVO): Point | undefined {
    const { viewData } = this.cards.find(({ id }) => id === payload?.targetId) ?? this.banner;
    // The search can also hit a card that is switched off but still holds the id. The result is
    // then undefined, and the banner does not step in.
    return viewData.activeInHierarchy ? viewData.worldPosition : undefined;
  }

  /**
   * The event is forwarded once, when the card is made, so refilling a card does not make one tap
   * report twice.
   */
  private addCard(): void {
    const card = new StoreProductViewLogic(BundleAssetsLoader.instantiate(AssetsNames.STORE_PRODUCT));
    this.forward(card, StoreProductViewLogic.BUY_CLICKED, StoreViewLogic.PRODUCT_BUY_CLICKED);
    this.list.content.addChild(card.viewData);
    this.cards.push(card);
  }
}
