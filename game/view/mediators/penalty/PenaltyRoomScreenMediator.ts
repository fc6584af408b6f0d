/*
 * Stands between the penalty room screen and the game. Clicks from the play pages, the reward
 * screen and the leaderboard's scrolling go out as notifications, while queue, reward, leaderboard
 * and multiplier updates come in and go to the room's view or to one of its controllers. The
 * mediator keeps no state of its own.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { AbstractPenaltyRoomPlayPageViewLogic } from '#game/view/vl/penalty/room/AbstractPenaltyRoomPlayPageViewLogic';
import { LeaderboardPenaltyViewLogic } from '#game/view/vl/penalty/room/LeaderboardPenaltyViewLogic';
import { PenaltyRoomRewardScreenViewLogic } from '#game/view/vl/penalty/room/PenaltyRoomRewardScreenViewLogic';
import type { PenaltyRoomScreenViewLogic } from '#game/view/vl/penalty/room/PenaltyRoomScreenViewLogic';
import { MatchScreenPageMediator } from '../lobby/match/MatchScreenPageMediator';

const { MatchScreen, PenaltyRoomScreen } = LobbySceneNotifications;

export class PenaltyRoomScreenMediator extends MatchScreenPageMediator<PenaltyRoomScreenViewLogic> {
  override onRegister(): void {
    const { playPages, rewardController, leaderboardController } = this.viewLogic;
    // The scroll event comes from the list inside the leaderboard controller, not from the screen,
    // so that list is given as the source.
    this.relay(
      LeaderboardPenaltyViewLogic.SCROLLED_TO_LOAD,
      PenaltyRoomScreen.LOAD_RANGE_DATA,
      leaderboardController.leaderboard,
    );
    // Both clicks are tied page by page, as each page is its own source. The pages are read once,
    // at registration, so one added later would not be relayed.
    for (const page of playPages) {
      this.relay(AbstractPenaltyRoomPlayPageViewLogic.PLAY_CLICKED, MatchScreen.PENALTY_PLAY_CLICKED, page);
      this.relay(AbstractPenaltyRoomPlayPageViewLogic.MULTIPLIER_CLICKED, MatchScreen.PENALTY_MULTIPLIER_CLICKED, page);
    }
    this.relay(
      PenaltyRoomRewardScreenViewLogic.LEADERBOARD_CLICKED,
      PenaltyRoomScreen.LEADERBOARD_CLICKED,
      rewardController,
    );
  }

  protected override interests(): Interest[] {
    const room = this.viewLogic;
    // SET_LEADERBOARD_DATA hands its page to the controller, while SET_RANGE_DATA adds lines
    // straight to the list inside it. The finished game only sets the rounds of the reward screen;
    // showing the rewards takes SHOW_REWARDS, with a result of its own.
    return [
      on(PenaltyRoomScreen.STAND_IN_QUEUE, (queue) => room.standInQueue(queue)),
      on(PenaltyRoomScreen.STOP_QUEUE_TIMER, () => room.queueController.stopTimer()),
      on(PenaltyGameNotifications.GAME_COMPLETED, (rounds) => room.rewardController.setRounds(rounds)),
      on(PenaltyRoomScreen.SHOW_REWARDS, (result) => room.showRewards(result)),
      on(PenaltyRoomScreen.OPEN_LEADERBOARD, () => room.openLeaderboard()),
      on(PenaltyRoomScreen.SET_LEADERBOARD_DATA, (page) => room.leaderboardController.setData(page)),
      on(PenaltyRoomScreen.SET_RANGE_DATA, (range) => room.leaderboardController.leaderboard.addLines(range)),
      on(MatchScreen.PENALTY_SET_MULTIPLIER, (multiplier) => room.selectMultiplier(multiplier)),
      on(ContestNotifications.SEGMENT_TIMER_TICK, () => room.timerTick()),
    ];
  }
}
