import type { AudioOutput } from '../audio/AudioOutput';
import type { Size } from '../math/geometry';
import type { TextInput } from '../text/TextInput';
import type { TextMeasurer } from '../text/TextMeasurer';
import type { Clock } from './Clock';
import type { Node } from './Node';

export interface Device {
  readonly os: 'android' | 'ios' | 'windows' | 'macos' | 'other';
  readonly isBrowser: boolean;
  readonly isMobile: boolean;
  readonly userAgent: string;
  /** A language tag such as "en-GB". */
  readonly language: string;
  readonly hostName: string;
}

export interface Renderer {
  /** Called only for frames in which something changed; each node's `changes` say what. */
  render(changed: readonly Node[]): void;
  /** Fetches what it needs to draw in 3D. */
  load3D?(): Promise<void>;
}

/** Everything the engine needs of the place it runs in: a browser, or a test. */
export interface Host {
  readonly clock: Clock;
  readonly device: Device;
  readonly audioOutput?: AudioOutput;
  readonly textMeasurer: TextMeasurer;
  readonly textInput: TextInput;
  /** The screen's size at boot, in CSS pixels; later sizes are given to `engine.view.setFrameSize`. */
  readonly frameSize: Size;
  /** Uniform, from 0 up to but not including 1. */
  random(): number;
  /** Rejects when the picture cannot be had. Without a renderer only its size matters. */
  loadImage(url: string): Promise<Size>;
  setCursor(cursor: 'default' | 'pointer'): void;
  openUrl(url: string): void;
}
