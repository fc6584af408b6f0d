/*
 * Connects the player screen with the lobby, the season and the user's data. The screen has an
 * information page and an edit page, and clicks on either leave as notifications, while data, page
 * and tab changes come back in and go to the part concerned. Each overlay switch first checks
 * whether the edit page has to be left, and only then reaches the view.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { LobbyPlayerEditScreenViewLogic } from '#game/view/vl/lobby/player/edit/LobbyPlayerEditScreenViewLogic';
import { LobbyPlayerInfoScreenViewLogic } from '#game/view/vl/lobby/player/LobbyPlayerInfoScreenViewLogic';
import { LobbyPlayerScreenViewLogic } from '#game/view/vl/lobby/player/LobbyPlayerScreenViewLogic';
import { LobbyPlayerInfoScreenPlayerSkillViewLogic } from '#game/view/vl/lobby/player/skills/LobbyPlayerInfoScreenPlayerSkillViewLogic';
import { AbstractLobbyOverlayScreenMediator } from '../AbstractLobbyOverlayScreenMediator';

const { PlayerScreen, SET_ACTIVE_OVERLAY_SCREEN } = LobbySceneNotifications;

export class LobbyPlayerScreenMediator extends AbstractLobbyOverlayScreenMediator<LobbyPlayerScreenViewLogic> {
  static readonly NAME = MediatorNames.LOBBY_PLAYER_SCREEN;

  /**
   * The initialisers of these two fields run right after super() returns, so the view is already
   * in place. For the same reason interests(), which reads both, must not be called from a base
   * constructor.
   */
  private readonly info = this.viewLogic.infoScreenController;
  private readonly edit = this.viewLogic.editScreenController;

  constructor(view: LobbyPlayerScreenViewLogic) {
    super(LobbyPlayerScreenMediator.NAME, view);
  }

  override onRegister(): void {
    super.onRegister();
    const { info, edit } = this;
    // This event comes from the screen itself. The relays below name edit, info or the skills
    // controller, because those raise their own events.
    this.relay(LobbyPlayerScreenViewLogic.OPEN, SeasonNotifications.CHECK_NEW_TROPHIES);
    this.relay(LobbyPlayerEditScreenViewLogic.NAME_SELECTED, UserNotifications.EDIT_DATA_CLICKED, edit);
    this.relay(LobbyPlayerEditScreenViewLogic.BACK_CLICKED, PlayerScreen.CLOSE_PLAYER_EDIT_CLICKED, edit);
    this.relay(LobbyPlayerInfoScreenViewLogic.EDIT_CLICKED, PlayerScreen.OPEN_PLAYER_EDIT_CLICKED, info);
    this.relay(LobbyPlayerInfoScreenViewLogic.INFO_CLICKED, PlayerScreen.LEVEL_BONUS_INFO_CLICKED, info);
    this.relay(LobbyPlayerInfoScreenViewLogic.SETTINGS_CLICKED, PlayerScreen.SETTINGS_CLICKED, info);
    this.relay(LobbyPlayerInfoScreenViewLogic.REWARD_CLAIM_CLICKED, PlayerScreen.TROPHY_REWARD_CLAIM_CLICKED, info);
    this.relay(
      LobbyPlayerInfoScreenPlayerSkillViewLogic.APPLY_CLICKED,
      PlayerScreen.APPLY_SKILLS_CLICKED,
      info.playerSkillsController,
    );
    // The tab buttons report through onSelected() and not through an event. The selection is just
    // a request here; setActiveTab() runs when SET_ACTIVE_TAB comes in.
    info.profileTabButton.onSelected(() => this.sendNotification(PlayerScreen.PROFILE_TAB_CLICKED), this);
    info.historyTabButton.onSelected(() => this.sendNotification(PlayerScreen.HISTORY_TAB_CLICKED), this);
  }

  protected override interests(): Interest[] {
    const { info, edit } = this;
    // The first entry and the inherited one listen to the same switch, and their order matters.
    // leaveEdit() has to see isActive and edit.active as they were before the switch, and the
    // inherited handler changes the view. Placed after it, the check could find the screen already
    // hidden and send nothing.
    return [
      on(SET_ACTIVE_OVERLAY_SCREEN, () => this.leaveEdit()),
      ...super.interests(),
      on(PlayerScreen.SET_GENERAL_INFO_DATA, (data) => this.viewLogic.setData(data)),
      on(PlayerScreen.SET_ACTIVE_SCREEN, (page) => this.viewLogic.setScreen(page)),
      on(PlayerScreen.SET_ACTIVE_TAB, (tab) => info.setActiveTab(tab)),
      on(PlayerScreen.SET_SKILLS_DATA, (skills) => info.playerSkillsController.setData(skills)),
      on(PlayerScreen.SET_TROPHIES_DATA, (trophies) => info.setTrophiesData(trophies)),
      on(PlayerScreen.SET_TROPHY_CLAIMED, (claim) => info.setTrophyClaimed(claim)),
      on(PlayerScreen.PLAY_TROPHY_REVEAL_ANIMATION, () => info.revealTrophies()),
      on(PlayerScreen.SHOW_NAME_WARNING, (text) => edit.nicknameController.showNameWarning(text)),
      on(GoldenSkinNotificiations.BALL_UPDATED, (skin) => info.levelBonusController.updateBallGoldenSkin(skin)),
    ];
  }

  /** Every overlay switch ends the edit page, also one that opens the player screen anew. */
  private leaveEdit(): void {
    // Both conditions are needed, since the edit page may still count as active while another
    // overlay is shown. If the user goes from the edit page to the news, both are true and the
    // close button's notification is unbound; from the information page edit.active is false and
    // nothing is sent.
    if (this.isActive && this.edit.active) this.sendNotification(UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION);
  }
}
