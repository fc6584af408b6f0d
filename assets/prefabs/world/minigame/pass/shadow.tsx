import { Image, type ImageProps, skinPath } from '#kit';

/** A soft patch that lies on the grass. */
export const Shadow = (image: ImageProps) => (
  <Image name="Shadow" src={skinPath('Glow')} color="#02140a" angleX={-90} {...image} />
);
