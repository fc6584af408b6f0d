import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Glyph, type GlyphName, Image, Skin, type SkinName } from './pictures';
import { Text, type Wording } from './text';
import { Colors, TextLooks } from './theme';

const SKINS = {
  primary: 'ButtonPrimary',
  secondary: 'ButtonSecondary',
  gold: 'ButtonGold',
  danger: 'ButtonDanger',
  disabled: 'ButtonDisabled',
  quiet: 'ButtonQuiet',
} as const satisfies Record<string, SkinName>;

export type ButtonKind = keyof typeof SKINS;

/** The dark foot takes this much of a button's lower edge, so its face lies above the node's middle. */
const FACE_LIFT = 5;

export interface PressableProps extends NodeProps {
  skin?: SkinName;
}

/** The base of everything that is pressed. */
export const Pressable = ({ skin, children, ...node }: PressableProps) => (
  <node name="Button" {...node}>
    {skin && <Skin of={skin} />}
    {children}
  </node>
);

export interface ButtonProps extends Omit<PressableProps, 'skin'>, Wording {
  kind?: ButtonKind;
  /** The asset name of a picture left of the label. */
  icon?: string;
  fontSize?: number;
}

/** The sprite is on the root; the children are "Label" and, with an icon, "Icon". */
export function Button(props: ButtonProps) {
  const { kind = 'primary', icon, text, textKey, width = 420, height = 118, fontSize, children, ...node } = props;
  const padding = Math.min(height * 0.25, 32);
  const iconSize = icon ? height * 0.6 : 0;
  return (
    <Pressable skin={SKINS[kind]} width={width} height={height} {...node}>
      {!!icon && <Image src={icon} x={padding + (iconSize - width) / 2} y={FACE_LIFT} size={iconSize} />}
      <Text
        look={TextLooks.button}
        text={text}
        textKey={textKey}
        fontSize={fontSize ?? Math.round(height * 0.54)}
        x={iconSize / 2}
        y={FACE_LIFT}
        width={width - 2 * padding - iconSize}
        height={height - 24}
      />
      {children}
    </Pressable>
  );
}

/** Green: moves the game on. */
export const PrimaryButton = (props: ButtonProps) => <Button kind="primary" {...props} />;
/** Blue: informs, or offers another way. */
export const SecondaryButton = (props: ButtonProps) => <Button kind="secondary" {...props} />;
/** Rewards and money. */
export const GoldButton = (props: ButtonProps) => <Button kind="gold" {...props} />;
/** Red: leaves or deletes. */
export const DangerButton = (props: ButtonProps) => <Button kind="danger" {...props} />;
export const DisabledButton = (props: ButtonProps) => <Button kind="disabled" {...props} />;

/** Words alone, for the choice that should not tempt. */
export function GhostButton(props: Omit<ButtonProps, 'kind' | 'icon'>) {
  const { text, textKey, width = 420, fontSize = 48, children, ...node } = props;
  return (
    <Pressable width={width} height={100} {...node}>
      <Text look={TextLooks.button} color={Colors.muted} {...{ text, textKey, fontSize, width }} />
      {children}
    </Pressable>
  );
}

export interface IconButtonProps extends Omit<PressableProps, 'skin'> {
  glyph: GlyphName;
  kind?: ButtonKind;
  size?: number;
}

export const IconButton = ({ glyph, kind = 'secondary', size = 110, children, ...node }: IconButtonProps) => (
  <Pressable skin={SKINS[kind]} width={size} height={size} {...node}>
    <Glyph of={glyph} y={size * 0.04} size={size * 0.6} />
    {children}
  </Pressable>
);

export const CloseButton = (props: Partial<IconButtonProps>) => (
  <IconButton name="CloseButton" glyph="Close" kind="danger" {...props} />
);
