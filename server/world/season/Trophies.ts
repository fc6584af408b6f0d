/*
 * Keeps a final place on the person's account and pays for it later, on request. `award` works out
 * the reward and stores it unpaid, and `claim` looks the entry up by season and competition and
 * hands its goods to the wallets.
 */
import type { SeasonRewardClaimJson } from '#game/model/network/wire/season';
import { Refusal } from '../../Refusal';
import { rewardOfPlace } from '../rules';
import type { Person, Team, Trophy } from '../State';
import type { World } from '../World';
import { COMPETITIONS, type Competition, prizesOf } from './competitions';

/** Each person's shelf: the places that his team took, and the rewards that wait behind them. */
export class Trophies {
  constructor(private readonly world: World) {}

  /**
   * Must run before the next season opens, as the season number is read from the current state.
   */
  award(person: Person, team: Team, competition: Competition, place: number): Trophy {
    const season = this.world.state.season.number;
    const { id, name, league, region, emblem } = team;
    const reward = rewardOfPlace(prizesOf(competition), place);
    const entered = COMPETITIONS.filter((each) => this.world.calendar.roomOf(team, each));
    const trophy = {
      season,
      competition,
      place,
      team: { id, name, league, region, emblem },
      entered,
      reward,
      seen: false,
    };
    person.account.trophies.push(trophy);
    return trophy;
  }

  markSeen({ account }: Person): void {
    for (const trophy of account.trophies) trophy.seen = true;
  }

  claim(person: Person, season: number, competition: number): SeasonRewardClaimJson {
    const { wallets } = this.world;
    const trophy = person.account.trophies.find((each) => each.season === season && each.competition === competition);
    if (!trophy?.reward.length) throw new Refusal('No reward is due');
    const { reward } = trophy;
    // An emptied reward marks the trophy as claimed, so a second claim is refused above. The array
    // is replaced, not cleared, so `reward` still holds the goods to pay.
    trophy.reward = [];
    wallets.grant(person, ...reward);
    return { reward, ...wallets.stamina(person) };
  }
}
