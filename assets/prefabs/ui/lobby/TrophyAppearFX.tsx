/*
 * Presents a won trophy over the whole screen: place, cup and title pop up one after another, and
 * then everything but the backdrop shrinks and fades away. The clip addresses nodes by path below
 * "Layout", so those paths depend on the names in the tree.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Backdrop, Column, Headline, Image, Layer, OneOf, sample, Title } from '#kit';
import { matchArt } from './match/parts';

/**
 * The fade, the shrinking and the turning of the glow all end here, 0.217 seconds after the
 * leaving starts at 1.7.
 */
const END = 1.917;
/**
 * Both the node and the last key of its pop use this, so the trophy has the same size with and
 * without the clip.
 */
const TROPHY_SCALE = 1.7;
const SAMPLE = AssetsNames.getPlayerSeasonTrophyIcon(1, 1);

/**
 * Grows a node from nothing in 0.35 seconds, overshooting slightly. `popIn(0.2)` runs from 0.2 to
 * 0.55, and a node that rests at another scale has to pass it, or it would end at 1.
 */
const popIn = (start: number, scale = 1) =>
  ({
    scale: [
      [start, 0],
      [start + 0.35, scale, 'backOut'],
    ],
  }) as const;

/** It leaves the backdrop alone, which must not flicker between one trophy and the next. */
const appear = new AnimationClip('TrophyAppear', {
  paths: {
    Layout: {
      opacity: [
        [0, 0],
        [0.1, 255],
        [1.7, 255],
        [END, 0],
      ],
      scale: [
        [1.7, 1],
        [END, 0.7, 'quadIn'],
      ],
    },
    'Layout/PlaceLabel': popIn(0.2),
    'Layout/TitleLabel': popIn(0.3),
    'Layout/Content/Glow': {
      ...popIn(0.05),
      angle: [
        [0, 0],
        [END, -35],
      ],
    },
    'Layout/Content/Trophy': popIn(0, TROPHY_SCALE),
    'Layout/Content/Trophy/TrophyGlow': {
      opacity: [
        [0.2, 255],
        [0.7, 0],
        [1, 90, 'sineInOut'],
        [1.4, 0, 'sineInOut'],
      ],
    },
  },
});

export default (
  <Layer>
    <Animation clips={[appear]} />
    <Backdrop opacity={220} />
    {/* The spacing leaves room for the trophy, which is drawn larger than "Content". */}
    <Column width={960} spacing={150}>
      <Headline name="PlaceLabel" text={sample('1st place')} width={940} />
      <node name="Content" width={264} height={352}>
        <node name="Glow" width={1000} height={1000} opacity={110}>
          <OneOf of={[matchArt('AuraGold'), matchArt('AuraSilver'), matchArt('AuraBronze')]} />
        </node>
        <Image name="Trophy" src={SAMPLE} scale={TROPHY_SCALE}>
          <Image name="TrophyGlow" src={SAMPLE} additive opacity={0} />
        </Image>
      </node>
      <Title name="TitleLabel" text={sample('EUROPEAN\nLEAGUE')} fontSize={88} width={940} height={220} />
    </Column>
  </Layer>
);
