import { Animation } from '#engine/animation/Animation';
import { picture } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { LabelWidthOverflowComponent } from '#game/view/component/LabelWidthOverflowComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { Halo, Image, Surface, Text, TextLooks } from '#kit';
import { cardClips } from './duel/cardClips';
import { CARD } from './duel/measures';

const FACES = [0, 1, 2, 3, 4, 5].map((value) => `textures/duel/Card_${value}`);

export default (
  <node name="DuelCard" {...CARD}>
    <Animation clips={cardClips} />
    <AnimationEventComponent />
    <Halo name="Shadow" color="#000000" y={-24} width={460} height={620} opacity={200} />
    <Image name="CardImage" src={FACES[0]} {...CARD}>
      <MultiSpriteComponent sprites={FACES.map((face) => picture(face))} />
      <Text name="Title" look={TextLooks.button} text="DRIBBLE" color="#ff8126" fontSize={58} y={-150} width={250} />
      <Surface
        name="CardChancesBg"
        skin="Tile"
        anchorX={1}
        x={CARD.width / 2 + 12}
        y={CARD.height / 2 - 12}
        height={68}
      >
        <Layout type="row" paddingLeft={24} paddingRight={24} />
        <Text look={TextLooks.button} text="STRONG" color="#20e043" fontSize={42}>
          <LabelWidthOverflowComponent maxWidth={240} />
        </Text>
      </Surface>
    </Image>
    <Surface name="Flash" skin="Rounded" {...CARD} opacity={0} />
  </node>
);
