/**
 * Short words for chains of view actions. Times are milliseconds.
 *
 *     inTurn(wait(300), atOnce(playClip(animation, 'Appear'), tweenTo(glow, { opacity: 0 }, 250)), run(done)).play();
 */

import type { ClipPlayer } from '#engine/animation/ClipPlayer';
import type { EasingFunction } from '#engine/animation/easing';
import { AnimationViewAction } from './AnimationViewAction';
import { DelayViewAction } from './DelayViewAction';
import { MakeCallbackViewAction } from './MakeCallbackViewAction';
import { SequenceViewAction } from './SequenceViewAction';
import { SimultaneousViewAction } from './SimultaneousViewAction';
import { TweenViewAction } from './TweenViewAction';
import { type TweenValues, TweenViewActionVO } from './TweenViewActionVO';
import type { ViewAction } from './ViewAction';
import { WaitForAnimationEventViewAction } from './WaitForAnimationEventViewAction';

export const inTurn = (...steps: ViewAction[]): ViewAction => new SequenceViewAction(steps);

export const atOnce = (...steps: ViewAction[]): ViewAction => new SimultaneousViewAction(steps);

export const wait = (duration: number): ViewAction => new DelayViewAction(duration);

export const run = (callback: () => void): ViewAction => new MakeCallbackViewAction(callback);

/** Without a name, the default clip. */
export const playClip = (animation: ClipPlayer, name?: string): ViewAction => new AnimationViewAction(animation, name);

/** The steps follow an event of the clip. Begin this together with the clip. */
export const onClipEvent = (animation: ClipPlayer, event: string, ...steps: ViewAction[]): ViewAction =>
  inTurn(new WaitForAnimationEventViewAction(animation, event), ...steps);

/** From the values that the target has when the step begins; linear without an easing. */
export const tweenTo = (target: object, to: TweenValues, duration: number, easing?: EasingFunction): ViewAction =>
  new TweenViewAction(new TweenViewActionVO(target, to, duration, easing));

/** Starts something for each item, with a pause after each. */
export const staggered = <Item>(items: readonly Item[], pause: number, start: (item: Item) => void): ViewAction =>
  inTurn(...items.flatMap((item) => [run(() => start(item)), wait(pause)]));
