import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Image, sample, Text } from '#kit';

/** The slider reckons its width from this, and leaves 20 between two cards: the caption may use most of that. */
const WIDTH = 74;

export default (
  <node width={WIDTH} height={128}>
    <Image name="Sprite" src={AssetsNames.getSlotCard('K')} y={16} width={WIDTH} height={96} />
    <Text text={sample('PASS')} fontSize={29} y={-49} width={WIDTH + 16} />
  </node>
);
