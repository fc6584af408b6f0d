import type { PhoneBridge, SafeAreaPlugin, SharingPlugin } from '../PhoneBridge';
import { settings } from '../Settings';

/** Stands in for the phone in a plain browser: a hidden tab is a paused application. */
export class PagePhoneBridge implements PhoneBridge {
  readonly safeArea: SafeAreaPlugin = {
    getInsets(success) {
      if (settings.safeArea !== 'silent') success(settings.safeArea);
    },
  };

  readonly sharing: SharingPlugin | undefined =
    'share' in navigator
      ? {
          shareWithOptions: ({ message, url }) =>
            navigator.share({ text: message, url }).then(() => ({ completed: true })),
        }
      : undefined;

  async ready(): Promise<void> {}

  on(event: 'pause' | 'resume', listener: () => void): void {
    document.addEventListener(event, listener);
    document.addEventListener('visibilitychange', () => {
      if (document.hidden === (event === 'pause')) listener();
    });
  }
}
