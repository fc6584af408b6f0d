/*
 * Builds the window of the pass minigame: a progress bar and a title on top, five pins over the
 * team-mates, and a continue button. Each pin gets its own hop clip, timed by its x, and a hidden
 * box for the rewards of that pass. The totals and the button start inactive too, so the window
 * opens in its choosing state.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { BlockInput } from '#engine/input/BlockInput';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SafeWidget } from '#game/view/component/SafeWidget';
import {
  Colors,
  GoodsIcon,
  Halo,
  OneOf,
  PrimaryButton,
  Row,
  SCREEN,
  Surface,
  sample,
  Text,
  TextLooks,
  Title,
  type Words,
} from '#kit';
import { BECKONING, beckoning } from '../../../animations/beckoning';
import { CounterIcon } from '../counterIcon';
import { DistanceProgressBar } from '../game/distanceBar';
import { PIN_SIGN, PIN_SIZE, TargetPin } from '../targetUI/targetPin';

/**
 * The keys after the spread replace those of the headline look, so their order matters.
 */
const OVER_CROWD = { ...TextLooks.headline, outlineWidth: 6, outlineColor: Colors.night, shadowColor: Colors.night };

const TOP_MARGIN = 130;
/** Two options stand side by side over the closest team-mates. */
const OPTION_WIDTH = 250;
const OPTION_BACKS = ['textures/minigame/pass/Option', 'textures/minigame/pass/OptionGateShot'];

/** Over the five team-mates on a screen of the design's shape, until the game places the targets. */
const PLACES = [
  [-350, 30],
  [190, 200],
  [-190, 200],
  [350, 30],
  [35, 30],
];

/** The pins hop from left to right, while the buttons that they are drawn on stay under the finger. */
function hop(x: number): AnimationClip {
  // Turns x into a share of the way from the leftmost to the rightmost place: -350 gives 0, 35
  // gives 0.55 and 350 gives 1. A place further out than 350 would leave that range.
  const from = (y: number) => ({ y: beckoning((x + 350) / 700, y, y + 26) });
  // The icon starts from its own height on the pin and both rise by 26, so the sign stays in place
  // on the pin.
  return new AnimationClip('Hop', { ...BECKONING, paths: { 'Target/Pin': from(0), 'Target/Icon': from(PIN_SIGN.y) } });
}

/**
 * A line without a text is inactive, as Energy is below. Icon and text together run from -108 to
 * 108, which keeps the pair centred in the width of 250.
 */
const OptionLine = ({ name, goods, text }: { name: string; goods: GoodsType; text?: Words }) => (
  <node name={name} width={OPTION_WIDTH} height={64} active={!!text}>
    <GoodsIcon goods={goods} x={-76} size={64} />
    <Text look={TextLooks.button} text={text} fontSize={50} align="left" x={-36} width={144} />
  </node>
);

/**
 * The column adds up its parts: with the distance and XP lines on, it needs 18 + 64 + 2 + 64 + 18
 * = 166. The description adds another 66 when it is switched on.
 */
const Target = ({ index, x, y }: { index: number; x: number; y: number }) => (
  <node name={`Target_${index}`} x={x} y={y} width={PIN_SIZE} height={PIN_SIZE}>
    <Animation clips={[hop(x)]} playOnLoad />
    <TargetPin />
    <node name="RewardLayout" width={OPTION_WIDTH} active={false}>
      <OneOf of={OPTION_BACKS} sliced />
      <Layout type="column" paddingTop={18} paddingBottom={18} spacingY={2} />
      <Text
        name="Description"
        look={TextLooks.button}
        text={sample('GOAL SHOT!')}
        color={Colors.gold}
        fontSize={50}
        width={OPTION_WIDTH - 32}
        height={64}
        active={false}
      />
      <OptionLine name="Distance" goods={GoodsType.DISTANCE} text={sample('+12m')} />
      <OptionLine name="XP" goods={GoodsType.EXPERIENCE} text={sample('+40XP')} />
      <OptionLine name="Energy" goods={GoodsType.STAMINA} />
    </node>
  </node>
);

/**
 * The label has the same name in all three totals, so it has to be looked up through its total.
 */
const Total = ({ name, goods }: { name: string; goods: GoodsType }) => (
  <Surface name={name} skin="Pill" width={230} height={76}>
    <CounterIcon goods={goods} x={-84} />
    <Text name="CountLabel" text={sample('0')} x={28} width={140} />
  </Surface>
);

/**
 * PassLabel and TotalLabel stand on the same spot and only the first starts active; showing both
 * would print one over the other. The shade comes before the bar and the titles so that it is
 * drawn behind them.
 */
export default (
  <node name="PassMinigameWindow" {...SCREEN}>
    <Widget top={TOP_MARGIN} bottom={0} left={0} right={0} />
    <BlockInput />
    <node name="TopContainer">
      <SafeWidget top={0} />
      <Halo name="Shade" color={Colors.backdrop} y={-230} width={2600} height={620} opacity={255} />
      <DistanceProgressBar y={-90} />
      <node name="TotalReward" y={-280}>
        <Title name="PassLabel" look={OVER_CROWD} textKey="popup.minigamePass.passTheBall" fontSize={110} width={960} />
        <Title name="TotalLabel" textKey="popup.minigamePass.totalWin" width={960} active={false} />
        <Row y={-110} height={76} active={false}>
          <Total name="Possession" goods={GoodsType.DISTANCE} />
          <Total name="XP" goods={GoodsType.EXPERIENCE} />
          <Total name="Energy" goods={GoodsType.STAMINA} />
        </Row>
      </node>
    </node>
    <node name="Target">
      {PLACES.map(([x, y], index) => (
        <Target index={index} x={x} y={y} />
      ))}
    </node>
    <PrimaryButton
      name="ButtonContinue"
      textKey="popup.minigamePass.continueButton"
      width={600}
      height={140}
      active={false}
    >
      <SafeWidget bottom={150} />
    </PrimaryButton>
  </node>
);
