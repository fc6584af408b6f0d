/*
 * Wraps the team selection with a transfer header and a confirmation step. A join or application
 * chosen in the list is not raised at once: `ask` stores the team's id and opens the question, and
 * `confirm` raises the event with that id. Search, creation and closing go out directly.
 * Everything this window raises passes through `raise`, which drops it while the window is locked.
 */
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
  /**
   * Built on this window's own node, so the list and the panel lie beside the header and the
   * confirmation. Without info buttons, a tap anywhere on a line opens the team.
   */
  readonly teamSelection = new TeamSelectionViewLogic(this.viewData, false);
  private readonly confirmation = new TeamTransferConfirmationWindowViewLogic(
    this.viewData.require('ConfirmationWindow'),
  );
  /**
   * Kept here because the confirmation knows the type of transfer but not the team.
   */
  private chosenTeamId: string | undefined;
  private isLocked = false;

  constructor(node: Node) {
    super(node);
    const { teamSelection: list, confirmation } = this;
    const { searchController: search } = list;
    const View = TeamTransferWindowViewLogic;
    const { TEAM_CREATE_CLICKED, JOIN_TEAM, APPLY_TEAM } = TeamSelectionViewLogic;
    const { SEARCH_CLICKED, CLEAR_CLICKED } = TeamSearchViewLogic;
    const { CONFIRM_CLICKED, CANCEL_CLICKED } = TeamTransferConfirmationWindowViewLogic;
    this.onTap('CloseButton', () => this.raise(new Event(View.CLOSE_CLICKED)));
    list.addEventListener(TEAM_CREATE_CLICKED, () => this.raise(new Event(View.TEAM_CREATE_CLICKED)), this);
    search.addEventListener(SEARCH_CLICKED, ({ data }) => this.raise(new Event(View.SEARCH_CLICKED, data)), this);
    search.addEventListener(CLEAR_CLICKED, () => this.raise(new Event(View.CLEAR_SEARCH_CLICKED)), this);
    // JOIN_TEAM is the list's constant here, while `confirm` uses the window's own of the same
    // name.
    list.addEventListener(JOIN_TEAM, ({ data }) => this.ask(TransferType.JOIN, data), this);
    list.addEventListener(APPLY_TEAM, ({ data }) => this.ask(TransferType.APPLY, data), this);
    confirmation.addEventListener(CONFIRM_CLICKED, ({ data }) => this.confirm(data), this);
    // Cancelling skips the lock, so the question can be dismissed at any time. The chosen id
    // stays, but cannot be used before `ask` replaces it and opens the question again.
    confirmation.addEventListener(CANCEL_CLICKED, () => confirmation.setState(false), this);
  }

  setData({ window }: TeamTransferVO): void {
    this.transferWindow.setData(window);
    // New data withdraws a question that is still open.
    this.confirmation.setState(false);
  }

  setLocked(locked: boolean): void {
    this.isLocked = locked;
  }

  /** While a transfer or the founding of a team is under way, the player's other taps do nothing. */
  private raise<Data>(event: Event<Data>): void {
    if (!this.isLocked) this.dispatchEvent(event);
  }

  private ask(type: TransferType, teamId: string): void {
    // Checked here too, because opening the question raises no event and so would not be stopped
    // by `raise`.
    if (this.isLocked) return;
    this.chosenTeamId = teamId;
    this.confirmation.setState(true, type);
  }

  private confirm(type: TransferType | undefined): void {
    const { JOIN_TEAM, APPLY_TEAM } = TeamTransferWindowViewLogic;
    // This clears the confirmation's own type, which does no harm as the type has already come in
    // as an argument. The question closes even when the lock then swallows the event.
    this.confirmation.setState(false);
    if (this.chosenTeamId)
      this.raise(new Event(type === TransferType.JOIN ? JOIN_TEAM : APPLY_TEAM, this.chosenTeamId));
  }
}
