import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { picture } from '#engine/prefab/refs';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { Colors, Fill, Halo, Image } from '#kit';
import { frame } from '../../../../animations/frame';

/** Each has sparks of its own, which fly when its clip first shows them. */
const FLASHES = [
  { name: 'AvatarFlash', end: frame(42), glare: 130 },
  { name: 'CardFlash', end: frame(35), glare: 210 },
];

const clips = FLASHES.map(
  ({ name, end, glare }) =>
    new AnimationClip(name, {
      events: [[0, 'blast']],
      paths: {
        [`${name}Particles`]: {
          active: [
            [0, true],
            [end, false],
          ],
        },
        Flash: {
          scale: [
            [0, 0.4],
            [end, 1.5, 'quintOut'],
          ],
          opacity: [
            [0, 255],
            [end, 0, 'quadIn'],
          ],
        },
        Ring: {
          scale: [
            [0, 0.1],
            [end, 1.6, 'cubicOut'],
          ],
          opacity: [
            [0, 255],
            [end, 0],
          ],
        },
        ScreenFlash: {
          opacity: [
            [0, 0],
            [frame(4), glare],
            [frame(20), 0, 'quadOut'],
          ],
        },
      },
    }),
);

export const Flashes = () => (
  <node name="FX" active={false}>
    <Animation clips={clips} />
    <AnimationEventComponent />
    <Fill name="ScreenFlash" opacity={0} />
    <Halo name="Flash" size={1100} additive />
    <Image name="Ring" src="textures/minigame/duel/Ring" size={1000} additive />
    {FLASHES.map(({ name, end }) => (
      <node name={`${name}Particles`} active={false}>
        <ParticleSystem
          spriteFrame={picture('textures/ui/particles/Spark')}
          colors={[Colors.gold, Colors.white]}
          additive
          burst={48}
          speed={[1200, 3400]}
          drag={4}
          life={[end * 0.6, end * 0.95]}
          size={[50, 120]}
          endScale={0.3}
        />
      </node>
    ))}
  </node>
);
