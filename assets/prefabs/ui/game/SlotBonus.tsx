/*
 * A bonus as a small picture with a green percentage beside it. A single `Choice` holds the four
 * possible pictures, so the row keeps one node for them.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Choice, Colors, goodsPath, Row, sample, Text } from '#kit';

const ICONS = [
  goodsPath(GoodsType.EXPERIENCE),
  goodsPath(GoodsType.DISTANCE),
  goodsPath(GoodsType.STAMINA),
  AssetsNames.COMMON_SKIN_GOAL_POINTS,
];

export default (
  <Row height={60} spacing={4}>
    <Choice of={ICONS} size={56} />
    <Text text={sample('+15%')} align="left" fontSize={38} color={Colors.green} />
  </Row>
);
