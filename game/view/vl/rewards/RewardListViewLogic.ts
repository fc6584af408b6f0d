/*
 * Shows rewards as icons with amounts, and gives flying icons their positions. The node tree
 * decides what can be shown: `setData` walks the children, turns each name into a kind of goods
 * and looks for a reward of that kind, so a reward without a group is left out. The icon lookups
 * go the other way, from goods to group name to node to icon, and give undefined when a step finds
 * nothing.
 */
import type { Node } from '#engine/core/Node';
import { Vec3 } from '#engine/math/Vec3';
import { Label } from '#engine/text/Label';
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { typeToGoodsType } from '#game/model/flyingIcon/typeToGoodsType';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { NumberParser } from '#game/utils/NumberParser';
import { StringUtils } from '#game/utils/StringUtils';
import { GraySpriteComponent } from '../../component/GraySpriteComponent';
import { ViewLogic } from '../core/ViewLogic';
import { GoldenSkinLoader } from '../goldenBoot/GoldenSkinLoader';

/** A row with one child, a group of "Icon" and "Label", for each kind of goods that it can show. */
export class RewardListViewLogic extends ViewLogic {
  /**
   * The keys are names of child nodes, so a group renamed in a prefab is no longer recognised.
   * Each kind has one name here, which keeps the lookup in `typeToGroup` unambiguous.
   */
  static readonly GROUP_TYPES: ReadonlyMap<string, GoodsType> = new Map([
    ['XP', GoodsType.EXPERIENCE],
    ['Energy', GoodsType.STAMINA],
    ['Gold', GoodsType.GOLD],
    ['Distance', GoodsType.DISTANCE],
    ['GoalPoints', GoodsType.GOAL_POINTS],
    ['GoldenBoots', GoodsType.GOLDEN_BOOT],
    ['SkillPoints', GoodsType.SKILL_POINT],
    ['PenaltyPoints', GoodsType.PENALTY_POINT],
  ]);

  private readonly goldenSkinLoader: GoldenSkinLoader | undefined;

  /**
   * @param postfix follows every amount; without one, each kind of goods has its own
   * @param hierarchyPrefix the path from a group to its icon and label, with its last slash
   */
  constructor(
    node: Node,
    private readonly postfix?: string | null,
    private readonly hierarchyPrefix = '',
  ) {
    super(node);
    // The lookup needs `hierarchyPrefix`, which is set by now because parameter properties are
    // assigned right after `super`. A row without this icon gets no loader, and `loadGoldenSkin`
    // then does nothing.
    const ball = this.getGoodsIconByGoods(GoodsType.GOAL_POINTS);
    this.goldenSkinLoader = ball && new GoldenSkinLoader(GoldenSkinItem.GOLDEN_BALL, GoldenSkinViewType.SCORE, ball);
  }

  /** Of two rewards of one kind, the first is shown. */
  setData(rewards: readonly GoodsRewardVO[], gray = false): void {
    for (const group of this.viewData.children) {
      const type = this.groupToType(group.name);
      // A child whose name is not in the map keeps its present state.
      if (type === undefined) continue;
      const reward = rewards.find((candidate) => candidate.type === type);
      // A reward of 0 still shows its group; a kind that is absent from the list hides it.
      group.active = reward !== undefined;
      if (reward) this.showReward(group, reward, gray);
    }
  }

  setActive(active: boolean): void {
    this.viewData.active = active;
  }

  loadGoldenSkin(skin: GoldenSkinVO | null | undefined): void {
    this.goldenSkinLoader?.loadSkinOr(AssetsNames.COMMON_SKIN_GOAL_POINTS, skin);
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return { position: this.getFlyingIconDestination(type), scale: this.getGoodsIcon(type)?.scale ?? 1 };
  }

  /** The zero point for what the row cannot show. */
  getFlyingIconDestination(type: FlyingIconType): Vec3 {
    // Groups switched on or off since the last layout can shift the others, so the layout is
    // brought up to date before the world position is read.
    Layout.updateTree(this.viewData);
    return this.getGoodsIcon(type)?.worldPosition ?? Vec3.ZERO;
  }

  getGoodsGroup(type: FlyingIconType): Node | undefined {
    const goods = typeToGoodsType(type);
    return goods && this.getGoodsGroupByGoods(goods);
  }

  getGoodsGroupByGoods(type: GoodsType): Node | undefined {
    const name = this.typeToGroup(type);
    return name === undefined ? undefined : this.viewData.find(name);
  }

  getGoodsIcon(type: FlyingIconType): Node | undefined {
    return this.iconOf(this.getGoodsGroup(type));
  }

  getGoodsIconByGoods(type: GoodsType): Node | undefined {
    return this.iconOf(this.getGoodsGroupByGoods(type));
  }

  groupToType(name: string): GoodsType | undefined {
    return RewardListViewLogic.GROUP_TYPES.get(name);
  }

  typeToGroup(type: GoodsType): string | undefined {
    // Searches by way of `groupToType`, so the two directions cannot disagree about a name.
    return [...RewardListViewLogic.GROUP_TYPES.keys()].find((name) => this.groupToType(name) === type);
  }

  private iconOf(group: Node | undefined): Node | undefined {
    return group?.find(`${this.hierarchyPrefix}Icon`);
  }

  private showReward(group: Node, reward: GoodsRewardVO, gray: boolean): void {
    // Only the plus has to be added: 5 gives "+5", 0 stays "0", and -3 brings its own minus.
    const amount = `${reward.value > 0 ? '+' : ''}${NumberParser.round(reward.value, 100)}`;
    const label = group.requireComponent(Label, `${this.hierarchyPrefix}Label`);
    label.string = amount + (this.postfix ?? StringUtils.generateRewardPostfix(reward));
    // The gray look is optional: without an icon or this component the amount is still shown. The
    // flag is written on each call, so a row that was gray can return to normal.
    const look = this.iconOf(group)?.getComponent(GraySpriteComponent);
    if (look) look.isGray = gray;
  }
}
