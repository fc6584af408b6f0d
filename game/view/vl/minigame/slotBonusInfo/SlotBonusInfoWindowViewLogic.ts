/*
 * Shows one row for each kind of reward in LINES and hides the rows for which no data came.
 * setData pairs rows and data by type and leaves the filling to the row. The close buttons both
 * send BACK_CLICKED.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import type { SlotBonusInfoWindowVO } from '#game/model/minigame/slotBonusInfo/vo/SlotBonusInfoWindowVO';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';
import { SlotBonusInfoWindowBonusLineViewLogic } from './SlotBonusInfoWindowBonusLineViewLogic';

/**
 * The keys are the names of the row nodes under Content/Content, so they must match the layout.
 */
const LINES = { GoalPoints: GoodsType.GOAL_POINTS, Distance: GoodsType.DISTANCE, Experience: GoodsType.EXPERIENCE };

export class SlotBonusInfoWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly BACK_CLICKED = 'backClicked';

  private readonly lines = Object.entries(LINES).map(
    ([name, type]) => new SlotBonusInfoWindowBonusLineViewLogic(this.viewData.require(`Content/Content/${name}`), type),
  );

  setData({ lines, features }: SlotBonusInfoWindowVO): void {
    for (const line of this.lines) {
      // If two entries share a type, the first is shown.
      const bonuses = lines.find(({ type }) => type === line.type);
      line.getNode().active = bonuses !== undefined;
      if (bonuses) line.setData(bonuses, features);
    }
  }

  protected override registerListeners(): void {
    this.dispatchOnFirstTap(
      ['Content/CloseButton', 'Content/CloseButtonBig'],
      SlotBonusInfoWindowViewLogic.BACK_CLICKED,
    );
  }
}
