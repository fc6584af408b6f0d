import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import type { TweenValues } from '#game/view/vl/actions/TweenViewActionVO';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';

/** Milliseconds. The bar, the marker and its number move as one. */
export const TWEEN_TIME = 200;

export const glide = (node: Node, to: TweenValues): ViewAction =>
  new TweenViewAction(new TweenViewActionVO(node, to, TWEEN_TIME, Easing.Quadratic.InOut));
