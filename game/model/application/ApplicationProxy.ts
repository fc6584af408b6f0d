import { ModelProxy } from '#engine/framework/ModelProxy';
import { Version } from '#game/constants/application/Version';
import { ProxyNames } from '#game/constants/ProxyNames';

const toNumbers = (version: string): number[] => version.split('.').map(Number);

/** Knows the oldest client version that the servers accept. */
export class ApplicationProxy extends ModelProxy {
  static readonly NAME = ProxyNames.APPLICATION;

  private minRequiredVersion: string | null | undefined;

  constructor() {
    super(ApplicationProxy.NAME);
  }

  /** The first place that differs decides. Where none does, the player is let in. */
  get minRequiredVersionSatisfied(): boolean {
    if (!this.minRequiredVersion) return true;
    const minimum = toNumbers(this.minRequiredVersion);
    for (const [place, own] of toNumbers(Version.CURRENT_VERSION).entries()) {
      if (own > minimum[place]) return true;
      if (own < minimum[place]) return false;
    }
    return true;
  }

  setMinRequiredVersion(version: string | null | undefined): void {
    this.minRequiredVersion = version;
  }
}
