import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { MatchType } from '#game/constants/contest/MatchType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { quickMatchAnswer } from '../answers/contest';
import { profileEvent } from '../answers/team';
import { createSegment, isQuickMatch, participantIds } from './matches';
import { participantIn } from './Pitch';
import { GLOBAL_REGION } from './rules';
import type { Match, Player } from './State';
import type { World } from './World';

const { ContestEvent, TeamEvent } = SocketCustomEvent;

/** One short match at a time, between two teams made up of whoever enters it. */
export class QuickMatches {
  constructor(private readonly world: World) {}

  current(): Match | undefined {
    return this.world.timetable.running().find(isQuickMatch);
  }

  /** Announces the next quick match, unless one is announced already. */
  plan(): void {
    if (this.current()) return;
    const { now, timing, founder, state, pushes } = this.world;
    const id = this.world.createId('q');
    const match: Match = {
      id,
      type: MatchType.QUICK_MATCH,
      teamIds: { L: `${id}L`, R: `${id}R` },
      emblems: { L: founder.createEmblem(), R: founder.createEmblem() },
      segments: [createSegment(ContestSegmentType.NORMAL, now + timing.quickMatchNotice, timing.quickMatch)],
      finished: false,
      rewardsDue: [],
    };
    state.matches.set(id, match);
    pushes.push('everyone', ContestEvent.QUICK_MATCH_ANNOUNCEMENT, {
      globalRegion: GLOBAL_REGION,
      matchInfo: quickMatchAnswer(this.world, match),
    });
  }

  /** Puts a player on the smaller side. */
  enter(match: Match, player: Player): void {
    if (participantIds(match).includes(player.id)) return;
    const [segment] = match.segments;
    const side = segment.L.participants.length <= segment.R.participants.length ? 'L' : 'R';
    participantIn(segment[side], player);
    this.world.pushes.push('quickMatchRoom', TeamEvent.SERVER_QUICK_MATCH_PLAYER_JOINED, {
      teamId: match.teamIds[side],
      ...profileEvent(player),
    });
  }
}
