import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import { TweenViewAction } from './TweenViewAction';
import { TweenViewActionVO } from './TweenViewActionVO';
import type { ViewAction } from './ViewAction';

/** Fades a node from the opacity that it has when the step begins. */
export const fadeTo = (
  node: Node,
  opacity: number,
  milliseconds: number,
  easing = Easing.Quadratic.InOut,
): ViewAction => new TweenViewAction(new TweenViewActionVO(node, { opacity }, milliseconds, easing));
