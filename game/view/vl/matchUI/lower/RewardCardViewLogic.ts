/*
 * Plays a card with the winnings of a turn, one group of label and icon for each kind of goods. A
 * single table ties a group's node to its goods and to the icon that flies off it, so that showing
 * a reward and finding an icon's start agree. The labels are filled first, then the clip plays;
 * its 'rewardDisplay' event sends the scenario on while the card is still up, and the end of the
 * clip hides the card.
 */
import { Animation } from '#engine/animation/Animation';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { DisplayRewardVO } from '#game/model/matchUI/vo/DisplayRewardVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { NumberParser } from '#game/utils/NumberParser';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, onClipEvent, playClip, run } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';
import { setLabel } from '#game/view/vl/label/setLabel';

/**
 * The path is relative to the card and has to hold a Label and an Icon. The unit is a translation
 * key; without it the label is the bare number.
 */
interface Group {
  readonly path: string;
  readonly goods: GoodsType;
  readonly icon: FlyingIconType;
  readonly unit?: 'score.xp' | 'score.distance';
}

/**
 * Goods that have no row here are left off the card, and their icon type gets no starting point.
 */
const GROUPS: readonly Group[] = [
  { path: 'Layout/StarGroup', goods: GoodsType.EXPERIENCE, icon: FlyingIconType.XP, unit: 'score.xp' },
  { path: 'Layout/PosessionGroup', goods: GoodsType.DISTANCE, icon: FlyingIconType.DISTANCE, unit: 'score.distance' },
  { path: 'Layout/StaminaGroup', goods: GoodsType.STAMINA, icon: FlyingIconType.STAMINA },
  { path: 'Layout/ShieldGroup', goods: GoodsType.SHIELD, icon: FlyingIconType.SHIELD },
];

/** Rises with what a turn has won. The icons take off from it. */
export class RewardCardViewLogic extends ViewLogic {
  /** Comes with the scenario that waits for it. */
  static readonly REWARD_DISPLAYED = eventName<string>('rewardDisplayed');

  /**
   * Works on the shield group's own icon, so a golden glove appears where the shields are counted.
   */
  private readonly glove = new GoldenSkinLoader(
    GoldenSkinItem.GLOVE,
    GoldenSkinViewType.SCORE,
    this.viewData.require('Layout/ShieldGroup/Icon'),
  );
  private action: ViewAction | undefined;

  showReward({ reward, scenario }: DisplayRewardVO): void {
    this.viewData.active = true;
    for (const { path, goods, unit } of GROUPS) {
      const group = this.viewData.require(path);
      // Expects at most one entry for each kind of goods, since only the first is taken. A reward
      // of nothing but 3 stamina leaves the stamina group on, and the other groups get 0 and are
      // switched off.
      const value = reward.find(({ type }) => type === goods)?.value ?? 0;
      group.active = value > 0;
      setLabel(group, 'Label', `+${NumberParser.parseNumber(value)}${unit ? I18n.get(unit) : ''}`);
    }

    const animation = this.viewData.requireComponent(Animation);
    // Stops a card that is still playing, so that two rewards in quick succession do not run side
    // by side.
    this.action?.stop();
    // Made anew for each reward, because the event has to carry this call's scenario.
    this.action = atOnce(
      playClip(animation),
      onClipEvent(
        animation,
        'rewardDisplay',
        run(() => this.dispatchEvent(new Event(RewardCardViewLogic.REWARD_DISPLAYED, scenario))),
      ),
    );
    this.action.play(() => {
      this.viewData.active = false;
    });
  }

  loadGloveGoldenSkin(skin: GoldenSkinVO | null): void {
    this.glove.loadSkinOr(AssetsNames.COMMON_SKIN_GLOVE, skin);
  }

  /**
   * Reads the icon's place at the moment of the call, so while the clip moves the card the answer
   * moves too. Undefined if no group has this icon type.
   */
  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO | undefined {
    const group = GROUPS.find(({ icon }) => icon === type);
    const node = group && this.viewData.require(`${group.path}/Icon`);
    return node && { position: node.worldPosition, scale: node.scale };
  }

  protected override initComponents(): void {
    // Puts the card at the start of its clip before hiding it, so that it does not first show up
    // in some other pose.
    this.viewData.requireComponent(Animation).pose(undefined, 0);
    this.viewData.active = false;
  }
}
