/*
 * Holds what the penalty room's pages share when they offer another game: the stake button, the
 * countdown to the room's close and a play button with the entry price. setTerms stores the
 * closing time and draws it at once. After that timerTick has to be called from outside, as
 * nothing here runs a clock. Taps leave as events, and the stake button's event is passed on under
 * its own name.
 */
import type { Node } from '#engine/core/Node';
import type { PenaltyRoomTermsVO } from '#game/model/penalty/vo/PenaltyRewardScreenVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { EventTimerViewLogic } from '#game/view/vl/lobby/match/matchList/EventTimerViewLogic';
import { PenaltyMultiplierViewLogic } from './PenaltyMultiplierViewLogic';

/** A page of the room that offers the next game: its price, its stake, and how long the room stays open. */
export abstract class AbstractPenaltyRoomPlayPageViewLogic extends ViewLogic {
  static readonly PLAY_CLICKED = 'playClicked';
  static readonly MULTIPLIER_CLICKED = PenaltyMultiplierViewLogic.CLICKED;

  readonly multiplier = new PenaltyMultiplierViewLogic(this.viewData.require('Multiplier'));
  private readonly timer = new EventTimerViewLogic(this.viewData.require('Timer'));
  private finishTs = 0;

  constructor(node: Node) {
    super(node);
    this.dispatchOnTap('PlayAgainButton', AbstractPenaltyRoomPlayPageViewLogic.PLAY_CLICKED);
    this.forward(this.multiplier, AbstractPenaltyRoomPlayPageViewLogic.MULTIPLIER_CLICKED);
  }

  timerTick(): void {
    this.timer.update({ startTs: 0, finishTs: this.finishTs });
  }

  setTerms({ finishTs = 0, entryPrice }: PenaltyRoomTermsVO): void {
    this.finishTs = finishTs;
    // The node is switched on before the tick, so whatever the update does to it comes last.
    this.timer.viewData.active = true;
    setLabel(this.viewData, 'PlayAgainButton/Container/Energy', entryPrice ?? '');
    this.timerTick();
  }
}
