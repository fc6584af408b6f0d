/** Who someone is and where they belong: faces, emblems, flags and leagues. */
import { Mask } from '#engine/2d/Mask';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Image, type ImageProps, skinPath } from './pictures';
import { Colors } from './theme';

/** The side of the emblem prefab at scale 1. */
export const EMBLEM_SIZE = 256;

/** The empty host into which the game puts a team's emblem, scaled so that the emblem measures `size`. */
export const TeamLogo = ({ size = 160, ...node }: NodeProps & { size?: number }) => (
  <node name="TeamLogo" width={EMBLEM_SIZE} height={EMBLEM_SIZE} scale={size / EMBLEM_SIZE} {...node} />
);

/** A round mask over the child "Sprite", which takes a player's picture. `size` is that of the ring around it. */
export function Portrait({ src = 'textures/DefaultAvatar', size = 160, ...node }: ImageProps) {
  const opening = size * 0.94;
  return (
    <node name="Avatar" width={opening} height={opening} {...node}>
      <Mask type="ellipse" />
      <Image name="Back" src={skinPath('White')} size={opening} color={Colors.text} />
      <Image name="Sprite" src={src} size={opening} />
    </node>
  );
}

/** The rim of a portrait; `color` tints it. */
export const AvatarRing = (image: ImageProps) => (
  <Image name="AvatarFrame" src={skinPath('AvatarRing')} size={160} {...image} />
);

/** The crowned rim that covers the ring while a player's pass lasts. */
export const PremiumFrame = (image: ImageProps) => (
  <Image name="Premium" src="textures/user/Premium" size={160} active={false} {...image} />
);

interface AvatarProps extends ImageProps {
  ringColor?: string;
}

/** A whole avatar in one node: "Mask/Sprite", "Frame" and "Premium". */
export const AvatarFrame = ({ src, size = 160, ringColor, children, ...node }: AvatarProps) => (
  <node name="Avatar" width={size} height={size} {...node}>
    <Portrait name="Mask" src={src} size={size} />
    <AvatarRing name="Frame" size={size} color={ringColor} />
    <PremiumFrame size={size} />
    {children}
  </node>
);

/** A whole avatar as three siblings: "Avatar/Sprite", "AvatarFrame" and "Premium". */
export const AvatarLayers = ({
  src,
  size = 160,
  ringColor,
  x,
  y,
}: Pick<AvatarProps, 'src' | 'size' | 'ringColor' | 'x' | 'y'>) => (
  <>
    <Portrait {...{ src, size, x, y }} />
    <AvatarRing {...{ size, x, y }} color={ringColor} />
    <PremiumFrame {...{ size, x, y }} />
  </>
);

const FLAG_OF_NO_COUNTRY = AssetsNames.getCountryFlagByUnicode('1F1FA-1F1F3');

/** Square, with the flag across its middle. */
export const Flag = (image: ImageProps) => <Image name="Flag" src={FLAG_OF_NO_COUNTRY} size={56} {...image} />;

export const LeagueIcon = ({ league = 3, ...image }: ImageProps & { league?: number }) => (
  <Image name="LeagueIcon" src={AssetsNames.getLeagueIcon(league)} size={72} {...image} />
);
