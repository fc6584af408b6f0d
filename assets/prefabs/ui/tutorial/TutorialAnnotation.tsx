/*
 * Builds the tutorial's speech bubble over a dark backdrop that blocks input, with a line below it
 * that asks for a tap. Five empty containers mark the heights at which an annotation can stand;
 * the bubble itself starts in "Content". Of the clips, the beckoning one starts on load, while the
 * others wait to be played.
 */
import { Mask } from '#engine/2d/Mask';
import { Animation } from '#engine/animation/Animation';
import { BlockInput } from '#engine/input/BlockInput';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { SafeWidget } from '#game/view/component/SafeWidget';
import { Colors, Fill, Layer, Surface, Text, TextLooks } from '#kit';
import { appear, beckon, disappear, tapToContinue } from './annotationClips';

/**
 * A key becomes part of a node's name, as in "Container_TopEdge", so renaming one here renames the
 * node.
 */
const ANCHORS = {
  TopEdge: { top: 280 },
  Top: { top: 460 },
  Center: { centerY: -200 },
  Bottom: { bottom: 620 },
  BottomEdge: { bottom: 210 },
};

/**
 * Without its paddings of 60 it leaves 108, two text lines of 54. Half of it, 114, is where
 * "SkipContent" hangs from the bubble's lower edge.
 */
const BUBBLE_HEIGHT = 228;

/**
 * "AnimationContent" starts 50 above the top of its masked box. The plate then spans -1 to 61 over
 * that edge, so it is practically hidden until it is moved down.
 */
export default (
  <Layer>
    <BlockInput />
    <Animation clips={[appear, disappear]} />
    {Object.entries(ANCHORS).map(([position, margins]) => (
      <node name={`Container_${position}`}>
        <SafeWidget {...margins} />
      </node>
    ))}
    <Fill name="Backdrop" color="#000000" opacity={185}>
      <Widget top={-150} bottom={-150} left={0} right={0} />
    </Fill>
    <node name="OverlayContent" />
    <node name="Content">
      <node name="TutorialAnnotation">
        <node name="SkipContent" anchorY={1} y={-BUBBLE_HEIGHT / 2} width={660} height={100}>
          <Mask />
          <Animation clips={[tapToContinue]} />
          <node name="AnimationContent" y={50}>
            <Surface name="Plate" skin="Rounded" y={-20} width={500} height={62} color={Colors.night} opacity={225} />
            <Text
              look={{ ...TextLooks.overArt, shadow: 0.06 }}
              textKey="tutorial.annotation.tapToContinue"
              color={Colors.gold}
              fontSize={46}
              y={-20}
              width={440}
              height={56}
            >
              <Animation clips={[beckon]} playOnLoad />
            </Text>
          </node>
        </node>
        <Surface skin="Bubble" name="Background" height={BUBBLE_HEIGHT}>
          <Layout type="row" spacingX={16} paddingLeft={44} paddingRight={44} paddingTop={60} paddingBottom={60} />
          <Text rich fontSize={50} lineHeight={54} width={600} />
        </Surface>
      </node>
    </node>
  </Layer>
);
