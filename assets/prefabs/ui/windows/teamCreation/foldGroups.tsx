/*
 * Builds the folding groups of the team creation screens. A shared base draws a header and a
 * content area; one variant fills the content with an item grid, the other with a colour list and
 * a palette that take turns. Being open is expressed in three places at once: the row skin, the
 * arrow's direction and whether the content is active, so code that folds a group has to change
 * them together.
 */
import type { TextKey } from '#assets/i18n/tables';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Layout } from '#engine/ui/Layout';
import {
  Caption,
  Colors,
  Glyph,
  ListRow,
  Pressable,
  PrimaryButton,
  Row,
  SecondaryButton,
  Surface,
  sample,
  skinPath,
  Text,
  Variants,
} from '#kit';

const GROUP_WIDTH = 1000;
/**
 * Enters the row sum explained at INNER_WIDTH, so a new size needs a new gap.
 */
export const ITEM_SIZE = 136;
/**
 * Eight swatches with the palette's gap of 17 take 8 * 96 + 7 * 17 = 887, just within the inner
 * width of 888.
 */
export const SWATCH_SIZE = 96;

const HEADER_HEIGHT = 100;
/**
 * Holds two rows of items: 2 * 136 + 20 = 292.
 */
const CONTENT_HEIGHT = 340;
/**
 * Exactly five items and four gaps: 5 * 136 + 4 * 52 = 888. One unit less would push the fifth
 * item to the next row.
 */
const INNER_WIDTH = 888;
/** With this gap, five items fill a row, and the spacer of an odd count centres the four below them. */
const ITEM_GAP = 52;
/**
 * Indexed by the position of the colour button, so a group with more than three colours would get
 * undefined for the rest.
 */
const SAMPLE_COLORS = [Colors.red, Colors.white, Colors.gold];

/**
 * Apart from the title, the open state and the children, the props are passed on to the row node.
 */
interface FoldGroupProps extends NodeProps {
  title: TextKey;
  open?: boolean;
}

/**
 * The header alone is 100 high, and an open group adds the 340 of its content. The node props are
 * spread after the width, so a caller can override it.
 */
const FoldGroup = ({ title, open = false, children, ...node }: FoldGroupProps) => (
  <ListRow width={GROUP_WIDTH} {...node}>
    <Variants of={[skinPath('Row'), skinPath('RowHot')]} shown={Number(open)} />
    <Layout />
    <Pressable name="Header" press={{ hasAnimation: false }} width={GROUP_WIDTH} height={HEADER_HEIGHT}>
      <Text textKey={title} align="left" fontSize={50} x={-INNER_WIDTH / 2} width={780} />
      <Glyph name="Arrow" of="Down" x={INNER_WIDTH / 2 - 24} size={52} scaleY={open ? -1 : 1} />
    </Pressable>
    <node name="Content" width={GROUP_WIDTH} height={CONTENT_HEIGHT} active={open}>
      {children}
    </node>
  </ListRow>
);

/** Its items go into "Content/Grid". */
export const GridGroup = (group: FoldGroupProps) => (
  <FoldGroup {...group}>
    <node name="Grid" y={10} width={INNER_WIDTH}>
      <Layout type="grid" spacingX={ITEM_GAP} spacingY={20} />
    </node>
  </FoldGroup>
);

/**
 * The index counts from 0 and goes into the node name, so the buttons are "Color_0" to "Color_2"
 * for three colours.
 */
const ColorButton = ({ index, textKey }: { index: number; textKey: TextKey }) => (
  <Pressable name={`Color_${index}`} skin="Tile" width={280} height={186}>
    <Surface name="Fill" skin="Rounded" y={28} width={248} height={98} color={SAMPLE_COLORS[index]} />
    <Caption textKey={textKey} color={Colors.white} y={-56} width={248} />
  </Pressable>
);

/** Shows "Content/List" or "Content/Palette"; the swatches go into the palette's "Grid". */
export const ColorGroup = ({ colors, ...group }: FoldGroupProps & { colors: TextKey[] }) => (
  <FoldGroup name="ColorsGroup" {...group}>
    <node name="List">
      <Row name="Buttons" y={72}>
        {colors.map((textKey, index) => (
          <ColorButton index={index} textKey={textKey} />
        ))}
      </Row>
      <SecondaryButton
        name="RandomButton"
        textKey="popup.teamCreation.buttonColorRandom"
        y={-92}
        width={520}
        height={96}
      />
    </node>
    <node name="Palette" active={false}>
      <Text
        name="Title"
        text={sample('PRIMARY')}
        color={Colors.gold}
        align="left"
        x={-INNER_WIDTH / 2}
        y={126}
        width={640}
      />
      <PrimaryButton
        name="OkButton"
        textKey="popup.teamCreation.buttonColorOk"
        x={344}
        y={126}
        width={200}
        height={88}
      />
      <node name="Grid" y={-40} width={INNER_WIDTH}>
        <Layout type="grid" spacingX={17} spacingY={14} />
      </node>
    </node>
  </FoldGroup>
);
