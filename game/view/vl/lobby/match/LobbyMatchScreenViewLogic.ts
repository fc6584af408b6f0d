/*
 * Holds the pages of the match screen and answers questions about icons and the tutorial on their
 * behalf. Each page is built on its own child node and registered as a sub-screen while the fields
 * are filled in, and the constructor then opens the match list. Questions about flying icons and
 * the tutorial's hand are put to the pages in turn through `firstAnswer`, so a page needs to know
 * only its own targets.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { GroupPlayOffScreenViewLogic } from '#game/view/vl/cup/groupPlayoff/GroupPlayOffScreenViewLogic';
import { LobbyTournamentScreenViewLogic } from '#game/view/vl/cup/tournament/LobbyTournamentScreenViewLogic';
import { GoldenBootScreenViewLogic } from '#game/view/vl/goldenBoot/GoldenBootScreenViewLogic';
import { LeaderboardGlobalScreenViewLogic } from '#game/view/vl/leaderboard/global/LeaderboardGlobalScreenViewLogic';
import { LeaderboardRoomScreenViewLogic } from '#game/view/vl/leaderboard/room/LeaderboardRoomScreenViewLogic';
import { PenaltyRewardScreenViewLogic } from '#game/view/vl/penalty/room/PenaltyRewardScreenViewLogic';
import { PenaltyRoomScreenViewLogic } from '#game/view/vl/penalty/room/PenaltyRoomScreenViewLogic';
import type { TutorialHandTarget } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { LobbyMatchRewardScreenViewLogic } from '../../matchReward/LobbyMatchRewardScreenViewLogic';
import { QuickMatchRewardScreenViewLogic } from '../../matchReward/QuickMatchRewardScreenViewLogic';
import { AbstractLobbySubScreenContainerViewLogic } from '../AbstractLobbySubScreenContainerViewLogic';
import type { AbstractLobbyMatchScreenViewLogic } from './AbstractLobbyMatchScreenViewLogic';
import { LobbyTeamSelectionScreenViewLogic } from './LobbyTeamSelectionScreenViewLogic';
import { LobbyMatchMatchListViewLogic } from './matchList/LobbyMatchMatchListViewLogic';

/** The screen on which the player lands: the match list and every page that it leads to. */
export class LobbyMatchScreenViewLogic extends AbstractLobbySubScreenContainerViewLogic<AbstractLobbyMatchScreenViewLogic> {
  readonly type = MainScreenType.MATCH;

  // The pages, in the order of their numbers.
  readonly matchListController = this.page('MatchSelection', LobbyMatchMatchListViewLogic);
  readonly rewardScreen = this.page('RewardScreen', LobbyMatchRewardScreenViewLogic);
  readonly roomLeaderboardController = this.page('LeaderboardScreen', LeaderboardRoomScreenViewLogic);
  readonly globalLeaderboardController = this.page('GlobalLeaderboardScreen', LeaderboardGlobalScreenViewLogic);
  readonly goldenBootController = this.page('GoldenBootScreen', GoldenBootScreenViewLogic);
  readonly tournamentController = this.page('TournamentScreen', LobbyTournamentScreenViewLogic);
  readonly quickMatchRewardScreen = this.page('QuickMatchRewardScreen', QuickMatchRewardScreenViewLogic);
  readonly teamSelectionScreen = this.page('TeamSelectionScreen', LobbyTeamSelectionScreenViewLogic);
  readonly penatlyRoomController = this.page('PenaltyRoomUI', PenaltyRoomScreenViewLogic);
  readonly penaltyRewardScreen = this.page('PenaltyRewardScreen', PenaltyRewardScreenViewLogic);
  readonly groupPlayoffController = this.page('GroupPlayoffScreen', GroupPlayOffScreenViewLogic);

  constructor(node: Node) {
    super(node);
    // The fields are filled in between `super` and this line, so the match list is already
    // registered when it is opened.
    this.setScreen(MatchScreenType.MATCH_LIST, false);
  }

  override setState(state: LobbySetActiveScreenVO): void {
    super.setState(state);
    // The carousel belongs to the match list's header and is told only after the base class has
    // taken the new state.
    this.matchListController.header.loopCarousel.updateBackgroundScrollState();
  }

  getFlyingIconSource(type: FlyingIconType, payload?: FlyingIconPayloadVO): Point | FlyingIconTargetVO | undefined {
    // The pages are asked whether or not they are open, so one that is not on show can answer too.
    return this.firstAnswer((page) => page.getFlyingIconSource(type, payload));
  }

  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    return this.firstAnswer((page) => page.getFlyingIconDestination(type));
  }

  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget, index?: number): TutorialHandTarget {
    // The two ways of saying "nothing" meet here: `firstAnswer` ends with `undefined`, while the
    // tutorial's type uses `null`.
    return this.firstAnswer((page) => page.getTutorialHandTarget(target, index)) ?? null;
  }

  /**
   * The type parameter keeps the concrete class, so that fields such as `matchListController`
   * offer their own members and not just those of the base.
   */
  private page<Page extends AbstractLobbyMatchScreenViewLogic>(name: string, View: new (node: Node) => Page): Page {
    return this.addSubScreen(new View(this.viewData.require(name)));
  }

  private firstAnswer<Answer>(ask: (page: AbstractLobbyMatchScreenViewLogic) => Answer): Answer | undefined {
    for (const page of this.subScreens) {
      const answer = ask(page);
      // The test is for any truthy value, so both `null` and `undefined` pass the question on. A
      // point at 0, 0 is still an object and counts as an answer. If the first page gives
      // `undefined`, the second `null` and the third a node, the node is returned and no further
      // page is asked.
      if (answer) return answer;
    }
    return undefined;
  }
}
