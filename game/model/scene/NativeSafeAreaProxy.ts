import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { SafeAreaInsets } from '#game/platform/PhoneBridge';
import { platform } from '#game/platform/Platform';

/** The parts of a phone's screen that its notch and its home bar cover. Native builds only. */
export class NativeSafeAreaProxy extends ModelProxy {
  static readonly NAME = ProxyNames.NATIVE_SAFE_AREA;

  private insets: SafeAreaInsets = { top: 0, bottom: 0 };

  constructor() {
    super(NativeSafeAreaProxy.NAME);
  }

  /** In frame pixels, as is the bottom one. */
  get topSafeArea(): number {
    return this.insets.top;
  }

  get bottomSafeArea(): number {
    return this.insets.bottom;
  }

  /** Calls back once whatever happens, unless the plugin stays silent: the caller sets a time limit for that. */
  retrieveSafeAreaZone(done: () => void): void {
    let answered = false;
    const answer = (insets = this.insets) => {
      this.insets = insets;
      if (answered) return;
      answered = true;
      done();
    };
    const fail = (error: unknown) => {
      console.error(error);
      answer();
    };
    try {
      if (platform.phone.safeArea) platform.phone.safeArea.getInsets(answer, fail);
      else answer();
    } catch (error) {
      // What `done` throws is no failure of the plugin.
      if (answered) throw error;
      fail(error);
    }
  }
}
