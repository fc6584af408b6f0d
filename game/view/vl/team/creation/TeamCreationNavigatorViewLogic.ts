/*
 * Marks the steps before, at and after the current one. Steps count from 0 but node names from 1,
 * and the first missing dot ends the loop.
 */
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/**
 * Values are sprite indices. With three dots, setStep(1) gives them 2, 1 and 0.
 */
const Mark = { AHEAD: 0, CURRENT: 1, DONE: 2 };

/** A dot for each step, and the line that leads on from it. */
export class TeamCreationNavigatorViewLogic extends ViewLogic {
  setStep(current: number): void {
    for (let step = 0; this.viewData.find(`Dot_${step + 1}`); step++) {
      const passed = step < current ? Mark.DONE : Mark.CURRENT;
      for (const name of ['Dot', 'Line']) {
        const mark = this.viewData.find(`${name}_${step + 1}`)?.getComponent(MultiSpriteComponent);
        if (mark) mark.selectedSprite = step > current ? Mark.AHEAD : passed;
      }
    }
  }
}
