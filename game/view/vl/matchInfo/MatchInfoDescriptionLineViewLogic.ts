import { setLabel } from '#game/view/vl/label/setLabel';
import { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';

export class MatchInfoDescriptionLineViewLogic extends DynamicScrollItemViewLogic {
  readonly id = undefined;

  setData(text: string): void {
    // The label wraps by itself, and a break of the text's own would leave a stump of a line.
    setLabel(this.viewData, 'Label', text.replaceAll('\n', ' '));
  }
}
