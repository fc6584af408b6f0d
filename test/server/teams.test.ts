/*
 * Plays through the life of a team: finding and joining one, applying, being rewarded after a
 * move, and what a captain may do. Most tests take a quiet lobby, in which simulated players stand
 * still, bring the world into the wanted state through the back-end's switches, and then send
 * requests as the client. Gold and free transfers run through many of them: a guest has 100 gold
 * and two free transfers, and a change that is not free costs 50. Refusals go through
 * expectRefusal, which also checks that the player and the timetable stay as they were.
 */
import { describe, expect, test } from 'vitest';
import { ChatSystemMessage } from '#game/constants/chat/ChatSystemMessage';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { ApplyTeamJson, TeamJson, TeamUpdateJson, TransfersJson } from '#game/model/network/wire/team';
import type { Backend } from '#server/Backend';
import { FOR_RESULT } from '#server/world/MatchRewards';
import { LOWEST_LEAGUE } from '#server/world/rules';
import type { Team } from '#server/world/State';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { DAY, expectRefusal, leagueRoom, MINUTE, personOf, quietLobby, SECOND } from './support';

/**
 * A design that is accepted as it stands; tests override single fields to break it. The uniform 9
 * and the colour 15 sit right below the 10 and 16 that are refused further down.
 */
const DESIGN = {
  name: 'Night Owls',
  description: 'We play late.\nCome along!',
  uniform: 9,
  colors: [15, 0, 0],
  avatar: { frame: 10, pattern: 1, symbol: 4, colors: [1, 2, 3] },
  levelLimit: null,
  accessLimited: true,
};

/** The client fetches the team anew, and the player chooses again. */
const OUTDATED = NetworkCodes.TEAM_HAS_CHANGED;

/**
 * Picks by position among the teams of the lowest league that are not the player's own. The choice
 * is made anew on every call, so once he has joined the result, the next call gives another team.
 * An index past the last fit gives undefined.
 */
function otherTeam({ world, switches }: Backend, kind: 'open' | 'closed', index = 0): Team {
  const fits = ({ id, league, needsApproval }: Team) =>
    id !== switches.me.teamId && league === LOWEST_LEAGUE && needsApproval === (kind === 'closed');
  return world.teams.all().filter(fits)[index];
}

describe('finding and joining a team', () => {
  test('a newcomer is offered teams that take him, first the open ones, and joins for nothing', async () => {
    const backend = await startBackend({ seating: 'none' });
    const friend = await WireClient.guest(backend, 'friend', { region: 'Iceland' });
    const [first] = await friend.data<TeamJson[]>('/team/getSample');
    await friend.data('/team/join', { teamId: first.id });
    // A full team is not offered, which the check on the sample below relies on.
    backend.switches.teams.fill(otherTeam(backend, 'open'));

    const client = await WireClient.guest(backend, 'guest', { region: 'Iceland' });
    const sample = await client.data<TeamJson[]>('/team/getSample');
    // One digit for each team, 1 where the captain has to approve: three open ones, three closed
    // ones, then four open ones again.
    expect(sample.map(({ accessLimited }) => Number(accessLimited)).join('')).toBe('0001110000');
    // The friend's team from the same region leads the list.
    expect(sample[0]).toMatchObject({ id: first.id, region: 'Iceland' });
    for (const team of sample) expect(team.levelLimit).toBeLessThanOrEqual(1);
    expect(sample.map(({ id }) => id)).not.toContain(otherTeam(backend, 'open').id);

    await client.data('/team/join', { teamId: first.id });
    const { myTeam } = await leagueRoom(client);
    expect(myTeam.id).toBe(first.id);
    expect(myTeam.online).toContainEqual({ userId: client.userId, online: true, lastSeen: null });
    // The first team cost neither a free transfer nor gold, as both are still whole.
    expect(await client.data('/team/getTransfers')).toMatchObject({ freeTransfersLeft: 2 });
    expect(backend.switches.balance(GoodsType.GOLD)).toBe(100);
  });

  test('a member who rises to the level of another is listed after him, as on a page that saw it', async () => {
    const { backend, client, switches } = await quietLobby();
    const { players, teams } = backend.world;
    const [higher, lower] = teams.members(switches.team).reverse();
    higher.experience = lower.experience + 1000;
    // Time has to pass between the two changes, because the order among equals depends on who got
    // there first.
    backend.advance(SECOND);
    // Both now have the same experience: one was set to the other's value plus 1000, and the other
    // has just gained that 1000.
    players.gainExperience(lower, 1000);
    const ids = (await leagueRoom(client)).myTeam.players?.map(({ id }) => id) ?? [];
    expect(ids.indexOf(lower.id)).toBeGreaterThan(ids.indexOf(higher.id));
  });

  test('counts all whom it lists as members', async () => {
    const { client } = await quietLobby();
    const founded = await client.data<TeamJson>('/team/create', DESIGN);
    // A missing list of players becomes an empty one and fails the check for nine, instead of
    // throwing. The simulated members are listed as ordinary players, with none counted or marked
    // as a bot.
    for (const { players = [], botCount } of [founded, ...(await client.data<TeamJson[]>('/team/getSample'))]) {
      expect([players.length >= 9, botCount, players.some(({ isBot }) => isBot)]).toEqual([true, 0, false]);
    }
  });

  test('a search takes its text as it is, whatever the case', async () => {
    const { backend, client } = await quietLobby();
    // The name holds characters with a meaning in regular expressions.
    otherTeam(backend, 'open').name = 'A.C. (Best)';
    const find = async (text: string) =>
      (await client.data<TeamJson[]>('/team/find', { text })).map(({ name }) => name);
    // In the name a dot comes before the C, not a space, so the space at the front of the search
    // text has to be ignored.
    expect(await find(' c. (b')).toEqual(['A.C. (Best)']);
    // Taken as a pattern, this would match each name; taken as text, it matches none.
    expect(await find('.*')).toEqual([]);
    expect(await find('e')).toHaveLength(20);
  });

  // The change is made after the client has fetched his room, so he asks on the strength of what
  // he saw before. A full team has a code of its own, and the other cases tell the page to fetch
  // anew.
  test.each<[string, number, (backend: Backend, team: Team) => unknown]>([
    ['full', -10, ({ switches }, team) => switches.teams.fill(team)],
    ['closed', OUTDATED, (_, team) => Object.assign(team, { needsApproval: true })],
    ['for higher levels', OUTDATED, (_, team) => Object.assign(team, { levelLimit: 2 })],
    ['his own', OUTDATED, ({ world, switches }, team) => world.teams.join(switches.me, team)],
  ])('nobody joins a team that is %s', async (_, code, prepare) => {
    const { backend, client } = await quietLobby();
    const team = otherTeam(backend, 'open');
    prepare(backend, team);
    await expectRefusal(backend, client, '/team/join', { teamId: team.id }, code);
  });

  test('a change is free twice in an open window, and otherwise costs gold; a restless player is stopped', async () => {
    const { backend, switches, client } = await quietLobby();
    // Joins another open team and reports whether a free transfer is available, how many are left,
    // and the gold.
    const move = async () => {
      await client.data('/team/join', { teamId: otherTeam(backend, 'open').id });
      const { freeTransferAvailable, freeTransfersLeft } = await client.data<TransfersJson>('/team/getTransfers');
      return [freeTransferAvailable, freeTransfersLeft, switches.balance(GoodsType.GOLD)];
    };
    // The window opens a minute from now, so the first move falls before it: it costs 50 gold and
    // leaves both free transfers.
    switches.teams.setTransferWindow(MINUTE, DAY);
    expect(await move()).toEqual([false, 2, 50]);
    backend.advance(2 * MINUTE);
    // The moves run one after another, as each await ends before the next begins. Two use up the
    // free transfers at 50 gold, and the third takes the last 50.
    expect([await move(), await move(), await move()]).toEqual([
      [true, 1, 50],
      [false, 0, 50],
      [false, 0, 0],
    ]);
    // With neither a free transfer nor gold left, the change is refused.
    await expectRefusal(backend, client, '/team/join', { teamId: otherTeam(backend, 'open').id }, OUTDATED);
    switches.endSeason();
    expect(await client.data('/team/getTransfers')).toMatchObject({ freeTransfersLeft: 2 });
    // A level limit of 0 rules out that the player's level is the reason for a refusal.
    const open = () => ({ teamId: Object.assign(otherTeam(backend, 'open'), { levelLimit: 0 }).id });
    await client.data('/team/join', open());
    // This would be the sixth change after four moves and one join in a short time, and -11 is the
    // answer to that haste, not to a lack of means.
    await expectRefusal(backend, client, '/team/join', open(), -11);
  });

  test('a clock that was set back keeps nobody waiting for his next change or for his answer', async () => {
    const { backend, client, switches } = await quietLobby({ lively: true });
    const open = () => ({ teamId: otherTeam(backend, 'open').id });
    // Plenty of gold, so that the sixth change is refused for haste and not for its price.
    switches.setBalance(GoodsType.GOLD, 1000);
    for (let change = 0; change < 5; change++) await client.data('/team/join', open());
    await expectRefusal(backend, client, '/team/join', open(), -11);
    const closed = otherTeam(backend, 'closed');
    await client.data('/team/applyForTeam', { teamId: closed.id });
    // The changes and the application now lie a day in the future. Waiting for that day to come
    // round again would block the player, so half a minute has to be enough for the answer and the
    // next change.
    backend.advance(-DAY);
    backend.advance(30 * SECOND);
    expect(closed.applications).toEqual([]);
    await client.data('/team/join', open());
  });

  test('leaving costs what a change does, and the next team nothing more', async () => {
    const { backend, switches, client } = await quietLobby();
    const { team } = switches;
    // Without this, leaving would use a free transfer and the gold would not show the cost.
    switches.teams.useUpFreeTransfers();
    await client.data('/team/leave');
    expect(await leagueRoom(client)).toMatchObject({ myTeam: null, matches: [] });
    expect(team.memberIds).not.toContain(client.userId);
    await expectRefusal(backend, client, '/team/leave', {});
    await client.data('/team/join', { teamId: team.id });
    // 50 for leaving, and nothing for the join that followed it.
    expect(switches.balance(GoodsType.GOLD)).toBe(50);
  });
});

describe('an application', () => {
  // The number is how many rejections the player's socket hears: none when he withdraws himself,
  // one when the captain refuses or the time runs out.
  test.each<[string, (backend: Backend, client: WireClient, team: Team) => unknown, number]>([
    ['withdrawn', (_, client, { id }) => client.data('/team/cancelApplication', { teamId: id }), 0],
    ['rejected', ({ switches }) => switches.teams.answerApplication('reject'), 1],
    ['left to lapse', (backend) => backend.advance(16 * MINUTE), 1],
  ])('that is %s gives its fee back, once', async (_, end, rejections) => {
    const { backend, switches, client, game } = await quietLobby();
    switches.teams.useUpFreeTransfers();
    const [first, team] = [0, 1].map((index) => otherTeam(backend, 'closed', index));
    await client.data('/team/applyForTeam', { teamId: first.id });
    // Applying to a second team replaces the first application and carries its fee over, so the
    // gold stays at 50 instead of falling to 0.
    expect((await client.data<ApplyTeamJson>('/team/applyForTeam', { teamId: team.id })).gold.value).toBe(50);
    expect([first.applications.length, team.applications.length]).toEqual([0, 1]);

    await end(backend, client, team);
    // The application has ended already. Cancelling it again must not pay the fee back a second
    // time, which would show as more than 100 gold below.
    await client.data('/team/cancelApplication', { teamId: team.id });
    expect((await client.data<ApplyTeamJson>('/team/processTeamRejection')).gold.value).toBe(100);
    expect(await game.heard('teamApplicationRejected')).toHaveLength(rejections);
  });

  // The numbers are the free transfers already used and the gold in hand. The first player applies
  // with his second free transfer, the other with his last 50 gold.
  test.each([
    ['the last free transfer', 1, 0],
    ['the last gold', 2, 50],
  ])('that has cost %s can move on to other teams for it', async (_, transfersUsed, purse) => {
    const { backend, switches, client } = await quietLobby();
    // The list holds the season's number once for each free transfer used in it.
    switches.me.account.freeTransfersUsed = Array(transfersUsed).fill(backend.world.state.season.number);
    switches.setBalance(GoodsType.GOLD, purse);
    for (const index of [0, 1]) {
      const { id: teamId } = otherTeam(backend, 'closed', index);
      const answer = await client.data<ApplyTeamJson>('/team/applyForTeam', { teamId });
      // A change still counts as available though nothing is left, because what the open
      // application has cost can go towards another team.
      expect(answer).toMatchObject({ freeTransferAvailable: true, freeTransfersLeft: 0, gold: { value: 0 } });
    }
    // Closes the window for the next minute. A free transfer put into the application is worth
    // nothing outside it, so that player is refused and his application stands; the one who paid
    // gold may join, and his application is gone.
    switches.teams.setTransferWindow(MINUTE, DAY);
    const { id: teamId } = otherTeam(backend, 'open');
    if (purse === 0) await expectRefusal(backend, client, '/team/join', { teamId }, OUTDATED);
    else await client.data('/team/join', { teamId });
    expect([!!backend.world.applications.teamAppliedTo(switches.me), switches.balance(GoodsType.GOLD)]).toEqual([
      purse === 0,
      0,
    ]);
  });

  test('is answered by a simulated captain within half a minute, now this way and now that', async () => {
    const { backend, switches, client, game } = await quietLobby({ lively: true });
    switches.setBalance(GoodsType.GOLD, 5000);
    // The remainder keeps the index within the first twelve closed teams while the player moves
    // from one to another.
    for (let index = 0; index < 30; index++) {
      await client.data('/team/applyForTeam', { teamId: otherTeam(backend, 'closed', index % 12).id });
      backend.advance(30 * SECOND);
    }
    const [accepted, rejected] = [
      await game.heard('teamApplicationAccepted'),
      await game.heard('teamApplicationRejected'),
    ];
    // Thirty applications and thirty answers: none is left open and none is answered twice.
    expect(accepted.length + rejected.length).toBe(30);
    expect(Math.min(accepted.length, rejected.length)).toBeGreaterThan(0);
  });

  test('that was accepted while no socket could tell holds, and the lists show the team until he has heard', async () => {
    const backend = await startBackend({ seating: 'none', lively: false });
    const client = await WireClient.guest(backend);
    const { id: teamId, name: text } = otherTeam(backend, 'closed');
    await client.data('/team/applyForTeam', { teamId });
    backend.switches.teams.answerApplication('accept');

    // What a page could still ask for that takes the application to be open. The player is a
    // member by now, so it is told to fetch anew.
    const moves = [
      ['cancelApplication', teamId],
      ['applyForTeam', otherTeam(backend, 'closed', 1).id],
      ['join', otherTeam(backend, 'open').id],
    ];
    for (const [name, id] of moves) await expectRefusal(backend, client, `/team/${name}`, { teamId: id }, OUTDATED);
    // isMe is declared further down, which works because it is read when hasTeam runs, not when it
    // is defined.
    const hasTeam = async (path: string) =>
      (await client.data<TeamJson[]>(path, { text })).some(({ id, players }) => id === teamId && players?.some(isMe));
    const isMe = ({ id }: { id: string }) => id === client.userId;
    expect([await hasTeam('/team/getSample'), await hasTeam('/team/find')]).toEqual([true, true]);
    // Fetching the room is how the player hears of his new team. From then on the lists leave it
    // out, as they do with one's own team.
    expect((await leagueRoom(client)).myTeam.id).toBe(teamId);
    expect([await hasTeam('/team/getSample'), await hasTeam('/team/find')]).toEqual([false, false]);
    expect(await client.data('/team/getTransfers')).toMatchObject({ freeTransfersLeft: 2 });
  });
});

describe('the reward of a match', () => {
  test.each(['after', 'before'])('comes with the news to a player who leaves %s the final whistle', async (when) => {
    const { backend, switches, client } = await quietLobby();
    // Kept from the start, because the player changes teams below and the match has to stay the
    // one he played in.
    const { match, me } = switches;
    const matchId = match.id;
    await client.data('/contests/joinSegment', { matchId, segmentId: 0 });
    switches.scoreGoal('own');
    switches.closeSegment();
    const [opponent] = switches.others('opponent');
    if (when === 'after') switches.finishMatch();
    backend.world.teams.join(me, backend.world.teams.get(opponent.player.teamId ?? ''));
    // Names the match, as the player may no longer belong to it. In the "after" case this is the
    // second final whistle, which must not pay the reward again.
    switches.finishMatch(undefined, match);

    // The first entry of the news is not part of the reward. The presents must be those for a win,
    // although the player now belongs to the team that lost.
    const presents = me.account.news.slice(1).map(({ reward }) => reward);
    expect(presents).toEqual(FOR_RESULT[ContestResultType.WIN]);
    // The reward came with the news, so it cannot be claimed at the match as well.
    await expectRefusal(backend, client, '/contests/claim', { matchId });
    backend.advance(30 * MINUTE);
    expect(backend.world.state.matches.has(matchId)).toBe(false);
  });
});

describe('a captain', () => {
  test('has nine in his squad from the start, and however many he kicks out', async () => {
    const { backend, switches, client } = await quietLobby({ seating: 'captain' });
    const former = switches.team;
    const kicked = switches.teams.mates();
    for (const { id } of kicked) await client.data('/team/kickUser', { userToModify: id });
    // Those kicked out are replaced at once, so the team does not shrink.
    expect(former.memberIds).toHaveLength(9);
    switches.endSeason();
    // At the end of the season the simulated players without a team are dropped from the world.
    expect(backend.world.players.byIds(kicked.map(({ id }) => id))).toEqual([]);

    const founded = await client.data<TeamJson>('/team/create', DESIGN);
    // The founder's old team fills his place, and his new one is filled up around him.
    expect([founded.players?.length, backend.world.teams.members(former).length]).toEqual([9, 9]);
    expect(founded.online?.filter(({ online }) => !online)).not.toEqual([]);
  });

  test('founds a team that has matches at once, and that a simulated captain takes over when he leaves', async () => {
    const { backend, switches, client } = await quietLobby();
    const team = await client.data<TeamJson>('/team/create', DESIGN);
    // The design had no level limit, and it comes back as 0.
    expect(team).toMatchObject({ ...DESIGN, levelLimit: 0, league: LOWEST_LEAGUE });
    expect(team.selectedLevelLimit).toBeUndefined();
    expect(team.players?.filter(({ isCaptain }) => isCaptain)).toMatchObject([{ isMe: true }]);
    // Founding took all 100 gold. The edit refused below would cost 50 that he no longer has.
    expect(switches.balance(GoodsType.GOLD)).toBe(0);
    const room = await leagueRoom(client);
    expect([room.myTeam.id, room.matches.length >= 3]).toEqual([team.id, true]);

    await expectRefusal(backend, client, '/team/create', DESIGN);
    await expectRefusal(backend, client, '/team/update', DESIGN);
    await client.data('/team/join', { teamId: otherTeam(backend, 'open').id });
    const left = await client.data<TeamJson>('/team/info', { teamId: team.id });
    expect(left.players?.filter(({ isCaptain }) => isCaptain)).toMatchObject([{ isMe: false }]);
  });

  test('can neither found nor edit with texts or a design that cannot be shown', async () => {
    const { backend, client } = await quietLobby({ seating: 'captain' });
    // Refused with a code of their own: an insult, a blank name, one made of invisible characters,
    // a line break, a name of 21 characters, and half of a surrogate pair.
    const texts = [
      { name: 'Idiots' },
      { name: '  ' },
      { name: '\u3164\u200b \u0301' },
      { name: 'a\nb' },
      { name: 'x'.repeat(21) },
      { description: '\ud83d' },
    ];
    // Values out of range or of the wrong shape get the general code -1 instead of the one for
    // texts.
    const designs = [
      { uniform: 10 },
      { colors: [1, 2] },
      { colors: [1, 2, 16] },
      { avatar: null },
      { levelLimit: 1.5 },
    ];
    for (const path of ['/team/create', '/team/update']) {
      for (const change of texts) await expectRefusal(backend, client, path, { ...DESIGN, ...change }, -27);
      for (const change of designs) await expectRefusal(backend, client, path, { ...DESIGN, ...change });
    }
    // Checking texts does not refuse the request but judges each field. An emoji is fine, being a
    // whole surrogate pair, and capitals do not hide a bad word.
    expect(await client.data('/team/validateStrings', { name: 'Owls 🦉', description: 'SHIT' })).toEqual({
      nameValid: true,
      descriptionValid: false,
    });
  });

  test('gives his team a name and a motto that turn no words around them', async () => {
    const { backend, client } = await quietLobby({ seating: 'captain' });
    // The direction marks must be gone from the saved texts, while the line break of the motto
    // stays.
    const turned = { ...DESIGN, name: '\u202eNight\u202c Owls\u200f', description: '\u2067We play late.\nCome along!' };
    const { name, description } = DESIGN;
    expect(await client.data('/team/update', turned)).toMatchObject({ team: { name, description } });
    // Marks are taken out before the words are judged, so one inside a word does not hide it.
    await expectRefusal(backend, client, '/team/update', { ...DESIGN, name: 'Idi\u200eots' }, -27);
  });

  test('accepts into the last place, takes it back, and accepts again; the applicant moves when the countdown ends', async () => {
    const { backend, switches, client, game } = await quietLobby({ seating: 'captain' });
    switches.teams.close();
    // Leaves a single place, for which the two applicants compete.
    switches.teams.fill(switches.team, 1);
    const [first, second] = [switches.teams.addApplicant(), switches.teams.addApplicant()];
    const formerTeam = backend.world.teams.of(second);
    await client.data('/team/acceptApplication', { applingUser: first.id });
    // Nobody has moved yet, but the acceptance of the first already holds the last place.
    await expectRefusal(backend, client, '/team/acceptApplication', { applingUser: second.id }, OUTDATED);
    await client.data('/team/cancelApplicationApprove', { applingUser: first.id });
    const answer = await client.data('/team/acceptApplication', { applingUser: second.id });
    expect(answer).toEqual({ expirationTime: backend.world.now + 15 * SECOND });

    // The countdown is 15 seconds. After 14 the applicant is still in his old team, and after 16
    // he has moved.
    backend.advance(14 * SECOND);
    expect(formerTeam?.memberIds).toContain(second.id);
    backend.advance(2 * SECOND);
    expect(formerTeam?.memberIds).not.toContain(second.id);
    expect((await game.heard('teamPlayerJoinedTeam')).at(-1)).toMatchObject({ playerId: second.id });
    expect(switches.team.applications).toMatchObject([{ playerId: first.id, status: 1 }]);
    // Accepting someone who has already moved in is answered as a success, so a repeated request
    // does no harm.
    expect(await client.code('/team/acceptApplication', { applingUser: second.id })).toBe(0);
  });

  test('who opens his team lets the applicants in as far as there is room', async () => {
    const { switches, client } = await quietLobby({ seating: 'captain' });
    switches.teams.close();
    switches.teams.fill(switches.team, 1);
    const applicants = [switches.teams.addApplicant(), switches.teams.addApplicant()];
    const answer = await client.data<TeamUpdateJson>('/team/update', {
      ...DESIGN,
      accessLimited: false,
      levelLimit: 7,
    });
    // The edit costs 50 gold. The list of applications is empty afterwards, although one of the
    // two found no place.
    expect(answer).toMatchObject({ gold: { value: 50 }, team: { selectedLevelLimit: 7 }, applications: [] });
    expect(applicants.map(({ teamId }) => teamId === switches.team.id)).toEqual([true, false]);
  });

  test('kicks a member, who is told and stays locked out for a day', async () => {
    const { backend, switches, client, game } = await quietLobby();
    const { team } = switches;
    const captain = await WireClient.guest(backend, 'captain');
    switches.teams.makeCaptain();
    // Neither himself nor somebody from another team may be kicked or made captain.
    for (const userToModify of [captain.userId, otherTeam(backend, 'open').captainId]) {
      await expectRefusal(backend, captain, '/team/kickUser', { userToModify }, OUTDATED);
      await expectRefusal(backend, captain, '/team/transferCaptain', { userToModify }, OUTDATED);
    }
    await captain.data('/team/kickUser', { userToModify: client.userId });
    expect(await game.heard('teamPlayerKicked')).toEqual([{ playerId: client.userId }]);
    expect(team.chat.at(-1)).toMatchObject({ userId: client.userId, systemMessage: ChatSystemMessage.USER_KICKED });
    const sample = await client.data<TeamJson[]>('/team/getSample');
    expect(sample.filter(({ transferLocked }) => transferLocked)).toMatchObject([{ id: team.id }]);
    await expectRefusal(backend, client, '/team/join', { teamId: team.id }, OUTDATED);
    // A second more than the day for which the team was locked to him.
    backend.advance(DAY + SECOND);
    expect(await client.code('/team/join', { teamId: team.id })).toBe(0);
  });

  test('who has handed over is a member, and a member is refused all that a captain may do', async () => {
    const { backend, switches, client } = await quietLobby({ seating: 'captain' });
    switches.teams.close();
    // Gives the refused requests below a real application to act on, and the captain a news entry
    // about it.
    const applicant = switches.teams.addApplicant();
    expect(personOf(backend, client).account.news.at(-1)?.type).toBe(NewsMessageType.CAPTAIN_JOIN_REQUEST);
    const [heir, mate] = switches.teams.mates();
    await client.data('/team/transferCaptain', { userToModify: heir.id });
    expect(switches.team.captainId).toBe(heir.id);

    // A deep copy, since the team object itself goes on living in the world. It is needed because
    // expectRefusal compares the player and the timetable, but not the team.
    const before = structuredClone(switches.team);
    // Holds the fields of all the requests at once, so that none is refused for lack of one.
    const body = { ...DESIGN, applingUser: applicant.id, userToModify: mate.id };
    const answers = ['acceptApplication', 'cancelApplicationApprove', 'rejectApplication'];
    for (const name of ['update', 'applications', ...answers, 'kickUser', 'transferCaptain']) {
      await expectRefusal(backend, client, `/team/${name}`, body, OUTDATED);
    }
    expect(switches.team).toEqual(before);
  });
});
