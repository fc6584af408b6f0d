/**
 * The words in which scenarios are written. Building a step has no effect; only running it has.
 *
 *     runScenario({
 *       name: SCENARIO_NAME,
 *       beforeLoad: [showLoadingOverlay()],
 *       assets: [AssetsNames.CREDITS_WINDOW],
 *       steps: [hideLoadingOverlay(), send(CREATE_VIEW), pause(PLAY_WINDOW_APPEAR, mediatorName), pause()],
 *     });
 *
 * Blocks and the loading overlay that its steps put up go with a scenario, whether it ends, fails or is stopped.
 */

import { facade } from '#engine/framework/Facade';
import type { BodyArgument, BodyOf } from '#engine/framework/Notification';
import type { RequestType } from '#game/constants/network/RequestType';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { createRequest, type RequestArgument, type RequestBodyOf } from '#game/model/network/requests';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { AsyncModelAction } from './AsyncModelAction';
import { ConditionalNotificationModelAction } from './ConditionalNotificationModelAction';
import { ConditionalSequenceModelAction } from './ConditionalSequenceModelAction';
import { EmptyModelAction } from './EmptyModelAction';
import { MakeCallbackModelAction } from './MakeCallbackModelAction';
import type { ModelAction } from './ModelAction';
import { ModelActionsProxy } from './ModelActionsProxy';
import { PauseScenarioModelAction } from './PauseScenarioModelAction';
import { PutUpModelAction } from './PutUpModelAction';
import { ScenarioModelAction } from './ScenarioModelAction';
import { SendEvaluatedNotificationModelAction } from './SendEvaluatedNotificationModelAction';
import { SendNetworkRequestModelAction } from './SendNetworkRequestModelAction';
import { SendNotificationModelAction } from './SendNotificationModelAction';
import { SequenceModelAction } from './SequenceModelAction';
import { TakeDownModelAction } from './TakeDownModelAction';
import { TimeoutModelAction } from './TimeoutModelAction';
import { WaitForMultipleModelAction } from './WaitForMultipleModelAction';
import { WaitUntilModelAction } from './WaitUntilModelAction';

/** No animation at the beginning of a wait lasts longer, in milliseconds. */
const COVERED_TIME = 2000;

/** Nested lists are flattened and gaps left out, so `hasReward && [send(…), pause()]` may stand among the steps. */
export type Steps = readonly (ModelAction | Steps | false | null | undefined)[];

interface Scenario {
  /** Without one, the scenario cannot be continued or stopped. */
  readonly name?: string;
  readonly beforeLoad?: Steps;
  /** Loaded before `steps` and released after them. */
  readonly assets?: readonly string[];
  readonly steps: Steps;
  /** Sent after each step, with an `ActionProgressVO`. */
  readonly progressNotification?: string;
}

export function runScenario({ name, beforeLoad = [], assets, steps, progressNotification }: Scenario): void {
  const scenario = assets
    ? new ScenarioModelAction(flatten(beforeLoad), flatten(steps), assets)
    : sequence([beforeLoad, steps]);
  if (progressNotification) scenario.setProgressNotification(progressNotification);
  facade.retrieveProxy(ModelActionsProxy).runAction(scenario.setActionName(name));
}

export const send = <Name extends string>(name: Name, ...[body]: BodyArgument<Name>): ModelAction =>
  new SendNotificationModelAction(name, body);

/** As `send`, with a body (and, if need be, a name) that is worked out when the step runs. */
export const sendEvaluated = <Name extends string>(
  name: Name | (() => Name | undefined),
  body: () => BodyOf<Name>,
): ModelAction => new SendEvaluatedNotificationModelAction(name, body);

/** As `send`, if the predicate holds when the step runs. */
export const sendIf = <Name extends string>(
  predicate: () => boolean,
  name: Name,
  ...[body]: BodyArgument<Name>
): ModelAction => new ConditionalNotificationModelAction(predicate, [name], [body]);

/** Raises an input block, or replaces the one of that name. By default it lets no tap through. */
export function blockInputs(...values: ConstructorParameters<typeof BlockInputsVO>): ModelAction {
  const block = new BlockInputsVO(...values);
  return new PutUpModelAction(
    block.name,
    () => facade.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, block),
    // This very block: by then another flow may have replaced it.
    () => facade.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, block),
  );
}

export const unblockInputs = (name: string): ModelAction =>
  new TakeDownModelAction(name, () => facade.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, name));

/**
 * A spinner over everything. All flows share it, and whoever removes it removes it for all: a block of its own keeps it
 * there for as long as this scenario needs it.
 */
export function showLoadingOverlay(): ModelAction {
  const block = new BlockInputsVO(OverlayRequests.SCENARIO_LOADING, true);
  return new PutUpModelAction(
    block.name,
    () => {
      facade.retrieveProxy(UserInputProxy).addBlockRequest(block);
      facade.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    },
    () => {
      facade.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, block);
      facade.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    },
  );
}

/** For a wait that begins with an animation: the spinner comes only if the scenario has not gone on when that is over. */
export function showLateLoadingOverlay(): ModelAction {
  const wait = sequence([delay(COVERED_TIME), showLoadingOverlay(), pause()]);
  return new PutUpModelAction(
    OverlayRequests.SCENARIO_LOADING,
    () => wait.run(),
    () => wait.stopScenario(),
  );
}

export const hideLoadingOverlay = (): ModelAction =>
  new TakeDownModelAction(OverlayRequests.SCENARIO_LOADING, () =>
    facade.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY),
  );

export const call = (callback: () => void): ModelAction => new MakeCallbackModelAction(callback);

/** Sends the notification, if there is one, and waits until the scenario is continued by name. */
export const pause = <Name extends string = string>(name?: Name, ...[body]: BodyArgument<Name>): ModelAction =>
  new PauseScenarioModelAction(name, body);

export const delay = (milliseconds: number): ModelAction => new TimeoutModelAction(milliseconds);

/** For a state whose coming nobody announces. */
export const waitUntil = (condition: () => boolean): ModelAction => new WaitUntilModelAction(condition);

/** Waits until `done` is called, but not for ever. The label names it in the time-out's log line. */
export const waitFor = (label: string, start: (done: () => void) => void): ModelAction =>
  new AsyncModelAction(start, label);

type BodySource<Type extends RequestType> =
  undefined extends RequestBodyOf<Type> ? [body?: () => RequestBodyOf<Type>] : [body: () => RequestBodyOf<Type>];

const create = <Type extends RequestType>(type: Type, body: (() => RequestBodyOf<Type>) | undefined) =>
  createRequest(type, ...([body?.()] as RequestArgument<Type>));

/** Waits until the answer is applied; a failure holds the scenario up. The body is worked out when the step runs. */
export const request = <Type extends RequestType>(type: Type, ...[body]: BodySource<Type>): ModelAction =>
  new SendNetworkRequestModelAction(() => create(type, body));

/** As `request`, but the scenario also goes on after a failure or a continue. */
export const skippableRequest = <Type extends RequestType>(type: Type, ...[body]: BodySource<Type>): ModelAction =>
  new SendNetworkRequestModelAction(() => create(type, body), true);

/** Runs the steps together and waits for one continue for each; with no steps, it does not wait. */
export function waitForEach(steps: Steps): ModelAction {
  const actions = flatten(steps);
  return actions.length > 0 ? new WaitForMultipleModelAction(actions) : new EmptyModelAction();
}

/** Several steps that count as one. */
export const sequence = (steps: Steps): SequenceModelAction => new SequenceModelAction(flatten(steps));

/** Steps that are skipped unless the predicate holds when their turn comes. */
export const onlyIf = (predicate: () => boolean, steps: Steps): ModelAction =>
  new ConditionalSequenceModelAction(predicate, flatten(steps));

const isList = (step: Steps[number]): step is Steps => Array.isArray(step);

const flatten = (steps: Steps): ModelAction[] => steps.flatMap((step) => (isList(step) ? flatten(step) : step || []));
