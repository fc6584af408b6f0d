/** For a view logic that serves several prefabs, not all of which have every part. */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';

export function showIfPresent(root: Node, path: string, isShown: boolean | undefined): void {
  const node = root.find(path);
  if (node) node.active = Boolean(isShown);
}

export function writeIfPresent(root: Node, path: string, text: string | number | undefined): void {
  const label = root.find(path)?.getComponent(Label);
  if (label) label.string = `${text ?? ''}`;
}
