/*
 * Builds the daily bonus screen: a title, a row of seven days, six reward targets and two buttons,
 * all inside a touch layer. Targets and buttons keep their place on an outer node and play their
 * clips on an inner node named "Animation". The clips write to the node they run on, so this split
 * keeps them from overwriting a target's 0.7 scale or the position set by the buttons' widget.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SafeWidget } from '#game/view/component/SafeWidget';
import {
  buttonSkin,
  Choice,
  goodsPath,
  Headline,
  Image,
  iconPath,
  Panel,
  Pressable,
  PrimaryButton,
  Row,
  Surface,
  sample,
  Text,
  TextLooks,
} from '#kit';
import { Shade, shootingPath, TouchLayer } from './shooting';

/**
 * Opacity is full at 0.25, before the turn and growth end at 0.42, so the spin is seen. The scale
 * then settles from 1.1 to 1.
 */
const appear = new AnimationClip('AppearAnimation', {
  self: {
    opacity: [
      [0, 0],
      [0.25, 255],
    ],
    angle: [
      [0, 60],
      [0.42, 0, 'quadOut'],
    ],
    scale: [
      [0, 0],
      [0.42, 1.1, 'quadOut'],
      [0.58, 1, 'sineInOut'],
    ],
  },
});

/**
 * Narrows the width alone, so the target folds shut instead of shrinking.
 */
const disappear = new AnimationClip('DisappearAnimation', {
  self: {
    opacity: [
      [0, 255],
      [0.25, 0, 'quadIn'],
    ],
    scaleX: [
      [0, 1],
      [0.25, 0, 'quadIn'],
    ],
  },
});

/**
 * Dealt out in turn by index % 3, so six targets show each of the goods twice; target 4 gets 4 % 3
 * = 1, gold.
 */
const GOODS = [GoodsType.EXPERIENCE, GoodsType.GOLD, GoodsType.STAMINA];

/** Where the targets in the goal are seen on a screen of the design's shape; the game measures it anew. */
const PLACES = [0, -300, 300].flatMap((x) => [
  [x, 424],
  [x, 240],
]);

/**
 * The index follows `PLACES`, column by column with the upper place first: 0 and 1 are in the
 * middle, 2 and 3 on the left, 4 and 5 on the right.
 */
const target = ([x, y]: number[], index: number) => (
  <node name={`Target_${index}`} x={x} y={y} width={250} height={250} scale={0.7}>
    <node name="Animation">
      <Animation clips={[appear, disappear]} />
      <Choice name="Frame" of={[shootingPath('RewardPlain'), shootingPath('RewardSelected')]} size={280} />
      <Choice of={GOODS.map(goodsPath)} shown={index % GOODS.length} y={34} size={132} />
      <Text look={TextLooks.overArt} text={sample('+10')} y={-62} fontSize={68} width={170} />
    </node>
  </node>
);

const DAYS = 7;
/**
 * Seven tiles with gaps of 12 take 7 * 136 + 6 * 12 = 1024 across.
 */
const TILE = { width: 136, height: 180 };

/**
 * The index counts from 0 and the label from 1. The last day shows a gift in place of the past or
 * coming sign, so it has no `Choice` to switch.
 */
const day = (index: number) => (
  <Surface name={`Day_${index}`} skin="Row" {...TILE}>
    <Surface name="Frame" skin="RowHot" {...TILE} active={index === 0} />
    <Text text={sample(`DAY ${index + 1}`)} y={56} fontSize={38} width={116} />
    {index < DAYS - 1 ? (
      <Choice of={[shootingPath('DayToCome'), shootingPath('DayPast')]} y={-24} size={96} />
    ) : (
      <Image src={iconPath('Gift')} y={-24} size={104} />
    )}
  </Surface>
);

const buttonsAppear = new AnimationClip('ButtonsAppear', {
  self: {
    y: [
      [0, -180],
      [0.33, 0, 'quadOut'],
    ],
    opacity: [
      [0, 0],
      [0.33, 255],
    ],
  },
});

/**
 * Starts from the values `buttonsAppear` ends on, so playing it afterwards makes no jump.
 */
const buttonsDisappear = new AnimationClip('ButtonsDisappear', {
  self: {
    y: [
      [0, 0],
      [0.33, -180, 'quadIn'],
    ],
    opacity: [
      [0, 255],
      [0.33, 0],
    ],
  },
});

/**
 * Centred at -262 and 262, the buttons leave 24 between them and span 1024, as wide as the row of
 * days.
 */
const BUTTON = { width: 500, height: 124 };

export default (
  <TouchLayer>
    <Shade edge="bottom" height={620} />
    <Panel name="Header" width={980} height={280}>
      <SafeWidget top={170} />
      <Headline textKey="popup.dailyBonus.title" y={48} width={900} />
      <Text
        name="Subtitle"
        look={TextLooks.overArt}
        textKey="popup.dailyBonus.earnReward"
        y={-72}
        fontSize={54}
        width={900}
      />
    </Panel>
    <Row name="Days" height={TILE.height} spacing={12}>
      <SafeWidget bottom={215} />
      {Array.from({ length: DAYS }, (_, index) => day(index))}
    </Row>
    <node name="Targets" y={-90}>
      {PLACES.map(target)}
    </node>
    <node name="Buttons" height={BUTTON.height}>
      <SafeWidget bottom={54} />
      <node name="Animation">
        <Animation clips={[buttonsAppear, buttonsDisappear]} />
        <Pressable name="ShootAgainButton" skin={buttonSkin('gold')} x={-262} {...BUTTON}>
          <Row y={5} spacing={8}>
            <Text look={TextLooks.onGold} text={sample('SHOOT AGAIN 20')} fontSize={56} width={370} height={90} />
            <Image src={goodsPath(GoodsType.GOLD)} size={68} />
          </Row>
        </Pressable>
        <PrimaryButton name="ProceedButton" textKey="popup.dailyBonus.proceedButton" x={262} {...BUTTON} />
      </node>
    </node>
  </TouchLayer>
);
