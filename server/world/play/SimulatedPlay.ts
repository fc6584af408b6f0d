import { otherSide } from '../matches';
import { EMOJIS } from '../rules';
import { isPerson, type Match, type Player, SIDES, type Side, type Team } from '../State';
import type { World } from '../World';
import { isPenalty, type Position, participantIn, squadOf } from './Pitch';
import { SHOOTING_DISTANCE, SIMULATED } from './tables';

/** How likely an emoji comes or goes in one step of a match. */
const EMOJI_CHANCE = 1 / 3;
/** For each side. An emoji stays until it is taken away, and a pitch full of them could not be read. */
const MAX_EMOJIS = 2;
/** How likely a shot is aimed at a person's goal, if one plays on the other side. */
const ATTACK_CHANCE = 1 / 12;

/** What the simulated players do in a match, through the same moves that are open to people. */
export class SimulatedPlay {
  constructor(private readonly world: World) {}

  step(match: Match): void {
    const { random, now } = this.world;
    const segmentId = match.segments.findIndex(({ timeRange: [start, end] }) => start <= now && now < end);
    if (segmentId < 0) return;
    for (const side of SIDES) {
      const positions = this.lineUp(match, side).map((player) => ({
        match,
        segmentId,
        side,
        player,
        stake: player.multiplier,
      }));
      for (const position of positions) {
        if (random.chance(SIMULATED.turnChance)) this.takeTurn(position);
      }
      if (positions.length > 0 && random.chance(EMOJI_CHANCE / SIDES.length)) this.changeEmoji(positions);
    }
  }

  /** What the stars say. */
  leadOf(home: Team, away: Team): number {
    const { teams } = this.world;
    return SIMULATED.formPerDoubling * Math.log2(teams.stars(home) / teams.stars(away));
  }

  /** For one half. An upset is always possible. */
  drawForm(lead = 0): Record<Side, number> {
    const { random } = this.world;
    const draw = (edge: number) => Math.max(0.1, 1 + SIMULATED.formSpread * (2 * random.next() - 1) + edge);
    return { L: draw(lead), R: draw(-lead) };
  }

  /** The score of a match that nobody follows: each side fills its bar at the pace of its form, half by half. */
  drawScore(home: Team, away: Team, needsWinner: boolean): Record<Side, number> {
    const { random } = this.world;
    const lead = this.leadOf(home, away);
    const [first, second] = [this.drawForm(lead), this.drawForm(lead)];
    const bars = (form: number) => Math.floor(SIMULATED.barsPerHalf * form);
    const goals = { L: bars(first.L) + bars(second.L), R: bars(first.R) + bars(second.R) };
    if (needsWinner && goals.L === goals.R) goals[random.pick(SIDES)]++;
    return goals;
  }

  lineUp(match: Match, side: Side): Player[] {
    return this.world.pitch.roster(match, side).filter((player) => player.online && !isPerson(player));
  }

  /** A side is as strong as its form, however many of it are there. */
  shoot(position: Position): void {
    const { random, pitch } = this.world;
    const { match, side } = position;
    const share =
      (SIMULATED.barsPerHalf * squadOf(position).form) /
      (SIMULATED.hitsPerHalf * Math.max(1, this.lineUp(match, side).length));
    const points = match.segments[0][side].goalPoints.max * share * (0.5 + random.next());
    pitch.shoot(position, this.isOnTarget(position) ? Math.max(1, Math.round(points)) : 0);
  }

  private takeTurn(position: Position): void {
    const { random, pitch, players } = this.world;
    if (isPenalty(position) || pitch.distance(position) > SHOOTING_DISTANCE) this.shoot(position);
    else pitch.run(position, random.between(...SIMULATED.run));
    players.gainExperience(position.player, position.stake);
  }

  private changeEmoji(positions: Position[]): void {
    const { random, pitch } = this.world;
    const showing = positions.filter((each) => participantIn(squadOf(each), each.player).emoji !== undefined);
    if (showing.length >= MAX_EMOJIS) pitch.showEmoji(random.pick(showing), null);
    else pitch.showEmoji(random.pick(positions), random.pick(EMOJIS));
  }

  private isOnTarget({ match, segmentId, side, player }: Position): boolean {
    const { random, players, gateShots, options } = this.world;
    if (options.attacks && random.chance(ATTACK_CHANCE)) {
      const defenders = players.byIds(
        match.segments[segmentId][otherSide(side)].participants.map(({ userId }) => userId),
      );
      const [keeper] = random.sample(defenders.filter(isPerson), 1);
      if (keeper) return gateShots.shootAt(keeper, player);
    }
    return random.chance(SIMULATED.hitChance);
  }
}
