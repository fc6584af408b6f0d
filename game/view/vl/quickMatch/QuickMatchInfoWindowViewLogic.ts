import { RichText } from '#engine/text/RichText';
import type { QuickMatchInfoWindowVO } from '#game/model/quickMatch/vo/QuickMatchInfoWindowVO';
import { I18n } from '#game/utils/I18n';
import { Event } from '../core/Event';
import { AbstractWindowAnimatedUIViewLogic } from '../ui/AbstractWindowAnimatedUIViewLogic';

export class QuickMatchInfoWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  private isClosing = false;

  setData({ goalQualificationBorder }: QuickMatchInfoWindowVO): void {
    // The line is rich text and the border comes from the server: only a number may go in.
    const value = `${Number(goalQualificationBorder)} <img src='ballIco48' /> `;
    const [line] = this.viewData.require('Content/Lines/Line3').getComponentsInChildren(RichText);
    line.string = I18n.get('popup.quickMatchInfo.line003', { value });
  }

  protected override registerListeners(): void {
    this.onTap('Content/CloseButton', this.close);
    this.onTap('Content/CloseBigButton', this.close);
  }

  private close(): void {
    if (this.isClosing) return;
    this.isClosing = true;
    this.dispatchEvent(new Event(QuickMatchInfoWindowViewLogic.CLOSE_CLICKED));
  }
}
