/*
 * Writes a number into a label, either at once or as a count that runs up or down to a target.
 * While a count runs, each step of the tween goes through the value setter, which redraws the
 * label with prefix, rounding, format and maximum. The current number, the target and the tween
 * are shared state, and stop() brings them back to rest: it ends the looping sound and lands on
 * the target. New counts therefore begin with stop(), and so does free().
 */
import { Tween } from '@tweenjs/tween.js';
import type { AudioClip } from '#engine/audio/AudioClip';
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AudioUtils } from '#game/utils/AudioUtils';
import { NumberParser } from '#game/utils/NumberParser';
import { TweenController } from '#game/view/vl/actions/TweenController';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

export enum Mode {
  DEFAULT = 1,
  /** Large numbers end in a letter: "123 K". */
  SHORT = 2,
  /** With the maximum after a slash. */
  MIN_MAX = 3,
  SHORT_MIN_MAX = 4,
}

/** Paths of sounds that are loaded already. */
export interface CountSounds {
  /** Once, when a count starts. */
  readonly sound?: string;
  /** For as long as it runs. */
  readonly loopSound?: string;
}

const clipAt = (path: string | undefined) => (path ? BundleAssetsLoader.getAudio(path) : undefined);

/** A label that counts from one number to the next. */
export class AnimatedNumberLabelViewLogic extends ViewLogic {
  /** Milliseconds. */
  static readonly TWEEN_DURATION = 600;

  readonly label = this.viewData.requireComponent(Label);

  /**
   * Undefined shows an empty label, without prefix or postfix. During a count it can be a
   * fraction.
   */
  private current: number | undefined;
  private target: number | undefined;
  private maxValue: number | undefined;
  private prefix = '';
  private postfix = '';
  private separator = ' ';
  private roundFactor = 1;
  private duration = AnimatedNumberLabelViewLogic.TWEEN_DURATION;
  private count: Tween | undefined;
  private readonly sound: AudioClip | undefined;
  private loopSound: AudioClip | undefined;
  private loopId: number | undefined;

  constructor(
    node: Node,
    private readonly mode = Mode.DEFAULT,
    /** Never shows more than the maximum. */
    private readonly clamp = false,
    { sound, loopSound }: CountSounds = {},
  ) {
    super(node);
    this.sound = clipAt(sound);
    this.loopSound = clipAt(loopSound);
  }

  get value(): number | undefined {
    return this.current;
  }
  /**
   * Redraws at once but does not apply the maximum; setData and setValueAnimated limit their
   * number before it gets here.
   */
  set value(value: number | undefined) {
    this.current = value;
    this.update();
  }

  /** Where the running count ends. */
  get tweenTargetValue(): number | undefined {
    return this.target;
  }

  /**
   * Shows at the next redraw, as do the postfix, the separator and the rounding; call update() to
   * see it sooner.
   */
  setPrefix(prefix: string): void {
    this.prefix = prefix;
  }

  setPostfix(postfix: string): void {
    this.postfix = postfix;
  }

  setSeparator(separator: string): void {
    this.separator = separator;
  }

  /** A factor of 10 shows one decimal, 100 two. */
  setRoundValue(factor: number): void {
    this.roundFactor = factor;
  }

  setTweenDuration(milliseconds: number): void {
    this.duration = milliseconds;
  }

  setSound(loop: AudioClip | undefined): void {
    this.loopSound = loop;
  }

  /** Without a maximum the earlier one stays. A running count goes on toward its own target. */
  setData(value: number | undefined, maxValue?: number): void {
    // Stored before the value is limited, so that a new maximum already holds for the value that
    // comes with it. Zero counts as no maximum given.
    if (maxValue) this.maxValue = maxValue;
    // Leaves a later stop() no target to jump to.
    this.target = undefined;
    this.value = value === undefined ? undefined : this.limit(value);
  }

  clearMaxValue(): void {
    this.maxValue = undefined;
  }

  setValueAnimated(value: number, withSound = true): void {
    this.stop();
    // Read after stop(), so a count that was interrupted continues from its target. An empty label
    // counts from 0.
    const shown = { value: this.current ?? 0 };
    this.target = this.limit(value);
    this.count = new Tween(shown)
      .to({ value: this.target }, this.duration)
      .onUpdate(() => {
        this.value = shown.value;
      })
      .onComplete(() => this.stop());
    TweenController.start(this.count);
    if (!withSound) return;
    AudioUtils.play(this.sound);
    this.loopId = AudioUtils.playLoop(this.loopSound);
  }

  addValueAnimated(difference: number, withSound = difference > 0): void {
    // Must come before the sum is taken: if a count from 10 to 20 has reached 14, adding 5 has to
    // end at 25, not 19.
    this.stop();
    this.setValueAnimated((this.current ?? 0) + difference, withSound);
  }

  /** A running count jumps to its target. */
  stop(): void {
    this.stopSound();
    this.count?.stop();
    this.count = undefined;
    // Lands on the exact target even when the tween was cut short; the target is cleared only
    // afterwards.
    if (this.target !== undefined) this.value = this.target;
    this.target = undefined;
  }

  stopSound(): void {
    AudioUtils.stopAudioClip(this.loopId);
    this.loopId = undefined;
  }

  update(): void {
    this.label.string = this.current === undefined ? '' : this.prefix + this.numbersOf(this.current) + this.postfix;
  }

  override free(): void {
    // Ends tween and loop first, so that no later step writes into a label that has been given up.
    this.stop();
    super.free();
  }

  private numbersOf(value: number): string {
    const text = this.format(NumberParser.round(value, this.roundFactor));
    const showsMaximum = this.mode === Mode.MIN_MAX || this.mode === Mode.SHORT_MIN_MAX;
    return showsMaximum && this.maxValue ? `${text}/${this.format(Math.floor(this.maxValue))}` : text;
  }

  private format(value: number): string {
    const isShort = this.mode === Mode.SHORT || this.mode === Mode.SHORT_MIN_MAX;
    return isShort
      ? NumberParser.getNumberWithExponentialLetter(value, this.separator)
      : NumberParser.parseNumber(value, this.separator);
  }

  private limit(value: number): number {
    // With a maximum of 100, 130 becomes 100. Without clamp it stays 130, and MIN_MAX shows it
    // before the slash.
    return this.clamp && this.maxValue ? Math.min(value, this.maxValue) : value;
  }
}
