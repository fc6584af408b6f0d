/*
 * Announces a value in a bubble that appears, stays for three seconds, disappears and is then
 * switched off.
 */
import { Animation } from '#engine/animation/Animation';
import { I18n } from '#game/utils/I18n';
import { inTurn, playClip, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** The bubble over the stake's button, which announces a higher stake than any before. */
export class GoMultiplierMessageViewLogic extends ViewLogic {
  /** Milliseconds. */
  static readonly SHOW_DURATION = 3000;
  static readonly ANIMATION_APPEAR = 'Appearance';
  static readonly ANIMATION_DISAPPEAR = 'Disappearance';

  private readonly animation = this.viewData.requireComponent(Animation);
  /**
   * Built once and replayed for each message. It keeps no value; the label is set apart from it.
   */
  private readonly action = inTurn(
    playClip(this.animation, GoMultiplierMessageViewLogic.ANIMATION_APPEAR),
    wait(GoMultiplierMessageViewLogic.SHOW_DURATION),
    playClip(this.animation, GoMultiplierMessageViewLogic.ANIMATION_DISAPPEAR),
  );

  showAnimation(value: number): void {
    // A message that comes while another is up starts the sequence over, with the new text and the
    // full waiting time.
    this.action.stop();
    this.viewData.active = true;
    setLabel(this.viewData, 'Back/Label', I18n.get('scene.game.roll.multiplierLower', { value }));
    this.action.play(() => {
      this.viewData.active = false;
    });
  }
}
