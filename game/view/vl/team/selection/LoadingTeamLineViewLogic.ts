/*
 * Adds a join button, a member count colour and a pending mark to the extended team header. The
 * inherited `team` is what the line shows and what it hands out when its details are asked for.
 * Data reaches the button through `updateView`, the price through a call of its own.
 */
import type { Node } from '#engine/core/Node';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { Event, eventName } from '#game/utils/Event';
import { Colors } from '#game/view/Colors';
import { ExtendedTeamHeaderViewLogic } from '#game/view/vl/team/ExtendedTeamHeaderViewLogic';
import { TeamJoinButtonViewLogic } from './TeamJoinButtonViewLogic';

/** A line of the team list. Besides its own event it raises those of its button. */
export class LoadingTeamLineViewLogic extends ExtendedTeamHeaderViewLogic {
  static readonly INFO_CLICKED = eventName<TeamViewVO>('infoClicked');

  readonly button = this.viewData.require('Buttons/JoinButton');
  private readonly joinButton = new TeamJoinButtonViewLogic(this.button);

  /** Without an info button, the whole line is one. */
  constructor(node: Node, hasInfoButton: boolean) {
    super(node);
    const infoButton = node.require('Buttons/InfoButton');
    infoButton.active = hasInfoButton;
    // One target is bound, never both, so a tap on the info button cannot be answered twice here.
    this.onTap(hasInfoButton ? infoButton : node, this.onInfoClicked);
    for (const name of TeamJoinButtonViewLogic.EVENTS) this.forward(this.joinButton, name);
  }

  getId(): string | undefined {
    // Undefined as long as the line has no team.
    return this.team?.id;
  }

  setTransferPrice(price: TeamPriceVO | null): void {
    this.joinButton.setPrice(price);
  }

  protected override updateView(): void {
    super.updateView();
    // The parts below need a team, so without one they stay as they were.
    if (!this.team) return;
    // Absent counts become 0, and 0 of 0 is not below the maximum, so such a team gets the red
    // label, as a full one of 5 of 5 does. With 4 of 5 the colour is the normal one.
    const { currentMembers = 0, maxMembers = 0, approvalPending = false } = this.team;
    this.viewData.require('Stats/MembersLabel').color =
      currentMembers < maxMembers ? Colors.LABEL_NORMAL : Colors.LABEL_RED;
    this.viewData.require('Buttons/ApprovalPendingLabel').active = approvalPending;
    this.joinButton.setData(this.team);
  }

  private onInfoClicked(): void {
    // The event carries the whole team and not its id, so the receiver can show it without a
    // lookup.
    if (this.team) this.dispatchEvent(new Event(LoadingTeamLineViewLogic.INFO_CLICKED, this.team));
  }
}
