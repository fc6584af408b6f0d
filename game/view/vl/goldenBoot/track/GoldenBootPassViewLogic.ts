/*
 * Draws the pass panel in one of two looks, chosen by whether the pass is active. Each change goes
 * through setData, which redraws the whole panel; the last data is kept so that unlockPass can do
 * this without new data from outside. A tap on the button is only reported as an event.
 */
import { RichText } from '#engine/text/RichText';
import type { GoldenBootPassVO } from '#game/model/goldenBoot/vo/GoldenBootPassVO';
import { I18n } from '#game/utils/I18n';
import { NodeUtils } from '#game/utils/NodeUtils';
import { NumberParser } from '#game/utils/NumberParser';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

const BONUS_MAX_WIDTH = 430;
/** Once the pass is bought, its one line takes the button's room too. */
const DESCRIPTION_LOOKS = {
  offered: { fontSize: 37, lineHeight: 40, maxWidth: 484 },
  active: { fontSize: 58, lineHeight: 62, maxWidth: 820 },
};

/** Offers the golden pass, or says that it is active. */
export class GoldenBootPassViewLogic extends ViewLogic {
  static readonly ACTIVATE_CLICKED = 'activateClicked';

  private pass: GoldenBootPassVO | undefined;

  setData(pass: GoldenBootPassVO): void {
    this.pass = pass;
    const node = this.viewData;
    const { isActive, price, paymentsAvailable, refillBonus } = pass;
    const description = I18n.getRich(
      `scene.lobby.goldenBoot.${isActive ? 'passActiveDescription' : 'passDescription'}`,
    );
    const look = DESCRIPTION_LOOKS[isActive ? 'active' : 'offered'];
    Object.assign(node.requireComponent(RichText, 'Description'), look, { string: description });
    // An unbought pass still shows its offer text where payments are unavailable, only without the
    // button.
    node.require('ActivateButton').active = !isActive && paymentsAvailable;
    setLabel(node, 'ActivateButton/Label', I18n.get('scene.lobby.goldenBoot.activateButton', { value: price }));

    // A bonus of 0 hides the panel; its label is filled all the same, which does no harm while
    // hidden.
    node.require('Bonus').active = refillBonus !== 0;
    const value = NumberParser.toPercent(refillBonus);
    const bonus = setLabel(node, 'Bonus/Label', I18n.get('scene.lobby.goldenBoot.bonusDescription', { value }));
    NodeUtils.updateLabelOverflowSize(bonus, BONUS_MAX_WIDTH);
  }

  unlockPass(): void {
    // The copy leaves the caller's object untouched. Before the first setData there is nothing to
    // redraw, so the call does nothing.
    if (this.pass) this.setData({ ...this.pass, isActive: true });
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('ActivateButton', GoldenBootPassViewLogic.ACTIVATE_CLICKED);
  }
}
