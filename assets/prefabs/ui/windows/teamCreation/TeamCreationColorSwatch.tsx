import { Colors, Image, Pressable, Surface } from '#kit';
import { States, SWATCH_SIZE } from './foldGroups';

export default (
  <Pressable name="TeamCreationColorSwatch" width={SWATCH_SIZE} height={SWATCH_SIZE}>
    <Image name="Frame" size={SWATCH_SIZE}>
      <States of={['Swatch', 'SwatchSelected']} />
    </Image>
    <Surface name="Color" skin="Rounded" width={SWATCH_SIZE - 20} height={SWATCH_SIZE - 20} color={Colors.red} />
  </Pressable>
);
