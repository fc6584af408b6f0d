/*
 * Drives a card for the penalty room in either of two layouts and switches it from playing to
 * claiming when the room ends. setData stores the room and redraws the card, and timerTick, called
 * from outside, keeps the countdown and the phase up to date. Both work from the stored room, as
 * does a tap on the main button. Taps leave as events, so the card itself starts no game and pays
 * nothing.
 */
import type { Node } from '#engine/core/Node';
import type { LobbyPenaltyGameButtonViewVO } from '#game/model/penalty/vo/LobbyPenaltyGameButtonViewVO';
import { Event } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { EventTimerViewLogic, phaseOf } from '#game/view/vl/lobby/match/matchList/EventTimerViewLogic';
import { PenaltyMultiplierViewLogic } from './PenaltyMultiplierViewLogic';

/**
 * Paths that are shown until the room ends and hidden afterwards. Each is fetched with require on
 * every tick, so the full card's prefab must contain them all.
 */
const WHILE_OPEN = [
  'LiveContainer',
  'LeaderboardButton',
  'Multiplier',
  'Button/Container/PlayIcon',
  'Button/Container/Energy',
];

/** Either card of the penalty room. The small one, before the start, has only the timer and the info button. */
export class LobbyPenaltyGameButtonViewLogic extends ViewLogic {
  static readonly PLAY_CLICKED = 'playClicked';
  static readonly CLAIM_CLICKED = 'claimClicked';
  static readonly INFO_CLICKED = 'infoClicked';
  static readonly MULTIPLIER_CLICKED = PenaltyMultiplierViewLogic.CLICKED;
  static readonly LEADERBOARD_CLICKED = 'leaderboardClicked';

  private readonly timer = new EventTimerViewLogic(this.viewData.require('Timer'));
  /**
   * The main button's presence tells the two layouts apart. Code that touches other parts of the
   * full card checks this flag first.
   */
  private readonly isFull = this.viewData.find('Button') !== undefined;
  private readonly multiplier: PenaltyMultiplierViewLogic | undefined;
  private room: LobbyPenaltyGameButtonViewVO | undefined;

  constructor(node: Node) {
    super(node);
    const { INFO_CLICKED, LEADERBOARD_CLICKED, MULTIPLIER_CLICKED } = LobbyPenaltyGameButtonViewLogic;
    this.dispatchOnTap('InfoButton', INFO_CLICKED);
    // The small card has none of the nodes used below, so its multiplier stays undefined.
    if (!this.isFull) return;
    this.multiplier = new PenaltyMultiplierViewLogic(node.require('Multiplier'));
    this.forward(this.multiplier, MULTIPLIER_CLICKED);
    this.dispatchOnTap('LeaderboardButton', LEADERBOARD_CLICKED);
    this.onTap('Button', this.playOrClaim);
  }

  setData(room: LobbyPenaltyGameButtonViewVO): void {
    this.room = room;
    this.timerTick();
    if (!this.isFull) return;
    // The fallbacks apply to null and undefined only: a price or a rank of 0 is passed on as 0.
    setLabel(this.viewData, 'Button/Container/Energy', room.entryPrice ?? '');
    setLabel(this.viewData, 'LiveContainer/Content/OnlineContainer/OnlineLabel', room.currentOnline ?? 0);
    setLabel(this.viewData, 'LeaderboardButton/RankValue', room.ranking ?? '-');
  }

  selectMultiplier(multiplier: number): void {
    this.multiplier?.select(multiplier);
  }

  timerTick(): void {
    if (!this.room) return;
    const isOver = this.timer.update(this.room) === 'Ended';
    if (!this.isFull) return;
    for (const path of WHILE_OPEN) this.viewData.require(path).active = !isOver;
    // The claim icon is the reverse of the list above, so the button shows either the play icon or
    // the claim icon.
    this.viewData.require('Button/Container/ClaimIcon').active = isOver;
    const caption = I18n.get(isOver ? 'scene.lobby.penaltyReward.rewardLabel' : 'scene.lobby.penaltyMatch.buttonPlay');
    setLabel(this.viewData, 'Button/Container/Label', caption);
  }

  private playOrClaim(): void {
    const { CLAIM_CLICKED, PLAY_CLICKED } = LobbyPenaltyGameButtonViewLogic;
    // The phase is worked out anew at the tap, not taken from the last tick. A tap just after the
    // end therefore claims, even if the card still shows the play icon. Before the first setData a
    // tap does nothing.
    if (this.room) this.dispatchEvent(new Event(phaseOf(this.room) === 'Ended' ? CLAIM_CLICKED : PLAY_CLICKED));
  }
}
