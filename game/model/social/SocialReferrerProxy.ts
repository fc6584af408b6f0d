/*
 * Asks the phone's install-referrer plugin for its answer and puts the referrer text into the
 * local storage under one key. retrieveReferrer only chooses between the plugin and a log line;
 * keepReferrer does the work and handles its own failures, so the caller's callback is reached
 * either way.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import type { InstallReferrerPlugin } from '#game/platform/PhoneBridge';
import { platform } from '#game/platform/Platform';

/** Keeps the store's install referrer for the first login, on Android builds. */
export class SocialReferrerProxy extends ModelProxy {
  static readonly NAME = ProxyNames.SOCIAL_REFERRER;

  constructor() {
    super(SocialReferrerProxy.NAME);
  }

  /** Calls back once whatever the outcome, unless the store never answers. */
  async retrieveReferrer(callback: () => void): Promise<void> {
    console.log('Retrieving referrer data');
    const plugin = platform.phone.installReferrer;
    if (plugin) await this.keepReferrer(plugin);
    else console.log('Referral plugin not available:');
    callback();
  }

  private async keepReferrer(plugin: InstallReferrerPlugin): Promise<void> {
    // The try covers the storage as well as the plugin; an error that got out would skip the
    // callback in retrieveReferrer.
    try {
      const answer = await plugin.getReferrer();
      console.log(JSON.stringify(answer));
      if (answer?.referrer)
        this.facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.REFERRER_KEY, answer.referrer);
    } catch (error) {
      console.error(error);
    }
  }
}
