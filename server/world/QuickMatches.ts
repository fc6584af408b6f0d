import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { MatchType } from '#game/constants/contest/MatchType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { quickMatchAnswer } from '../answers/contest';
import { profileEvent } from '../answers/team';
import { createSegment, endOf, isQuickMatch, participantIds, startOf } from './matches';
import { participantIn } from './play/Pitch';
import { POINTS_PER_GOAL } from './play/tables';
import { GLOBAL_REGION, LOWEST_LEAGUE } from './rules';
import { isPerson, type Match, type Player } from './State';
import type { World } from './World';

const { ContestEvent, TeamEvent } = SocketCustomEvent;

/** So many simulated players are there from the start, and so many in the end. */
const EARLY_BIRDS = 8;
const FULL_HOUSE = 14;

/** One short match at a time, between two teams made up of whoever enters it. */
export class QuickMatches {
  constructor(private readonly world: World) {}

  current(): Match | undefined {
    return this.world.timetable.running().find(isQuickMatch);
  }

  /** Announces the next quick match, once the last one has been over for a while. */
  plan(): void {
    const { now, timing, timetable, referee } = this.world;
    const current = this.current();
    // Only a clock that was set back leaves a match so far ahead. Nobody waits until it has caught up again.
    if (current && startOf(current) > now + timing.quickMatchNotice) referee.abandon(current);
    const isRecent = (match: Match) =>
      !match.finished || (startOf(match) <= now && now < endOf(match) + timing.quickMatchPause);
    if (!timetable.all().filter(isQuickMatch).some(isRecent)) this.announce(now + timing.quickMatchNotice);
  }

  announce(start: number): void {
    const { timing, founder, simulatedPlay, state, pushes, accounts } = this.world;
    const id = this.world.createId('q');
    const bar = POINTS_PER_GOAL[LOWEST_LEAGUE];
    const match: Match = {
      id,
      type: MatchType.QUICK_MATCH,
      teamIds: { L: `${id}L`, R: `${id}R` },
      emblems: { L: founder.createEmblem(), R: founder.createEmblem() },
      needsWinner: false,
      segments: [createSegment(ContestSegmentType.NORMAL, start, timing.quickMatch, bar, simulatedPlay.drawForm())],
      finished: false,
      rewardsDue: [],
      startBonusPaid: [],
    };
    state.matches.set(id, match);
    for (let count = 0; count < EARLY_BIRDS; count++) this.recruit(match);
    pushes.push(accounts.audience(), ContestEvent.QUICK_MATCH_ANNOUNCEMENT, {
      globalRegion: GLOBAL_REGION,
      matchInfo: quickMatchAnswer(this.world, match),
    });
  }

  /** Lets one more simulated player enter, while there is room. */
  recruit(match: Match): void {
    const { random, teams } = this.world;
    const entered = participantIds(match);
    const isFree = (player: Player) => player.online && !isPerson(player) && !entered.includes(player.id);
    const player = teams.members(random.pick(teams.all())).find(isFree);
    if (player && entered.length < FULL_HOUSE) this.enter(match, player);
  }

  /** Puts a player on the smaller side. */
  enter(match: Match, player: Player): void {
    if (participantIds(match).includes(player.id)) return;
    const [segment] = match.segments;
    const side = segment.L.participants.length <= segment.R.participants.length ? 'L' : 'R';
    participantIn(segment[side], player);
    this.world.pushes.push(this.world.timetable.audience(match), TeamEvent.SERVER_QUICK_MATCH_PLAYER_JOINED, {
      teamId: match.teamIds[side],
      ...profileEvent(player),
    });
  }
}
