/*
 * Keeps one timer for each match that has yet to start and sends a reward check when it fires. The
 * check carries the match id and leaves the rest to its receivers. A claim in progress is tracked
 * in ContestProxy, not here, so cleaning up has to reset both that id and the timers.
 */
import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ContestProxy } from '../contest/ContestProxy';

/** Asks for the start bonus of each match at its kick-off. */
export class ContestLiveRewardHandlerProxy extends ModelProxy {
  static readonly NAME = ProxyNames.CONTEST_LIVE_REWARD_HANDLER;

  /**
   * Holds only pending timers, by match id; a match whose check has been sent is no longer in it.
   */
  private readonly timers = new Map<string, Timer>();

  constructor() {
    super(ContestLiveRewardHandlerProxy.NAME);
  }

  hasHandler(matchId: string): boolean {
    return this.timers.has(matchId);
  }

  /**
   * Expects hasHandler to be false for the match: the map has room for one timer per id, and
   * cleanUp cancels only what the map holds.
   */
  registerHandler(matchId: string, matchStart: number): void {
    const check = () => {
      this.timers.delete(matchId);
      this.sendNotification(ContestNotifications.LiveMatchRewardWindow.CHECK_REWARD, matchId);
    };
    // With a start at 10000 and the time at 4000, the timer runs for 6000. At zero or below the
    // check is sent at once, before this method returns, and no timer is stored.
    const timeLeft = matchStart - TimeUtils.currentTime();
    if (timeLeft > 0) this.timers.set(matchId, engine.clock.after(timeLeft, check));
    else check();
  }

  /** Gives up a check, window or claim that is under way, which would otherwise keep out every later one. */
  abandonClaim(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    if (contests.contestLiveRewardClaimingId === undefined) return;
    contests.contestLiveRewardClaimingId = undefined;
    this.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, ScenarioNames.MATCH_LIVE_REWARD_SCENARIO);
    const window = new RemoveSceneMediatorVO(MediatorNames.LIVE_MATCH_REWARD_WINDOW);
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, window);
  }

  cleanUp(): void {
    this.abandonClaim();
    // Clearing the map alone would not stop the timers, and they would still send their checks.
    for (const timer of this.timers.values()) timer.cancel();
    this.timers.clear();
  }

  override onReload(): void {
    this.cleanUp();
  }
}
