/*
 * Plays the choice of a first team, from the list in the loading scene and from the one at the
 * tutorial's end. A test prepares teams on the server, reads the lines that show, taps them and
 * compares the outcome with the server's team. Many cases change a team after its line was drawn,
 * so that the caption on the button and the server disagree. The client then has to refresh the
 * list, explain the refusal or lead the player into the team that has accepted him.
 */
import { describe, expect, test } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { LoadingSceneMediator } from '#game/view/mediators/loading/LoadingSceneMediator';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { playNextMatch } from '#test/support/match';
import { isInLobby, launchOnline, press, requireShown, shown, signUp, textAt } from '#test/support/road';
import {
  asked,
  atTeamSelection,
  atTutorialEnd,
  lines,
  lineToTap,
  listedTeam,
  myTeam,
  runningScenarios,
  search,
  settle,
  touch,
  type,
} from './choosing';

const OK = 'MessagePopup/ButtonContainer/ConfirmButton';

describe('the team list of the loading scene', () => {
  test('offers a newcomer three teams; he looks at one, joins it and has matches', async () => {
    const { backend, game } = await atTeamSelection({ firstSession: true });
    expect(lines().map(({ caption }) => caption)).toEqual(['JOIN', 'JOIN', 'JOIN']);
    expect(shown('CreateTeamButton')).toBeUndefined();
    const scene = facade.retrieveMediator(LoadingSceneMediator);
    // The hand of the tutorial gets one target for each of the three teams.
    expect(scene?.getTutorialHandTargetData(TutorialAnnotationOverlayViewTarget.TEAM_SELECT)).toHaveLength(3);

    const team = listedTeam(backend, lines()[1]);
    // Cleared here, so that the count further down covers the three touches that follow: open,
    // close, open. Each of them has the hand point anew.
    game.recorder.clear();
    await touch(lines()[0].node.require('Buttons/InfoButton'));
    await touch('TeamInfo/CloseButton');
    await touch(lines()[1].node.require('Buttons/InfoButton'));
    expect(textAt('TeamInfo/TeamHeader/NameGroup/NameLabel')).toBe(team.name);
    expect(requireShown('TeamInfo/ScrollView/Mask/Content').children).toHaveLength(team.memberIds.length);
    expect(game.recorder.only(TutorialNotifications.POINT_AT_THING)).toHaveLength(3);

    // A bare tap, because touch would wait until input is allowed again, and the spinner could be
    // gone by then.
    tap(requireShown('Footer/JoinButton'));
    expect(shown('LoadingSpinner')).toBeDefined();
    await until(isInLobby);
    expect(myTeam()?.id).toBe(team.id);
    await playNextMatch();
  });

  test('tells in a search why a team would not take him, and asks the server only for a new text', async () => {
    const { backend, game } = await atTeamSelection({
      prepare: ({ world, switches }) => {
        const [kicker, demanding, full, closed] = world.teams.all().filter(({ league }) => league === 5);
        // A common name lets one search find all four, and the numbers tell them apart.
        for (const [index, team] of [kicker, demanding, full, closed].entries()) team.name = `Zebra ${index}`;
        // He joins and is kicked at once, which leaves him with a team that will not have him
        // back.
        world.teams.join(switches.me, kicker);
        switches.teams.kick();
        demanding.levelLimit = 12;
        switches.teams.fill(full);
      },
    });
    const sample = lines().map(({ name }) => name);
    expect(sample).toHaveLength(10);
    // Three ways to press the button, one request: with an empty box there is nothing to look for,
    // and the second press on zebra repeats a text that was already answered.
    await touch('SearchButton');
    await search(game, 'zebra');
    await touch('SearchButton');
    expect(asked(backend, '/team/find')).toHaveLength(1);
    expect(lines().map(({ caption, isEnabled, isFull }) => [caption, isEnabled, isFull])).toEqual([
      ['KICKED OUT', false, false],
      ['LVL 12+', false, false],
      ['JOIN', false, true],
      ['APPLY', true, false],
    ]);
    // The three lines that refuse him are tapped all the same, to show that neither a join nor an
    // application goes out.
    for (const { button } of lines().slice(0, 3)) await touch(button);
    expect([...asked(backend, '/team/join'), ...asked(backend, '/team/applyForTeam')]).toEqual([]);

    await type(game, 'Search/EditBox', 'nobody');
    tap(requireShown('Search/EditBox'));
    // The return key starts a search as the button does.
    game.host.textInput.pressReturn();
    await settle();
    expect([lines(), shown('NothingFound')?.active]).toEqual([[], true]);
    await touch('ClearButton');
    // Clearing the search brings back the very sample from the beginning, in the same order, and
    // not a fresh draw.
    expect(lines().map(({ name }) => name)).toEqual(sample);
  });

  test('keeps a team above his level shut when an application rebuilds the list of a search', async () => {
    const { game } = await atTeamSelection({
      prepare: ({ world }) => {
        // Both teams want approval and differ in their level limit alone, 12 against 0, so just
        // one of them reads APPLY.
        const [demanding, modest] = world.teams.all().filter(({ league }) => league === 5);
        Object.assign(demanding, { name: 'Zebra 0', needsApproval: true, levelLimit: 12 });
        Object.assign(modest, { name: 'Zebra 1', needsApproval: true, levelLimit: 0 });
      },
    });
    await search(game, 'zebra');
    await touch((await lineToTap('APPLY')).button);
    // Keyed by caption, because the order of the two lines does not matter. After the application
    // one reads CANCEL, and the other must still be shut.
    expect(Object.fromEntries(lines().map(({ caption, isEnabled }) => [caption, isEnabled]))).toEqual({
      'LVL 12+': false,
      CANCEL: true,
    });
  });

  test('marks the one team that he has applied to, until he withdraws', async () => {
    const { backend, game } = await atTeamSelection();
    // Name and caption of the lines that are marked as waiting. More than one entry would mean
    // that an older application is still marked.
    const pending = () => lines().flatMap(({ isPending, name, caption }) => (isPending ? `${name}: ${caption}` : []));
    await touch((await lineToTap('APPLY')).button);
    // The first team now reads CANCEL, so this finds a different one. Applying there has to
    // replace the earlier application.
    const second = await lineToTap('APPLY');
    await touch(second.button);
    expect(pending()).toEqual([`${second.name}: CANCEL`]);

    // The button of a team that has opened meanwhile says what a tap on it does.
    const team = Object.assign(listedTeam(backend, second), { needsApproval: false });
    await search(game, team.name);
    // The team would take him without approval by now, yet the button still withdraws: afterwards
    // the server holds no application either.
    await touch((await lineToTap('CANCEL')).button);
    expect([pending(), team.applications]).toEqual([[], []]);
  });

  test('starts over with a new sample when the team has filled up meanwhile', async () => {
    const { backend } = await atTeamSelection();
    const [line] = lines();
    const team = listedTeam(backend, line);
    // Filled after the line was drawn, so the button still invites him and the refusal comes from
    // the server.
    backend.switches.teams.fill(team);
    tap(line.button);
    await until(() => shown(OK));
    expect(textAt('MessagePopup/Message')).toBe('COULD NOT JOIN TEAM,\nTEAM IS FULL');
    await press(OK);
    await until(() => shown('TeamSelectionLine'));
    await settle();
    // Compares the server's objects by identity: the team that has filled up must not head the new
    // sample.
    expect(listedTeam(backend, lines()[0])).not.toBe(team);
    // Exactly one selection runs. Had the old one survived the new start, its name would be listed
    // twice.
    expect(runningScenarios()).toEqual([ScenarioNames.TEAM_SELECTION_SCENARIO]);
    tap(lines()[0].button);
    await until(isInLobby);
  });

  test.each([
    ['JOIN', 'APPLY', { needsApproval: true }],
    ['APPLY', 'JOIN', { needsApproval: false }],
  ])('shows a search anew, and sends nobody away, when %s has turned into %s meanwhile', async (old, now, change) => {
    const { backend, game } = await atTeamSelection();
    const { name } = await lineToTap(old);
    // Searching for the full name brings the chosen team into the list, where the change is made
    // behind the client's back.
    await search(game, name);
    const team = Object.assign(listedTeam(backend, lines()[0]), change);
    await touch(lines()[0].button);
    // The refused tap makes the client fetch the search again, so the list needs a further moment.
    await settle();
    expect([lines().map(({ caption }) => caption), shown('MessagePopup')]).toEqual([[now], undefined]);
    // The second tap goes by the new caption and works. With APPLY the server has one application
    // and no new member, with JOIN it is the reverse.
    await touch(lines()[0].button);
    expect([team.applications.length, team.memberIds.includes(backend.switches.me.id)]).toEqual(
      now === 'APPLY' ? [1, false] : [0, true],
    );
  });

  // Whatever he taps, the result is the same. CANCEL is the line of his own application, APPLY and
  // JOIN belong to other teams, and the search is for the name of the team that let him in.
  test.each(['CANCEL', 'APPLY', 'JOIN', 'search'])(
    'leads an applicant who was let in unheard into his team by his next tap: %s',
    async (tapped) => {
      const { backend, game } = await atTeamSelection();
      const line = await lineToTap('APPLY');
      const team = listedTeam(backend, line);
      await touch(line.button);
      backend.switches.teams.answerApplication('accept');
      if (tapped === 'search') await type(game, 'Search/EditBox', team.name);
      tap(tapped === 'search' ? requireShown('SearchButton') : (await lineToTap(tapped)).button);
      await until(() => shown(OK));
      expect(textAt('MessagePopup/Message')).toBe(`${team.name} accepted your join request.`);
      await press(OK);
      await until(isInLobby);
      // He ends up in the team that accepted him, and client and server agree on it, even when the
      // tap was on a different team.
      expect([myTeam()?.id, backend.switches.me.teamId]).toEqual([team.id, team.id]);
    },
  );

  // Codes that are not handled as a full team or a changed entry rule lead to the general message.
  test.each([
    ['JOIN', '/team/join', -1],
    ['APPLY', '/team/applyForTeam', -10],
  ])('ends in the reconnect message when %s fails otherwise', async (caption, path, code) => {
    const { backend } = await atTeamSelection();
    backend.faults.fail(path, code);
    tap((await lineToTap(caption)).button);
    await until(() => textAt('MessagePopup/Title') === 'DISCONNECT');
  });

  test('is empty when the sample comes without a list', async () => {
    // Started by hand, because atTeamSelection waits for a line, and here none will ever show.
    const backend = await startGameBackend({ seating: 'none' });
    backend.faults.answerRaw('/team/getSample', '{"service":{"code":0}}');
    await launchOnline(backend);
    await signUp();
    await until(() => shown('NothingFound'));
  });
});

test("the list at the tutorial's end is whole, stays usable after a refusal, and continues its flow", async () => {
  const { backend, game } = await atTutorialEnd();
  expect(lines()).toHaveLength(10);
  // The server refuses the join. Unlike in the loading scene, the client must not preload and
  // start over: the same scenario goes on and its list can be tapped again.
  backend.faults.fail('/team/join', -11);
  tap(lines()[0].button);
  await press(OK);
  await playFor(1000);
  expect(game.recorder.names).not.toContain(ApplicationNotifications.PRELOAD);
  expect(runningScenarios()).toEqual([ScenarioNames.TUTORIAL_COMPLETED_SCENARIO]);

  const team = listedTeam(backend, lines()[1]);
  await touch(lines()[1].button);
  // Joining ends the tutorial's scenario as well, so no named action is left running.
  expect([backend.switches.team.id, runningScenarios()]).toEqual([team.id, []]);
});

test("an applicant at the tutorial's end who is accepted while he is away is told on his return", async () => {
  const { backend } = await atTutorialEnd();
  // The index is kept for finding the server's team, as the caption changes with the tap.
  const { button, index } = await lineToTap('APPLY');
  const team = listedTeam(backend, { index });
  await touch(button);
  backend.switches.teams.answerApplication('accept');
  facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
  await until(() => shown(OK));
  expect(textAt('MessagePopup/Message')).toBe(`${team.name} accepted your join request.`);
  await press(OK);
  // The list already lies in the lobby, so isInLobby alone could be true too early. First the old
  // content has to go, then the lobby comes up again with the team.
  await until(() => !shown('MainContent'));
  await until(isInLobby);
  expect(myTeam()?.id).toBe(team.id);
});

test('a sample leaves out the teams that a clean-up has forgotten', async () => {
  await atTeamSelection();
  // The sample still names its teams, but the proxy no longer holds them. Drawing the list again
  // has to pass over such entries and end up empty instead of failing.
  facade.retrieveProxy(TeamProxy).cleanUp();
  facade.sendNotification(TeamNotifications.UPDATE_TEAM_SELECTION);
  await playFor(50);
  expect(lines()).toEqual([]);
});
