/*
 * Adds the captain's tools to the team view and leads through them in steps. A row's edit tap
 * stores the member and opens the edit dialog; the choice made there swaps it for the
 * confirmation; a yes sends the member's id out as a kick or a promotion. The stored member links
 * these steps, and each team update checks that it still holds.
 */
import type { Node } from '#engine/core/Node';
import type { TeamPlayerViewVO } from '#game/model/team/vo/TeamPlayerViewVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { Event, eventName } from '#game/utils/Event';
import { NotificationIconViewLogic } from '#game/view/vl/navigation/NotificationIconViewLogic';
import { TeamInfoPlayerViewLogic } from '#game/view/vl/team/info/TeamInfoPlayerViewLogic';
import { TeamInfoViewLogic } from '#game/view/vl/team/info/TeamInfoViewLogic';
import { LobbyTeamConfirmationDialogViewLogic } from './LobbyTeamConfirmationDialogViewLogic';
import { LobbyTeamPlayerEditDialogViewLogic, MemberEditMode } from './LobbyTeamPlayerEditDialogViewLogic';

const DESCRIPTION_NORMAL_LENGTH = 770;
/** Beside the requests button. */
const DESCRIPTION_SHORT_LENGTH = 500;

/** The own team's header and members, with the captain's tools. */
export class LobbyTeamInfoScreenViewLogic extends TeamInfoViewLogic {
  static readonly PLAYER_MAKE_CAPTAIN_CLICKED = eventName<string>('playerMakeCaptainClicked');
  static readonly PLAYER_KICK_CLICKED = eventName<string>('playerKickClicked');
  static readonly EDIT_CONFIRMATION_CANCELED = 'editConfirmationCanceled';
  static readonly TRANSFERS_CLICKED = 'transfersClicked';
  static readonly REQUESTS_CLICKED = 'requestsClicked';
  static readonly TEAM_EDIT_CLICKED = 'teamEditClicked';

  readonly requestsNotification = new NotificationIconViewLogic(this.viewData.require('RequestsButton/Notification'));

  private readonly editDialog = new LobbyTeamPlayerEditDialogViewLogic(this.viewData.require('PlayerEditDialog'));
  private readonly confirmation = new LobbyTeamConfirmationDialogViewLogic(this.viewData.require('ConfirmationDialog'));
  /** The member and not his row, which a redraw may give to another. */
  private _currentEditPlayer: TeamPlayerViewVO | undefined;

  constructor(node: Node) {
    super(node);
    const { editDialog, confirmation } = this;
    this.dispatchOnTap('Footer/TransfersButton', LobbyTeamInfoScreenViewLogic.TRANSFERS_CLICKED);
    this.dispatchOnTap('Footer/EditButton', LobbyTeamInfoScreenViewLogic.TEAM_EDIT_CLICKED);
    this.dispatchOnTap('RequestsButton', LobbyTeamInfoScreenViewLogic.REQUESTS_CLICKED);
    editDialog.addEventListener(LobbyTeamPlayerEditDialogViewLogic.EDIT_CLICKED, ({ data }) =>
      this.openConfirmation(data),
    );
    // Closing the edit dialog also forgets the member, unlike reset, which only hides the dialogs.
    editDialog.addEventListener(LobbyTeamPlayerEditDialogViewLogic.CLOSE_CLICKED, this.closeConfirmationDialog, this);
    confirmation.addEventListener(LobbyTeamConfirmationDialogViewLogic.CONFIRM_CLICKED, this.onConfirmed, this);
    // A cancel is only passed on under this class's event name; neither dialog is closed by it
    // here.
    this.forward(
      confirmation,
      LobbyTeamConfirmationDialogViewLogic.CANCEL_CLICKED,
      LobbyTeamInfoScreenViewLogic.EDIT_CONFIRMATION_CANCELED,
    );
  }

  openConfirmation(mode: MemberEditMode): void {
    // Without a chosen member there is nobody to ask about, so a call from outside does nothing.
    if (!this._currentEditPlayer) return;
    this.confirmation.setData(mode, this._currentEditPlayer);
    this.confirmation.setActive(true);
    // Only hidden: its mode is needed again in onConfirmed.
    this.editDialog.setActive(false);
  }

  closeConfirmationDialog(): void {
    this._currentEditPlayer = undefined;
    this.reset();
  }

  reset(): void {
    this.editDialog.setActive(false);
    this.confirmation.setActive(false);
  }

  protected override updateView(team: TeamViewVO): void {
    super.updateView(team);
    // The button for requests shows only to a captain whose team limits access. The same flag
    // shortens the description to 500, so that the two don't overlap.
    const takesRequests = team.isCaptain && team.accessLimited;
    this.viewData.require('Footer/EditButton').active = team.isCaptain;
    this.viewData.require('ColumnTitles/Details/EditSpacer').active = team.isCaptain;
    this.viewData.require('RequestsButton').active = takesRequests;
    const description = this._headerController.descriptionLabel;
    if (description) description.node.width = takesRequests ? DESCRIPTION_SHORT_LENGTH : DESCRIPTION_NORMAL_LENGTH;

    // The server would refuse to kick or promote somebody who has left meanwhile.
    const isStillManaged = team.isCaptain && team.members?.some(({ id }) => id === this._currentEditPlayer?.id);
    if (!isStillManaged) this.closeConfirmationDialog();
  }

  protected override createPlayer(): TeamInfoPlayerViewLogic {
    const row = super.createPlayer();
    // Hooked up as the row is created. The member comes with the event, so the listener holds no
    // matter whom the row shows later.
    row.addEventListener(TeamInfoPlayerViewLogic.EDIT_CLICKED, ({ data }) => this.openEditDialog(data));
    return row;
  }

  private openEditDialog(member: TeamPlayerViewVO): void {
    // Replaces any earlier choice, so the later steps act on the row tapped last.
    this._currentEditPlayer = member;
    this.editDialog.setData(member);
    this.editDialog.setActive(true);
  }

  private onConfirmed(): void {
    // The member may have been cleared by a team update since the dialog opened.
    if (!this._currentEditPlayer) return;
    const { PLAYER_KICK_CLICKED, PLAYER_MAKE_CAPTAIN_CLICKED } = LobbyTeamInfoScreenViewLogic;
    // Read from the edit dialog, which keeps its last choice while hidden. Every mode other than
    // KICK goes out as a promotion.
    const name = this.editDialog.mode === MemberEditMode.KICK ? PLAYER_KICK_CLICKED : PLAYER_MAKE_CAPTAIN_CLICKED;
    // The member stays stored after this, until the dialogs are closed or a team update no longer
    // fits.
    this.dispatchEvent(new Event(name, this._currentEditPlayer.id));
  }
}
