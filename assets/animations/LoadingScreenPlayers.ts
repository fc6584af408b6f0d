import { AnimationClip } from '#engine/animation/AnimationClip';

export default new AnimationClip('LoadingScreenPlayers', {
  paths: {
    Players: {
      x: [
        [0, -700],
        [0.75, 0, 'cubicOut'],
      ],
      // A wide screen shows the place where they wait.
      opacity: [
        [0, 0],
        [0.2, 255],
      ],
    },
  },
});
