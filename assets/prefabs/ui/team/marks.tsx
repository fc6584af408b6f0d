/*
 * Supplies the path of a team picture and three small markers made with it. The markers start
 * inactive, and the caller's props are spread last, so size, place and state can be overridden.
 */
import { Image, type ImageProps } from '#kit';
import type pictures from '../../../textures/team/pictures';

export const teamPicture = (name: keyof typeof pictures) => `textures/team/${name}`;

export const CaptainMarker = (image: ImageProps) => (
  <Image name="CaptainMarker" src={teamPicture('Captain')} size={56} active={false} {...image} />
);

export const TraineeMarker = (image: ImageProps) => (
  <Image name="TraineeMarker" src={teamPicture('Trainee')} size={56} active={false} {...image} />
);

export const OnlineMarker = (image: ImageProps) => (
  <Image name="OnlineMarker" src={teamPicture('Online')} size={36} active={false} {...image} />
);
