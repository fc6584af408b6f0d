import type { Node } from '#engine/core/Node';
import { TransferType } from '#game/constants/team/TransferType';
import type { TeamTransferVO } from '#game/model/team/vo/TeamTransferVO';
import { Event, eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { TeamSearchViewLogic } from '#game/view/vl/team/selection/TeamSearchViewLogic';
import { TeamSelectionViewLogic } from '#game/view/vl/team/selection/TeamSelectionViewLogic';
import { TeamTransferConfirmationWindowViewLogic } from './TeamTransferConfirmationWindowViewLogic';
import { TeamTransferHeaderViewLogic } from './TeamTransferHeaderViewLogic';

/** The team list for a player who has a team, and who is therefore asked before he joins or applies. */
export class TeamTransferWindowViewLogic extends ViewLogic {
  static readonly JOIN_TEAM = eventName<string>('joinTeam');
  static readonly APPLY_TEAM = eventName<string>('applyTeam');
  static readonly TEAM_CREATE_CLICKED = 'teamCreateClicked';
  static readonly CLOSE_CLICKED = 'closeClicked';
  static readonly SEARCH_CLICKED = eventName<string>('searchClicked');
  static readonly CLEAR_SEARCH_CLICKED = 'clearSearchClicked';

  readonly transferWindow = new TeamTransferHeaderViewLogic(this.viewData.require('TransferWindow'));
  readonly teamSelection = new TeamSelectionViewLogic(this.viewData, false);
  private readonly confirmation = new TeamTransferConfirmationWindowViewLogic(
    this.viewData.require('ConfirmationWindow'),
  );
  private chosenTeamId: string | undefined;
  private isLocked = false;

  constructor(node: Node) {
    super(node);
    const { teamSelection: list, confirmation } = this;
    const { TEAM_CREATE_CLICKED, SEARCH_CLICKED, CLEAR_SEARCH_CLICKED, CLOSE_CLICKED } = TeamTransferWindowViewLogic;
    const { CONFIRM_CLICKED, CANCEL_CLICKED } = TeamTransferConfirmationWindowViewLogic;
    this.dispatchOnTap('CloseButton', CLOSE_CLICKED);
    this.forward(list, TeamSelectionViewLogic.TEAM_CREATE_CLICKED, TEAM_CREATE_CLICKED);
    this.forward(list.searchController, TeamSearchViewLogic.SEARCH_CLICKED, SEARCH_CLICKED);
    this.forward(list.searchController, TeamSearchViewLogic.CLEAR_CLICKED, CLEAR_SEARCH_CLICKED);
    list.addEventListener(TeamSelectionViewLogic.JOIN_TEAM, ({ data }) => this.ask(TransferType.JOIN, data), this);
    list.addEventListener(TeamSelectionViewLogic.APPLY_TEAM, ({ data }) => this.ask(TransferType.APPLY, data), this);
    confirmation.addEventListener(CONFIRM_CLICKED, ({ data }) => this.confirm(data), this);
    confirmation.addEventListener(CANCEL_CLICKED, () => confirmation.setState(false), this);
  }

  setData({ window }: TeamTransferVO): void {
    this.transferWindow.setData(window);
    this.confirmation.setState(false);
  }

  setLocked(locked: boolean): void {
    this.isLocked = locked;
  }

  /** A locked window asks for nothing. */
  override dispatchEvent<Data>(event: Event<Data>): void {
    if (!this.isLocked) super.dispatchEvent(event);
  }

  private ask(type: TransferType, teamId: string): void {
    if (this.isLocked) return;
    this.chosenTeamId = teamId;
    this.confirmation.setState(true, type);
  }

  private confirm(type: TransferType | undefined): void {
    const { JOIN_TEAM, APPLY_TEAM } = TeamTransferWindowViewLogic;
    this.confirmation.setState(false);
    if (this.chosenTeamId)
      this.dispatchEvent(new Event(type === TransferType.JOIN ? JOIN_TEAM : APPLY_TEAM, this.chosenTeamId));
  }
}
