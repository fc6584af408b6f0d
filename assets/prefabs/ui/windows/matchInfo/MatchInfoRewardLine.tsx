/*
 * Lays out one line of the match rewards: the place with its trophy and winner tag on the left,
 * and two reward slots counted from the right end.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Image, ListRow, RewardEntry, Sliced, sample, Text, TextLooks, Title, type Words } from '#kit';
import { matchArt } from '../../lobby/match/parts';

/**
 * The slots and the splash are both measured from this width, so they move together when it
 * changes.
 */
const WIDTH = 890;
const HEIGHT = 140;
/** The splash gives way by this much for each reward, so they fill the line from its right end. */
const SLOT_WIDTH = 199;

/**
 * Index 0 is the rightmost slot: its centre is 445 - 199 * 0.5 = 345.5, and index 1 lands at
 * 146.5. The node names count from 1, so index 0 becomes "Reward_1".
 */
const Slot = ({ index, goods, text }: { index: number; goods: GoodsType; text: Words }) => (
  <RewardEntry
    name={`Reward_${index + 1}`}
    compact
    goods={goods}
    text={text}
    x={WIDTH / 2 - SLOT_WIDTH * (index + 0.5)}
  />
);

/**
 * The splash runs from -445 for 890 - 2 * 199 = 492 and ends at 47, exactly the left edge of the
 * second slot. Adding a slot means changing that 2 as well.
 */
export default (
  <ListRow name="" width={WIDTH} height={HEIGHT}>
    <node name="BackSplash" anchorX={0} x={-WIDTH / 2} width={WIDTH - 2 * SLOT_WIDTH} height={HEIGHT}>
      <Sliced src={matchArt('Splash')} />
    </node>
    <Image name="Trophy" src={AssetsNames.getPlayerSeasonTrophyIcon(1, 1)} x={-378} scale={0.35} />
    <Title name="PlaceLabel" text={sample('1st PLACE')} align="left" x={-305} y={-4} fontSize={48} width={320} />
    <node name="Winner" x={-235} y={52} width={140} height={38}>
      <Sliced src={matchArt('TagGold')} />
      <Text look={TextLooks.onGold} textKey="popup.matchInfo.winner" fontSize={28} width={124} />
    </node>
    <Slot index={0} goods={GoodsType.GOLD} text={sample('+500')} />
    <Slot index={1} goods={GoodsType.STAMINA} text={sample('+50')} />
  </ListRow>
);
