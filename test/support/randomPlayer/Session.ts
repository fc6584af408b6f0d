import { format } from 'node:util';
import { onTestFinished, vi } from 'vitest';
import { modules } from '#assets/bundle';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ManualClock } from '#engine/headless/ManualClock';
import { Physics } from '#engine/physics/Physics';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { NetworkError } from '#game/model/network/NetworkError';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import type { StorePlugin } from '#game/platform/StorePlugin';
import { samples } from '#kit';
import type { Backend, BackendOptions } from '#server/Backend';
import type { Random } from '#server/world/Random';
import { levelStart } from '#server/world/rules';
import { advance, sleep } from '../engine';
import { launchGame, type TestGame } from '../game';
import { startBackend } from '../startBackend';
import { dealMinigames, newestPerson } from './happenings';
import { LockstepNetwork } from './LockstepNetwork';
import { Proofreader, SAMPLE_MARK } from './Proofreader';

const PLATFORMS = [BuildTypePlatform.ANDROID, BuildTypePlatform.IOS, BuildTypePlatform.BROWSER];
const SCREENS = [
  { width: 1080, height: 1920 },
  { width: 1080, height: 2400 },
  { width: 1536, height: 2048 },
];
const LANGUAGES = ['en', 'en', 'de', 'el', 'tr'];
const WORLD_SPEEDS = [1, 1, 4];
const SEATINGS = ['tutorial', 'tutorial', 'member', 'member', 'captain', 'captain', 'none'] as const;

interface Device {
  platform: BuildTypePlatform;
  frameSize: { width: number; height: number };
  language: string;
  store?: StorePlugin;
}

/** One game on one device against its own back-end, with everything that may vary drawn from the seed. */
export class Session {
  /** Errors that were logged or thrown where nobody could catch them, failures without a cause, and blemishes. */
  readonly errors: string[] = [];
  notifications = 0;
  reloads = 0;
  /** Whether the network has been tampered with since the last reload, so that a failure may be told. */
  isFailureExpected = false;

  private constructor(
    readonly game: TestGame,
    readonly backend: Backend,
    readonly network: LockstepNetwork,
  ) {}

  static start(random: Random): Promise<Session> {
    const world = {
      seed: random.between(1, 2 ** 30),
      speed: random.pick(WORLD_SPEEDS),
      seating: random.pick(SEATINGS),
      dailyBonus: random.chance(0.5),
      startBonus: random.chance(0.5),
      promotions: random.chance(0.5),
      attacks: true,
    };
    return Session.launch(random, world, (backend) => {
      giveHeadStart(backend, random);
      return {
        platform: random.pick(PLATFORMS),
        frameSize: random.pick(SCREENS),
        language: random.pick(LANGUAGES),
      };
    });
  }

  static async launch(random: Random, world: BackendOptions, prepare: (backend: Backend) => Device): Promise<Session> {
    await importAll();
    const clock = new ManualClock();
    const backend = await startBackend({ clock: () => clock.date(), ...world });
    const { platform, frameSize, language, store } = prepare(backend);
    const network = new LockstepNetwork(backend, random);
    onTestFinished(() => network.close());
    vi.spyOn(console, 'log').mockReturnValue();
    vi.spyOn(samples, 'word').mockReturnValue(SAMPLE_MARK);
    const device = { os: 'other', isBrowser: true, isMobile: false, userAgent: '', hostName: '127.0.0.1' } as const;
    const game = await launchGame({
      settings: { ...backend.settings, platform },
      host: {
        clock,
        random: () => random.next(),
        frameSize,
        device: { ...device, language },
      },
      platform: { http: network, sockets: network, ...(store && { store }) },
    });
    const session = new Session(game, backend, network);
    session.watch();
    return session;
  }

  /** The longer the wait, the longer its frames: as on a slow phone, and cheap. */
  async wait(milliseconds: number, { frames = true, frame = 33 } = {}): Promise<void> {
    for (let waited = 0; waited < milliseconds; ) {
      const step = Math.min(milliseconds - waited, frames ? Math.max(frame, waited / 10) : 5000, 5000);
      await engine.assets.idle();
      await this.network.exchange();
      sleep(step);
      if (frames) advance(0);
      this.backend.world.update();
      waited += step;
    }
  }

  private watch(): void {
    const note = (...error: unknown[]) => void this.errors.push(format(...error));
    vi.spyOn(console, 'error').mockImplementation(note);
    const onRejection = (reason: unknown) => note(reason);
    process.on('unhandledRejection', onRejection);
    onTestFinished(() => void process.off('unhandledRejection', onRejection));
    engine.renderer = new Proofreader((fault) => this.errors.push(fault));
    this.game.recorder.stop();
    facade.spy(({ name, body }) => {
      this.notifications++;
      if (name === ApplicationNotifications.RELOAD_APPLICATION) {
        this.reloads++;
        // A payment outlives the reload, with the mishap that it may have met.
        const isPaying = facade.retrieveProxy(NetworkProxy).haveRequest(RequestType.VALIDATE_PAYMENT);
        this.isFailureExpected = !this.network.isSound || (this.isFailureExpected && isPaying);
      }
      if (name === NetworkNotifications.HANDLE_SERVER_ERROR && !this.hasCause(body)) {
        note('The reconnect message came on a sound network:', body);
      }
    });
  }

  private hasCause(error: unknown): boolean {
    const causes = [this.followsDeletion, this.crossedKick, this.isAboutOldTeam];
    return this.isFailureExpected || causes.some((isCause) => isCause.call(this, error));
  }

  /** No message follows: the client fetches the team anew, or needs that team's match no more. */
  private isAboutOldTeam(error: unknown): boolean {
    if (!(error instanceof NetworkError)) return false;
    const isAnnounced = error.requestType === RequestType.CONTEST_INFO;
    const isOldMatch = isAnnounced && error.code === NetworkCodes.CONTEST_MATCH_IS_NOT_VALID;
    return isOldMatch || error.code === NetworkCodes.TEAM_HAS_CHANGED;
  }

  /** With his team, a player leaves the match whose reward he is about to claim. */
  private crossedKick(error: unknown): boolean {
    const isClaim = error instanceof NetworkError && error.requestType === RequestType.MATCH_CLAIM_REWARD;
    return isClaim && !newestPerson(this.backend)?.teamId;
  }

  /** A deletion whose answer was lost leaves the device with a token that the next login finds dead. */
  private followsDeletion(error: unknown): boolean {
    const isUnknownUser = error instanceof NetworkError && error.code === NetworkCodes.USER_NOT_FOUND;
    return isUnknownUser && this.network.asked.some((path) => path.endsWith('/delete'));
  }
}

let imported: Promise<unknown> | undefined;

/** A module's first import takes more turns than its next, so what loads side by side would arrive in another order. */
function importAll(): Promise<unknown> {
  imported ??= Promise.all([...modules.paths.map((path) => modules.load(path)), new Physics().load()]);
  return imported;
}

/** A few minutes of play would unlock little, and meet few minigames. */
function giveHeadStart(backend: Backend, random: Random): void {
  const { switches, world } = backend;
  switches.forNewcomer(() => {
    if (random.chance(0.25)) return;
    switches.setBalance(GoodsType.EXPERIENCE, levelStart(random.pick([2, 5, 12, 40])) - 1);
    switches.setBalance(GoodsType.STAMINA, random.pick([0, 3, 100, 5000, 5000]));
    switches.setBalance(GoodsType.GOLD, random.pick([0, 5000]));
    switches.setBalance(GoodsType.SKILL_POINT, random.between(0, 5));
    dealMinigames(backend, random);
    if (random.chance(0.3)) switches.ownSkins();
    if (switches.me.teamId && random.chance(0.3)) switches.fillTrophyShelf();
    if (random.chance(0.5)) switches.teams.useUpFreeTransfers();
    if (switches.me.teamId && random.chance(0.5)) switches.teams.close();
    if (random.chance(0.3)) {
      // Its reward waits for him, now or soon.
      world.penaltyRooms.addPoints(switches.me, world.penaltyRooms.current().id, random.pick([2, 500]));
      switches.endPenaltyRoom(random.pick([0, 20_000, 100_000]));
    }
  });
}
