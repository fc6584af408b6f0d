import { GoodsType } from '#game/constants/score/GoodsType';
import { RewardEntry } from './indicators';
import { type LineUpProps, Row } from './layout';
import { sample } from './sample';

const GOODS = {
  XP: GoodsType.EXPERIENCE,
  Energy: GoodsType.STAMINA,
  Gold: GoodsType.GOLD,
  Distance: GoodsType.DISTANCE,
  GoalPoints: GoodsType.GOAL_POINTS,
  GoldenBoots: GoodsType.GOLDEN_BOOT,
  SkillPoints: GoodsType.SKILL_POINT,
  PenaltyPoints: GoodsType.PENALTY_POINT,
};

export type RewardGroup = keyof typeof GOODS;

interface RewardRowProps extends LineUpProps {
  /** What the row can show, from left to right; by default everything. */
  groups?: readonly RewardGroup[];
  /** The groups that the preview shows, and their texts. */
  preview?: Partial<Record<RewardGroup, string>>;
  /** Icons and amounts side by side and without tiles. */
  compact?: boolean;
  /** Puts each group's "Icon" and "Label" into a child of this name. */
  inside?: string;
}

/** The row of a `RewardListViewLogic`: one group for each kind of goods. */
export function RewardRow(props: RewardRowProps) {
  const { groups = Object.keys(GOODS) as RewardGroup[], preview = {}, compact, inside, children, ...row } = props;
  const size = compact ? { width: 190, height: 72 } : { width: 200, height: 220 };
  const group = (name: RewardGroup) => {
    const entry = { goods: GOODS[name], text: sample(preview[name] ?? ''), compact, ...size };
    const own = { name, active: name in preview };
    if (!inside) return <RewardEntry {...own} {...entry} />;
    return (
      <node {...own} {...size}>
        <RewardEntry name={inside} {...entry} />
      </node>
    );
  };
  return (
    <Row name="Rewards" height={size.height} spacing={compact ? 0 : 30} {...row}>
      {groups.map(group)}
      {children}
    </Row>
  );
}
