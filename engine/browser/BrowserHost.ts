import type { Host } from '../core/Host';
import { SystemClock } from '../core/SystemClock';
import type { Size } from '../math/geometry';
import type { TextInput } from '../text/TextInput';
import { CanvasTextMeasurer } from './CanvasTextMeasurer';
import { describeDevice } from './describeDevice';
import { PageTextField } from './PageTextField';
import { WebAudioOutput } from './WebAudioOutput';

/** A web page or web view, with the canvas that the engine draws on. */
export class BrowserHost implements Host {
  readonly device = describeDevice(navigator, location.hostname);
  readonly audioOutput = new WebAudioOutput();
  readonly clock = new SystemClock();
  readonly textMeasurer = new CanvasTextMeasurer();
  readonly textInput: TextInput = { open: (request) => new PageTextField(request) };

  constructor(readonly canvas: HTMLCanvasElement) {}

  get frameSize(): Size {
    // A page that opens out of sight may have no size yet.
    return { width: this.canvas.clientWidth || 1, height: this.canvas.clientHeight || 1 };
  }

  random(): number {
    return Math.random();
  }

  loadImage(url: string): Promise<HTMLImageElement> {
    return new Promise((resolve, reject) => {
      const image = new Image();
      // WebGL refuses a picture from another origin unless that origin has allowed it.
      image.crossOrigin = 'anonymous';
      image.onload = () => resolve(image);
      image.onerror = () => reject(new Error(`The picture ${url.split('?')[0]} did not load`));
      image.src = url;
    });
  }

  setCursor(cursor: 'default' | 'pointer'): void {
    this.canvas.style.cursor = cursor;
  }

  openUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  }
}
