/*
 * Drives the duel's cards, reward and continue button. Notifications start each animation, and the
 * view's events report back when a card is picked, an animation ends or continue is clicked, so
 * the sequence is steered from outside. The last step is different: once the fade-out is complete,
 * this mediator asks for its own removal.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { DuelMinigameNotifications as Duel } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import { DuelMinigameUIViewLogic } from '#game/view/vl/minigame/duel/DuelMinigameUIViewLogic';

/** The duel's window. It outlives the duel by its fade-out, and then removes itself. */
export class DuelMinigameUIMediator extends ViewLogicMediator<DuelMinigameUIViewLogic> implements FlyingIconSource {
  static readonly NAME = MediatorNames.DUEL_MINIGAME_UI;

  constructor(view: DuelMinigameUIViewLogic) {
    super(DuelMinigameUIMediator.NAME, view);
  }

  /**
   * The return type leaves out undefined, so the view must have a starting place for whichever
   * icon type is asked for.
   */
  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.viewLogic.getFlyingIconSource(type);
  }

  override onRegister(): void {
    // These relays use the same notification group that the 3D scene's mediator uses, so a
    // listener can follow both halves of the duel through one set of names.
    this.relay(DuelMinigameUIViewLogic.CARD_SELECTED, Duel.TARGET_CLICKED);
    this.relay(DuelMinigameUIViewLogic.ENEMY_CARDS_CICLE_MOVEMENT_COMPLETED, Duel.ENEMY_CARD_ANIMATION_COMPLETED);
    this.relay(DuelMinigameUIViewLogic.CARD_BATTLE_COMPLETED, Duel.CARD_BATTLE_ANIMATION_COMPLETED);
    this.relay(DuelMinigameUIViewLogic.CONTINUE_CLICKED, Duel.CONTINUE_CLICKED);
    // Removal waits for the view's event and not for PLAY_UI_FADE_OUT, which only starts the fade.
    // Removing the window on that notification would cut the animation short. The mediator is
    // identified by its own mediatorName, so the request targets this window.
    this.viewLogic.addEventListener(DuelMinigameUIViewLogic.FADE_OUT_COMPLETED, () =>
      this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(this.mediatorName)),
    );
  }

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    return [
      on(Duel.PLAY_UI_INTRO, (openHelp) => view.playIntro(openHelp)),
      on(Duel.PLAY_CARD_SELECTION, (choice) => view.playCardSelection(choice)),
      on(Duel.SET_ENEMY_CARD, (card) => {
        // The enemy's card is set by assignment on the nested controller. It only stores the
        // choice there; the battle is started by its own notification, PLAY_CARD_BATTLE.
        view.enemyCardController.targetType = card;
      }),
      on(Duel.PLAY_CARD_BATTLE, (duel) => view.playCardBattle(duel)),
      on(Duel.PLAY_REWARD_ANIMATION, (result) => view.playRewardAnimation(result)),
      on(Duel.PLAY_CONTINUE_BUTTON_APPEAR, () => view.playContinueButtonAppear()),
      on(Duel.PLAY_UI_FADE_OUT, () => view.playFadeOut()),
    ];
  }
}
