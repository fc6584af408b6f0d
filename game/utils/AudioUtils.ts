import { type TweenChain, tween } from '#engine/animation/TweenChain';
import { assetName } from '#engine/assets/assetName';
import type { AudioClip } from '#engine/audio/AudioClip';
import { engine } from '#engine/core/Engine';
import { AudioAssetsNames as Sounds } from '../constants/assets/AudioAssetsNames';
import { RandomUtils } from './RandomUtils';

/** What a fade animates: the volume of one playing sound. */
class TweenableAudio {
  constructor(readonly id: number) {}

  get volume(): number {
    return engine.audio.getVolume(this.id);
  }
  set volume(value: number) {
    engine.audio.setVolume(this.id, value);
  }
}

interface Fade {
  readonly chain: TweenChain<TweenableAudio>;
  readonly endsSound: boolean;
}

const withFactor = (factor: number, ...paths: string[]) => paths.map((path) => [assetName(path), factor] as const);

/** Every sound goes through here, at its clip's factor times the master volume. */
export class AudioUtils {
  /** By clip name; a clip that is not listed has the factor 1. */
  static readonly SOUND_VOLUME: ReadonlyMap<string, number> = new Map([
    ...withFactor(0.3, Sounds.STADIUM_LOOP),
    ...withFactor(0.4, Sounds.MINIGAME_STADIUM_LOOP, Sounds.PASS_STADIUM_LOOP),
    ...withFactor(0.4, ...[0, 1, 2].map((stage) => Sounds.getPassStadiumLoopByStage(stage))),
    ...withFactor(0.5, Sounds.MINIGAME_STADIUM_SUCCESS, Sounds.MINIGAME_STADIUM_FAIL, Sounds.PASS_STADIUM_FAIL),
    ...withFactor(0.5, Sounds.GET_GOODS_ANIMATION, Sounds.DUEL_BLAST, Sounds.DUEL_TICK, Sounds.DUEL_CARD_WHOOSH),
    ...withFactor(0.5, Sounds.DUEL_WON, Sounds.DUEL_LOST),
    ...withFactor(2, ...[...'CEGKLOPSV'].map((symbol) => Sounds.getSlotCombinationSound(symbol))),
  ]);

  static readonly toName = assetName;

  private static _masterVolume = 1;
  /** The running fade of each sound. */
  private static readonly fades = new Map<number, Fade>();

  static get masterVolume(): number {
    return AudioUtils._masterVolume;
  }
  static set masterVolume(value: number) {
    AudioUtils._masterVolume = value;
    // A fade would make its sound heard again. One that was fading in plays on in silence, to return with the others.
    if (value === 0) for (const [id, { endsSound }] of AudioUtils.fades) AudioUtils.endFade(id, endsSound);
    for (const { id, clip } of engine.audio.playing) engine.audio.setVolume(id, AudioUtils.getVolume(clip.name));
  }

  static getVolume(clipName: string): number {
    return (AudioUtils.SOUND_VOLUME.get(clipName) ?? 1) * AudioUtils._masterVolume;
  }

  static play(clip: AudioClip | undefined): number | undefined {
    return AudioUtils.runAudioClip(clip, false);
  }

  static playLoop(clip: AudioClip | undefined): number | undefined {
    return AudioUtils.runAudioClip(clip, true);
  }

  static playRandom(clips: readonly (AudioClip | undefined)[] | undefined): void {
    AudioUtils.play(RandomUtils.getRandomItem(clips) ?? undefined);
  }

  static runAudioClip(clip: AudioClip | undefined, loop: boolean): number | undefined {
    return clip && engine.audio.play(clip, loop, AudioUtils.getVolume(clip.name));
  }

  static stopAudioClip(id: number | undefined): void {
    if (id !== undefined) AudioUtils.endFade(id, true);
  }

  /** From silence up to the volume that the sound has now. */
  static fadeIn(id: number | undefined, milliseconds: number): void {
    if (id === undefined) return;
    const volume = engine.audio.getVolume(id);
    engine.audio.setVolume(id, 0);
    AudioUtils.fade(id, volume, milliseconds, false);
  }

  /** Down to silence, and then the sound stops. */
  static fadeOut(id: number | undefined, milliseconds: number): void {
    if (id !== undefined) AudioUtils.fade(id, 0, milliseconds, true);
  }

  /** Stops every running fade together with its sound. */
  static resetTweenables(): void {
    for (const id of AudioUtils.fades.keys()) AudioUtils.endFade(id, true);
  }

  private static fade(id: number, volume: number, milliseconds: number, endsSound: boolean): void {
    AudioUtils.endFade(id, false);
    const chain = tween(new TweenableAudio(id))
      .to(milliseconds / 1000, { volume })
      .call(() => AudioUtils.endFade(id, endsSound));
    AudioUtils.fades.set(id, { chain, endsSound });
    chain.start();
  }

  private static endFade(id: number, stopSound: boolean): void {
    AudioUtils.fades.get(id)?.chain.stop();
    AudioUtils.fades.delete(id);
    if (stopSound) engine.audio.stop(id);
  }
}
