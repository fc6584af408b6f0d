import { platform } from '#game/platform/Platform';

export class ClipboardUtils {
  static write(text: string): void {
    const plugin = platform.phone.clipboard;
    if (plugin) plugin.copy(text);
    // A web view may lack a clipboard or refuse it, and the player can do nothing about either.
    else globalThis.navigator?.clipboard?.writeText(text).catch(() => {});
  }
}
