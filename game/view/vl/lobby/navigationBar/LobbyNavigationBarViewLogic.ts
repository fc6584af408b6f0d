/*
 * Builds the lobby's row of buttons, one for each overlay screen, and shares incoming state out
 * among them. A tap travels outwards only: the button dispatches its screen type and the bar
 * passes the event on, without opening anything itself. The highlight takes the other way, when
 * setState hands the active screen to the buttons. Player and team data go to the icons that sit
 * on two of the buttons.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import type { LobbyButtonNotificationVO } from '#game/model/lobby/vo/LobbyButtonNotificationVO';
import type { LobbyNavigationBarVO } from '#game/model/lobby/vo/LobbyNavigationBarVO';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';
import { LobbyNavigationButtonViewLogic } from './LobbyNavigationButtonViewLogic';

/** The five buttons at the foot of the lobby, one for each overlay screen. */
export class LobbyNavigationBarViewLogic extends ViewLogic {
  /**
   * The same name as the button's own event, so addButton can forward clicks without renaming
   * them.
   */
  static readonly BUTTON_CLICKED = LobbyNavigationButtonViewLogic.BUTTON_CLICKED;

  private readonly buttons: LobbyNavigationButtonViewLogic[] = [];
  private readonly teamButton: LobbyNavigationButtonViewLogic;
  private readonly avatar: AvatarLoader;
  /**
   * Initialisers run right after super(node), so viewData is already there, while the buttons
   * themselves are made later in the constructor body.
   */
  private readonly emblem = new TeamAvatarViewLogic(this.viewData.require('TeamButton/Icon/Avatar'));
  private readonly flag = new CountryFlagViewLogic(this.viewData.require('TeamButton/Icon/Flag/Sprite'));

  constructor(node: Node) {
    super(node);
    this.addButton('PlayerButton', OverlayScreenType.PLAYER);
    this.addButton('ShopButton', OverlayScreenType.SHOP);
    this.teamButton = this.addButton('TeamButton', OverlayScreenType.TEAM);
    this.addButton('NewsButton', OverlayScreenType.NEWS);
    this.addButton('ChatButton', OverlayScreenType.CHAT);
    const face = node.require('PlayerButton/Icon');
    this.avatar = new AvatarLoader(face.require('Avatar/Sprite'), face.require('Premium'));
  }

  setData({ avatar, teamAvatar, countryName, teamButtonAvailable }: LobbyNavigationBarVO): void {
    this.flag.loadFlag(countryName);
    this.avatar.load(avatar);
    this.emblem.setData(teamAvatar);
    // The setter also dims the whole button, and a tap on it is then ignored.
    this.teamButton.interactable = teamButtonAvailable;
  }

  setState(state: LobbySetActiveScreenVO): void {
    // Each button compares the screen with its own type, so a null screen puts them all out.
    for (const button of this.buttons) button.setActiveState(state);
  }

  setActive(active: boolean): void {
    this.viewData.active = active;
  }

  setNotification({ buttonType, count }: LobbyButtonNotificationVO): void {
    // A type that has no button here is skipped without an error.
    this.buttons.find(({ type }) => type === buttonType)?.setNotificationCount(count);
  }

  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    // Skill points fly to the player button. Other icon types have no target on the bar and get
    // undefined.
    return type === FlyingIconType.SKILL_POINT ? this.viewData.require('PlayerButton').worldPosition : undefined;
  }

  private addButton(name: string, type: OverlayScreenType): LobbyNavigationButtonViewLogic {
    const button = new LobbyNavigationButtonViewLogic(this.viewData.require(name), type);
    this.forward(button, LobbyNavigationButtonViewLogic.BUTTON_CLICKED);
    this.buttons.push(button);
    return button;
  }
}
