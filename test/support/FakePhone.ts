/*
 * Plays a phone in memory: copied texts and share options land in arrays that a test can read, and
 * `emit` passes a pause or resume to the listeners that `on` has registered.
 */
import { Emitter } from '#engine/core/Emitter';
import type {
  ClipboardPlugin,
  InstallReferrerPlugin,
  PhoneBridge,
  SafeAreaPlugin,
  ShareOptions,
  SharingPlugin,
} from '#game/platform/PhoneBridge';

export class FakePhone implements PhoneBridge {
  readonly copied: string[] = [];
  readonly shared: ShareOptions[] = [];
  /**
   * A test can set this or another plugin field to undefined, to play a phone that lacks it.
   */
  safeArea: SafeAreaPlugin | undefined = { getInsets: (success) => success({ top: 0, bottom: 0 }) };
  clipboard: ClipboardPlugin | undefined = { copy: (text) => this.copied.push(text) };
  installReferrer: InstallReferrerPlugin | undefined = { getReferrer: async () => ({}) };
  sharing: SharingPlugin | undefined = {
    shareWithOptions: async (options) => {
      this.shared.push(options);
      return { completed: true, app: 'messages' };
    },
  };
  private readonly events = new Emitter();

  async ready(): Promise<void> {}

  on(event: 'pause' | 'resume', listener: () => void): void {
    this.events.on(event, listener);
  }

  emit(event: 'pause' | 'resume'): void {
    this.events.emit(event);
  }
}
