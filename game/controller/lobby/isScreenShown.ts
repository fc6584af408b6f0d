/*
 * Tells whether a mediator's view node is active; a mediator that is not found counts as not
 * shown.
 */
import { facade } from '#engine/framework/Facade';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';

export function isScreenShown(mediatorName: string): boolean {
  return facade.retrieveMediator<ViewLogicMediator>(mediatorName)?.viewLogic.getNode().active ?? false;
}
