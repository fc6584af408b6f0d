/*
 * Shows one join request with the applicant, his team and the buttons to answer it, and watches
 * for its expiry. setData fills the row and starts a check that runs before each engine update;
 * expiry, new data or free ends it. An accepted request also shows a countdown, and its reject
 * button becomes a cancel button. The row decides nothing itself: it sends events and waits for
 * the owner to call setData with the outcome.
 */
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import type { TeamJoinRequestVO } from '#game/model/team/vo/TeamJoinRequestVO';
import { hoursText } from '#game/utils/durationTexts';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { TimeUtils } from '#game/utils/TimeUtils';
import { Colors } from '#game/view/Colors';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { ExtendedTeamHeaderViewLogic } from '#game/view/vl/team/ExtendedTeamHeaderViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';

/** One application in the captain's window. Its events carry the applicant's id, but for the one about his team. */
export class TeamJoinRequestViewLogic extends ViewLogic {
  static readonly ACCEPT_CLICKED = eventName<string>('acceptClicked');
  static readonly REJECT_CLICKED = eventName<string>('rejectClicked');
  static readonly CANCEL_CLICKED = eventName<string>('cancelClicked');
  static readonly EXPIRED = eventName<string>('expired');
  /**
   * The team button's own event name, passed on by forward, so owners need to listen only to this
   * row.
   */
  static readonly INFO_CLICKED = TeamInfoButtonViewLogic.INFO_CLICKED;

  private readonly body = this.viewData.require('Body');
  private readonly picture = new AvatarLoader(this.body.require('Avatar/Sprite'), this.body.require('Premium'));
  private readonly teamHeader = new ExtendedTeamHeaderViewLogic(this.body.require('TeamHeader'));
  private readonly teamButton = new TeamInfoButtonViewLogic(this.body.require('TeamHeader'));
  private readonly acceptButton = this.body.requireComponent(ButtonAnimatedComponent, 'AcceptButton');
  private request: TeamJoinRequestVO | undefined;
  /**
   * Whole seconds last written to the timer, kept so that the label is not rewritten on every
   * update.
   */
  private shownSeconds: number | undefined;

  constructor(node: Node) {
    super(node);
    this.forward(this.teamButton, TeamInfoButtonViewLogic.INFO_CLICKED);
    this.onTap('Body/AcceptButton', this.onAcceptClicked);
    this.onTap('Body/RejectButton', this.onDeclineClicked);
  }

  /** Without an application the row is hidden. */
  setData(request: TeamJoinRequestVO | undefined): void {
    // Removes the listener of the previous request before a new one is added below. With no
    // request it stays removed and the row is just hidden.
    this.stopWatching();
    this.request = request;
    this.viewData.active = request !== undefined;
    if (!request) return;
    this.picture.load(request.avatar);
    setLabel(this.body, 'NameLabel', request.name);
    setLabel(this.body, 'Level/Label', request.level);
    this.teamHeader.setData(request.team);
    this.teamButton.setData(request.team?.id);
    this.updateButtons(request);
    this.viewData.require('Countdown').active = this.isAccepted;
    // Fills the timer at once, so that it does not wait for the next engine update.
    this.updateCountdown(request);
    engine.events.on(EngineEvent.BEFORE_UPDATE, this.watchExpiry, this);
  }

  override free(): void {
    // The engine's event hub outlives this row and would go on calling watchExpiry after it is
    // freed.
    this.stopWatching();
    super.free();
  }

  private get isAccepted(): boolean {
    return this.request?.status === TeamApplicationStatus.ACCEPTED;
  }

  private updateButtons({ hasEmptySlots }: TeamJoinRequestVO): void {
    // An accepted request cannot be accepted twice, and a full team can only reject. The sprite
    // and the label colour follow the same flag as interactable.
    const canAccept = hasEmptySlots && !this.isAccepted;
    const { node } = this.acceptButton;
    this.acceptButton.interactable = canAccept;
    node.requireComponent(MultiSpriteComponent).selectedSprite = canAccept ? 0 : 1;
    node.require('Label').color = canAccept ? Colors.LABEL_NORMAL : Colors.LABEL_DARK_GREY;
    const decline = this.isAccepted ? 'scene.lobby.teamRequests.cancelButton' : 'scene.lobby.teamRequests.rejectButton';
    setLabel(this.body, 'RejectButton/Label', I18n.get(decline));
  }

  private updateCountdown({ expirationTs }: TeamJoinRequestVO): void {
    const timeLeft = TimeUtils.timeUntil(expirationTs);
    const seconds = Math.floor(timeLeft / 1000);
    // With 61500 ms left the value is 61, and the label is next written when it drops to 60.
    // Requests that are not accepted have no visible countdown and stop here.
    if (!this.isAccepted || seconds === this.shownSeconds) return;
    this.shownSeconds = seconds;
    setLabel(this.viewData, 'Countdown/TimerLabel', hoursText(timeLeft, ' : '));
  }

  private watchExpiry(): void {
    const { request } = this;
    if (!request) return;
    this.updateCountdown(request);
    // A request still counts as valid at the very moment of expirationTs. Unlike the countdown,
    // this check covers requests that are not accepted too.
    if (request.expirationTs >= TimeUtils.currentTime()) return;
    // Stopping first makes EXPIRED come once for each setData. The order matters: if a listener
    // answers by calling setData, a stop after the event would end the watch on the new request.
    this.stopWatching();
    this.dispatchEvent(new Event(TeamJoinRequestViewLogic.EXPIRED, request.id));
  }

  private stopWatching(): void {
    // Also runs when nothing is registered, as at the first setData or on free after expiry. The
    // arguments must match those given to `on`.
    engine.events.off(EngineEvent.BEFORE_UPDATE, this.watchExpiry, this);
  }

  private onAcceptClicked(): void {
    if (!this.request || !this.acceptButton.interactable) return;
    this.dispatchEvent(new Event(TeamJoinRequestViewLogic.ACCEPT_CLICKED, this.request.id));
  }

  private onDeclineClicked(): void {
    // One button serves both events: withdrawing an acceptance sends CANCEL_CLICKED, turning down
    // a request not accepted sends REJECT_CLICKED. This matches the label chosen in updateButtons.
    const name = this.isAccepted ? TeamJoinRequestViewLogic.CANCEL_CLICKED : TeamJoinRequestViewLogic.REJECT_CLICKED;
    if (this.request) this.dispatchEvent(new Event(name, this.request.id));
  }
}
