import type { NodeProps } from '#engine/prefab/jsx-runtime';

/**
 * In the world, play runs toward +z to the goal at the origin: the penalty game reckons that way. Cameras look along
 * -z, so the models are built half a turn round, with the pitch toward +z and +x to the striker's right. This node
 * turns what is built that way into the world.
 */
export const FacingGoal = (node: NodeProps) => <node {...node} angleY={180} />;
