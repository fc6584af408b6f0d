import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { AbstractPenaltyRoomPlayPageViewLogic } from '#game/view/vl/penalty/room/AbstractPenaltyRoomPlayPageViewLogic';
import { PenaltyRoomRewardScreenViewLogic } from '#game/view/vl/penalty/room/PenaltyRoomRewardScreenViewLogic';
import type { PenaltyRoomScreenViewLogic } from '#game/view/vl/penalty/room/PenaltyRoomScreenViewLogic';
import { MatchScreenPageMediator } from '../lobby/matchScreen/MatchScreenPageMediator';

const { MatchScreen, PenaltyRoomScreen } = LobbySceneNotifications;

export class PenaltyRoomScreenMediator extends MatchScreenPageMediator<PenaltyRoomScreenViewLogic> {
  override onRegister(): void {
    const { playPages, rewardController } = this.viewLogic;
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
    return [
      on(PenaltyRoomScreen.STAND_IN_QUEUE, (queue) => room.standInQueue(queue)),
      on(PenaltyRoomScreen.STOP_QUEUE_TIMER, () => room.queueController.stopTimer()),
      on(PenaltyRoomScreen.SHOW_REWARDS, (result) => room.showRewards(result)),
      on(MatchScreen.PENALTY_SET_MULTIPLIER, (multiplier) => room.selectMultiplier(multiplier)),
      on(ContestNotifications.SEGMENT_TIMER_TICK, () => room.timerTick()),
    ];
  }
}
