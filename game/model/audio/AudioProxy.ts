/*
 * Keeps one settings record in step with local storage and the audio engine. Construction loads
 * the stored record, or stores the defaults when there is none, and then sets the engine's master
 * volume. A change reaches both places through dataUpdated, but only the engine through setData.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { clamp } from '#engine/math/scalar';
import { ProxyNames } from '#game/constants/ProxyNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { AudioUtils } from '#game/utils/AudioUtils';
import { LocalStorageProxy } from '../storage/LocalStorageProxy';
import { AudioSettingsVO } from './vo/AudioSettingsVO';

/** The audio settings, which belong to the device and not to the player. */
export class AudioProxy extends ModelProxy {
  static readonly NAME = ProxyNames.AUDIO;
  static readonly MASTER_MAX = 0.65;

  /**
   * Field initialisers run right after super() returns, so the storage is there when the
   * constructor calls retriveSettings.
   */
  private readonly storage = this.facade.retrieveProxy(LocalStorageProxy);
  private settings = new AudioSettingsVO(AudioProxy.MASTER_MAX, AudioProxy.MASTER_MAX);

  constructor() {
    super(AudioProxy.NAME);
    this.retriveSettings();
  }

  get isEffectMuted(): boolean {
    return this.settings.effectsVolume === 0;
  }
  set isEffectMuted(muted: boolean) {
    // The level from before muting is not kept: 0.3 that is muted and then unmuted becomes 0.65.
    this.settings.effectsVolume = muted ? 0 : AudioProxy.MASTER_MAX;
    this.dataUpdated();
  }

  getSettings(): AudioSettingsVO {
    return this.settings;
  }

  /** Applies the record without storing it. */
  setData(settings: AudioSettingsVO): void {
    this.settings = settings;
    this.updateAudioEngine();
  }

  retriveSettings(): void {
    const stored = this.storage.getObject<Partial<AudioSettingsVO>>(LocalStorageKey.AUDIO_SETTINGS);
    if (stored) this.settings = new AudioSettingsVO(toVolume(stored.effectsVolume), toVolume(stored.musicVolume));
    else this.updateStorage();
    this.updateAudioEngine();
  }

  dataUpdated(): void {
    this.updateStorage();
    this.updateAudioEngine();
  }

  updateStorage(): void {
    this.storage.set(LocalStorageKey.AUDIO_SETTINGS, this.settings);
  }

  updateAudioEngine(): void {
    AudioUtils.masterVolume = this.settings.effectsVolume;
  }
}

/**
 * A stored 2 becomes 0.65 and -1 becomes 0. A missing value or a string such as "0.3" gives 0.65,
 * because Number.isFinite converts nothing.
 */
const toVolume = (stored: unknown): number =>
  Number.isFinite(stored) ? clamp(Number(stored), 0, AudioProxy.MASTER_MAX) : AudioProxy.MASTER_MAX;
