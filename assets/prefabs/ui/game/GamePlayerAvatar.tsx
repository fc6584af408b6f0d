import { Colors, Image, Text, TextLooks } from '#kit';
import { CardBack, CardFrame, CardPremium, PHOTO } from './playerCard';

export default (
  <node width={200} height={120}>
    <node name="VersusTarget" x={180} />
    <node name="ScaleContainer">
      <CardBack />
      <Image name="Avatar" {...PHOTO} />
      <CardFrame name="Frame" />
      <CardPremium />
      <Text name="NameLabel" look={TextLooks.overArt} text="Mila" fontSize={34} y={78} width={170} />
      <Image name="OnlineMarker" src="textures/field/Online" y={-42} size={26} />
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
