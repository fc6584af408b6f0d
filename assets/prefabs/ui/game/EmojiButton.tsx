/*
 * A button that shows an emoji, with a tile bearing a cross over it that stays hidden until it is
 * activated.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Glyph, Image, Pressable, Surface } from '#kit';

export default (
  <Pressable width={122} height={122} press={{ glow: false }}>
    <Image src={AssetsNames.getGameEmoji(1)} size={104} />
    <Surface name="CloseButton" skin="Tile" width={96} height={96} active={false}>
      <Glyph of="Close" size={56} />
    </Surface>
  </Pressable>
);
