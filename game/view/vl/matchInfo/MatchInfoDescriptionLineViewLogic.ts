import { setLabel } from '#game/view/vl/label/setLabel';
import { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';

export class MatchInfoDescriptionLineViewLogic extends DynamicScrollItemViewLogic {
  readonly id = undefined;

  setData(text: string): void {
    setLabel(this.viewData, 'Label', text);
  }
}
