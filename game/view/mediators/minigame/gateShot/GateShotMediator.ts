/*
 * Plays the gate shot's 3D intro and strike when told to by notification, and reports nothing
 * back.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import type { GateShotViewLogic } from '#game/view/vl/minigame/gateShot/GateShotViewLogic';

export class GateShotMediator extends ViewLogicMediator<GateShotViewLogic> {
  static readonly NAME = MediatorNames.GATE_SHOT;

  constructor(view: GateShotViewLogic) {
    super(GateShotMediator.NAME, view);
  }

  protected override interests(): Interest[] {
    // The strike notification is the one that the gate shot window relays from its own STRIKE
    // event, so the window sets the moment at which the 3D shot begins.
    return [
      on(GateShotNotifications.PLAY_3D_INTRO, () => this.viewLogic.playIntro()),
      on(GateShotNotifications.PLAY_3D_STRIKE, (strike) => this.viewLogic.playStrike(strike)),
    ];
  }
}
