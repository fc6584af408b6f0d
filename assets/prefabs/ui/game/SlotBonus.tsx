import { picture } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { Colors, goodsPath, Image, Row, Text } from '#kit';

const ICONS = [
  goodsPath(GoodsType.EXPERIENCE),
  goodsPath(GoodsType.DISTANCE),
  goodsPath(GoodsType.STAMINA),
  AssetsNames.COMMON_SKIN_GOAL_POINTS,
].map((path) => picture(path));

export default (
  <Row height={60} spacing={4}>
    <Image size={56}>
      <MultiSpriteComponent sprites={ICONS} />
    </Image>
    <Text text="+15%" align="left" fontSize={38} color={Colors.green} />
  </Row>
);
