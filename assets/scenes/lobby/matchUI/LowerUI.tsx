/*
 * Builds the lower part of the match screen. The order of the children is also the order of
 * drawing: the drawers and the reward card come before the background and so lie behind the panel,
 * while the slot and the buttons come after it. One clip on the root ends the play: it clears the
 * controls away, brings up the closing sign and then fires an event. It finds its nodes by name,
 * so a renamed child drops out of it.
 */
import { Mask } from '#engine/2d/Mask';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import {
  Caption,
  Colors,
  goodsPath,
  Image,
  iconPath,
  Pressable,
  ProgressBar,
  SCREEN,
  Sliced,
  Surface,
  Text,
  Title,
} from '#kit';
import { BEYOND_SAFE_AREA, BOARDS_WIDTH, LOWER_PANEL_HEIGHT, SLIDERS_ROOM, TURF_WIDTH } from '../game/measures';
import { NAVIGATION_BAR_HEIGHT } from '../screens';
import { art } from './art';
import { GoButton, MultiplierMessage, SIDE_BUTTON_X } from './lower/goButton';
import { RewardCard } from './lower/rewardCard';
import { AvailableMinigames, DRAWER_HEIGHT, SlotBonusContainer } from './lower/sliders';
import { Slot } from './lower/slot';

/** Heights count from the bottom of the screen. */
const TOP = NAVIGATION_BAR_HEIGHT + LOWER_PANEL_HEIGHT;
const BUTTONS_Y = NAVIGATION_BAR_HEIGHT + 106;
const STAMINA_Y = NAVIGATION_BAR_HEIGHT + 229;
/**
 * Measured from the panel's top, unlike the two above: a higher panel lifts the slot and leaves
 * the buttons and the energy bar where they are.
 */
const SLOT_Y = TOP - 146;

/**
 * The node is switched off at 0.5, just as its opacity reaches 0. Any earlier and it would vanish
 * in mid-fade; left on, an invisible button could still be tapped.
 */
const fadingOut: NodeTracks = {
  active: [
    [0, true],
    [0.5, false],
  ],
  opacity: [
    [0, 255],
    [0.5, 0, 'quadInOut'],
  ],
};

/**
 * The slot's scale starts at 0.95, the scale LowerUI gives it, so it does not jump. The icon
 * starts to grow at 0.4, while the slot is still shrinking until 0.5; the title fades in by 0.75,
 * blinks once and stands from 1.25. The event at 2 leaves 0.75 to read it.
 */
const GameScreenMatchplayFinishAnimation = new AnimationClip('GameScreenMatchplayFinishAnimation', {
  paths: {
    // The slot stays active, so that a turn which is still running gets the events of its clips.
    Slot: {
      active: [[0, true]],
      scale: [
        [0, 0.95],
        [0.5, 0, 'backIn'],
      ],
    },
    StaminaView: fadingOut,
    GoButton: fadingOut,
    EmojiContent: fadingOut,
    SegmentClosedUI: { active: [[0, true]] },
    'SegmentClosedUI/Icon': {
      scale: [
        [0.4, 0],
        [0.75, 1, 'backOut'],
      ],
    },
    'SegmentClosedUI/TitleLabel': {
      opacity: [
        [0.5, 0],
        [0.75, 255],
        [1, 0],
        [1.25, 255],
      ],
    },
  },
  events: [[2, 'event']],
});

const BAR = { width: 430, height: 42 };

/**
 * Refill starts 14 past the bar's right end, at 215 + 14 = 229. Its caption ends at 166 and the
 * timer begins at 174, each growing away from that gap, so a longer text on one side does not push
 * the other.
 */
const StaminaView = (node: NodeProps) => (
  <node name="StaminaView" {...node}>
    <Surface name="EmptyTrack" skin="ProgressTrack" {...BAR} />
    <ProgressBar name="StaminaProgressBar" tone="gold" text="" slicedFill {...BAR} />
    <Text
      name="OutOfStaminaLabel"
      textKey="scene.game.roll.outOfStamina"
      color={Colors.alert}
      fontSize={32}
      width={360}
      active={false}
    />
    <Image src={goodsPath(GoodsType.STAMINA)} x={-BAR.width / 2} size={64} />
    <node name="Refill" x={BAR.width / 2 + 14} active={false}>
      <Caption align="right" x={166} width={166} fontSize={30} />
      <Text name="TimerLabel" align="left" x={174} width={116} fontSize={32} color={Colors.green} />
    </node>
  </node>
);

const EMOJI_BUTTON = 158;
/** The list unfolds upward from the open button's place. */
const EMOJI_FOOT = -EMOJI_BUTTON / 2;

/**
 * The back and the mask stand on their lower edge, so added height goes upward: the foot is at -79
 * and the mask 22 above it, at -57. The open button comes last and so lies over the list.
 */
const EmojiContent = (node: NodeProps) => (
  <node name="EmojiContent" {...node}>
    <Surface name="EmojiBack" skin="ButtonQuiet" anchorY={0} y={EMOJI_FOOT} width={200} height={EMOJI_BUTTON} />
    <node name="Mask" anchorY={0} y={EMOJI_FOOT + 22} width={200} active={false}>
      <Mask />
      <node name="Layout" anchorY={0} width={200}>
        <Layout bottomToTop />
      </node>
    </node>
    <Pressable name="OpenButton" width={200} height={EMOJI_BUTTON}>
      <Image src={AssetsNames.DEFAULT_EMOJI} y={6} size={108} />
    </Pressable>
  </node>
);

const SegmentClosedUI = (node: NodeProps) => (
  <node name="SegmentClosedUI" active={false} {...node}>
    <Image src={iconPath('Stopwatch')} y={110} size={200} />
    <Title name="TitleLabel" y={-110} width={960} height={200} fontSize={80} color={Colors.gold} />
  </node>
);

/** Where a turn is played: the cards, the energy, the stake and GO. */
export const LowerUI = () => (
  <node name="LowerUI" anchorY={0} width={SCREEN.width} height={TOP}>
    <Widget bottom={0} left={0} right={0} />
    <Animation clips={[GameScreenMatchplayFinishAnimation]} />
    <AnimationEventComponent />
    {/* On a wide screen the drawers come out from behind the boards, not from the screen's far edges. */}
    <node name="UpperLine" y={TOP + SLIDERS_ROOM / 2 + 4} width={TURF_WIDTH - BOARDS_WIDTH} height={DRAWER_HEIGHT}>
      <Mask />
      <AvailableMinigames />
      <SlotBonusContainer />
    </node>
    <RewardCard />
    <node name="Background">
      <Sliced src={art('LowerPanel')} />
      <Widget top={0} bottom={-BEYOND_SAFE_AREA} left={0} right={0} />
    </node>
    <Slot y={SLOT_Y} scale={0.95} />
    <StaminaView y={STAMINA_Y} />
    <GoButton y={BUTTONS_Y} />
    <MultiplierMessage x={-SIDE_BUTTON_X} y={BUTTONS_Y + 76} />
    <EmojiContent x={SIDE_BUTTON_X} y={BUTTONS_Y} />
    <SegmentClosedUI y={NAVIGATION_BAR_HEIGHT + LOWER_PANEL_HEIGHT / 2} />
  </node>
);
