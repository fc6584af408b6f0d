import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Choice, Colors, Image, Surface } from '#kit';

export const PHOTO = { src: 'textures/DefaultAvatar', size: 78 };

const FRAME_SIZE = 96;
const FRAMES = ['TeamMate', 'Opponent', 'Me'].map((side) => `textures/game/avatars/Frame${side}`);

/** Seen until the photo has faded in. */
export const CardBack = (node: NodeProps) => (
  <Surface name="Back" skin="Rounded" width={88} height={88} color={Colors.text} {...node} />
);

/** Picture 0 for a team-mate, 1 for an opponent, 2 for the player. */
export const CardFrame = (node: NodeProps) => <Choice of={FRAMES} size={FRAME_SIZE} {...node} />;

export const CardPremium = (node: NodeProps) => (
  <Image name="Premium" src="textures/game/avatars/FramePremium" size={FRAME_SIZE} active={false} {...node} />
);
