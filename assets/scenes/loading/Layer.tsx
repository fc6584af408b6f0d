import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { SCREEN, Stretch } from '#kit';

/** A node as large as the screen. */
export const Layer = ({ children, ...node }: NodeProps) => (
  <node {...SCREEN} {...node}>
    <Stretch />
    {children}
  </node>
);
