import { picture } from '#engine/prefab/refs';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { Image, skinPath } from '#kit';

export default (
  <Image name="PageDot" size={72}>
    <MultiSpriteComponent sprites={[picture(skinPath('DotPassive')), picture(skinPath('DotActive'))]} />
  </Image>
);
