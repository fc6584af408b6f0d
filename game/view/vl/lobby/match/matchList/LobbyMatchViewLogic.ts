/*
 * Extends the two-team preview into a tappable card with a clock button, a reward button and
 * decorations taken from the match data. setData prepares the card's own nodes and then calls the
 * base, which stores the match and comes back through updateView to set the clock. Taps leave
 * through raise, which drops them while the match is locked.
 */
import type { Node } from '#engine/core/Node';
import { MatchType } from '#game/constants/contest/MatchType';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { Event, type EventName, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { LobbyMatchButtonTimerViewLogic } from './LobbyMatchButtonTimerViewLogic';
import { LobbyMatchPreviewViewLogic } from './LobbyMatchPreviewViewLogic';

const NATIONAL = [MatchType.NATIONAL_CHAMPIONSHIP, MatchType.NATIONAL_CUP];

/** The card of one match of the player's team. */
export class LobbyMatchViewLogic extends LobbyMatchPreviewViewLogic {
  static readonly PLAY_CLICKED = eventName<string>('playClicked');
  static readonly REWARD_CLAIM_CLICKED = eventName<string>('rewardClaimClicked');
  static readonly INFO_CLICKED = eventName<MatchType>('infoClicked');

  private readonly clock = new LobbyMatchButtonTimerViewLogic(this.viewData.require('TimeGroup'));
  private readonly claimButton = this.viewData.require('ScoreGroup/ClaimButton');
  private readonly flag = new CountryFlagViewLogic(this.viewData.require('MatchInfo/Flag/Sprite'));

  constructor(node: Node) {
    super(node);
    const { PLAY_CLICKED, REWARD_CLAIM_CLICKED, INFO_CLICKED } = LobbyMatchViewLogic;
    // The id is read when the tap happens, not when the listener is attached, so a reused card
    // reports the match it shows now.
    this.clock.addEventListener(LobbyMatchButtonTimerViewLogic.BUTTON_CLICKED, () => this.raise(PLAY_CLICKED, this.id));
    this.onTap(this.claimButton, () => this.raise(REWARD_CLAIM_CLICKED, this.id));
    this.onTap('InfoButton', () => this.raise(INFO_CLICKED, this.match?.matchType));
  }

  get id(): string | undefined {
    return this.match?.id;
  }

  get button(): Node {
    return this.clock.button;
  }

  /**
   * Undefined until the card has data; the card list reads it to place the day separators.
   */
  get startTime(): number | undefined {
    return this.match?.timeStart;
  }

  get isFirstActive(): boolean {
    return this.match?.firstActive ?? false;
  }

  override setData(match: LobbyMatchVO): void {
    const node = this.viewData;
    const isNational = NATIONAL.includes(match.matchType);
    // Mode and button size are set before super.setData, because that call already draws the clock
    // through updateView.
    this.clock.setTutorialMode(match.tutorialMode ?? false);
    this.clock.setButtonBig(match.firstActive ?? false);
    this.claimButton.active = match.hasReward ?? false;
    // The background is drawn as it is when the player's team is on the left, and mirrored
    // otherwise.
    node.require('Background').scaleX = match.teamL?.isMyTeam ? 1 : -1;
    node.require('Highlight').active = match.firstActive ?? false;
    node.require('LockedGroup').active = match.locked ?? false;
    // An empty title falls back to the default text too, not just a missing one.
    setLabel(node, 'MatchInfo/Label', match.title || I18n.get('scene.lobby.match.defaultMatch'));
    node.require('MatchInfo/Flag').active = isNational;
    // Other match types have their flag node hidden above, so no flag is loaded for them.
    if (isNational) this.flag.loadFlag(match.region);
    super.setData(match);
  }

  /**
   * Runs on setData and on each tick. It relies on the clock field, which is set only after the
   * base constructor has returned, so the base must not call this from its constructor.
   */
  protected override updateView(match: LobbyMatchVO): void {
    super.updateView(match);
    this.clock.setData(match.finished ?? false, match.timeStart);
  }

  /**
   * Without data there is no id or type to send, so a tap before the first setData raises nothing.
   * The lock holds for play, claim and info alike.
   */
  private raise<Data>(name: EventName<Data>, data: Data | undefined): void {
    if (data !== undefined && !this.match?.locked) this.dispatchEvent(new Event<Data>(name, data));
  }
}
