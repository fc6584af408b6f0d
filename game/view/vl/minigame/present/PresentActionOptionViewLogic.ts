/*
 * Fills one gift card and builds the pieces of its closing animation. setData loads the avatar,
 * the names, the team logo and the gift, and a tap on the card sends the id that was set there.
 * The create methods return actions without playing them. The window puts these into its own
 * sequence, where the chosen card glows and then moves while the others fade.
 */
import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { PresentActionOptionViewVO } from '#game/model/minigame/present/vo/PresentActionOptionViewVO';
import { eventName } from '#game/utils/Event';
import { NumberParser } from '#game/utils/NumberParser';
import { StringUtils } from '#game/utils/StringUtils';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { fadeTo } from '#game/view/vl/actions/fadeTo';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, run, tweenTo } from '#game/view/vl/actions/viewSteps';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';

const FADE_DURATION = 400;
const MOVE_DURATION = 300;
const CHOSEN_SCALE = 1.5;

/** A team-mate's card with the gift that would go to him. How much it is stays hidden until he is chosen. */
export class PresentActionOptionViewLogic extends ViewLogic {
  static readonly SEND_CLICKED = eventName<number>('sendClicked');

  /**
   * The tap callback reads this when it runs, so a card that is given new data sends the new id.
   */
  id = 0;

  private readonly avatar = new AvatarLoader(this.viewData.require('Avatar/Sprite'), this.viewData.require('Premium'));
  private readonly teamLogo = new TeamAvatarViewLogic(this.viewData.require('TeamLogo'));
  private readonly icon = new ResourceLoader(this.viewData.require('RewardIcon'));
  private readonly amount = this.viewData.requireComponent(Label, 'RewardLabel');

  constructor(node: Node) {
    super(node);
    this.dispatchOnTap(node, PresentActionOptionViewLogic.SEND_CLICKED, () => this.id);
  }

  setData(option: PresentActionOptionViewVO): void {
    this.id = option.id;
    this.avatar.load(option.avatar);
    setLabel(this.viewData, 'NameLabel', option.name?.toUpperCase() ?? '');
    this.teamLogo.setData(option.teamAvatar);
    setLabel(this.viewData, 'TeamNameLabel', option.teamName ?? '');
    this.showGift(option);
  }

  createFadeAction(): ViewAction {
    return fadeTo(this.viewData, 0, FADE_DURATION);
  }

  /**
   * The nodes are looked up when the action is built, but they become active and transparent only
   * once it plays. Until then the amount stays hidden. Starting from opacity 0 gives both fades
   * their full range up to 255, while the send button goes the other way.
   */
  createGlowAction(): ViewAction {
    const revealed = [this.viewData.require('Glow'), this.amount.node];
    return atOnce(
      run(() => {
        for (const node of revealed) Object.assign(node, { active: true, opacity: 0 });
      }),
      ...revealed.map((node) => fadeTo(node, 255, FADE_DURATION)),
      fadeTo(this.viewData.require('ButtonSend'), 0, FADE_DURATION),
    );
  }

  /**
   * The point is in the same space as the card's own position, that of its parent. Growth and
   * movement share one tween, so they end together.
   */
  createMoveAction({ x, y }: Point): ViewAction {
    const to = { x, y, scale: CHOSEN_SCALE };
    return tweenTo(this.viewData, to, MOVE_DURATION, Easing.Quadratic.Out);
  }

  /**
   * A reward wins over an action if both are given. With neither, the icon and the amount stay as
   * they were. A multiplier left undefined counts as 1.
   */
  private showGift({ reward, rewardViewType, action, multiplier = 1 }: PresentActionOptionViewVO): void {
    if (reward) {
      this.icon.loadResource(AssetsNames.getPresentLargeGoodsIcon(reward.type, rewardViewType));
      this.amount.string = NumberParser.parseNumber(reward.value) + StringUtils.generateRewardPostfix(reward);
    } else if (action) {
      // The icon for multiplier 1 is set as the default before the one for the actual multiplier
      // is requested.
      this.icon.setDefaultUrl(AssetsNames.getPresentLargeActionIcon(action, 1));
      this.icon.loadResource(AssetsNames.getPresentLargeActionIcon(action, multiplier));
      this.amount.string = `x${NumberParser.parseNumber(multiplier)}`;
    }
  }
}
