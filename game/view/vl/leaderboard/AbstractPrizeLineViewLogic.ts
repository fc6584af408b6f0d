/*
 * Adds avatar, flag, score and rewards to a ranking's line. The base setData covers rank and name
 * only, so a subclass has to hand the rest to showPlayer itself. Both pictures are loaded into
 * parts of the "Player" node, and free() clears them before the node is given back.
 */
import { Label } from '#engine/text/Label';
import type { AbstractLeaderboardLineViewVO } from '#game/model/leaderboard/vo/AbstractLeaderboardLineViewVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';
import { AbstractLeaderboardLineViewLogic } from './AbstractLeaderboardLineViewLogic';

/**
 * What showPlayer needs, kept apart from Data, which does not have to carry these fields under the
 * same names.
 */
interface PrizeLine {
  score: number;
  avatar?: AvatarVO | null;
  country?: string | null;
  rewards: readonly GoodsRewardVO[];
  qualified: boolean;
}

/** Base of a line with a player's face and score, and what his place wins once he has qualified. */
export abstract class AbstractPrizeLineViewLogic<
  Data extends AbstractLeaderboardLineViewVO,
> extends AbstractLeaderboardLineViewLogic<Data> {
  private readonly player = this.viewData.require('Player');
  private readonly avatar = new AvatarLoader(
    this.player.require('Avatar/Mask/Sprite'),
    this.player.require('Avatar/Premium'),
  );
  private readonly flag = new CountryFlagViewLogic(this.player.require('Layout/Flag'));
  private readonly rewards = new RewardListViewLogic(this.player.require('RewardsContainer'));

  /** The node goes on to another player, on whom neither a picture that is still loading nor the flag must show. */
  override free(): void {
    this.avatar.loadResource(undefined);
    this.flag.loadResource(undefined);
    super.free();
  }

  protected showPlayer({ score, avatar, country, rewards, qualified }: PrizeLine): void {
    setLabel(this.viewData, 'Score/Label', score);
    this.avatar.load(avatar);
    // Without a country the flag's node is switched off, and a reused line needs it switched on
    // again, so it is set either way.
    this.flag.getNode().active = !!country;
    this.flag.loadFlag(country);
    this.rewards.setData(rewards);
    // Rewards and the "not qualified" label exclude each other: the list is filled in both cases,
    // but exactly one of the two is active.
    this.rewards.setActive(qualified);
    this.player.require('NotQualifiedLabel').active = !qualified;
  }

  protected override get rankLabel(): Label {
    return this.viewData.requireComponent(Label, 'Position/Label');
  }

  protected override get nameLabel(): Label {
    return this.viewData.requireComponent(Label, 'Player/Layout/Label');
  }
}
