/*
 * Builds one colour swatch: a frame with a plain and a selected picture, around a colour field 20
 * smaller, which leaves a rim of 10 on each side.
 */
import { Choice, Colors, Pressable, Surface } from '#kit';
import { teamPicture } from '../../team/marks';
import { SWATCH_SIZE } from './foldGroups';

export default (
  <Pressable name="TeamCreationColorSwatch" width={SWATCH_SIZE} height={SWATCH_SIZE}>
    <Choice name="Frame" of={[teamPicture('Swatch'), teamPicture('SwatchSelected')]} size={SWATCH_SIZE} />
    <Surface name="Color" skin="Rounded" width={SWATCH_SIZE - 20} height={SWATCH_SIZE - 20} color={Colors.red} />
  </Pressable>
);
