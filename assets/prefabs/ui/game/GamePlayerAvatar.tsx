/*
 * A player on the field: his card with photo, frame and name, and the marks that can be laid over
 * it. The empty nodes are only places to aim at. `VersusTarget` stands outside `ScaleContainer`
 * and keeps its place when the card is scaled, while `BallTarget` is inside and moves along.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { KeyData } from '#engine/animation/Track';
import { Colors, Halo, Image, Name, Text, TextLooks } from '#kit';
import { CardBack, CardFrame, CardPremium, PHOTO } from './playerCard';

/** The gap between a keeper and the defender before him, whose names would otherwise run into each other. */
const NAME_WIDTH = 104;

/**
 * Ends on the value it began with, so that it can repeat without a jump.
 */
const swing = (from: number, to: number): KeyData<number>[] => [
  [0, from],
  [0.6, to, 'sineInOut'],
  [1.2, from, 'sineInOut'],
];

/**
 * Acts on the node that carries it, the marker's halo, which swings between 225 and 275 in size.
 */
const MyMarkerPulse = new AnimationClip('MyMarkerPulse', {
  wrapMode: 'loop',
  self: { scale: swing(0.9, 1.1) },
});

export default (
  <node width={200} height={120}>
    <node name="VersusTarget" x={180} />
    <node name="ScaleContainer">
      <Halo name="MyMarker" size={250} opacity={255} active={false}>
        <Animation clips={[MyMarkerPulse]} playOnLoad />
      </Halo>
      <CardBack />
      <Image name="Avatar" {...PHOTO} />
      <CardFrame name="Frame" />
      <CardPremium />
      <Name look={TextLooks.overArt} fontSize={30} minFontSize={23} y={66} width={NAME_WIDTH} />
      <Image name="OnlineMarker" src="textures/game/avatars/Online" y={-42} size={26} />
      <Image name="Emoji" x={47} y={6} size={96} scale={0.6} />
      <node name="BallTarget" x={45} y={-50} />
      <Text
        name="VersusLabel"
        look={TextLooks.overArt}
        textKey="scene.game.field.vs"
        fontSize={54}
        color={Colors.gold}
        x={75}
        active={false}
      />
    </node>
  </node>
);
