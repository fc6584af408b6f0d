import type { InstallReferrerPlugin, PhoneBridge, ShareOptions, SharingPlugin } from '../PhoneBridge';

/** Stands in for the phone in a plain browser: a hidden tab is a paused application. */
export class PagePhoneBridge implements PhoneBridge {
  /** A friend's link leads to this page, not to a store that would remember it. */
  readonly installReferrer: InstallReferrerPlugin = {
    getReferrer: async () => ({ referrer: new URLSearchParams(location.search).get('referrer') ?? undefined }),
  };

  readonly sharing: SharingPlugin | undefined;

  /** @param shareSheet for browsers that have none of their own */
  constructor(shareSheet?: SharingPlugin['shareWithOptions']) {
    const shareWithOptions = 'share' in navigator ? shareInBrowser : shareSheet;
    this.sharing = shareWithOptions && { shareWithOptions };
  }

  async ready(): Promise<void> {}

  on(event: 'pause' | 'resume', listener: () => void): void {
    document.addEventListener(event, listener);
    document.addEventListener('visibilitychange', () => {
      if (document.hidden === (event === 'pause')) listener();
    });
  }
}

async function shareInBrowser({ message, url }: ShareOptions) {
  await navigator.share({ text: message, url });
  return { completed: true };
}
