import { SafeWidget } from '#game/view/component/SafeWidget';
import { Colors, Layer, Pressable, Surface, Text } from '#kit';

/** A slim tag in the gap between the score bar and the guests' emblem. A finger gets more room than is seen. */
export default (
  <Layer>
    <Pressable width={260} height={96}>
      <SafeWidget top={80} centerX={404} />
      <Surface name="Back" skin="SmallButtonQuiet" width={236} height={50} />
      <Text textKey="tutorial.skipLabel" fontSize={30} color={Colors.text} y={2} width={208} />
    </Pressable>
  </Layer>
);
