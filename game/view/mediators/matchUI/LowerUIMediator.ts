/*
 * Runs the lower panel of the match: the go button, stamina, slot, reward display, closed-segment
 * view and emoji controller. Player input leaves as Panel notifications, while commands arrive as
 * notifications and are sent on to the part concerned. When a slot spin, reward display or
 * time-over animation ends, the waiting scenario is continued by name. The panel also decides how
 * auto-spin reacts to screens and windows opening over it, and serves as both start and end point
 * for flying icons.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Point, Rect } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { LowerUINotifications as Panel } from '#game/constants/matchUI/LowerUINotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { FlyingIconDestination } from '#game/model/flyingIcon/FlyingIconDestination';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import { TutorialTargetMediator } from '#game/view/mediators/tutorial/TutorialTargetMediator';
import { GameEmojiControllerViewLogic } from '#game/view/vl/matchUI/lower/GameEmojiControllerViewLogic';
import { LowerUIViewLogic } from '#game/view/vl/matchUI/lower/LowerUIViewLogic';

const { CONTINUE_SCENARIO_BY_NAME } = ScenarioNotifications;

export class LowerUIMediator
  extends TutorialTargetMediator<LowerUIViewLogic>
  implements FlyingIconSource, FlyingIconDestination
{
  static readonly NAME = MediatorNames.LOWER_UI;

  constructor(view: LowerUIViewLogic) {
    super(LowerUIMediator.NAME, view);
  }

  override onRegister(): void {
    const view = this.viewLogic;
    // Continues a scenario only if a name was given. With undefined or an empty name the && stops
    // before sendNotification, so an animation started without a scenario ends quietly.
    const resume = (scenario?: string) => scenario && this.sendNotification(CONTINUE_SCENARIO_BY_NAME, scenario);
    this.relay(LowerUIViewLogic.GO_CLICKED, Panel.GO_CLICKED);
    this.relay(LowerUIViewLogic.GO_MULTIPLIER_CLICKED, Panel.MULTIPLIER_CLICKED);
    // Emoji events are raised by the nested emoji controller, so it is passed as the source; the
    // go button events above are taken from the panel view itself.
    this.relay(GameEmojiControllerViewLogic.EMOJI_SELECTED, Panel.EMOJI_SELECTED, view.emojiController);
    this.relay(GameEmojiControllerViewLogic.OPEN_CLICKED, Panel.EMOJI_OPEN_CLICKED, view.emojiController);
    // The event's data is the name of the scenario to continue. The view has to hand that name
    // back when the reward or spin animation is over, or the scenario stays where it is.
    view.addEventListener(LowerUIViewLogic.REWARD_DISPLAYED, ({ data }) => resume(data), this);
    view.addEventListener(LowerUIViewLogic.SLOT_SPIN_COMPLETED, ({ data }) => resume(data), this);
    // Unlike the two listeners above, this one ignores the event's data: time running out has one
    // fixed scenario to continue.
    view.addEventListener(
      LowerUIViewLogic.TIME_OVER_ANIMATION_COMPLETED,
      () => resume(ScenarioNames.TIME_OVER_SCENARIO),
      this,
    );
  }

  /**
   * Returns a list because the controller can take up more than one rectangle.
   */
  getEmojiBoundingBoxes(): Rect[] {
    return this.viewLogic.emojiController.getBouningBoxes();
  }

  /**
   * Undefined means the panel has no starting place for this icon type, and the caller must handle
   * that.
   */
  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO | undefined {
    return this.viewLogic.getFlyingIconSource(type);
  }

  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    return this.viewLogic.getFlyingIconDestination(type);
  }

  protected override interests(): Interest[] {
    // The parts are read once, when the interests are built, and the handlers hold on to them.
    // They must therefore exist by then, and a part swapped later would not be picked up.
    const { goButton, stamina, rewardDisplay, slot, closedUI, emojiController } = this.viewLogic;
    // The maximum multiplier animation is skipped for 0 or a missing value, because the handler
    // tests max before using it. Stamina is fed from two groups: its data comes through Panel, its
    // timer through StaminaNotifications.
    return [
      on(Panel.SET_GO_BUTTON_GREY_STATE, (grey) => goButton.setStateGreyState(grey)),
      on(Panel.SET_GO_BUTTON_TUTORIAL_MODE, (active) => goButton.setTutorialMode(active)),
      on(Panel.SET_STAMINA_DATA, (data) => stamina.setData(data)),
      on(Panel.SET_LOCKED, (locked) => goButton.setLocked(locked)),
      on(Panel.DISPLAY_REWARD, (reward) => rewardDisplay.showReward(reward)),
      on(Panel.SPIN_SLOT, (spin) => slot.playAnimation(spin)),
      on(Panel.RESTORE_SLOT, (restore) => slot.playRestoreAnimation(restore)),
      on(Panel.SELECT_MULTIPLIER, (multiplier) => goButton.selectMultiplier(multiplier)),
      on(Panel.RESET_AUTOSPIN, () => goButton.resetAutoSpin()),
      on(Panel.SHOW_MAX_MULTIPLIER_INCREASED_ANIMATION, (max) => max && goButton.mutliplierMessage.showAnimation(max)),
      on(Panel.SET_SEGMENT_CLOSED_UI_ACTIVE, (active) => this.viewLogic.setClosedUIActive(active)),
      on(Panel.SET_SEGMENT_CLOSED_MATCH_OVER_MODE, (reason) => closedUI.setMatchOverMode(reason)),
      on(Panel.SET_SELECTED_EMOJI, (id) => emojiController.setId(id)),
      on(Panel.EMOJI_OPEN, () => emojiController.open()),
      on(Panel.EMOJI_CLOSE, () => emojiController.close()),
      on(StaminaNotifications.SET_TIMER, (time) => stamina.setTimer(time)),

      // Overlay screens and the quick match's ranking only pause auto-spin; any other window ends it.
      on(LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN, ({ screen }) =>
        goButton.setAutoSpinPaused({ state: Boolean(screen), context: 'overlay' }),
      ),
      on(UINotifications.UI_CREATED, (name) => {
        // Each pause carries a context so it can be lifted by the same one. Creating the ranking
        // window pauses under its name, and its UI_REMOVED sends state false under that name.
        // Overlay screens share the context 'overlay': a set screen gives true, an empty one
        // false. Removal of any other window also sends false under its own name, but the
        // auto-spin it reset on creation is not started again here.
        if (name === MediatorNames.QUICK_MATCH_RANKING_WINDOW)
          goButton.setAutoSpinPaused({ state: true, context: name });
        else goButton.resetAutoSpin();
      }),
      on(UINotifications.UI_REMOVED, (name) => goButton.setAutoSpinPaused({ state: false, context: name })),

      on(GoldenSkinNotificiations.GLOVE_UPDATED, (skin) => {
        // The glove skin is used in two places, the shield symbol on the slot and the reward
        // display, so both are updated together.
        slot.setGoldenSkin(SlotSymbolType.SHIELD, skin);
        rewardDisplay.loadGloveGoldenSkin(skin);
      }),
      on(GoldenSkinNotificiations.BALL_UPDATED, (skin) => {
        // The ball appears on two slot symbols, and each has to be given the skin separately.
        slot.setGoldenSkin(SlotSymbolType.PASS_MINIGAME, skin);
        slot.setGoldenSkin(SlotSymbolType.GATE_SHOT_MINIGAME, skin);
      }),
      on(GoldenSkinNotificiations.CARDS_UPDATED, (skin) => slot.setCardsBackGoldenSkin(skin)),
    ];
  }
}
