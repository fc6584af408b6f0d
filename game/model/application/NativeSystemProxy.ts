import { ModelProxy } from '#engine/framework/ModelProxy';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ProxyNames } from '#game/constants/ProxyNames';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { platform } from '#game/platform/Platform';
import { TimeUtils } from '#game/utils/TimeUtils';

/** Measures how long the phone kept the game in the background. Native builds only. */
export class NativeSystemProxy extends ModelProxy {
  static readonly NAME = ProxyNames.NATIVE_SYSTEM;
  /** Milliseconds. Away for longer, the game starts over. */
  static readonly BACKGROUND_TIMEOUT = 300_000;

  /** By the wall clock, which runs on while the phone sleeps. None in the foreground. */
  private pauseTime: number | undefined;

  constructor() {
    super(NativeSystemProxy.NAME);
    platform.phone.on('pause', () => this.onPause());
    platform.phone.on('resume', () => this.onResume());
  }

  get isPaused(): boolean {
    return this.pauseTime !== undefined;
  }

  private onPause(): void {
    this.pauseTime = TimeUtils.currentTime();
  }

  private onResume(): void {
    if (this.pauseTime === undefined) return;
    const timeAway = TimeUtils.currentTime() - this.pauseTime;
    this.pauseTime = undefined;
    if (timeAway > NativeSystemProxy.BACKGROUND_TIMEOUT) {
      console.log('Application timed out, reloading');
      this.sendNotification(ApplicationNotifications.APPLICATION_TIMED_OUT);
    } else if (this.facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneName() === MediatorNames.LOBBY_SCENE) {
      this.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
    }
  }
}
