import type { Host } from '../core/Host';
import { SystemClock } from '../core/SystemClock';
import type { Size } from '../math/geometry';
import { decodeAhead } from '../renderer/decodedPictures';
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

  async loadImage(url: string): Promise<HTMLImageElement> {
    const response = await fetch(url);
    if (!response.ok) throw new Error(`The picture ${url.split('?')[0]} did not load`);
    const file = await response.blob();
    const image = await showFile(file);
    // A picture that cannot be decoded ahead is decoded when it is drawn.
    await decodeAhead(image, file).catch(() => {});
    return image;
  }

  setCursor(cursor: 'default' | 'pointer'): void {
    this.canvas.style.cursor = cursor;
  }

  openUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  }
}

async function showFile(file: Blob): Promise<HTMLImageElement> {
  const image = new Image();
  const url = URL.createObjectURL(file);
  const loaded = new Promise((resolve, reject) => {
    image.onload = resolve;
    image.onerror = () => reject(new Error(`A file of type "${file.type}" is no picture`));
  });
  image.src = url;
  await loaded.finally(() => URL.revokeObjectURL(url));
  return image;
}
