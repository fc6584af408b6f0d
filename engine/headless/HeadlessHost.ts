import type { Device, Host } from '../core/Host';
import type { Size } from '../math/geometry';
import type { TextMeasurer } from '../text/TextMeasurer';
import { EvenTextMeasurer } from './EvenTextMeasurer';
import { HeadlessTextInput } from './HeadlessTextInput';
import { ManualClock } from './ManualClock';

/** A host without screen, sound or network, whose every answer a test can set. */
export class HeadlessHost implements Host {
  readonly clock = new ManualClock();
  device: Device = {
    os: 'other',
    isBrowser: true,
    isMobile: false,
    userAgent: 'headless',
    language: 'en-US',
    hostName: '127.0.0.1',
  };
  textMeasurer: TextMeasurer = new EvenTextMeasurer();
  readonly textInput = new HeadlessTextInput();
  frameSize: Size = { width: 1080, height: 1920 };
  cursor = 'default';
  readonly openedUrls: string[] = [];
  /** The remote pictures that exist. Any address that is not http(s) is a file of the build and always loads. */
  readonly remoteImages = new Map<string, Size>();
  readonly requestedImages: string[] = [];
  private seed = 0.5 * 2 ** 32;

  random(): number {
    this.seed = (Math.imul(this.seed, 1664525) + 1013904223) >>> 0;
    return this.seed / 2 ** 32;
  }

  async loadImage(url: string): Promise<Size> {
    this.requestedImages.push(url);
    const image = /^https?:/.test(url) ? this.remoteImages.get(url) : { width: 1, height: 1 };
    if (!image) throw new Error('No such picture');
    return image;
  }

  setCursor(cursor: string): void {
    this.cursor = cursor;
  }

  openUrl(url: string): void {
    this.openedUrls.push(url);
  }
}
