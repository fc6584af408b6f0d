import { facade } from '#engine/framework/Facade';
import type { HeadlessHost } from '#engine/headless/HeadlessHost';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { Environment } from '#game/constants/network/Environment';
import type { GoodsType } from '#game/constants/score/GoodsType';
import { StartupCommand } from '#game/controller/StartupCommand';
import { launch } from '#game/launch';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { installPlatform, type Platform } from '#game/platform/Platform';
import { applySettings, type Settings } from '#game/platform/Settings';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';
import { bootEngine } from './engine';
import { NotificationRecorder } from './NotificationRecorder';
import { createTestPlatform, type TestPlatform } from './platform';

export const BASE_ADDRESS = 'https://kickvale.test';

export interface GameOptions {
  settings?: Partial<Settings>;
  host?: Partial<HeadlessHost>;
  /** Ports in place of the fakes; pass an earlier game's `storage` to launch again on the same device. */
  platform?: Partial<Platform>;
}

export interface TestGame {
  host: HeadlessHost;
  platform: TestPlatform;
  recorder: NotificationRecorder;
}

/** A device with the engine running and an empty facade: a web build unless the settings say otherwise. */
export function prepareDevice(options: GameOptions = {}): TestGame {
  const host = bootEngine(options.host);
  const platform = Object.assign(createTestPlatform(), options.platform);
  facade.reset();
  installPlatform(platform);
  applySettings({
    environment: Environment.STAGE1,
    baseAddresses: { [Environment.STAGE1]: BASE_ADDRESS },
    geolocationAddress: BASE_ADDRESS,
    platform: BuildTypePlatform.BROWSER,
    ...options.settings,
  });
  return { host, platform, recorder: new NotificationRecorder() };
}

/** Every command and proxy of start-up is registered, but no scene is asked for: the test takes it from here. */
export function assembleGame(options: GameOptions = {}): TestGame {
  const game = prepareDevice(options);
  I18n.init();
  TimeParser.initMaps();
  const startup = new StartupCommand();
  startup.registerCommands();
  startup.registerProxies();
  startup.registerMediators();
  startup.initNetworkConfig();
  game.recorder.clear();
  return game;
}

/** The real launch, as in a browser: the launch scene has run and the loading scene has been asked for. */
export async function launchGame(options: GameOptions = {}): Promise<TestGame> {
  const game = prepareDevice(options);
  await launch();
  return game;
}

export const send = facade.sendNotification.bind(facade);

/** What the game believes the player to own. */
export const balanceOf = (type: GoodsType): number => facade.retrieveProxy(ScoreProxy).getGoodsBalance(type);
