/** Every picture of the flat footballer has this size, and shows its part in its place. */
export const FIGURE_SIZE = { width: 420, height: 896 };

/** From the middle of the pictures, y downward. Left and right are the viewer's. */
export const JOINTS = {
  hips: { x: 0, y: 28 },
  neck: { x: 0, y: -212 },
  leftShoulder: { x: -72, y: -156 },
  rightShoulder: { x: 72, y: -156 },
  /** The ball is drawn in a corner that no mask reaches, and the armature puts it at his feet. */
  ball: { x: -140, y: -378 },
};
