import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { ViewAction } from './ViewAction';
import { tweenTo } from './viewSteps';

/** Fades a node from the opacity that it has when the step begins. */
export const fadeTo = (
  node: Node,
  opacity: number,
  milliseconds: number,
  easing = Easing.Quadratic.InOut,
): ViewAction => tweenTo(node, { opacity }, milliseconds, easing);
