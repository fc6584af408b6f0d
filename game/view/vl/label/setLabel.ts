import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';

/** Writes a text or a number into the label at the path. */
export function setLabel(root: Node, path: string, text: string | number): Label {
  const label = root.requireComponent(Label, path);
  label.string = String(text);
  return label;
}
