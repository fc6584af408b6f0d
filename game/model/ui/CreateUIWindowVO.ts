/*
 * Carries a node together with the window type, which may be left out.
 */
import type { Node } from '#engine/core/Node';
import type { UIWindowType } from '#game/constants/ui/UIWindowType';

export class CreateUIWindowVO {
  constructor(
    readonly node: Node,
    readonly type?: UIWindowType,
  ) {}
}
