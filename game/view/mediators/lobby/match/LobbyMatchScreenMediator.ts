/*
 * Owns the mediators of the match screen's pages and chooses which page is shown. The page
 * mediators are made together with this one, but they join the facade when it is registered and
 * leave it when it is removed. Questions about flying icons and the first playable match are
 * answered by the view.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { FlyingIconDestination } from '#game/model/flyingIcon/FlyingIconDestination';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import { GroupPlayOffScreenMediator } from '#game/view/mediators/cup/GroupPlayOffScreenMediator';
import { TournamentScreenMediator } from '#game/view/mediators/cup/TournamentScreenMediator';
import { GoldenBootScreenMediator } from '#game/view/mediators/goldenBoot/GoldenBootScreenMediator';
import { LeaderboardGlobalMediator } from '#game/view/mediators/leaderboard/LeaderboardGlobalMediator';
import { LeaderboardRoomMediator } from '#game/view/mediators/leaderboard/LeaderboardRoomMediator';
import { PenaltyRewardScreenMediator } from '#game/view/mediators/penalty/PenaltyRewardScreenMediator';
import { PenaltyRoomScreenMediator } from '#game/view/mediators/penalty/PenaltyRoomScreenMediator';
import type { LobbyMatchScreenViewLogic } from '#game/view/vl/lobby/match/LobbyMatchScreenViewLogic';
import { RewardScreenMediator } from '../../matchReward/RewardScreenMediator';
import { AbstractLobbyScreenMediator } from '../AbstractLobbyScreenMediator';
import { MatchListMediator } from './MatchListMediator';
import type { MatchScreenPageMediator } from './MatchScreenPageMediator';
import { TeamSelectionPageMediator } from './TeamSelectionPageMediator';

/** Switches the match screen and its pages. What a page shows and asks for goes through that page's mediator. */
export class LobbyMatchScreenMediator
  extends AbstractLobbyScreenMediator<LobbyMatchScreenViewLogic>
  implements FlyingIconSource, FlyingIconDestination
{
  static readonly NAME = MediatorNames.LOBBY_MATCH_SCREEN;

  /**
   * Holds the same instances from construction to removal, so that onRemove() can take out exactly
   * what onRegister() put in.
   */
  private readonly pages: readonly MatchScreenPageMediator[];

  /**
   * The view must already have its page controllers, since each is handed to its mediator here.
   * RewardScreenMediator occurs twice, once for the ordinary reward page and once for that of the
   * quick match. A page's mediator is named after the view's viewData.name, so a page with the
   * name "reward" ends in "/reward". The names have to differ from page to page, because removal
   * goes by name.
   */
  constructor(view: LobbyMatchScreenViewLogic) {
    super(LobbyMatchScreenMediator.NAME, view);
    this.pages = [
      // One for each page, in the order of the pages.
      new MatchListMediator(view.matchListController),
      new RewardScreenMediator(view.rewardScreen),
      new LeaderboardRoomMediator(view.roomLeaderboardController),
      new LeaderboardGlobalMediator(view.globalLeaderboardController),
      new GoldenBootScreenMediator(view.goldenBootController),
      new TournamentScreenMediator(view.tournamentController),
      new RewardScreenMediator(view.quickMatchRewardScreen),
      new TeamSelectionPageMediator(view.teamSelectionScreen),
      new PenaltyRoomScreenMediator(view.penatlyRoomController),
      new PenaltyRewardScreenMediator(view.penaltyRewardScreen),
      new GroupPlayOffScreenMediator(view.groupPlayoffController),
    ];
  }

  /** The index with which to ask for the tutorial's `MATCH_BUTTON`; without one the list answers nothing. */
  get firstPlayableMatchIndex(): number | undefined {
    // Undefined means that the list has no playable match at the moment.
    return this.viewLogic.matchListController.firstPlayableIndex;
  }

  /**
   * The payload is optional and is passed on as it is. The answer can be a bare point, a target
   * object or undefined, so callers have to tell the three apart.
   */
  getFlyingIconSource(type: FlyingIconType, payload?: FlyingIconPayloadVO): Point | FlyingIconTargetVO | undefined {
    return this.viewLogic.getFlyingIconSource(type, payload);
  }

  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    return this.viewLogic.getFlyingIconDestination(type);
  }

  /**
   * The base call connects the close event. After it every page is registered, including those
   * that are hidden, so a page can take in its data before it is shown.
   */
  override onRegister(): void {
    super.onRegister();
    for (const page of this.pages) this.facade.registerMediator(page);
  }

  /**
   * The pages were registered separately, so they have to be removed separately. Otherwise they
   * would go on handling notifications after their screen's mediator has gone.
   */
  override onRemove(): void {
    for (const { mediatorName } of this.pages) this.facade.removeMediator(mediatorName);
  }

  protected override interests(): Interest[] {
    // The inherited entry switches the match screen as a whole, and the added one switches the
    // page within it.
    return [
      ...super.interests(),
      on(LobbySceneNotifications.MatchScreen.SET_ACTIVE_SCREEN, (page) => this.viewLogic.setScreen(page)),
    ];
  }
}
