/*
 * Draws one step of the golden boot track: a milestone in the middle, the premium reward on its
 * left, the free one on its right and a piece of the progress bar rising from it. Both rewards
 * come from the same component, which switches tile, icon and sample amount by `premium`.
 */
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import { GoodsType } from '#game/constants/score/GoodsType';
import {
  Colors,
  Column,
  Divider,
  Glyph,
  Image,
  iconPath,
  OneOf,
  PrimaryButton,
  SCREEN,
  Skin,
  Sliced,
  Surface,
  sample,
  Text,
  TextLooks,
} from '#kit';

/**
 * The tile, its overlay and the corner of the locks are all measured from this box.
 */
const TILE = { width: 380, height: 236 };
/**
 * The centre of a lock near the upper right corner: 190 - 42 = 148 across and 118 - 44 = 74 up.
 */
const CORNER = { x: TILE.width / 2 - 42, y: TILE.height / 2 - 44 };

const art = (name: string) => `textures/goldenBoot/${name}`;

/**
 * Without `premium` this is the free reward at x 300. The overlay starts inactive in both, and the
 * additional lock exists just in the premium tile.
 */
const Reward = ({ premium = false }) => (
  <node name={premium ? 'PremiumReward' : 'FreeReward'} x={premium ? -300 : 300} {...TILE}>
    {premium ? <Sliced src={art('PremiumTile')} /> : <Skin of="Row" />}
    <Column y={4} width={TILE.width} spacing={0}>
      <Image
        src={AssetsNames.getGoldenBootRewardIcon(premium, GoldenBootRewardType.GOODS, GoodsType.GOLD)}
        size={108}
      />
      <Surface name="RewardValueBack" skin="Pill" width={200} height={46}>
        <Text text={sample(premium ? '2500' : '250')} fontSize={40} y={1} width={170} />
      </Surface>
      <PrimaryButton name="CollectButton" textKey="scene.lobby.goldenBoot.claimReward" width={280} height={68} />
    </Column>
    <node name="LockedOverlay" active={false}>
      <Surface skin="Tile" {...TILE} opacity={80} />
      <Glyph of="Lock" {...CORNER} size={52} opacity={150} />
    </node>
    {premium && <Image name="PremiumLock" src={iconPath('Lock')} {...CORNER} size={72} active={false} />}
  </node>
);

/**
 * The milestone is 90 * 0.86, about 77 high, so it ends near 39 and the bar starts right above it
 * at 40. Bar and fill are anchored at the bottom, so a change of the fill's height moves its upper
 * end alone: 90 of 180 is half way.
 */
export default (
  <node width={SCREEN.width} height={253}>
    <Widget left={0} right={0} />
    <Divider name="Separator" y={130} opacity={30}>
      <Widget left={0} right={0} />
    </Divider>
    <Surface name="ProgressBar" skin="White" y={40} anchorY={0} width={23} height={180} color={Colors.backdrop}>
      <Surface name="Fill" skin="White" anchorY={0} width={21} height={90} color={Colors.gold} />
    </Surface>
    <node name="Milestone" width={90} height={90} scale={0.86}>
      <OneOf of={[art('MilestoneAhead'), art('MilestoneReached')]} sliced />
      <Layout type="row" paddingLeft={20} paddingRight={20} />
      <Text look={TextLooks.button} text={sample('10')} fontSize={58} y={2} />
    </node>
    <Reward premium />
    <Reward />
  </node>
);
