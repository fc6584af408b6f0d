/*
 * Routes for the league room and for playing matches. The room plans what is due and then lists
 * the player's matches with the teams in them. Joining a segment fixes the player's position and
 * opponent, and the emoji route finds that position again from the same two ids. Rewards are
 * looked up without a change to the world, and claimed by separate requests that do change it.
 */
import type { EnterSegmentJson, StartBonusCheckJson } from '#game/model/network/wire/contest';
import type { LeagueRoomJson } from '#game/model/network/wire/league';
import { contestAnswer, quickMatchAnswer } from '../answers/contest';
import { featuresAnswer } from '../answers/features';
import { penaltyRoomAnswer } from '../answers/penalty';
import { quickMatchRoomAnswer } from '../answers/sideRooms';
import { teamAnswer } from '../answers/team';
import { type Call, get, lookUp, post, Service } from '../http/Route';
import { Refusal } from '../Refusal';
import { isQuickMatch } from '../world/matches';
import { EMOJIS } from '../world/rules';

const namedMatch = ({ world, me, body }: Call) => world.timetable.ownMatch(me, body.text('matchId')).match;

export const contestRoutes = [
  get(Service.GAME, '/league/room', ({ world, me }): LeagueRoomJson => {
    const team = world.teams.of(me);
    // Without a team nothing is planned, and the quick match and penalty parts are left out.
    if (!team) return { matches: [], myTeam: null, teams: [], feature: featuresAnswer(world) };

    me.account.isUnawareOfTeam = false;
    // Planning comes before the list is read, so that the answer holds what has just been planned.
    world.timetable.plan(team);
    world.quickMatches.plan();
    world.pushes.markUpToDate(me.id);
    const matches = world.timetable.listFor(me, team).map((match) => contestAnswer(world, match, me));
    // A set, because the same opponent can turn up in several matches and its team should be sent
    // once.
    const opponentIds = new Set(matches.map((contest) => contest.team));
    return {
      matches,
      myTeam: teamAnswer(world, team, me),
      teams: [...opponentIds].map((id) => teamAnswer(world, world.teams.get(id), me)),
      feature: featuresAnswer(world),
      quickMatch: quickMatchRoomAnswer(world, me),
      penalty: penaltyRoomAnswer(world, me),
    };
  }),

  lookUp(Service.CONTEST, '/contests/info', (call) => contestAnswer(call.world, namedMatch(call), call.me)),

  post(Service.CONTEST, '/contests/joinSegment', ({ world, me, body }): EnterSegmentJson => {
    const { pitch, quickMatches, state } = world;
    const [matchId, segmentId] = [body.text('matchId'), body.integer('segmentId')];
    const match = state.matches.get(matchId);
    // Only a quick match is entered on joining, after its segment has been found open. An unknown
    // id skips this step and is left to `positionOf`.
    if (match && isQuickMatch(match)) {
      pitch.requireOpen(match, segmentId);
      quickMatches.enter(match, me);
    }
    const position = pitch.positionOf(me, matchId, segmentId);
    pitch.run(position, 0);
    // The previous opponent is handed in before being overwritten by the new one. If none is
    // found, undefined is stored and the field drops out of the JSON.
    me.account.opponentId = pitch.opponent(position, [me.account.opponentId])?.id;
    return {
      opponent: me.account.opponentId,
      quickMatchInfo: isQuickMatch(position.match) ? quickMatchAnswer(world, position.match, me) : undefined,
    };
  }),

  post(Service.CONTEST, '/contests/selectEmoji', ({ world, me, body }) => {
    // An explicit null takes the emoji away. A missing id is not null, so it goes through
    // `integer` like any other value.
    const emoji = body.members.id === null ? null : body.integer('id');
    if (emoji !== null && !EMOJIS.includes(emoji)) throw new Refusal('No such emoji');
    world.pitch.showEmoji(world.pitch.positionOf(me, body.text('matchId'), body.integer('segmentId')), emoji);
  }),

  post(Service.CONTEST, '/contests/claim', ({ world, me, body }) => world.matchRewards.claim(me, body.text('matchId'))),

  lookUp(
    Service.CONTEST,
    '/contests/checkStartBonus',
    (call): StartBonusCheckJson => ({ reward: call.world.matchRewards.startBonus(call.me, namedMatch(call)) }),
  ),

  post(Service.CONTEST, '/contests/claimStartBonus', (call) =>
    call.world.matchRewards.claimStartBonus(call.me, call.body.text('matchId')),
  ),
];
