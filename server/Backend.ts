import { once } from 'node:events';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { Duplex } from 'node:stream';
import type { Settings } from '#game/platform/Settings';
import { describeError } from './describeError';
import type { Faults } from './http/Faults';
import { isLocal } from './http/isLocal';
import { jsonReply, send, textReply } from './http/Reply';
import { type ImageReader, type ReceivedRequest, Services } from './http/Services';
import { StaticFiles } from './http/StaticFiles';
import { ReportLog } from './ReportLog';
import { StateFile } from './StateFile';
import { Switches } from './Switches';
import { createSettings, keysOf, SETTINGS_PATH } from './settings';
import { type ReceivedEvent, Sockets } from './sockets/Sockets';
import type { Audience } from './world/Pushes';
import { Random } from './world/Random';
import { createTiming } from './world/Timing';
import { World, type WorldOptions } from './world/World';

const LOOPBACK = '127.0.0.1';
const HEARTBEAT_MS = 100;
const SAVE_WITHIN_MS = 1000;
/** With the usual five seconds, a client on a busy machine sends into a connection that has just been closed. */
const KEEP_ALIVE_MS = 600_000;

/** Serves whatever is not a service: the game's page and files. */
export interface Site {
  serve(request: IncomingMessage, response: ServerResponse, pathname: string): void | Promise<void>;
  close?(): Promise<void>;
}

/** The defaults suit a test: a free port, nothing on disk, a clock that stands still, the same world every time. */
export interface BackendOptions extends Partial<Omit<WorldOptions, 'penaltyPassphrase'>> {
  port?: number;
  anyPortIfTaken?: boolean;
  /** The folder of the built game. */
  dist?: string;
  /** Serves the game in place of `dist`. */
  createSite?: (server: Server) => Promise<Site>;
  /** The image store's PNG of that name. Without it the store is empty, and the client falls back on its own pictures. */
  readImage?: ImageReader;
  /** Laid over the settings record that the page reads. */
  settings?: Partial<Settings>;
  /** Where the world and the clients' reports are kept. */
  dataFolder?: string;
  /** A clock to follow, such as `Date.now`; the world then moves by itself. */
  clock?: () => number;
  /** 2 makes matches, refills and seasons take half as long. */
  speed?: number;
  seed?: number;
  /** Whether `requests` and `socketEvents` are filled. They hold tokens, and grow without end. */
  record?: boolean;
  log?: (line: string) => void;
}

/**
 * All services on one port of the loopback interface. Tests steer it through this object;
 * none of that can be reached over the network.
 */
export class Backend {
  readonly world: World;
  readonly sockets: Sockets;
  readonly switches: Switches;
  readonly requests: ReceivedRequest[] = [];
  readonly socketEvents: ReceivedEvent[] = [];

  private readonly server = createServer({ keepAliveTimeout: KEEP_ALIVE_MS });
  private readonly services: Services;
  private readonly stateFile?: StateFile;
  private readonly log: (line: string) => void;
  private readonly timers: NodeJS.Timeout[] = [];
  private site?: Site;
  private baseAddress = '';
  private skipped = 0;
  /** Whether a player has done something since the last save. The simulated world alone is not worth one. */
  private isUnsaved = false;
  private stopped?: Promise<void>;

  static async start(options: BackendOptions = {}): Promise<Backend> {
    const backend = new Backend(options);
    await backend.listen();
    return backend;
  }

  private constructor(private readonly setup: BackendOptions) {
    const { dataFolder, log = console.error, readImage } = setup;
    const reports = new ReportLog(dataFolder && join(dataFolder, 'reports.log'));
    const noteChange = () => {
      this.isUnsaved = true;
    };
    this.log = log;
    this.stateFile = dataFolder ? StateFile.claim(join(dataFolder, 'world.json'), log) : undefined;
    this.sockets = new Sockets(
      () => this.updateWorld(),
      reports,
      log,
      (event) => {
        this.record(this.socketEvents, event);
        noteChange();
      },
    );
    this.world = this.createWorld();
    this.switches = new Switches(this.world);
    const onRequest = (request: ReceivedRequest) => this.record(this.requests, request);
    const disk = { noteChange, isSound: () => this.canSave(), save: () => this.save() };
    this.services = new Services(this.world, reports, log, onRequest, disk, readImage);
  }

  /** The base address of the services, and the address of the game. */
  get url(): string {
    return this.baseAddress;
  }

  /** What a client needs to find this back-end, as the page gets it from "settings.json". */
  get settings(): Partial<Settings> {
    return createSettings(this.url, this.setup.settings);
  }

  /** Can be changed at any time: `backend.options.guestsAllowed = false`. */
  get options(): WorldOptions {
    return this.world.options;
  }

  get faults(): Faults {
    return this.services.faults;
  }

  /** Moves the clock on and plays what happens meanwhile. */
  advance(ms: number): void {
    this.skipped += ms;
    this.world.update();
  }

  /** Sends an event on the game socket, or with a `chatRoom` audience on the chat socket. */
  push(event: string, payload: unknown, audience: Audience = 'everyone'): void {
    this.sockets.push(audience, event, payload);
  }

  /** May be called more than once. */
  stop(): Promise<void> {
    this.stopped ??= this.close();
    return this.stopped;
  }

  private async close(): Promise<void> {
    for (const timer of this.timers) clearInterval(timer);
    await this.sockets.close();
    this.save();
    this.stateFile?.release();
    await this.site?.close?.();
    const closed = new Promise((resolve) => this.server.close(resolve));
    this.server.closeAllConnections();
    await closed;
  }

  private createWorld(): World {
    const startTime = Date.now();
    const { clock = () => startTime, speed = 1, seed = 1 } = this.setup;
    const { seating = 'member', guestsAllowed = true, minRequiredVersion = '1.0.0', country = 'Spain' } = this.setup;
    const { lively = true, dailyBonus = false, startBonus = false, promotions = false, attacks = false } = this.setup;
    const { penaltyPassphrase } = keysOf(this.setup.settings);
    return new World({
      options: {
        seating,
        guestsAllowed,
        minRequiredVersion,
        country,
        lively,
        dailyBonus,
        startBonus,
        promotions,
        attacks,
        penaltyPassphrase,
      },
      clock: () => Math.floor(clock() + this.skipped),
      random: new Random(seed),
      timing: createTiming(speed),
      pushes: this.sockets,
      log: this.log,
      saved: this.stateFile?.read(),
    });
  }

  private record<T>(list: T[], entry: T): void {
    if (this.setup.record ?? true) list.push(entry);
  }

  private updateWorld(): World {
    this.world.update();
    return this.world;
  }

  private async listen(): Promise<void> {
    const { server, stateFile } = this;
    const { port = 0, anyPortIfTaken, dist, createSite, clock } = this.setup;
    const bind = (number: number) => once(server.listen(number, LOOPBACK), 'listening');
    await bind(port).catch((error: NodeJS.ErrnoException) => {
      if (!anyPortIfTaken || error.code !== 'EADDRINUSE') throw error;
      return bind(0);
    });
    this.baseAddress = `http://${LOOPBACK}:${(server.address() as AddressInfo).port}`;
    server.on('request', (request, response) => this.serve(request, response));
    server.on('upgrade', (request, stream, head) => this.upgrade(request, stream, head));
    if (createSite) this.site = await createSite(server);
    else if (dist) this.site = new StaticFiles(dist);

    if (clock) this.repeat(HEARTBEAT_MS, () => this.world.update());
    if (stateFile) this.repeat(SAVE_WITHIN_MS, () => this.keep(stateFile));
  }

  private keep(file: StateFile): void {
    if (this.isUnsaved) this.save();
    else file.renewLock();
    if (file.isLost) this.stop();
  }

  /** Returns whether the world is safe. One that nobody wants to keep always is. */
  private save(): boolean {
    if (!this.stateFile) return !this.setup.dataFolder;
    this.isUnsaved = !this.stateFile.write(this.world.state);
    return !this.isUnsaved;
  }

  /** After a failure, the first request for which there is room again need not wait for the next try. */
  private canSave(): boolean {
    return !this.stateFile?.isLost && (!this.stateFile?.isFailing || this.save());
  }

  private repeat(ms: number, work: () => void): void {
    const guarded = () => {
      try {
        work();
      } catch (error) {
        this.log(describeError(error));
      }
    };
    this.timers.push(setInterval(guarded, ms));
  }

  private async serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!isLocal(request)) return send(response, textReply(403, 'Only for pages of this machine'));
    // The host as the client names it, so that the page and the services stay one origin.
    const address = `http://${request.headers.host}${request.url}`;
    if (!URL.canParse(address)) return send(response, textReply(400, 'Bad address'));
    const url = new URL(address);
    try {
      if (this.services.handles(url.pathname)) await this.services.serve(request, response, url);
      else if (url.pathname === SETTINGS_PATH)
        send(response, jsonReply(createSettings(url.origin, this.setup.settings)));
      else if (this.site) await this.site.serve(request, response, url.pathname);
      else send(response, textReply(404, 'Not found'));
    } catch (error) {
      if (!request.errored) this.log(`A request failed: ${describeError(error)}`);
      response.destroy();
    }
  }

  private upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): void {
    // The development site listens for upgrades of its own.
    const mayBeForSite = this.server.listenerCount('upgrade') > 1;
    const isTaken = isLocal(request) && (this.sockets.upgrade(request, stream, head) || mayBeForSite);
    if (!isTaken) stream.destroy();
  }
}
