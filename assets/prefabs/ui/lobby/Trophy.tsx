/*
 * Shows one trophy on a lit shelf place, with its title, details and claim button, and holds the
 * clip that makes the trophy appear. The clip finds its nodes by path, so the node names in the
 * tree and the keys in `paths` have to agree. While the cup comes forward, the controls in
 * "UIContent" are switched off; they return when it is back on the shelf.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Colors, EMBLEM_SIZE, Fill, Flag, GoldButton, Image, Row, sample, skinPath, TeamLogo, Text } from '#kit';
import { matchArt } from './match/parts';

/**
 * The way back, the fading of the glow and the return of the controls all finish at this second,
 * so they have to move together.
 */
const END = 1.18;
/**
 * The resting height is shared by the tree and the clip. If they differed, the trophy would jump
 * when the clip starts or ends.
 */
const REST_Y = -125;
/**
 * The anchor at the bottom lets the cup grow upwards from its foot when it is scaled.
 */
const CUP = { anchorY: 0, width: 186, height: 248 };
const SAMPLE = AssetsNames.getPlayerSeasonTrophyIcon(1, 1);

const fadeIn = {
  opacity: [
    [0, 0],
    [0.1, 255],
  ],
} as const;

/**
 * Moves a node 23 units down and enlarges it within 0.1 seconds, lets it grow slowly to `largest`
 * until 1.02, then returns it to its place and size. Cup and shadow share the timing but not the
 * largest scale: 1.12 against 1.1.
 */
const comeForward = (largest: number) =>
  ({
    y: [
      [0, REST_Y],
      [0.1, -148, 'quadOut'],
      [1.02, -148],
      [END, REST_Y, 'quadIn'],
    ],
    scale: [
      [0, 1],
      [0.1, 1.1, 'quadOut'],
      [1.02, largest],
      [END, 1, 'quadIn'],
    ],
  }) as const;

/**
 * The lit lamp fades in during the same 0.1 seconds for which the unlit one stays active, so the
 * lamp's place is not empty in between.
 */
const appear = new AnimationClip('ShelfTrophyAppear', {
  paths: {
    Lamp: fadeIn,
    Shine: fadeIn,
    LampOff: {
      active: [
        [0, true],
        [0.1, false],
      ],
    },
    Shadow: comeForward(1.1),
    AnimationContent: comeForward(1.12),
    'AnimationContent/Cup': fadeIn,
    'AnimationContent/Glow': {
      opacity: [
        [0, 0],
        [0.1, 80],
        [0.3, 60],
        [0.5, 80],
        [0.7, 60],
        [0.9, 80],
        [END, 0],
      ],
    },
    UIContent: {
      active: [
        [0, false],
        [END, true],
      ],
    },
  },
});

/** Without a width, so that the spacing of a shelf is the distance from one trophy to the next. */
export default (
  <node height={520}>
    <Animation clips={[appear]} />
    <Image name="Shine" src={matchArt('LampLight')} y={16} width={240} height={300} />
    <Image name="LampOff" src={matchArt('LampOff')} y={166} active={false} />
    <Image name="Lamp" src={matchArt('Lamp')} y={166} />
    <Image name="Shadow" src={skinPath('Glow')} y={REST_Y} width={210} height={44} color="#000000" />
    <Image name="AnimationContent" y={REST_Y} {...CUP}>
      <Image name="Cup" src={SAMPLE} {...CUP} />
      <Image name="Glow" src={SAMPLE} {...CUP} additive opacity={0} />
    </Image>
    <Text text={sample('EUROPEAN LEAGUE')} y={-226} fontSize={32} width={136} height={78} color={Colors.text} />
    <node name="UIContent">
      {/* A layout goes by unscaled sizes, so the row is built around a full-size emblem and scaled as a whole. */}
      <Row name="Details" y={-156} height={EMBLEM_SIZE} scale={0.22} spacing={50} active={false}>
        <node name="FlagContent" width={220} height={220}>
          <Flag size={220} />
        </node>
        <Fill name="Separator" width={10} height={160} opacity={140} />
        <TeamLogo name="TeamAvatar" size={EMBLEM_SIZE} />
      </Row>
      <GoldButton textKey="scene.lobby.trophy.claimRewardButton" y={-84} width={168} height={76} active={false} />
    </node>
  </node>
);
