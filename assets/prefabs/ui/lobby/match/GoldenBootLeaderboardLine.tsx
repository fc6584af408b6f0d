/*
 * Fills a ranking line for a single player, with the avatar in the picture column and the team
 * logo and boot count on the right.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import {
  AvatarLayers,
  Figure,
  goodsPath,
  Image,
  Pressable,
  RANKING_COLUMNS,
  RankingLine,
  sample,
  TeamLogo,
} from '#kit';

/**
 * The logo's pressable area is 120 wide for a picture of 92, which makes it easier to hit.
 */
export default (
  <RankingLine
    title={{ text: sample('Mila'), width: 390 }}
    center={
      <node name="AvatarContent" x={RANKING_COLUMNS.picture}>
        <AvatarLayers size={94} />
      </node>
    }
    right={
      <>
        <Pressable name="TeamLogoContainer" x={195} width={120} height={120} press={{ glow: false }}>
          <TeamLogo size={92} />
        </Pressable>
        <Image name="Boot" src={goodsPath(GoodsType.GOLDEN_BOOT)} x={312} size={76} />
        <Figure name="LabelBoots" text={sample('1250')} align="left" x={358} width={120} decisive />
      </>
    }
  />
);
