/*
 * Puts the offer view into an animated window with a close button. The owner fills the offer and
 * listens to it through the public field.
 */
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';
import { PersonalOfferViewLogic } from './PersonalOfferViewLogic';

export class PersonalOfferWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  readonly offer = new PersonalOfferViewLogic(this.viewData.require('Content'));

  protected override registerListeners(): void {
    this.dispatchOnTap('Content/Sprite/ButtonClose', PersonalOfferWindowViewLogic.CLOSE_CLICKED);
  }
}
