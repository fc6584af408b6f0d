import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Image, iconPath, LightBurst, Sliced } from '#kit';
import type pictures from '../../../textures/store/cards/pictures';

export const storePicture = (name: keyof typeof pictures) => `textures/store/cards/${name}`;

/** The ground of the node around it. An offer's own picture comes from afar and covers it, if it arrives. */
export const OfferGround = () => <Sliced src={storePicture('OfferGround')} />;

/** A gift between gold and energy, for an offer without a picture; about 560 by 290. */
export const OfferGift = (node: NodeProps) => (
  <node name="Gift" {...node}>
    <LightBurst still size={380} opacity={110} />
    <Image src={AssetsNames.getStoreProductIcon(1, 4)} x={-160} y={-20} scale={0.8} />
    <Image src={AssetsNames.getStoreProductIcon(3, 4)} x={160} y={-20} scale={0.8} />
    <Image src={iconPath('Gift')} size={210} />
  </node>
);
