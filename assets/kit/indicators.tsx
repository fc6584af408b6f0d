import { Mask } from '#engine/2d/Mask';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import type { GoodsType } from '#game/constants/score/GoodsType';
import { GraySpriteComponent } from '#game/view/component/GraySpriteComponent';
import { goodsPath, Image, type ImageProps, Skin, skinPath } from './pictures';
import { Surface } from './surfaces';
import { Text, type Words } from './text';
import { TextLooks } from './theme';

const FILLS = { blue: 'ProgressBlue', green: 'ProgressGreen', gold: 'ProgressGold' } as const;

interface ProgressBarProps extends NodeProps {
  tone?: keyof typeof FILLS;
  /** From 0 to 1, until the game sets it. */
  progress?: number;
  /** "ProgressBarFill" clips its child "Sprite", instead of carrying the picture itself. */
  slicedFill?: boolean;
  /** Adds the child "Label" with this text. */
  text?: Words;
}

/** The width of the child "ProgressBarFill" shows the progress. */
export function ProgressBar(props: ProgressBarProps) {
  const { tone = 'blue', progress = 0, slicedFill, text, width = 600, height = 32, children, ...node } = props;
  const fill = { anchorX: 0, width: width * progress, height };
  return (
    <Surface name="ProgressBar" skin="ProgressTrack" width={width} height={height} {...node}>
      <node name="ProgressBarFill" x={-width / 2} {...fill}>
        {slicedFill ? [<Mask />, <Surface name="Sprite" skin={FILLS[tone]} {...fill} />] : <Skin of={FILLS[tone]} />}
      </node>
      {text !== undefined && <Text look={TextLooks.overArt} text={text} fontSize={Math.max(height * 0.75, 32)} />}
      {children}
    </Surface>
  );
}

/** A red count in the child "Label". */
export const Badge = ({ text = '', children, ...node }: NodeProps & { text?: Words }) => (
  <Surface name="Notification" skin="Badge" width={66} height={66} {...node}>
    <Text text={text} fontSize={38} width={(node.width ?? 66) - 18} />
    {children}
  </Surface>
);

/** A gold disc with a level or a place in the child "Label". */
export const Medallion = ({ text = '', size = 72, children, ...image }: ImageProps & { text?: Words }) => (
  <Image name="Level" src={skinPath('Medallion')} size={size} {...image}>
    <Text look={TextLooks.onGold} text={text} fontSize={size * 0.6} width={size * 0.78} />
    {children}
  </Image>
);

export const GoodsIcon = ({ goods, children, ...image }: ImageProps & { goods: GoodsType }) => (
  <Image src={goodsPath(goods)} size={96} {...image}>
    <GraySpriteComponent />
    {children}
  </Image>
);

interface RewardEntryProps extends NodeProps {
  goods: GoodsType;
  text?: Words;
  /** Icon and amount side by side and without a tile, for the lines of a list. */
  compact?: boolean;
}

/** One group of a reward row, with the children "Icon" and "Label". Name it as the row expects: "XP", "Gold", … */
export function RewardEntry({ goods, text = '', compact, children, ...node }: RewardEntryProps) {
  return compact ? (
    <node name="Reward" width={190} height={72} {...node}>
      <GoodsIcon goods={goods} x={-62} size={64} />
      <Text text={text} align="left" x={-24} width={118} />
      {children}
    </node>
  ) : (
    <Surface name="Reward" skin="Tile" width={220} height={220} {...node}>
      <GoodsIcon goods={goods} y={34} size={116} />
      <Text text={text} y={-62} fontSize={58} width={(node.width ?? 220) - 32} />
      {children}
    </Surface>
  );
}
