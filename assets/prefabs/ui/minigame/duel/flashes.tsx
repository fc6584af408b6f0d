/*
 * Plays the full-screen bursts of the duel: a glow, a ring, a tint over the screen and a spray of
 * sparks. One table drives both the clips and the particle nodes, so a new entry gets both. Glow,
 * ring and tint are shared by the clips, while sparks have a node for each entry because their
 * colours and lifetimes differ.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { picture } from '#engine/prefab/refs';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { Colors, Fill, Halo, Image } from '#kit';
import { frame } from '../../../../animations/frame';

const GOLDEN = [Colors.gold, Colors.white];

/** Each has sparks of its own, which fly when its clip first shows them. The last one hurts. */
const FLASHES = [
  { name: 'AvatarFlash', events: ['blast'], end: frame(42), glare: 130, light: '#ffffff', sparks: GOLDEN },
  { name: 'CardFlash', events: ['blast', 'won'], end: frame(35), glare: 210, light: '#ffffff', sparks: GOLDEN },
  {
    name: 'CardFlashLost',
    events: ['blast', 'lost'],
    end: frame(35),
    glare: 190,
    light: '#ff4242',
    sparks: [Colors.red, '#5a0f1e'],
  },
];

/**
 * The particle path is built from the entry's name and must match the node made in `Flashes`.
 * Colours are set at time 0 because the nodes are shared: without that, a flash after
 * "CardFlashLost" would stay red. The screen's tint is gone by frame 20, well before the earliest
 * `end` at 35.
 */
const clips = FLASHES.map(
  ({ name, events, end, glare, light }) =>
    new AnimationClip(name, {
      events: events.map((event) => [0, event]),
      paths: {
        [`${name}Particles`]: {
          active: [
            [0, true],
            [end, false],
          ],
        },
        Flash: {
          color: [[0, light]],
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
          color: [[0, light]],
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
          color: [[0, light]],
          opacity: [
            [0, 0],
            [frame(4), glare],
            [frame(20), 0, 'quadOut'],
          ],
        },
      },
    }),
);

/**
 * "FX" starts inactive and no clip here switches it on, so that must happen before one is played.
 * A spark lives at most 0.95 of `end`, so the burst dies out just before its node is switched off.
 */
export const Flashes = () => (
  <node name="FX" active={false}>
    <Animation clips={clips} />
    <AnimationEventComponent />
    <Fill name="ScreenFlash" opacity={0} />
    <Halo name="Flash" size={1100} additive />
    <Image name="Ring" src="textures/minigame/duel/Ring" size={1000} additive />
    {FLASHES.map(({ name, end, sparks }) => (
      <node name={`${name}Particles`} active={false}>
        <ParticleSystem
          spriteFrame={picture('textures/ui/particles/Spark')}
          colors={sparks}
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
