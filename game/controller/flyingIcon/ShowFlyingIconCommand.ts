/*
 * Turns a request for flying icons into a complete flight and sends it on to be created. The
 * prefab, the landing point and the start are gathered from the request, the mediators and the
 * loaded assets. The name of a waiting scenario travels inside the flight, so that the landing can
 * continue it; if no flight comes about, this command has to do so itself.
 */
import type { Mediator } from '#engine/framework/Mediator';
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { Point } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import type { FlyingIconDestination } from '#game/model/flyingIcon/FlyingIconDestination';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { CreateFlyingIconVO } from '#game/model/flyingIcon/vo/CreateFlyingIconVO';
import type { FlyingIconVO } from '#game/model/flyingIcon/vo/FlyingIconVO';

/** The mediator that knows where each type lands. A skin names its own. */
const DESTINATIONS: Partial<Record<FlyingIconType, string>> = {
  [FlyingIconType.XP]: MediatorNames.SCORE,
  [FlyingIconType.LEVEL_UP]: MediatorNames.SCORE,
  [FlyingIconType.SHIELD]: MediatorNames.SCORE,
  [FlyingIconType.GOLD]: MediatorNames.SCORE,
  [FlyingIconType.STAMINA]: MediatorNames.SCORE,
  [FlyingIconType.DISTANCE]: MediatorNames.DISTANCE_PROGRESS_BAR,
  [FlyingIconType.GOAL_POINTS]: MediatorNames.UPPER_UI,
  [FlyingIconType.GOLDEN_BOOT]: MediatorNames.LOBBY_MATCH_SCREEN,
  [FlyingIconType.PENALTY_POINT]: MediatorNames.LOBBY_MATCH_SCREEN,
  [FlyingIconType.SKILL_POINT]: MediatorNames.NAVIGATION_BAR_UI,
};

/** Looks up both ends of a flight. When nothing can fly, the scenario that would wait for it goes on at once. */
export class ShowFlyingIconCommand extends SimpleCommand<CreateFlyingIconVO> {
  execute({ body: request }: Notification<CreateFlyingIconVO>): void {
    const flight = this.createFlight(request);
    if (flight) this.sendNotification(FlyingIconNotifications.CREATE_ICON, flight);
    else if (request.continueScenario) {
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, request.continueScenario);
    }
  }

  private createFlight(request: CreateFlyingIconVO): FlyingIconVO | undefined {
    const { type, payload, count, label, ignoreAppearAnimation, overlayMode } = request;
    // The type is compared with undefined, so a type whose value is falsy still flies. A count of
    // zero or less yields no flight, because no icon would ever land.
    if (type === undefined || count <= 0 || !this.facade.hasMediator(MediatorNames.FLYING_ICON_MANAGER)) return;
    const prefab = AssetsNames.getFlyingIcon(type);
    const destination = this.findDestination(type, request);
    // A landing point and a loaded prefab are required, whereas a start is not: findStart may
    // leave the position undefined.
    if (!destination || !this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(prefab)) return;
    return {
      type,
      payload,
      scenario: request.continueScenario,
      destination,
      prefab,
      count,
      label,
      ignoreAppearAnimation,
      overlayMode,
      ...this.findStart(type, request),
    };
  }

  private findDestination(
    type: FlyingIconType,
    { payload, destinationFunction }: CreateFlyingIconVO,
  ): Point | undefined {
    // A skin takes the mediator's name from its payload, so one type can land in different places.
    // A type missing from DESTINATIONS can fly only if the request brings a destinationFunction.
    const name = payload.kind === 'skin' ? payload.targetId : DESTINATIONS[type];
    const provider = name ? this.facade.retrieveMediator<Mediator & FlyingIconDestination>(name) : undefined;
    // The request's own function goes first, and the mediator is asked only if that gives null or
    // undefined. The last step turns a null into undefined, which the return type demands.
    return destinationFunction?.() ?? provider?.getFlyingIconDestination(type, payload) ?? undefined;
  }

  private findStart(type: FlyingIconType, request: CreateFlyingIconVO): Pick<FlyingIconVO, 'position' | 'scale'> {
    const rewardCard = this.facade.retrieveMediator<Mediator & FlyingIconSource>(MediatorNames.LOWER_UI);
    // A sourceFunction has the final word here: if it finds nothing, the reward card is not asked,
    // unlike the fallback in findDestination.
    const source = request.sourceFunction
      ? request.sourceFunction(type)
      : rewardCard?.getFlyingIconSource(type, request.payload);
    // A source comes either as an object with a position, which is taken as it is with its own
    // scale, or as a bare point, which gets the scale of the request. A point P and a requested
    // scale of 2 become a position P with scale 2. No source at all leaves the position undefined
    // but keeps the requested scale.
    return source && 'position' in source ? source : { position: source ?? undefined, scale: request.scale };
  }
}
