/*
 * Picks a random kick sound, and replaces a running crowd loop with a reaction to success or
 * failure.
 */
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AudioUtils } from '#game/utils/AudioUtils';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { SoundLoop } from './SoundLoop';

const REACTION_FADE_IN = 1000;

/**
 * The sounds are numbered from 1, not from 0.
 */
export const randomKickSound = (): string =>
  AudioAssetsNames.getPlayerKickSound(RandomUtils.getRandomNumber(1, AudioAssetsNames.COUNT_KICK_SOUND));

/** The crowd's murmur gives way to its cheer or its groan. */
export function playCrowdReaction(crowd: SoundLoop, success: boolean): void {
  const sound = success ? AudioAssetsNames.MINIGAME_STADIUM_SUCCESS : AudioAssetsNames.MINIGAME_STADIUM_FAIL;
  // Nothing waits for this fade, so the loop and the reaction overlap.
  crowd.fadeOut();
  AudioUtils.fadeIn(AudioUtils.play(BundleAssetsLoader.getAudio(sound)), REACTION_FADE_IN);
}
