/*
 * Draws one member into a list row and reports a tap on its edit button. setData fills the row and
 * ends with timerTick, which the owner may call again later to renew the last-seen text without a
 * full redraw. The edit button depends on two things, the viewer's right from setEditableByPlayer
 * and the member's own editable flag. Parts that only some row layouts have are looked up in ways
 * that allow for their absence.
 */
import { Color } from '#engine/math/Color';
import { Label } from '#engine/text/Label';
import type { TeamPlayerViewVO } from '#game/model/team/vo/TeamPlayerViewVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { showIfPresent } from '#game/view/vl/core/optionalParts';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

const EVEN_STRIPE = { color: Color.BLACK, opacity: 128 };
const ODD_STRIPE = { color: Color.WHITE, opacity: 25 };

/** A row of a member list. Only the rows of the own team's screen have room for presence and the edit button. */
export class TeamInfoPlayerViewLogic extends ViewLogic {
  /** With the member shown at that moment: a redraw may put another one into the row. */
  static readonly EDIT_CLICKED = eventName<TeamPlayerViewVO>('onClick');

  private readonly picture = new AvatarLoader(this.viewData.require('Avatar/Sprite'), this.viewData.require('Premium'));
  /**
   * Undefined until the first setData, and so is the id; a tap or tick before then does nothing
   * harmful because both check for it.
   */
  private member: TeamPlayerViewVO | undefined;
  private _editableByPlayer = false;

  get id(): string | undefined {
    return this.member?.id;
  }

  /** Whether the viewer is the captain. It takes effect at the next `setData`. */
  setEditableByPlayer(isEditable: boolean): void {
    this._editableByPlayer = isEditable;
  }

  setData(member: TeamPlayerViewVO): void {
    const node = this.viewData;
    this.member = member;
    setLabel(node, 'NumberLabel', member.index);
    setLabel(node, 'NameGroup/NameLabel', member.name);
    setLabel(node, 'Details/Level/Medallion/Label', member.level);
    // Index 4 gets the dark stripe, index 5 the light one. Colour and opacity are both set, so a
    // reused row keeps nothing of its former stripe.
    Object.assign(node.require('Background'), member.index % 2 === 0 ? EVEN_STRIPE : ODD_STRIPE);
    this.picture.load(member.avatar);
    showIfPresent(node, 'NameGroup/CaptainMarker', member.isCaptain);
    // A captain who is also a trainee shows only the captain's marker.
    showIfPresent(node, 'NameGroup/TraineeMarker', member.isTrainee && !member.isCaptain);
    showIfPresent(node, 'Details/Presence/OnlineMarker', member.online);
    showIfPresent(node, 'Details/Presence/LastSeenLabel', !member.online);
    showIfPresent(node, 'Details/EditButton', this._editableByPlayer && member.editable);
    // For a captain exactly one of button and spacer shows, and for other viewers neither does.
    showIfPresent(node, 'Details/EditSpacer', this._editableByPlayer && !member.editable);
    // Must follow the visibility changes above, since it writes the text only while the label is
    // active.
    this.timerTick();
  }

  timerTick(): void {
    const label = this.viewData.find('Details/Presence/LastSeenLabel');
    if (label?.active) label.requireComponent(Label).string = describeLastSeen(this.member?.lastSeen);
  }

  protected override registerListeners(): void {
    const editButton = this.viewData.find('Details/EditButton');
    if (editButton) this.onTap(editButton, this.onEditClicked);
  }

  private onEditClicked(): void {
    // Both conditions are checked again because setEditableByPlayer may have changed the right
    // since the button was last drawn.
    if (!this.member?.editable || !this._editableByPlayer) return;
    this.dispatchEvent(new Event(TeamInfoPlayerViewLogic.EDIT_CLICKED, this.member));
  }
}

function describeLastSeen(lastSeen: number | null | undefined): string {
  // Null, undefined and 0 all count as unknown.
  if (!lastSeen) return I18n.get('time.longTimeAgo');
  // A lastSeen slightly ahead of the current time, say by 3000, gives 3000 and not a negative
  // duration.
  return TimeParser.parseTime1Unit(Math.abs(TimeUtils.currentTime() - lastSeen), true);
}
