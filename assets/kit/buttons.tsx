import { Sprite } from '#engine/2d/Sprite';
import type { ComponentProps, NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { Glyph, type GlyphName, Image, Skin, type SkinName, skinPath } from './pictures';
import { Text, type Wording } from './text';
import { TextLooks } from './theme';

const SKINS = {
  primary: 'ButtonPrimary',
  secondary: 'ButtonSecondary',
  gold: 'ButtonGold',
  danger: 'ButtonDanger',
  disabled: 'ButtonDisabled',
  quiet: 'ButtonQuiet',
} as const satisfies Record<string, SkinName>;

export type ButtonKind = keyof typeof SKINS;

/** Lower buttons get tighter corners and a thinner foot. */
const SMALL_BELOW = 104;
/** The dark foot takes a button's lower edge, so its face lies this share of the height above the node's middle. */
const FACE_LIFT = 0.04;
const ICON_GAP = 8;

/** The surface of a button of that kind and height, for sprite groups that change a button's colour. */
export const buttonSkin = (kind: ButtonKind, height = 118): SkinName =>
  height < SMALL_BELOW ? `Small${SKINS[kind]}` : SKINS[kind];

export interface PressableProps extends NodeProps {
  skin?: SkinName;
  /** Settings of its `ButtonAnimatedComponent`. */
  press?: ComponentProps<ButtonAnimatedComponent>;
}

/** The base of everything that is pressed. The press clips own its scale and angle: size it by width and height. */
export const Pressable = ({ skin, press, children, ...node }: PressableProps) => (
  <node name="Button" {...node}>
    {skin && <Skin of={skin} />}
    <ButtonAnimatedComponent {...press} />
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
  const iconSize = height * 0.6;
  const iconRoom = icon ? iconSize + ICON_GAP : 0;
  return (
    <Pressable skin={buttonSkin(kind, height)} width={width} height={height} {...node}>
      {!!icon && <Image src={icon} x={padding + (iconSize - width) / 2} y={height * FACE_LIFT} size={iconSize} />}
      <Text
        look={kind === 'gold' ? TextLooks.goldButton : TextLooks.button}
        text={text}
        textKey={textKey}
        fontSize={fontSize ?? Math.round(height * 0.54)}
        x={iconRoom / 2}
        y={height * FACE_LIFT}
        width={width - 2 * padding - iconRoom}
        height={height * 0.8}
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

export interface IconButtonProps extends Omit<PressableProps, 'skin'> {
  glyph: GlyphName;
  kind?: ButtonKind;
  size?: number;
}

export const IconButton = ({ glyph, kind = 'secondary', size = 110, children, ...node }: IconButtonProps) => (
  <Pressable width={size} height={size} {...node}>
    <Sprite spriteFrame={picture(skinPath(SKINS[kind]))} />
    <Glyph of={glyph} y={size * FACE_LIFT} size={size * 0.6} />
    {children}
  </Pressable>
);

export const CloseButton = (props: Partial<IconButtonProps>) => (
  <IconButton name="CloseButton" glyph="Close" kind="danger" {...props} />
);
