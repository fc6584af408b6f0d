/*
 * Plays the duel's intro and card duel in the 3D scene on request and reports when each is done.
 * The end of the intro continues the duel scenario, while the end of the duel animation goes out
 * as a notification. It also gives the signal that fades the game screen's audio loop back in.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { DuelMinigameViewLogic } from '#game/view/vl/minigame/duel/DuelMinigameViewLogic';

/** The duel's 3D scene. */
export class DuelMinigameMediator extends ViewLogicMediator<DuelMinigameViewLogic> {
  static readonly NAME = MediatorNames.DUEL_MINIGAME;

  /**
   * Goes from false to true once and is not reset, so one mediator brings the crowd back at most
   * once.
   */
  private isCrowdBack = false;

  constructor(view: DuelMinigameViewLogic) {
    super(DuelMinigameMediator.NAME, view);
  }

  /** The game screen's crowd returns once: when the outcome's sound is over, or with a player who leaves sooner. */
  bringCrowdBack(): void {
    // Two paths may lead here, the view's event and a direct call. The flag is set before the
    // notification is sent, so a second call, even one made while it is being handled, does
    // nothing.
    if (this.isCrowdBack) return;
    this.isCrowdBack = true;
    this.sendNotification(LobbySceneNotifications.Game.FADE_IN_AUDIO_LOOP);
  }

  override onRegister(): void {
    this.relay(DuelMinigameViewLogic.DUEL_ANIMATION_COMPLETED, DuelMinigameNotifications.DUEL_ANIMATION_COMPLETED);
    // The method is passed unbound, so the last argument supplies the this it needs to reach the
    // flag.
    this.viewLogic.addEventListener(DuelMinigameViewLogic.CONTINUE_AUDIO_LOOP, this.bringCrowdBack, this);
    this.continueOn(DuelMinigameViewLogic.INTRO_ANIMATION_COMPLETED, ScenarioNames.DUEL_MINIGAME_SCENARIO);
  }

  protected override interests(): Interest[] {
    return [
      on(DuelMinigameNotifications.PLAY_INTRO, () => this.viewLogic.playIntro()),
      on(DuelMinigameNotifications.PLAY_DUEL, (duel) => this.viewLogic.playDuelAnimation(duel)),
    ];
  }
}
