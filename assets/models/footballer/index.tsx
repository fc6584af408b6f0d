import { Material3D } from '#engine/3d/Material3D';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import type { SkeletalClip } from '#engine/3d/SkeletalClip';
import { SkinnedMeshRenderer } from '#engine/3d/SkinnedMeshRenderer';
import { Texture } from '#engine/assets/Texture';
import { Color } from '#engine/math/Color';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { asset } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import { LookComponent } from '#game/view/component/LookComponent';
import { MeshPair } from '../parts';
import { body, gloves, mirroredBody } from './body';
import { clips } from './clips';
import { LOOKS } from './looks';
import { SKIN_SHADER } from './paints';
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
  /** Whom he takes after until then, by the number of the portrait. */
  portrait?: number;
}

/** 1.85 metres tall, facing +z. */
export function Footballer(props: FootballerProps) {
  const {
    keeper,
    uniform = 1,
    colors = ['#2a83f0', '#ffffff', '#ffd257'],
    plays,
    moreClips = [],
    portrait = FACE_PORTRAITS[0],
    children,
    ...node
  } = props;
  const [color1, color2, color3] = colors.map(Color.fromHex);
  const maskTexture = asset(AssetsNames.getPlayerMasks(uniform), Texture);
  const material = new Material3D({ maskTexture, color1, color2, color3 }, { shader: SKIN_SHADER });
  const all = [...moreClips, ...clips];
  return (
    <node name="Player" {...node}>
      <SkeletalAnimation
        skeleton={skeleton}
        clips={all}
        defaultClip={all.find(({ name }) => name === (plays ?? 'simpleIdle'))}
        playOnLoad={!!plays}
      />
      <LookComponent looks={LOOKS} portrait={portrait} />
      <MeshPair
        names={['Player_v4', 'Player_v4_RN']}
        mesh={body}
        mirroredMesh={mirroredBody}
        material={material}
        castsShadow
      />
      <node name="Face">
        <SkinnedMeshRenderer />
      </node>
      {keeper && <MeshPair names={['GoalkeeperGloves', 'GoalkeeperGloves_RN']} mesh={gloves} material={material} />}
      {children}
    </node>
  );
}
