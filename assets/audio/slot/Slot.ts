import { bell, horn, kick, run, whoosh } from '../instruments';
import { at, mix, sound } from '../synth';

// These are played at twice the master volume, hence the low peaks.
export default {
  Slot_L: sound(0.5, 0.15, () => run([0, -3], 0.1, (pitch) => bell(pitch, 0.3))),
  Slot_C: sound(0.7, 0.25, () => run([4, 9], 0.09)),
  Slot_O: sound(0.9, 0.3, () => run([4, 9, 13, 16, 21], 0.07)),
  Slot_E: sound(0.8, 0.3, () => mix(whoosh(0.25, 800, 4000), run([7, 14, 19], 0.08))),
  Slot_S: sound(0.9, 0.3, () => mix(kick(140), bell(-5, 0.9), bell(2, 0.9))),
  Slot_P: sound(1, 0.3, () => run([12, 16, 14, 19, 24], 0.1)),
  Slot_G: sound(0.9, 0.35, () =>
    mix(
      run([0, 7], 0.14, (pitch) => horn(pitch, 0.14)),
      at(0.28, horn(12, 0.55)),
    ),
  ),
  Slot_K: sound(0.8, 0.35, () => run([2, 6, 9], 0.15, (pitch) => mix(kick(200), horn(pitch, 0.25)))),
  Slot_V: sound(0.9, 0.35, () =>
    run([-3, -2], 0.25, (pitch) => mix(kick(120), horn(pitch, 0.5), horn(pitch - 5, 0.5))),
  ),
};
