import { vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { RandomUtils } from '#game/utils/RandomUtils';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { Backend, BackendOptions } from '#server/Backend';
import type { Crossing } from './Crossing';

export interface CrossingEvent {
  /** Android by default. */
  readonly platform?: BuildTypePlatform;
  readonly world?: BackendOptions;
  /** Whether it can come to a player without a team too. */
  readonly isForAll?: boolean;
  /** Whether the check that the lobby sent on its arrival is still unanswered, until the event releases the answer. */
  readonly needsDailyCheck?: boolean;
  /** Before the player signs in. */
  prepare?(): void;
  strike(crossing: Crossing): unknown;
}

const lateDailyCheck = (event?: Partial<CrossingEvent>): CrossingEvent => ({
  needsDailyCheck: true,
  strike: ({ session }) => session.network.release(),
  ...event,
});

/** Without a bonus, the check leads on to the lobby's popups. */
const lateInvitation = (asksToShare: boolean, event?: Partial<CrossingEvent>): CrossingEvent =>
  lateDailyCheck({
    prepare() {
      facade.retrieveProxy(MonitoringProxy).setFirstSession(false);
      vi.spyOn(RandomUtils, 'chance').mockReturnValue(asksToShare);
    },
    ...event,
  });

/** This build asks nobody to share, and goes on to the store's popup. */
const LATE_PROMOTION = { platform: BuildTypePlatform.IOS, world: { promotions: true } } as const;

/** As when the timer of the next daily bonus fires. */
export function passMidnight({ switches }: Backend): void {
  switches.dailyBonusDue();
  facade.retrieveProxy(DailyBonusProxy).nextRewardTime = TimeUtils.currentTime();
  facade.sendNotification(DailyBonusNotifications.CHECK_TIME);
}

/** Comes when the situation wants it, not by the clock, but only if the game's own timer runs. */
function midnight(): CrossingEvent {
  let isTimerRunning = false;
  return {
    prepare() {
      const bonus = facade.retrieveProxy(DailyBonusProxy);
      vi.spyOn(bonus, 'startTimer').mockImplementation(() => {
        isTimerRunning = bonus.nextRewardTime !== undefined;
      });
      vi.spyOn(bonus, 'stopTimer').mockImplementation(() => {
        isTimerRunning = false;
      });
    },
    strike: ({ backend }) => isTimerRunning && passMidnight(backend),
  };
}

/** The player has taken part, so that a reward waits for him. */
export function finishMatch({ switches, world }: Backend): void {
  world.pitch.run(switches.position(), 0);
  switches.finishMatch();
}

const isMatchRunning = ({ switches, world }: Backend) => world.timetable.running().includes(switches.match);

async function leaveAndReturn({ session }: Crossing, time: number): Promise<void> {
  const { phone } = session.game.platform;
  phone.emit('pause');
  await session.wait(time, { frames: false });
  phone.emit('resume');
}

/** No player waits for the check, so it must not hold up what he does. */
const duringDailyCheck = (happen: (crossing: Crossing) => unknown): CrossingEvent =>
  lateDailyCheck({
    async strike(crossing) {
      await happen(crossing);
      await crossing.observe(15_000);
      crossing.session.network.release();
    },
  });

/** What may come at any moment. */
export const EVENTS: Readonly<Record<string, CrossingEvent>> = {
  'late daily bonus': lateDailyCheck({ world: { dailyBonus: true } }),
  'late invitation to share': lateInvitation(true),
  'late invitation to sign in': lateInvitation(false),
  'late sale': lateInvitation(true, LATE_PROMOTION),
  'late personal offer': lateInvitation(true, {
    ...LATE_PROMOTION,
    strike({ session }) {
      facade.retrieveProxy(StoreProxy).promotion = undefined;
      session.network.release();
    },
  }),
  midnight: midnight(),
  'start bonus': {
    strike({ backend }) {
      backend.options.startBonus = true;
      backend.switches.announceQuickMatch({ atOnce: true });
    },
  },
  whistle: { strike: ({ backend }) => isMatchRunning(backend) && backend.switches.closeSegment() },
  'final whistle': { strike: ({ backend }) => isMatchRunning(backend) && finishMatch(backend) },
  'new season': { isForAll: true, strike: ({ backend }) => backend.switches.endSeason() },
  'new season during a daily check': duringDailyCheck(({ backend }) => backend.switches.endSeason()),
  kick: { strike: ({ backend }) => backend.switches.teams.kick() },
  'short absence': { isForAll: true, strike: (crossing) => leaveAndReturn(crossing, 3000) },
  'short absence during a daily check': duringDailyCheck((crossing) => leaveAndReturn(crossing, 3000)),
  'long absence': { isForAll: true, strike: (crossing) => leaveAndReturn(crossing, 400_000) },
  'lost socket': { isForAll: true, strike: ({ session }) => session.network.cutOff(0) },
};
