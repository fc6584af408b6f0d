/*
 * Builds a duel card from a shadow, a face with its title and chances, and a flash on top that
 * starts transparent. `cardClips` finds "CardImage" and "Flash" by name, so renaming either breaks
 * its tracks. The title and chances are children of the face and grow with it when the card
 * beckons, while the shadow keeps its size.
 */
import { Animation } from '#engine/animation/Animation';
import { Layout } from '#engine/ui/Layout';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { Choice, FitText, Halo, Surface, sample, Text, TextLooks } from '#kit';
import { cardClips } from './duel/cardClips';
import { CARD } from './duel/measures';

/**
 * A face's index equals the number in its picture's name, so keep the order.
 */
const FACES = [0, 1, 2, 3, 4, 5].map((value) => `textures/minigame/duel/Card_${value}`);

export default (
  <node name="DuelCard" {...CARD}>
    <Animation clips={cardClips} />
    <AnimationEventComponent />
    <Halo name="Shadow" color="#000000" y={-24} width={460} height={620} opacity={200} />
    <Choice name="CardImage" of={FACES} {...CARD}>
      <Text
        name="Title"
        look={TextLooks.button}
        text={sample('DRIBBLE')}
        color="#ff8126"
        fontSize={58}
        y={-150}
        width={250}
      />
      <Surface
        name="CardChancesBg"
        skin="Tile"
        anchorX={1}
        x={CARD.width / 2 + 12}
        y={CARD.height / 2 - 12}
        height={68}
      >
        <Layout type="row" paddingLeft={24} paddingRight={24} />
        <FitText look={TextLooks.button} text={sample('STRONG')} color="#20e043" fontSize={42} maxWidth={240} />
      </Surface>
    </Choice>
    <Surface name="Flash" skin="Rounded" {...CARD} opacity={0} />
  </node>
);
