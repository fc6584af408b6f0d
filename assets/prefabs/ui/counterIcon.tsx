import { Animation } from '#engine/animation/Animation';
import type { GoodsType } from '#game/constants/score/GoodsType';
import { Colors, goodsPath, Halo, Image, skinPath } from '#kit';
import { scoreIconCollect } from '../../animations/scoreIconCollect';

export const COUNTER_ICON_SIZE = 84;

/** The icon of the counter around it, with the glow, the strokes and the clips for goods that land on it. */
export const CounterIcon = ({ goods, x }: { goods: GoodsType; x: number }) => (
  <>
    <Animation clips={scoreIconCollect} />
    <Halo name="Glow" x={x} size={2 * COUNTER_ICON_SIZE} opacity={0} />
    <node name="StrokesFX" x={x} opacity={0}>
      {[0, 120, 240].map((angle) => (
        <node name="Stroke" angle={angle}>
          <Image src={skinPath('Disc')} y={58} width={9} height={28} color={Colors.gold} />
        </node>
      ))}
    </node>
    <Image src={goodsPath(goods)} x={x} size={COUNTER_ICON_SIZE} />
  </>
);
