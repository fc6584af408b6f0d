/*
 * Asks for a last yes or no before a member is promoted or kicked. setData only dresses the dialog
 * for the mode, and the owner shows it with setActive. The events carry no data, so the owner must
 * remember which member and which mode were asked about.
 */
import type { TeamPlayerViewVO } from '#game/model/team/vo/TeamPlayerViewVO';
import { I18n } from '#game/utils/I18n';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractMemberDialogViewLogic } from './AbstractMemberDialogViewLogic';
import { MemberEditMode } from './LobbyTeamPlayerEditDialogViewLogic';

const GREEN = 0;
const RED = 1;

export class LobbyTeamConfirmationDialogViewLogic extends AbstractMemberDialogViewLogic {
  static readonly CONFIRM_CLICKED = 'confirmClicked';
  static readonly CANCEL_CLICKED = 'cancelClicked';

  setData(mode: MemberEditMode, member: TeamPlayerViewVO): void {
    const { content } = this;
    // Any other mode, NONE included, gets the look and text of a kick.
    const isPromotion = mode === MemberEditMode.MAKE_CAPTAIN;
    const title = isPromotion ? 'scene.lobby.team.edit.makeCaptainTitle' : 'scene.lobby.team.edit.kickMessage';
    this.showMember(member);
    setLabel(content, 'Title', I18n.get(title, { value: member.name }));
    content.require('CaptainMarker').active = isPromotion;
    // The colours swap with the mode: a promotion is confirmed in green, while for a kick the
    // confirm button is red and cancel is green.
    content.requireComponent(MultiSpriteComponent, 'ConfirmButton').selectedSprite = isPromotion ? GREEN : RED;
    content.requireComponent(MultiSpriteComponent, 'CancelButton').selectedSprite = isPromotion ? RED : GREEN;
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('Content/ConfirmButton', LobbyTeamConfirmationDialogViewLogic.CONFIRM_CLICKED);
    this.dispatchOnTap('Content/CancelButton', LobbyTeamConfirmationDialogViewLogic.CANCEL_CLICKED);
    // Closing counts as cancelling.
    this.dispatchOnTap('Content/CloseButton', LobbyTeamConfirmationDialogViewLogic.CANCEL_CLICKED);
  }
}
