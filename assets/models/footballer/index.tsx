import { Material3D } from '#engine/3d/Material3D';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import type { SkeletalClip } from '#engine/3d/SkeletalClip';
import { Texture } from '#engine/assets/Texture';
import { Color } from '#engine/math/Color';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { asset } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MeshPair } from '../parts';
import { body, gloves, mirroredBody } from './body';
import { clips } from './clips';
import { skeleton } from './skeleton';

export interface FootballerProps extends NodeProps {
  /** Wears gloves. */
  keeper?: boolean;
  /** What he wears until the game dresses him. */
  uniform?: number;
  colors?: readonly [string, string, string];
  /** The clip that plays from the start. */
  plays?: string;
  /** A scene's own, written with `keysOf`. They go before his usual clips of the same names. */
  moreClips?: readonly SkeletalClip[];
}

/** 1.85 metres tall, facing +z. */
export function Footballer(props: FootballerProps) {
  const {
    keeper,
    uniform = 1,
    colors = ['#2a83f0', '#ffffff', '#ffd257'],
    plays,
    moreClips = [],
    children,
    ...node
  } = props;
  const [color1, color2, color3] = colors.map(Color.fromHex);
  const maskTexture = asset(AssetsNames.getPlayerMasks(uniform), Texture);
  const material = new Material3D({ maskTexture, color1, color2, color3 });
  const all = [...moreClips, ...clips];
  return (
    <node name="Player" {...node}>
      <SkeletalAnimation
        skeleton={skeleton}
        clips={all}
        defaultClip={all.find(({ name }) => name === (plays ?? 'simpleIdle'))}
        playOnLoad={!!plays}
      />
      <MeshPair
        names={['Player_v4', 'Player_v4_RN']}
        mesh={body}
        mirroredMesh={mirroredBody}
        material={material}
        castsShadow
      />
      {keeper && <MeshPair names={['GoalkeeperGloves', 'GoalkeeperGloves_RN']} mesh={gloves} material={material} />}
      {children}
    </node>
  );
}
