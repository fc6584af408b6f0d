/*
 * Keeps trophies on the person's account and pays out what each still owes. `award` appends an
 * entry with its reward unpaid, and `claim` takes that reward off and hands it to the wallets.
 */
import type { SeasonRewardClaimJson } from '#game/model/network/wire/season';
import { Refusal } from '../Refusal';
import { SEASON_REWARDS } from './rules';
import type { Competition, Person, Team, Trophy } from './State';
import type { World } from './World';

/** Each person's shelf: the places that his team took, and the rewards that wait behind them. */
export class Trophies {
  constructor(private readonly world: World) {}

  award(
    person: Person,
    team: Team,
    competition: Competition,
    place: number,
    season = this.world.state.season.number,
  ): Trophy {
    const { id, name, league, region, emblem } = team;
    // Places count from 1, so place 1 reads entry 0. A place beyond the table still earns a
    // trophy, but with an empty reward that `claim` refuses.
    const reward = SEASON_REWARDS[place - 1] ?? [];
    const trophy = { season, competition, place, team: { id, name, league, region, emblem }, reward, seen: false };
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
    // Replaced, not emptied in place, since the array may be the one in `SEASON_REWARDS`. A second
    // claim then finds nothing due.
    trophy.reward = [];
    wallets.grant(person, ...reward);
    return { reward, ...wallets.stamina(person) };
  }
}
