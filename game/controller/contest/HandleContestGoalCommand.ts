import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import type { GoalStrikeJson } from '#game/model/network/wire/socket';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { locatePitchEvent } from './locatePitchEvent';

/** A player has shot at goal. */
export class HandleContestGoalCommand extends SimpleCommand<GoalStrikeJson> {
  execute({ body: event }: Notification<GoalStrikeJson>): void {
    const place = locatePitchEvent(event);
    if (!place) return;
    const { contest, segment, isCurrent, isMe, isMyTeam } = place;
    this.facade.retrieveProxy(ContestProxy).processContestOnline(contest, event.playerId);
    segment.incrementGoalPoints(event);
    if (isMe) this.countGoals(event.goals?.length ?? 0);

    if (!isCurrent || !event.success) return;
    const game = this.facade.retrieveProxy(GameProxy);
    const goal = event.goals?.at(-1);
    if (isMe && this.isScoringMinigameOpen()) {
      game.myLastGoal = goal;
    } else if (isMe) {
      // The socket was down, and the icons that should have brought the points have landed without them.
      this.sendNotification(LobbySceneNotifications.Game.UPDATE_GOAL_POINTS_VIEW, { goal, isMyTeam });
    } else {
      const icon = game.createGoalPointsFlyingIcon(event.playerId, isMyTeam, goal, event.playerPointsIncrement, true);
      // Under the windows: it must not cross a minigame or a page that hides the pitch.
      icon.overlayMode = false;
      this.sendNotification(FlyingIconNotifications.SHOW, icon);
      this.sendNotification(LobbySceneNotifications.Game.UPDATE_TEAM_PLAYER_DATA, event);
    }
    if (
      contest.matchType === MatchType.QUICK_MATCH &&
      this.facade.hasMediator(MediatorNames.QUICK_MATCH_RANKING_WINDOW)
    ) {
      this.sendNotification(QuickMatchRankingWindowNotifications.UPDATE);
    }
  }

  /** For the player screen. The balances and the season's data bring the numbers only when they are next fetched. */
  private countGoals(goals: number): void {
    this.facade.retrieveProxy(ScoreProxy).addGoods(GoodsType.GOALS, goals);
    this.facade.retrieveProxy(TrophyProxy).addGoals(this.facade.retrieveProxy(SeasonProxy).seasonNumber, goals);
  }

  /** These end with icons that fly to the score, and only then does it change. */
  private isScoringMinigameOpen(): boolean {
    const actions = this.facade.retrieveProxy(ModelActionsProxy);
    return [ScenarioNames.GATE_SHOT_SCENARIO, ScenarioNames.DUEL_MINIGAME_SCENARIO].some((name) =>
      actions.hasAction(name),
    );
  }
}
