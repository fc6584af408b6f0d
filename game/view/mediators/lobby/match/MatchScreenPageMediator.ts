import { MediatorNames } from '#game/constants/MediatorNames';
import { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';
import type { AbstractLobbyMatchScreenViewLogic } from '#game/view/vl/lobby/match/AbstractLobbyMatchScreenViewLogic';

/** The routes of one page of the match screen. It comes and goes with the screen's mediator, and serves a hidden page too. */
export abstract class MatchScreenPageMediator<
  Page extends AbstractLobbyMatchScreenViewLogic = AbstractLobbyMatchScreenViewLogic,
> extends ViewLogicMediator<Page> {
  constructor(page: Page) {
    super(`${MediatorNames.LOBBY_MATCH_SCREEN}/${page.viewData.name}`, page);
  }
}
