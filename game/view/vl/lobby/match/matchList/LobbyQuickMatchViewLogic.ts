/*
 * Drives a quick match card whose look follows the phase of its event. setData stores the match
 * and writes what does not depend on time, then timerTick derives the phase and sets the icons,
 * the texts and the button from it. The button's taps become play or claim events with the match
 * id. Online counts arrive separately and are written into the stored match before the label is
 * redrawn.
 */
import type { Node } from '#engine/core/Node';
import type { LobbyQuickMatchViewVO } from '#game/model/lobby/vo/LobbyQuickMatchViewVO';
import type { UpdateTeamOnlineVO } from '#game/model/team/vo/UpdateTeamOnlineVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { isSameId } from '#game/utils/isSameId';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { showIfPresent, writeIfPresent } from '#game/view/vl/core/optionalParts';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { EventTimerViewLogic, phaseOf } from './EventTimerViewLogic';

/** Either card of a quick match. The small one lacks most of the nodes, and what is written to those is lost. */
export class LobbyQuickMatchViewLogic extends ViewLogic {
  static readonly PLAY_CLICKED = eventName<string>('playClicked');
  static readonly CLAIM_CLICKED = eventName<string>('claimClicked');
  static readonly INFO_CLICKED = 'infoClicked';

  private readonly timer = new EventTimerViewLogic(this.viewData.require('TimerArrow'));
  /**
   * Undefined on a card without a button, which then raises no play or claim event.
   */
  private readonly button = this.viewData.find('Button')?.getComponent(ButtonAnimatedComponent);
  private match: LobbyQuickMatchViewVO | undefined;

  constructor(node: Node) {
    super(node);
    this.dispatchOnTap('InfoButton', LobbyQuickMatchViewLogic.INFO_CLICKED);
    if (this.button) this.onTap(this.button.node, () => this.playOrClaim());
  }

  get id(): string | undefined {
    return this.match?.matchId;
  }

  setData(match: LobbyQuickMatchViewVO): void {
    this.match = match;
    showIfPresent(this.viewData, 'Badge', match.xpBonus > 0);
    // The bonus is a fraction: 0.25 is written as +25%. With a bonus of 0 the badge is hidden, so
    // the text written then is not seen.
    writeIfPresent(this.viewData, 'Badge/SubTitle', `+${Math.round(match.xpBonus * 100)}%`);
    this.writeOnline(match);
    this.timerTick();
  }

  timerTick(): void {
    if (!this.match) return;
    const phase = this.timer.update(this.match);
    const isLive = phase === 'EndsIn';
    // An ended match without a reward to collect falls back to the play icon and text, with the
    // button disabled below.
    const isClaim = phase === 'Ended' && this.match.rewardAvailable;
    showIfPresent(this.viewData, 'LiveContainer', isLive);
    showIfPresent(this.viewData, 'LockedBack', phase === 'StartsIn');
    showIfPresent(this.viewData, 'Button/Container/PlayIcon', !isClaim);
    showIfPresent(this.viewData, 'Button/Container/ClaimIcon', isClaim);
    writeIfPresent(
      this.viewData,
      'Button/Container/Label',
      I18n.get(isClaim ? 'popup.quickMatch.claimButton' : 'popup.quickMatch.playButton'),
    );
    writeIfPresent(
      this.viewData,
      'SubTitle',
      I18n.get(isClaim ? 'popup.quickMatch.subTitleFinished' : 'popup.quickMatch.subTitle'),
    );
    if (!this.button) return;
    // The button works while the match is live, or once it has ended with a reward; before the
    // start it does not. The sprite follows: 0 when it can be pressed, 1 when not.
    this.button.interactable = isLive || isClaim;
    this.button.setSprite(this.button.interactable ? 0 : 1);
  }

  updateOnline({ teamId, online }: UpdateTeamOnlineVO): void {
    const { match } = this;
    if (!match) return;
    // The count is stored in the match itself, so a later redraw from the same record keeps it. An
    // update for a team that is on neither side changes nothing.
    if (isSameId(teamId, match.teamL)) match.onlineL = online;
    if (isSameId(teamId, match.teamR)) match.onlineR = online;
    this.writeOnline(match);
  }

  private playOrClaim(): void {
    const { match } = this;
    if (!match || !this.button?.interactable) return;
    const { CLAIM_CLICKED, PLAY_CLICKED } = LobbyQuickMatchViewLogic;
    // The phase is worked out again at the tap, because the match may have ended since the last
    // tick.
    const isClaim = match.rewardAvailable && phaseOf(match) === 'Ended';
    this.dispatchEvent(new Event(isClaim ? CLAIM_CLICKED : PLAY_CLICKED, match.matchId));
  }

  /**
   * The label shows both teams together: 3 and 4 online give 7.
   */
  private writeOnline({ onlineL, onlineR }: LobbyQuickMatchViewVO): void {
    writeIfPresent(this.viewData, 'LiveContainer/Content/OnlineContainer/OnlineLabel', String(onlineL + onlineR));
  }
}
