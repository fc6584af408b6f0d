import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { TweenValues } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';

/** Milliseconds. The bar, the marker and its number move as one. */
export const TWEEN_TIME = 200;

export const glide = (node: Node, to: TweenValues): ViewAction => tweenTo(node, to, TWEEN_TIME, Easing.Quadratic.InOut);
