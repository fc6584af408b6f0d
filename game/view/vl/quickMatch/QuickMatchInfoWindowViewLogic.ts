/*
 * Writes the qualification border into one line of the quick match info window and reports the
 * wish to close it. Both close buttons lead to the same event.
 */
import { RichText } from '#engine/text/RichText';
import type { QuickMatchInfoWindowVO } from '#game/model/quickMatch/vo/QuickMatchInfoWindowVO';
import { I18n } from '#game/utils/I18n';
import { AbstractWindowAnimatedUIViewLogic } from '../ui/AbstractWindowAnimatedUIViewLogic';

export class QuickMatchInfoWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  setData({ goalQualificationBorder }: QuickMatchInfoWindowVO): void {
    // The line is rich text and the border comes from the server: only a number may go in.
    const value = `${Number(goalQualificationBorder)} <img src='ballIco48' /> `;
    // The first rich text found under Line3 is used. The prefab must have one, or the assignment
    // below throws.
    const [line] = this.viewData.require('Content/Lines/Line3').getComponentsInChildren(RichText);
    line.string = I18n.get('popup.quickMatchInfo.line003', { value });
  }

  protected override registerListeners(): void {
    this.dispatchOnFirstTap(
      ['Content/CloseButton', 'Content/CloseBigButton'],
      QuickMatchInfoWindowViewLogic.CLOSE_CLICKED,
    );
  }
}
