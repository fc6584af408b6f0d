/*
 * Lays out the team mates who run onto the pitch and off it again, and builds the clips that move
 * them. MATES drives both sides: its index gives each mate the node name P0, P1 and so on, and the
 * same names are the track paths in the group clips. The group node moves and tilts whole mates,
 * while each mate carries its own clip that turns the portrait into a silhouette.
 */
import { Sprite } from '#engine/2d/Sprite';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import { Material } from '#engine/assets/Material';
import { asset, picture } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import { Image } from '#kit';
import { frame } from '../../../../animations/frame';
import { Shadow } from './shadow';
import { VIEW } from './view';

/**
 * Shared by the portrait and the silhouette, so that one covers the other exactly when they fade
 * over.
 */
const SIZE = { width: 1.27, height: 2.7, anchorY: 0 };
const ASIDE = 20;
const LEAN = 16;
/**
 * The common end of the way out, whichever frame a mate sets off at.
 */
const GONE = frame(40);

/** `altX` closes the gap in the middle when the count is even. `arrives` and `leaves` are frames. */
const MATES = [
  { x: 3, altX: 3, z: 13, side: 1, arrives: 41, leaves: 0 },
  { x: -2.5, altX: -1.5, z: 21, side: -1, arrives: 40, leaves: 0 },
  { x: 2.5, altX: 1.5, z: 21, side: 1, arrives: 35, leaves: 5 },
  { x: -3, altX: -3, z: 13, side: -1, arrives: 36, leaves: 2 },
  { x: -0.3, altX: -0.3, z: 13, side: 1, arrives: 34, leaves: 6 },
];

type Mate = (typeof MATES)[number];

/**
 * Mate 1 goes from x -20 to -2.5 by frame 40 and leans -16 until frame 26, then straightens. An
 * `arrives` below 14 would put the first angle key before the clip starts.
 */
const runIn = ({ side, arrives }: Mate, x: number): NodeTracks => ({
  x: [
    [0, side * ASIDE],
    [frame(arrives), x, 'quadOut'],
  ],
  angle: [
    [frame(arrives - 14), side * LEAN],
    [frame(arrives), 0, 'backOut'],
  ],
});

/**
 * The lean has the opposite sign to the one in runIn, because he now runs the other way.
 */
const runOut = ({ side, leaves }: Mate, x: number): NodeTracks => ({
  x: [
    [frame(leaves), x],
    [GONE, side * ASIDE, 'quadIn'],
  ],
  angle: [
    [frame(leaves), 0],
    [frame(leaves + 12), -side * LEAN],
  ],
});

/**
 * Makes the plain clip and its "Alt" twin, which differ just in where mates 1 and 2 stand: 2.5 or
 * 1.5 from the middle.
 */
const clipsOf = (name: string, run: typeof runIn) =>
  [false, true].map(
    (alt) =>
      new AnimationClip(alt ? `${name}Alt` : name, {
        paths: Object.fromEntries(MATES.map((mate, index) => [`P${index}`, run(mate, alt ? mate.altX : mate.x)])),
      }),
  );

/**
 * The portrait stays active until 0.5, when the silhouette over it has reached full opacity;
 * switching it off sooner would let the grass show through.
 */
const fadeIn = new AnimationClip('PlayerFadeIn', {
  self: {
    scale: [
      [0, 1],
      [0.5, 0.9, 'quadOut'],
    ],
  },
  paths: {
    'Player/Player': {
      active: [
        [0, true],
        [0.5, false],
      ],
    },
    'Player/Silhouette': {
      active: [[0, true]],
      opacity: [
        [0, 0],
        [0.5, 255],
      ],
    },
  },
});

/**
 * The names Player/Player and Player/Silhouette are the paths fadeIn animates, so rename them
 * together.
 */
const TeamMate = ({ name, x, z, portrait }: { name: string; x: number; z: number; portrait: number }) => (
  <node name={name} x={x} z={z}>
    <Animation clips={[fadeIn]} />
    <Shadow y={0.02} z={0.15} width={2} height={1.4} opacity={170} />
    <node name="Player" {...VIEW}>
      <node name="Player" {...SIZE}>
        <Sprite
          spriteFrame={picture(AssetsNames.getFlatPlayer(portrait))}
          sizeMode="custom"
          material={asset(AssetsNames.getPassMinigamePlayerMaterial(1), Material)}
        />
      </node>
      <Image name="Silhouette" src={AssetsNames.getFlatPlayer(portrait)} {...SIZE} color="#14503a" opacity={0} />
    </node>
    <node name="Target" y={3.55} z={0.9} />
    <node name="BallTarget" y={0.02} z={-0.7} />
  </node>
);

export const TeamMates = () => (
  <node name="Players">
    <Animation clips={[...clipsOf('PlayersAppearance', runIn), ...clipsOf('PlayersDisappearance', runOut)]} />
    {MATES.map(({ x, z }, index) => (
      <TeamMate name={`P${index}`} x={x} z={z} portrait={FACE_PORTRAITS[index]} />
    ))}
  </node>
);
