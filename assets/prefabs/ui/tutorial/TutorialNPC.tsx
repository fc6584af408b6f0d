import { picture } from '#engine/prefab/refs';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { Image } from '#kit';

export default (
  <node width={325} height={300} anchorY={0}>
    <Image name="NPC" y={15} scale={0.6}>
      <MultiSpriteComponent sprites={[picture('textures/tutorial/NPC_1_1')]} />
    </Image>
  </node>
);
