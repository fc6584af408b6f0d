import { Sprite } from '#engine/2d/Sprite';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import type glyphs from '../textures/ui/glyphs/pictures';
import type icons from '../textures/ui/icons/pictures';
import type skins from '../textures/ui/pictures';

export type SkinName = keyof typeof skins;
export type GlyphName = keyof typeof glyphs;

export const skinPath = (name: SkinName) => `textures/ui/${name}`;
export const glyphPath = (name: GlyphName) => `textures/ui/glyphs/${name}`;
export const iconPath = (name: keyof typeof icons) => `textures/ui/icons/${name}`;
export const goodsPath = AssetsNames.getGoodsIcon;

/** The sprite of the node around it, stretched between its corners. */
export const Sliced = ({ src }: { src: string }) => <Sprite spriteFrame={picture(src)} type="sliced" />;

/** As `Sliced`, with one of the kit's surfaces. */
export const Skin = ({ of }: { of: SkinName }) => <Sliced src={skinPath(of)} />;

export interface ImageProps extends NodeProps {
  /** The picture's asset name; none for a picture that the game sets later. */
  src?: string;
  /** Width and height at once. */
  size?: number;
  additive?: boolean;
}

/** A node that shows a picture; at the picture's own size, unless one is given. */
export function Image({ src, size, width = size, height = size, additive, children, ...node }: ImageProps) {
  return (
    <node name="Icon" width={width} height={height} {...node}>
      <Sprite
        spriteFrame={src ? picture(src) : undefined}
        sizeMode={width === undefined ? 'raw' : 'custom'}
        additive={additive}
      />
      {children}
    </node>
  );
}

/** A white sign; `color` tints it. */
export const Glyph = ({ of, ...image }: ImageProps & { of: GlyphName }) => (
  <Image src={glyphPath(of)} size={64} {...image} />
);

interface VariantsProps {
  /** Asset names, of which the game picks one by its index. */
  of: readonly string[];
  /** The index until then. */
  shown?: number;
}

/** The pictures for the sprite that the node around it already has. */
export const Variants = ({ of, shown }: VariantsProps) => (
  <MultiSpriteComponent sprites={of.map(picture)} selectedSprite={shown} />
);

/** The sprite of the node around it, with its variants. */
export const OneOf = ({ of, sliced }: { of: readonly string[]; sliced?: boolean }) => (
  <>
    <Sprite spriteFrame={picture(of[0])} type={sliced ? 'sliced' : 'simple'} />
    <Variants of={of} />
  </>
);

/** An `Image` with variants. */
export const Choice = ({ of, shown, children, ...image }: ImageProps & VariantsProps) => (
  <Image src={of[shown ?? 0]} {...image}>
    <Variants of={of} shown={shown} />
    {children}
  </Image>
);
