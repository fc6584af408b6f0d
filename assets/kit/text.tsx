import type { TextKey } from '#assets/i18n/tables';
import { SpriteAtlas } from '#engine/assets/SpriteAtlas';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import type { Setting } from '#engine/prefab/Ref';
import { asset } from '#engine/prefab/refs';
import { Label, type Overflow } from '#engine/text/Label';
import { RichText } from '#engine/text/RichText';
import type { HorizontalAlign, VerticalAlign } from '#engine/text/TextBlock';
import { LabelWidthOverflowComponent } from '#game/view/component/LabelWidthOverflowComponent';
import { LocalizedLabelComponent } from '#game/view/component/LocalizedLabelComponent';
import { type TextLook, TextLooks } from './theme';

/** A sign that is the same in every language, or a `sample`. */
export type Words = Setting<string>;

/** What a part says: words of its own, or the phrase of a key. */
export interface Wording {
  text?: Words;
  textKey?: TextKey;
}

export interface TextProps extends NodeProps, Wording {
  look?: TextLook;
  fontSize?: number;
  lineHeight?: number;
  /** Also moves the anchor to that side. */
  align?: HorizontalAlign;
  verticalAlign?: VerticalAlign;
  /** By default a text without a width takes its natural size, and one with a width shrinks to fit. */
  overflow?: Overflow;
  /** A text that would shrink below this size is cut short instead. */
  minFontSize?: number;
  /** Reads markup, and wraps at its width. */
  rich?: boolean;
  /** The asset name of the atlas that holds a rich text's inline pictures. */
  imageAtlas?: string;
}

const SMALLEST_LEGIBLE = 28;
const ANCHORS = { left: 0, center: 0.5, right: 1 };

/** A text node, named "Label" unless told otherwise. */
export function Text(props: TextProps) {
  const { look = TextLooks.plain as TextLook, text, textKey, rich, imageAtlas, children, ...rest } = props;
  const {
    fontSize = look.fontSize,
    lineHeight,
    align = 'center',
    verticalAlign,
    overflow,
    minFontSize,
    ...node
  } = rest;
  const { color, shadow = 0, ...font } = look;
  const style = {
    ...font,
    string: text,
    fontSize,
    lineHeight,
    horizontalAlign: align,
    verticalAlign,
    shadowOffset: Math.round(shadow * fontSize),
  };
  return (
    <node name="Label" anchorX={ANCHORS[align]} height={fontSize * 1.2} {...node} color={node.color ?? color}>
      {rich ? (
        <RichText
          {...style}
          maxWidth={node.width}
          imageAtlas={imageAtlas ? asset(imageAtlas, SpriteAtlas) : undefined}
        />
      ) : (
        <Label
          {...style}
          minFontSize={minFontSize}
          overflow={overflow ?? (node.width === undefined ? 'none' : 'shrink')}
        />
      )}
      {textKey && <LocalizedLabelComponent textKey={textKey} />}
      {children}
    </node>
  );
}

/** For rows: as wide as its text, which shrinks once it reaches `maxWidth`. */
export const FitText = ({ maxWidth, ...text }: TextProps & { maxWidth: number }) => (
  <Text {...text}>
    <LabelWidthOverflowComponent maxWidth={maxWidth} />
  </Text>
);

/** A player's or a team's name. However wide its letters are, it stays large enough to read. */
export function Name({ maxWidth, ...props }: TextProps & { maxWidth?: number }) {
  const text = { name: 'NameLabel', minFontSize: SMALLEST_LEGIBLE, ...props };
  return maxWidth ? <FitText {...text} maxWidth={maxWidth} /> : <Text {...text} />;
}

export const Headline = (props: TextProps) => <Text name="Title" look={TextLooks.headline} {...props} />;

export const Title = (props: TextProps) => <Text name="Title" look={TextLooks.title} {...props} />;

export const Caption = (props: TextProps) => <Text look={TextLooks.caption} {...props} />;

/** Running text. With a width but no height it wraps and grows. */
export function BodyText(props: TextProps) {
  const grows = props.width !== undefined && props.height === undefined;
  return <Text look={TextLooks.body} overflow={grows ? 'wrap' : undefined} {...props} />;
}
