/*
 * Turns a tap on one of two buttons into a mode, keeps it and sends it to the owner. Nothing is
 * changed in the team by that; the owner still asks for confirmation.
 */
import type { TeamPlayerViewVO } from '#game/model/team/vo/TeamPlayerViewVO';
import { Event, eventName } from '#game/utils/Event';
import { AbstractMemberDialogViewLogic } from './AbstractMemberDialogViewLogic';

export enum MemberEditMode {
  NONE = 0,
  MAKE_CAPTAIN = 1,
  KICK = 2,
}

/** Asks the captain what to do with a member. */
export class LobbyTeamPlayerEditDialogViewLogic extends AbstractMemberDialogViewLogic {
  static readonly EDIT_CLICKED = eventName<MemberEditMode>('editClicked');
  static readonly CLOSE_CLICKED = 'closeClicked';

  /** The last choice. */
  mode = MemberEditMode.NONE;

  setData(member: TeamPlayerViewVO): void {
    this.showMember(member);
  }

  protected override registerListeners(): void {
    this.onTap('Content/MakeCaptainButton', () => this.choose(MemberEditMode.MAKE_CAPTAIN));
    this.onTap('Content/KickButton', () => this.choose(MemberEditMode.KICK));
    this.dispatchOnTap('Content/CloseButton', LobbyTeamPlayerEditDialogViewLogic.CLOSE_CLICKED);
    // A tap on this area, which lies outside Content, does the same as the close button.
    this.dispatchOnTap('CloseArea', LobbyTeamPlayerEditDialogViewLogic.CLOSE_CLICKED);
  }

  private choose(mode: MemberEditMode): void {
    // Kept as well as sent, because the owner reads it again when the confirmation comes.
    this.mode = mode;
    this.dispatchEvent(new Event(LobbyTeamPlayerEditDialogViewLogic.EDIT_CLICKED, mode));
  }
}
