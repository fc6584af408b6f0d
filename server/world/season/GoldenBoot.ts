import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoodsType } from '#game/constants/score/GoodsType';
import type {
  GoldenBootClaimJson,
  GoldenBootRewardJson,
  GoldenBootStepJson,
} from '#game/model/network/wire/goldenBoot';
import type { GoodsJson } from '#game/model/network/wire/goods';
import { Refusal } from '../../Refusal';
import { FOR_RESULT } from '../MatchRewards';
import { createPass, energy, experience, gold, levelOf, levelStart, maxShields, shields, valueIn } from '../rules';
import { isPerson, type Person, type Player, type Team } from '../State';
import type { World } from '../World';

const { GOODS, LEVEL_UP, EXTRA_SHIELD, UNLOCK_SKIN } = GoldenBootRewardType;

type Reward = Omit<GoldenBootRewardJson, 'claimed'>;
type Row = 'free' | 'premium';

const give = (goodsReward: GoodsJson): Reward => ({ type: GOODS, goodsReward });
const unlock = (skin: GoldenSkinItem): Reward => ({ type: UNLOCK_SKIN, skin });

const TRACK: [milestone: number, free: Reward, premium: Reward][] = [
  [10, give(energy(10)), unlock(GoldenSkinItem.GOLDEN_BALL)],
  [25, give(gold(10)), give(energy(50))],
  [50, give(experience(100)), { type: EXTRA_SHIELD, goodsReward: shields(1), count: 1 }],
  [80, give(energy(20)), give(gold(60))],
  [120, give(gold(20)), unlock(GoldenSkinItem.GLOVE)],
  [170, give(experience(250)), { type: LEVEL_UP }],
  [230, give(energy(30)), give(energy(150))],
  [300, give(gold(30)), unlock(GoldenSkinItem.CARDS_BACK)],
  [400, give(experience(500)), give(gold(150))],
  [500, give(energy(75)), give(energy(400))],
];

/** Of the simulated players: how many hold the pass, and how many of a team take part in a match. */
const PASS_SHARE = 1 / 8;
const TURNOUT = 0.6;

/** The season's track of rewards, its pass, and the ranking by boots. */
export class GoldenBoot {
  constructor(private readonly world: World) {}

  hasPass({ premiumUntil }: Player): boolean {
    return premiumUntil > this.world.now;
  }

  /** For the rest of the season. */
  activatePass(player: Player): void {
    this.world.players.edit(player, { premiumUntil: this.world.state.season.end });
  }

  steps(person: Person): GoldenBootStepJson[] {
    return TRACK.map(([milestone, free, premium]) => ({
      milestone,
      freeReward: describe(person, milestone, 'free', free),
      premiumReward: describe(person, milestone, 'premium', premium),
    }));
  }

  claim(person: Person, milestone: number, isPremium: boolean): GoldenBootClaimJson {
    const { wallets } = this.world;
    const { pass } = person.account;
    const step = this.steps(person).find((each) => each.milestone === milestone);
    const reward = isPremium ? step?.premiumReward : step?.freeReward;
    if (!reward || reward.claimed || person.boots < milestone) throw new Refusal('No reward is due');
    if (isPremium && !this.hasPass(person)) throw new Refusal('This reward needs the pass');

    pass.claimed[isPremium ? 'premium' : 'free'].push(milestone);
    if (reward.skin) pass.skins.push(reward.skin);
    if (reward.type === EXTRA_SHIELD) pass.extraShields = reward.count ?? 0;
    const levelUp = reward.goodsReward && wallets.grant(person, reward.goodsReward);
    const { stamina, timeToStaminaUpdate } = wallets.stamina(person);
    const bringsEnergy = levelUp || reward.goodsReward?.type === GoodsType.STAMINA;
    return {
      reward: { ...reward, claimed: true },
      levelUp,
      stamina: bringsEnergy ? stamina : undefined,
      timeToStaminaUpdate,
    };
  }

  /** Most boots first. Among equals a person stands ahead. */
  ranking(): Player[] {
    const players = [...this.world.state.players.values()];
    return players.sort((a, b) => b.boots - a.boots || Number(isPerson(b)) - Number(isPerson(a)));
  }

  /** People fetch their boots with the match reward. Simulated players get the same on the spot. */
  rewardSimulated(team: Team, result: ContestResultType): void {
    const { teams, random } = this.world;
    const boots = valueIn(FOR_RESULT[result], GoodsType.GOLDEN_BOOT);
    for (const member of teams.members(team)) {
      if (!isPerson(member) && random.chance(TURNOUT)) member.boots += boots;
    }
  }

  startSeason(): void {
    const { state, random, wallets } = this.world;
    for (const player of state.players.values()) {
      player.boots = 0;
      player.premiumUntil = !isPerson(player) && random.chance(PASS_SHARE) ? state.season.end : 0;
      if (!isPerson(player)) continue;
      player.account.pass = createPass();
      // The old pass may have made room for more than the new one has.
      wallets.pay(player, shields(Math.max(0, wallets.balance(player, GoodsType.SHIELD) - maxShields(player))));
    }
  }
}

/** A level-up is as much experience as the player's level is long, so it keeps what he had made of that level. */
function describe(person: Person, milestone: number, row: Row, reward: Reward): GoldenBootRewardJson {
  const level = levelOf(person);
  const goodsReward =
    reward.type === LEVEL_UP ? experience(levelStart(level + 1) - levelStart(level)) : reward.goodsReward;
  return { ...reward, goodsReward, claimed: person.account.pass.claimed[row].includes(milestone) };
}
