/*
 * Drives the team screen and the team info window of a running client, while the tests change the
 * server's state underneath. enterTeam seats the player as captain or member and hands back the
 * world and the switches for the server's side; the small helpers read names, rows and buttons
 * from the screen. News of a change normally reaches the client over a socket, so a test that
 * wants an ignorant client cuts the sockets or mutes the push. It then waits for the screen to
 * catch up and compares it with the server.
 */
import { describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ScrollView } from '#engine/ui/ScrollView';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { TeamInfoWindowNotifications } from '#game/constants/team/TeamInfoWindowNotifications';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { I18n } from '#game/utils/I18n';
import type { Backend } from '#server/Backend';
import { levelStart } from '#server/world/rules';
import type { Player } from '#server/world/State';
import { playFor, requestsTo, until } from '#test/support/backend';
import { sleep, tap } from '#test/support/engine';
import { playNextMatch } from '#test/support/match';
import { expectNothingLeft } from '#test/support/minigame';
import { press, requireShown, shown, textAt, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { enterTeam, rowsOf, tapAndWait } from '#test/support/teamLife';

const namesIn = (list: string) => rowsOf(list).map((row) => textIn(row, 'NameGroup/NameLabel'));
/**
 * Looks the row up anew by the name that the server holds now. While the screen still shows an
 * older name there is no match, indexOf gives -1 and the result is undefined, so wait for the new
 * name first.
 */
const rowOf = ({ name }: Player) => rowsOf('TeamInfo')[namesIn('TeamInfo').indexOf(name)];
/**
 * The names of those tools that show at the moment: three for a captain, none for a member.
 */
const captainsTools = () => ['Footer/EditButton', 'RequestsButton', 'Details/EditButton'].filter(shown);

async function manage(member: Player, choice: 'KickButton' | 'MakeCaptainButton'): Promise<void> {
  // A list that has just changed is laid out with the next frame.
  await playFor(50);
  // Brings the row into view before the tap. A row at y -700 gives an offset of 300; one at -250
  // would give -150 and is held at 0, the top of the list.
  const offset = Math.max(0, -rowOf(member).y - 400);
  requireShown('TeamInfo/ScrollView').requireComponent(ScrollView).scrollToOffset({ x: 0, y: offset });
  await tapAndWait(rowOf(member).require('Details/EditButton'));
  await press(choice);
}

describe('the info window', () => {
  it('asks for a team only once, lists its members by level, and blocks the lobby until it is closed', async () => {
    const { world, recorder } = await enterTeam('captain');
    // The team has to be one that the client does not hold yet, or there would be no request to
    // count at the end.
    const team = world.teams.all().find(({ id }) => !facade.retrieveProxy(TeamProxy).isTeamKnown(id));
    if (!team) throw new Error('Every team is known');
    const members = world.teams.members(team);

    // Two rounds on the same team: they try both ways of closing, and the second one has to do
    // without another answer from the server.
    for (const button of ['Footer/BackButton', 'TeamInfoWindow/CloseButton']) {
      facade.sendNotification(TeamInfoWindowNotifications.START_SCENARIO, team.id);
      await until(() => shown('TeamInfoWindow'));
      const levels = rowsOf('TeamInfoWindow').map((row) => Number(textIn(row, 'Details/Level/Medallion/Label')));
      // Sorted on both sides, because this check is about who is listed. The order is checked by
      // level alone, so members of equal level may stand either way round.
      expect(namesIn('TeamInfoWindow').toSorted()).toEqual(members.map(({ name }) => name).toSorted());
      expect(levels).toEqual(levels.toSorted((a, b) => b - a));
      expect(isAllowed()).toBe(false);
      await press(button);
      expect([shown('TeamInfoWindow'), isAllowed()]).toEqual([undefined, true]);
    }
    expect(recorder.only('teamHandleGetInfoResponse')).toHaveLength(1);
  });

  it('leaves nothing behind when the answer holds no team', async () => {
    const { backend } = await enterTeam('member');
    // The answer reports success with code 0 but carries no team, so the failure shows only when
    // the client looks for the content.
    backend.faults.answerRaw('/team/info', '{"service":{"code":0}}');
    facade.sendNotification(TeamInfoWindowNotifications.START_SCENARIO, 'nobody');
    await until(() => isAllowed());
    expect(['TeamInfoWindow', 'LoadingOverlay', 'MessagePopup'].filter(shown)).toEqual([]);
  });
});

describe('the team screen', () => {
  it("shows a member who comes and goes, and none of the captain's tools", async () => {
    const { switches, world } = await enterTeam('member');
    const [mate] = switches.teams.mates();
    // Marker and label as a pair: [true, false] while the mate is online, [false, 'just now'] once
    // he has gone. The two must never show together.
    const presence = () => {
      const lastSeen = rowOf(mate).require('Details/Presence/LastSeenLabel');
      return [rowOf(mate).require('Details/Presence/OnlineMarker').active, lastSeen.active && textIn(lastSeen, '')];
    };
    await press('TeamButton');
    expect(captainsTools()).toEqual([]);
    expect(rowOf(switches.me).require('Details/Presence/OnlineMarker').active).toBe(true);

    world.players.setOnline(mate, true);
    await playFor(200);
    expect(presence()).toEqual([true, false]);
    world.players.setOnline(mate, false);
    // Going offline is waited for and not given a fixed time, as the marker need not change at
    // once.
    await until(() => !presence()[0]);
    expect(presence()).toEqual([false, 'just now']);
    // Two minutes pass, yet the label may read 1 or 2, depending on how the time since the last
    // sighting is rounded.
    sleep(120_000);
    expect(presence()[1]).toMatch(/^[12] min ago$/);
  });

  it("follows a member's new name and level", async () => {
    const { switches, world } = await enterTeam('member');
    const [mate] = switches.teams.mates();
    await press('TeamButton');
    world.players.edit(mate, { name: 'Renamed' });
    await until(() => namesIn('TeamInfo').includes('Renamed'));
    // Gains just what is missing to the start of level 60: if that level began at 5000 and he had
    // 1200, it would be 3800.
    world.players.gainExperience(mate, levelStart(60) - mate.experience);
    await until(() => textIn(rowOf(mate), 'Details/Level/Medallion/Label') === '60');
  });

  it('hears late what became of the team while the socket was down', async () => {
    const { backend, switches, world } = await enterTeam('member', ({ switches: { teams } }) => teams.close());
    const [leaver, mate] = switches.teams.mates();
    await press('TeamButton');
    // The leaving, the new name and the captaincy all happen while no socket is there to carry
    // them. The client has to learn of the three after it has connected again.
    backend.sockets.dropAll();
    world.teams.leave(leaver);
    world.players.edit(mate, { name: 'Renamed' });
    switches.teams.makeCaptain();
    // The captain's button is the sign that the client has caught up. The longer limit leaves time
    // for the new connection.
    await until(() => shown('RequestsButton'), 10_000);
    expect(namesIn('TeamInfo').toSorted()).toEqual(
      world.teams
        .members(switches.team)
        .map(({ name }) => name)
        .toSorted(),
    );
  });

  it('kicks the member who was tapped, although another has taken over his row', async () => {
    const { switches, world } = await enterTeam('captain');
    await press('TeamButton');
    // Puts the mates in the order of their rows, so that first stands above second and can later
    // drop below him.
    const [first, second] = switches.teams
      .mates()
      .toSorted((a, b) => namesIn('TeamInfo').indexOf(a.name) - namesIn('TeamInfo').indexOf(b.name));
    await manage(second, 'KickButton');
    expect([textAt('ConfirmationDialog/Content/Title'), textAt('ConfirmationDialog/Content/NameLabel')]).toEqual([
      'KICK OFF PLAYER?',
      second.name,
    ]);

    // A copy, because the kick may change the server's array in place.
    const before = [...switches.team.memberIds];
    // Without experience the first mate sinks in the list, and the second moves up while the
    // question about him is still open. A dialog that remembered a row number instead of the
    // player would now hit the wrong one.
    first.experience = 0;
    facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
    await until(() => isAllowed());
    const confirm = requireShown('ConfirmationDialog/Content/ConfirmButton');
    // Two taps in a row on the same button must lead to one kick. The list of members below may
    // lack the second mate and nobody else.
    tap(confirm);
    await tapAndWait(confirm);

    await until(() => !namesIn('TeamInfo').includes(second.name));
    expect(switches.team.memberIds).toEqual(before.filter((id) => id !== second.id));
    // A kick also locks the player out of the team, which mere leaving is not shown to do here.
    expect(world.teams.isLockedFor(switches.team, second)).toBe(true);
    expect(['ConfirmationDialog', 'MessagePopup'].filter(shown)).toEqual([]);
  });

  it('drops a question that is cancelled, left, or about somebody who has gone, and hands the captaincy over', async () => {
    const { switches, world } = await enterTeam('captain');
    const [leaver, heir] = switches.teams.mates();
    await press('TeamButton');
    expect(captainsTools()).toHaveLength(3);
    // The captain cannot kick or promote himself, so his own row has no edit button.
    expect(rowOf(switches.me).require('Details/EditButton').active).toBe(false);

    // Three ways for the question to vanish. The departure has to come last, since the same mate
    // is asked about in each round and has no row afterwards.
    const waysOut = [
      () => press('ConfirmationDialog/Content/CancelButton'),
      () => press('ChatButton').then(() => press('TeamButton')),
      async () => world.teams.leave(leaver),
    ];
    for (const leave of waysOut) {
      await manage(leaver, 'KickButton');
      expect(shown('ConfirmationDialog')).toBeDefined();
      await leave();
      await until(() => !shown('ConfirmationDialog'), 1000);
    }

    // The captaincy goes to the other mate, who is still in the team after the rounds above.
    await manage(heir, 'MakeCaptainButton');
    expect(shown('ConfirmationDialog/Content/CaptainMarker')).toBeDefined();
    await press('ConfirmationDialog/Content/ConfirmButton');
    // Once the change is through, the former captain has lost his tools without leaving the
    // screen.
    await until(() => captainsTools().length === 0 && isAllowed());
    expect(switches.team.captainId).toBe(heir.id);
    expect(rowOf(heir).require('NameGroup/CaptainMarker').active).toBe(true);
  });
});

describe('a captain whose client has not heard the latest', () => {
  // Mutes the push for the length of one synchronous change, so the server moves on and the client
  // keeps its old picture. The push works again directly afterwards, and later changes are heard
  // as usual.
  const unheard = ({ sockets }: Backend, change: () => void) => {
    const push = vi.spyOn(sockets, 'push').mockImplementation(() => {});
    change();
    push.mockRestore();
  };

  // Each case gives the steps of one captain's action, which the client still offers although the
  // server has another captain by then.
  it.each<[string, (backend: Backend) => Promise<unknown>]>([
    [
      'accepts an applicant',
      async () => {
        await press('RequestsButton');
        await press('Body/AcceptButton');
      },
    ],
    [
      'kicks somebody',
      async ({ switches }) => {
        await manage(switches.teams.mates()[0], 'KickButton');
        await press('ConfirmationDialog/Content/ConfirmButton');
      },
    ],
    [
      'edits the team',
      async () => {
        await press('Footer/EditButton');
        // The wizard is walked through with one press for each of its three pages; the names
        // merely tell which page is meant.
        for (const _ of ['texts', 'emblem', 'uniform']) await press('NextButton');
      },
    ],
  ])('finds himself a member when he %s', async (_, act) => {
    // The applicant has to be there from the start, or the first case would find no button to
    // accept him with.
    const { backend, switches } = await enterTeam('captain', ({ switches: { teams } }) => teams.addApplicant());
    await press('TeamButton');
    // The second mate becomes captain, because the kick in the second case is aimed at the first.
    unheard(backend, () => switches.teams.makeCaptain(switches.teams.mates()[1]));
    // A deep copy, taken after the handover. If a refused action still changed members,
    // applications or texts, the comparison at the end would show it.
    const before = structuredClone(switches.team);
    await act(backend);
    await until(() => captainsTools().length === 0 && isAllowed());
    // Leaves time for a late message to appear before the test claims that there is none.
    await playFor(1000);
    expectNothingLeft();
    expect([switches.team, shown('MessagePopup')]).toEqual([before, undefined]);
  });

  it('finds himself a member when he comes back just as another is made captain', async () => {
    const { backend, switches } = await enterTeam('captain');
    await press('TeamButton');
    // Holds the answer back until the returned function is called, which lets the handover fall
    // between the request and its answer.
    const answer = backend.faults.answerLate('/news/getAllMessages');
    sleep(5000);
    facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
    const before = requestsTo(backend, '/news/getAllMessages').length;
    // Compares with the count taken before, because earlier requests to the same path are in the
    // record as well.
    await until(() => requestsTo(backend, '/news/getAllMessages').length > before);
    unheard(backend, () => switches.teams.makeCaptain(switches.teams.mates()[1]));
    answer();
    await until(() => captainsTools().length === 0);
    expect(shown('MessagePopup')).toBeUndefined();
  });

  it('sees the row go when he kicks somebody who has left', async () => {
    const { backend, switches, world } = await enterTeam('captain');
    await press('TeamButton');
    const [leaver] = switches.teams.mates();
    // His row stays on the captain's screen, so he can still be tapped and confirmed.
    unheard(backend, () => world.teams.leave(leaver));
    await manage(leaver, 'KickButton');
    await press('ConfirmationDialog/Content/ConfirmButton');
    await until(() => !namesIn('TeamInfo').includes(leaver.name) && isAllowed());
    expect(['MessagePopup', 'ConfirmationDialog'].filter(shown)).toEqual([]);
  });
});

it.each(['in the lobby', 'in a match', 'in the background'])(
  'tells a player who is kicked %s, and lets him choose anew',
  async (where) => {
    const { switches, backend } = await enterTeam('member');
    if (where === 'in a match') await playNextMatch();
    // With the sockets gone the kick cannot be pushed, and the player hears of it through the
    // resume that follows.
    if (where === 'in the background') backend.sockets.dropAll();
    switches.teams.kick();
    if (where === 'in the background')
      facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);

    await until(() => shown('MessagePopup'));
    // The message must outlast the wait and must not come a second time after it is confirmed,
    // even if the news arrives by more than one way.
    await playFor(3000);
    expect(textAt('MessagePopup/Title')).toBe(I18n.get('popup.kick.title'));
    await press('MessagePopup/ButtonContainer/ConfirmButton');
    await until(() => shown('TeamSelectionGroup'));
    expect(shown('MessagePopup')).toBeUndefined();
  },
);

it('tells a kicked player whom no socket has told once the server refuses his turn', async () => {
  const { switches, backend } = await enterTeam('member');
  await playNextMatch();
  // Cut after the match has begun, so that the refused turn is the first sign of the kick.
  backend.sockets.dropAll();
  switches.teams.kick();
  tap(requireShown('GoButton/Button'));
  // The order counts: first the match is declared invalid, and only when that is confirmed does
  // the player read that he was kicked.
  for (const message of ['popup.matchInvalid', 'popup.kick'] as const) {
    await until(() => textAt('MessagePopup/Title') === I18n.get(`${message}.title`));
    await press('MessagePopup/ButtonContainer/ConfirmButton');
  }
  await until(() => shown('TeamSelectionGroup'));
});
