import type { NodeProps } from '#engine/prefab/jsx-runtime';
import {
  type ButtonProps,
  Caption,
  Colors,
  Divider,
  Glyph,
  Pressable,
  SecondaryButton,
  Sliced,
  Surface,
  sample,
  Text,
  TextLooks,
  type TextProps,
  type Wording,
} from '#kit';
import type art from '../../../../textures/lobby/pictures';

/** The cards of the match list. The tutorial's scroll counts on the height. */
export const CARD = { width: 1054, height: 294 } as const;

export const matchArt = (name: keyof typeof art) => `textures/lobby/${name}`;

/** Darkens a whole card. */
export const CardShade = ({ children, ...node }: NodeProps) => (
  <node name="Shade" {...CARD} color={Colors.backdrop} opacity={150} {...node}>
    <Sliced src={matchArt('CardShade')} />
    {children}
  </node>
);

/** Small, but takes taps well beyond its picture. */
export const InfoButton = ({ size = 64, children, ...node }: NodeProps & { size?: number }) => (
  <Pressable name="InfoButton" width={104} height={104} {...node}>
    <Surface name="Back" skin="SmallButtonQuiet" width={size} height={size} />
    <Glyph of="Info" y={3} size={size * 0.625} />
    {children}
  </Pressable>
);

export const LiveTag = ({ textKey = 'scene.lobby.tournament.liveMatch', ...node }: NodeProps & Wording) => (
  <node name="LiveIcon" width={112} height={44} {...node}>
    <Sliced src={matchArt('TagRed')} />
    <Text look={TextLooks.button} textKey={textKey} fontSize={32} width={94} />
  </node>
);

/** The big figures of a score. */
export const Score = (text: TextProps) => <Text look={TextLooks.title} fontSize={120} {...text} />;

/** "ScoreLeft : ScoreRight" around the node's middle, under the given names. */
export function SplitScore({ names: [left, right], fontSize }: { names: [string, string]; fontSize: number }) {
  const side = { fontSize, width: fontSize * 1.1 };
  return (
    <>
      <Score name={left} text={sample('2')} align="right" x={-fontSize / 4} {...side} />
      <Score name="Colon" text=":" fontSize={fontSize} opacity={150} />
      <Score name={right} text={sample('1')} align="left" x={fontSize / 4} {...side} />
    </>
  );
}

/** A heading between two rules, in the child "Label". */
export const RuledHeading = ({ width = 1020, ...wording }: Wording & { width?: number }) => (
  <node width={width} height={64}>
    <Divider x={-(width + 400) / 4} width={(width - 400) / 2} opacity={90} />
    <Caption {...wording} fontSize={44} width={400} />
    <Divider x={(width + 400) / 4} width={(width - 400) / 2} opacity={90} />
  </node>
);

/** The wide button at the foot of a window. */
export const CloseBigButton = (button: ButtonProps) => (
  <SecondaryButton name="CloseBigButton" width={520} {...button} />
);
