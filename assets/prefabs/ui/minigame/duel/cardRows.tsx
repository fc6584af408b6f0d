import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { frame } from '../../../../animations/frame';
import { CARD_SPACING, CAROUSEL_Y } from './measures';

const popIn = (start: number): NodeTracks => ({
  scale: [
    [frame(start), 0],
    [frame(start + 25), 1, 'backOut'],
  ],
});

const cardsAppear = new AnimationClip('CardsAppear', {
  paths: { DuelCard_0: popIn(30), DuelCard_1: popIn(33), DuelCard_2: popIn(36) },
});

/** The view deals "DuelCard_0" to "DuelCard_2" into it. */
export const MyCards = () => (
  <node name="MyCards">
    <Animation clips={[cardsAppear]} />
  </node>
);

const STOP = -4 * CARD_SPACING;

/** The strip lingers half a card to one `side` of its stop, as if undecided, and then tips over. */
const slowDown = (name: string, side: 1 | -1, tickFrames: number[]) => {
  const linger = STOP + (side * CARD_SPACING) / 2;
  return new AnimationClip(name, {
    events: tickFrames.map((count) => [frame(count), 'tick']),
    paths: {
      Offset: {
        x: [
          [0, 0],
          [frame(20), linger + 5, 'quadOut'],
          [frame(30), linger],
          [frame(40), linger],
          [frame(55), STOP - side * 30, 'sineInOut'],
          [frame(65), STOP, 'sineInOut'],
        ],
      },
    },
  });
};

const stops = [
  slowDown('EnemyCardSlowDown_1', -1, [0, 3, 7, 10, 14, 54, 64]),
  slowDown('EnemyCardSlowDown_2', 1, [0, 2, 5, 9, 54, 64]),
];

/** The view fills "Offset" with the opponent's cards. */
export const EnemyCards = () => (
  <node name="EnemyCards" y={CAROUSEL_Y}>
    <Animation clips={stops} />
    <AnimationEventComponent />
    <node name="Offset" />
  </node>
);
