import { Animation } from '#engine/animation/Animation';
import { RichText } from '#engine/text/RichText';
import type { DuelCardInfoVO } from '#game/model/minigame/duel/vo/DuelCardInfoVO';
import { I18n } from '#game/utils/I18n';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** Says under each of the player's cards what it wins and what it risks. A tap closes it. */
export class DuelMinigameUIHelpViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private fade: ViewAction | undefined;

  setDataCards(cards: readonly DuelCardInfoVO[]): void {
    for (const [slot, { type }] of cards.entries()) {
      const label = this.viewData.requireComponent(RichText, `BottomContainer/CardLabel_${slot}`);
      label.string = I18n.getRich(`scene.game.duelMinigame.help.cardHelp_${String(type)}`);
    }
  }

  open(): void {
    if (this.viewData.active) return;
    this.viewData.active = true;
    this.play('HelpAppear');
  }

  /** Also while it is still opening, or a card chosen in that moment would be played behind it. */
  close(): void {
    if (!this.viewData.active) return;
    this.play('HelpDisappear', () => {
      this.viewData.active = false;
    });
  }

  protected override registerListeners(): void {
    this.onTap(this.viewData, () => this.fade?.isPlaying() || this.close());
  }

  private play(clip: string, done?: () => void): void {
    this.fade?.stop();
    this.fade = playClip(this.animation, clip);
    this.fade.play(done);
  }
}
