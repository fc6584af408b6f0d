/*
 * A golden glow with rays that flares up, holds, swells once more and vanishes while it turns.
 * Both clips come from `flare` and share all their times; they differ only in the way they turn,
 * half a circle each.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { Colors, Halo, Image, skinPath } from '#kit';
import { frame } from '../../../animations/frame';

/** It waits until the two players have nearly met. */
const SHOWS = frame(31);
/**
 * In seconds; scale and turn both end here.
 */
const END = 2;

/**
 * The scale is held at 0 until `SHOWS`, and the turn starts only then. Keys must stay in order of
 * time, so `frame(91)` has to fall between 0.92 and 1.68.
 */
const flare = (name: string, turn: number) =>
  new AnimationClip(name, {
    paths: {
      Glow: {
        scale: [
          [0, 0],
          [SHOWS, 0],
          [0.75, 1.1, 'quadOut'],
          [0.92, 1, 'sineInOut'],
          [frame(91), 1],
          [1.68, 1.1, 'sineInOut'],
          [END, 0, 'quadIn'],
        ],
        angle: [
          [SHOWS, 0],
          [END, turn],
        ],
      },
    },
  });

/**
 * Starts at scale 0, as the clips do, so nothing shows before one is played.
 */
export default (
  <node width={340} height={340}>
    <Animation clips={[flare('GameAvatarGlowLeft', 180), flare('GameAvatarGlowRight', -180)]} />
    <node name="Glow" scale={0}>
      <Halo size={300} opacity={255} />
      <Image name="Rays" src={skinPath('Burst')} size={340} color={Colors.gold} additive />
    </node>
  </node>
);
