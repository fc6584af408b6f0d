/*
 * Takes penalty games into the view and sends their outcome out. START_GAME carries the game that
 * the view is to begin, and the view's completion event leaves as a notification, from which
 * PenaltyRoomScreenMediator takes the rounds for its reward screen.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { PenaltyGameControllerViewLogic } from '#game/view/vl/penalty/PenaltyGameControllerViewLogic';
import { ViewLogicMediator } from '../core/ViewLogicMediator';

export class PenaltyGameMediator extends ViewLogicMediator<PenaltyGameControllerViewLogic> {
  static readonly NAME = MediatorNames.PENALTY_GAME;

  constructor(view: PenaltyGameControllerViewLogic) {
    super(PenaltyGameMediator.NAME, view);
  }

  override onRegister(): void {
    // The two constants share a name but not a role: the first is the view's event, the second the
    // notification.
    this.relay(PenaltyGameControllerViewLogic.GAME_COMPLETED, PenaltyGameNotifications.GAME_COMPLETED);
  }

  protected override interests(): Interest[] {
    return [on(PenaltyGameNotifications.START_GAME, (game) => this.viewLogic.initiateNewGame(game))];
  }
}
