/*
 * Carries a window's mediator and an optional type, as CreateUIWindowVO does for a node.
 */
import type { UIWindowType } from '#game/constants/ui/UIWindowType';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';

export class RegisterUIWindowVO {
  constructor(
    readonly mediator: ViewLogicMediator,
    readonly type?: UIWindowType,
  ) {}
}
