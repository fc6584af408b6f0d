/*
 * Shows one offer as a picture with a price button, and swaps it for a loading animation while the
 * offer is hidden. setData remembers the product id, which a later tap sends along; hideOffer
 * empties the picture but keeps the id, and the next setData brings the offer back.
 */
import { Animation } from '#engine/animation/Animation';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { PersonalOfferUtils } from '#game/model/store/PersonalOfferUtils';
import type { PersonalOfferViewVO } from '#game/model/store/vo/PersonalOfferViewVO';
import { eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** An offer's picture with its buy button, in the store's banner or in the popup. It fetches nothing itself. */
export class PersonalOfferViewLogic extends ViewLogic {
  static readonly PURCHASE_CLICKED = eventName<string>('purchaseClicked');

  private readonly sprite = this.viewData.require('Sprite');
  private readonly picture = new ResourceLoader(this.sprite);
  /**
   * Optional: where the prefab has no such node, waiting just hides the picture.
   */
  private readonly spinner = this.viewData.find('LoadingAnimation');
  private productId = '';

  setData({ id, skinId, price, isBanner }: PersonalOfferViewVO): void {
    this.productId = id;
    this.picture.loadResource(
      BundleAssetsLoader.findLoadedRemoteAsset(PersonalOfferUtils.createUrls(skinId, isBanner)),
      true,
    );
    setLabel(this.sprite, 'ButtonBuy/Label', I18n.get('popup.personalOffer.button', { value: price }));
    this.setWaiting(false);
  }

  /** While the bought offer is validated. */
  hideOffer(): void {
    this.picture.loadResource(undefined);
    this.setWaiting(true);
  }

  protected override registerListeners(): void {
    // The id is read at the moment of the tap, so the listener reports whichever offer was set
    // last.
    this.dispatchOnTap('Sprite/ButtonBuy', PersonalOfferViewLogic.PURCHASE_CLICKED, () => this.productId);
  }

  /**
   * Picture and spinner are opposites. The buy button is a child of the sprite, so it goes away
   * with the picture and the offer cannot be bought again while waiting.
   */
  private setWaiting(isWaiting: boolean): void {
    this.sprite.active = !isWaiting;
    if (!this.spinner) return;
    this.spinner.active = isWaiting;
    if (isWaiting) this.spinner.requireComponent(Animation).play();
  }
}
