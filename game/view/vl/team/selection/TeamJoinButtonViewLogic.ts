/*
 * Turns the state of one team into a button's caption, colour, sprite and price, and a tap on it
 * into one of three events. `setData` keeps the team, and `onClicked` reads the same object to
 * pick the event, so caption and action follow the same order of cases: a pending application
 * first, then limited access, then plain joining. The price is held by the price layout and
 * outlives a change of team.
 */
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { Colors } from '#game/view/Colors';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamPriceLayoutViewLogic } from '#game/view/vl/team/TeamPriceLayoutViewLogic';

const WITHDRAWING_LOOK = 1;

/** The button of a team on offer: it joins, applies or withdraws, or says why it does none of these. */
export class TeamJoinButtonViewLogic extends ViewLogic {
  static readonly JOIN_CLICKED = eventName<string>('joinClicked');
  static readonly APPLY_CLICKED = eventName<string>('applyClicked');
  static readonly CANCEL_CLICKED = eventName<string>('cancelClicked');
  /** Each comes with the team's id. */
  static readonly EVENTS = [this.JOIN_CLICKED, this.APPLY_CLICKED, this.CANCEL_CLICKED];

  private readonly button = this.viewData.requireComponent(ButtonAnimatedComponent);
  private readonly priceLayout = new TeamPriceLayoutViewLogic(this.viewData.require('Layout'));
  private team: TeamViewVO | undefined;

  setData(team: TeamViewVO): void {
    this.team = team;
    const obstacle = obstacleOf(team);
    // An obstacle replaces the name of the action. The caption does not decide whether the button
    // works; that rests on `canJoin`.
    const caption = setLabel(this.viewData, 'Layout/Label', obstacle ?? actionOf(team));
    caption.node.color = obstacle ? Colors.LABEL_RED : Colors.LABEL_NORMAL;
    this.viewData.requireComponent(MultiSpriteComponent).selectedSprite = team.approvalPending ? WITHDRAWING_LOOK : 0;
    this.button.interactable = team.canJoin;
    // The new caption must be fitted beside the price.
    this.setPrice(this.priceLayout.price);
  }

  /**
   * Undefined is accepted because `setData` hands back the layout's price even when none has been
   * set.
   */
  setPrice(price: TeamPriceVO | null | undefined): void {
    this.priceLayout.setPrice(price);
  }

  protected override registerListeners(): void {
    this.onTap(this.viewData, this.onClicked);
  }

  private onClicked(): void {
    // Covers a tap before the first `setData` as well as a team that cannot be joined.
    if (!this.team?.canJoin) return;
    const { JOIN_CLICKED, APPLY_CLICKED, CANCEL_CLICKED } = TeamJoinButtonViewLogic;
    const { id, approvalPending, accessLimited } = this.team;
    const entering = accessLimited ? APPLY_CLICKED : JOIN_CLICKED;
    // A pending application outranks the kind of access: with `approvalPending` and
    // `accessLimited` both true the tap withdraws, and with the second alone it applies.
    this.dispatchEvent(new Event(approvalPending ? CANCEL_CLICKED : entering, id));
  }
}

/**
 * The transfer lock wins when both obstacles hold. The limit is compared with undefined and not
 * tested for truth, so a limit of 0 would still count as an obstacle.
 */
function obstacleOf({ transferLocked, levelLimit }: TeamViewVO): string | undefined {
  if (transferLocked) return I18n.get('scene.loading.team.buttonKicked');
  return levelLimit === undefined
    ? undefined
    : I18n.get('scene.loading.team.buttonJoinLevelLimit', { value: levelLimit });
}

function actionOf({ approvalPending, accessLimited }: TeamViewVO): string {
  if (approvalPending) return I18n.get('scene.loading.team.buttonCancel');
  return I18n.get(accessLimited ? 'scene.loading.team.buttonApply' : 'scene.loading.team.buttonJoin');
}
