import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ContestProxy } from './ContestProxy';

/** Asks for the start bonus of each match at its kick-off. */
export class ContestLiveRewardHandlerProxy extends ModelProxy {
  static readonly NAME = ProxyNames.CONTEST_LIVE_REWARD_HANDLER;

  private readonly timers = new Map<string, Timer>();

  constructor() {
    super(ContestLiveRewardHandlerProxy.NAME);
  }

  hasHandler(matchId: string): boolean {
    return this.timers.has(matchId);
  }

  registerHandler(matchId: string, matchStart: number): void {
    const check = () => {
      this.timers.delete(matchId);
      this.sendNotification(ContestNotifications.LiveMatchRewardWindow.CHECK_REWARD, matchId);
    };
    const timeLeft = matchStart - engine.clock.date();
    if (timeLeft > 0) this.timers.set(matchId, engine.clock.after(timeLeft, check));
    else check();
  }

  /** Also gives up a check or claim that is under way, which would otherwise keep out every later one. */
  cleanUp(): void {
    this.facade.retrieveProxy(ContestProxy).contestLiveRewardClaimingId = undefined;
    for (const timer of this.timers.values()) timer.cancel();
    this.timers.clear();
  }
}
