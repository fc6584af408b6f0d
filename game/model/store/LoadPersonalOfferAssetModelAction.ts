import { ModelAction } from '#game/model/actions/ModelAction';
import { LoadRemoteAssetAction } from '#game/model/assets/LoadRemoteAssetAction';
import { PersonalOfferUtils } from './PersonalOfferUtils';
import { StoreProxy } from './StoreProxy';

/** Loads the banner or popup picture of the offer that is current when the step runs. */
export class LoadPersonalOfferAssetModelAction extends ModelAction {
  constructor(private readonly isBanner: boolean) {
    super();
  }

  override execute(): void {
    const offer = this.facade.retrieveProxy(StoreProxy).getCurrentPersonalOffer();
    const load = new LoadRemoteAssetAction(offer ? PersonalOfferUtils.createUrls(offer.skinId, this.isBanner) : []);
    load.setCallback(() => this.makeCompleteCallback());
    load.run();
  }
}
