import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { GoodsType } from '#game/constants/score/GoodsType';
import {
  type ButtonKind,
  buttonSkin,
  goodsPath,
  Image,
  Pressable,
  Row,
  sample,
  skinPath,
  Text,
  TextLooks,
  Variants,
} from '#kit';

/** The looks of the button around it, by index. Such a button goes without the glow, which would keep the first. */
export const ButtonLooks = ({
  kinds,
  height,
  selected,
}: {
  kinds: ButtonKind[];
  height?: number;
  selected?: number;
}) => <Variants of={kinds.map((kind) => skinPath(buttonSkin(kind, height)))} shown={selected} />;

/** Joins, applies or (in its second look) withdraws. The width of "Layout/Label" is all that the row may take. */
export function JoinButton({ width = 280, height = 110, ...node }: NodeProps) {
  const fontSize = Math.round(height * 0.48);
  const priceSize = Math.round(height * 0.4);
  return (
    <Pressable
      name="JoinButton"
      skin={buttonSkin('primary', height)}
      press={{ glow: false, enableAutoGray: true }}
      {...{ width, height }}
      {...node}
    >
      <ButtonLooks kinds={['primary', 'danger']} height={height} />
      <Row y={height * 0.04} spacing={Math.round(height * 0.1)}>
        <Text look={TextLooks.button} text={sample('JOIN')} fontSize={fontSize} width={width - 32} />
        <Text name="PriceLabel" look={TextLooks.price} text={sample('300')} fontSize={priceSize} active={false} />
        <Image src={goodsPath(GoodsType.GOLD)} size={priceSize} active={false} />
      </Row>
    </Pressable>
  );
}
