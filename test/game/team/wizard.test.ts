/*
 * Walks through the wizard that founds or edits a team, from the first text to the lobby of the
 * finished team. Three screens follow one another, texts, emblem and uniform, and the same
 * NextButton leads through them and finally pays and saves. The helpers do the common walk, while
 * the tests vary where it starts, what the purse holds and where Back is used. Results are checked
 * on screen, in the client's proxies and in the backend's team, which have to agree.
 */
import { describe, expect, test, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { EditBox } from '#engine/text/EditBox';
import { Label } from '#engine/text/Label';
import { GoodsType } from '#game/constants/score/GoodsType';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { NodeUtils } from '#game/utils/NodeUtils';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { playFor, startGameBackend, startQuietBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import type { TestGame } from '#test/support/game';
import { balanceOf } from '#test/support/game';
import { enterMatch, playNextMatch } from '#test/support/match';
import { enterLobby, isInLobby, press, requireShown, shown, textAt } from '#test/support/road';
import { playTurn } from '#test/support/turn';
import { enterTutorial, isChoosingTeam, SKIP_BUTTON } from '#test/support/tutorial';
import {
  asked,
  atTeamSelection,
  atTutorialEnd,
  isRed,
  lines,
  myTeam,
  openTransferWindow,
  runningScenarios,
  settle,
  touch,
  type,
} from './choosing';

const NEXT = 'NextButton';
const canGoOn = () => requireShown(NEXT).requireComponent(ButtonAnimatedComponent).interactable;
const textOf = (box: string) => requireShown(box).requireComponent(EditBox).string;
const gold = () => balanceOf(GoodsType.GOLD);
/**
 * flatMap drops the closed groups, as an empty array adds nothing to the result.
 */
const openGroups = () =>
  requireShown('Groups').children.flatMap((group) => (group.require('Content').active ? group.name : []));

/**
 * The index counts from 0 and skips the Spacer nodes, which share the grid with the real choices.
 */
async function pick(grid: string, index: number): Promise<void> {
  await touch(requireShown(`${grid}/Grid`).children.filter(({ name }) => name !== 'Spacer')[index]);
}

async function enterTexts(game: TestGame): Promise<void> {
  await type(game, 'NameBox', 'Night Owls');
  await type(game, 'DescriptionBox', 'We play late');
}

/**
 * Needs a place that shows CreateTeamButton. It keeps the proposed emblem and uniform and stops
 * before the last NextButton, so that the caller decides how to finish.
 */
async function walkToLastScreen(game: TestGame): Promise<void> {
  await touch('CreateTeamButton');
  await enterTexts(game);
  await touch(NEXT);
  await touch(NEXT);
}

/**
 * Expects a purse that held exactly the price of 100, since 0 must be left. The wait also asks for
 * NextButton to be gone, because being in the lobby alone would not prove that the wizard has
 * closed.
 */
async function expectOwnLobby(): Promise<void> {
  await until(() => isInLobby() && !shown(NEXT));
  expect([myTeam()?.name, gold(), runningScenarios()]).toEqual(['Night Owls', 0, []]);
  expect(facade.retrieveProxy(TeamProxy).teamEditMode).toBe(TeamEditMode.NONE);
}

describe('founding a team', () => {
  test('sends what the three screens show, and leads to the matches of the new team', async () => {
    const { backend, game } = await atTeamSelection();
    await touch('CreateTeamButton');
    expect([textAt('InfoScreen/Title'), textAt('LeagueLabel')]).toEqual([
      'CREATE A TEAM',
      'NEW TEAM WILL JOIN LEAGUE 5',
    ]);
    await enterTexts(game);
    await touch('NoLimitsToggle');
    // The box keeps only the digits, so 1e-5 arrives at the backend as level 15 and not as a
    // fraction.
    await type(game, 'LevelBox', '1e-5');
    await touch('AccessLimitedToggle');
    await touch(NEXT);

    expect(textAt('LogoScreen/NameLabel')).toBe('Night Owls');
    // Grid positions count from 0 but the saved numbers from 1: positions 9, 0 and 4 become frame
    // 10, pattern 1 and symbol 5.
    for (const [group, index] of [
      ['ShapeGroup', 9],
      ['PatternGroup', 0],
      ['SymbolGroup', 4],
    ] as const) {
      await touch(`${group}/Header`);
      // Opening one group closes the one before, so exactly one name is left.
      expect(openGroups()).toEqual([group]);
      await pick(`${group}/Content`, index);
    }
    await touch('ColorsGroup/Header');
    // Colours are saved as their position in the palette, without the shift by one that shapes and
    // patterns have.
    for (const [slot, color] of [15, 2, 7].entries()) {
      await touch(`Color_${slot}`);
      expect(textAt('Palette/Title')).toBe(['PRIMARY', 'SECONDARY', 'SYMBOL'][slot]);
      await pick('Palette', color);
      await touch('Palette/OkButton');
    }
    await touch(NEXT);

    // The uniform takes the emblem's colours once, and is the player's own from then on.
    await pick('PatternGroup/Content', 8);
    await touch('ColorsGroup/Header');
    await touch('Color_2');
    await pick('Palette', 0);
    // Going back to change the emblem's first colour from 15 to 3 must not reach the uniform. The
    // emblem ends with 3, 2, 7 and the uniform with 15, 2, 0, where the 0 is the colour picked
    // just before.
    await touch('BackButton');
    await touch('Color_0');
    await pick('Palette', 3);
    await touch(NEXT);
    expect(textAt('NextButton/Layout/Label')).toBe('100');
    tap(requireShown(NEXT));

    await expectOwnLobby();
    expect(backend.switches.team).toMatchObject({
      description: 'We play late',
      levelLimit: 15,
      needsApproval: true,
      emblem: { frame: 10, pattern: 1, symbol: 5, colors: [3, 2, 7] },
      uniform: 9,
      uniformColors: [15, 2, 0],
      captainId: backend.switches.me.id,
    });
    await playNextMatch();
  });

  test('goes on only with texts that the server takes, and Back returns to the list', async () => {
    const { backend, game } = await atTeamSelection();
    await touch('CreateTeamButton');
    expect(shown('ScoreContainer')?.children.some(({ active }) => active)).toBe(true);
    // Each step builds on the state left by those before it, so their order matters. It gives the
    // action, whether NextButton is enabled afterwards, and the text then in LevelBox, empty if
    // left out. Switching the limit off clears the box; switching it on again brings back 15, but
    // not 0, which leaves the box empty and the button disabled.
    const steps: [act: () => Promise<void>, isReady: boolean, level?: string][] = [
      [() => type(game, 'NameBox', 'Idiots'), false],
      [() => type(game, 'DescriptionBox', ' '), false],
      [() => type(game, 'DescriptionBox', 'Hello'), true],
      [() => touch(NEXT), false],
      [() => touch(NEXT), false],
      [() => type(game, 'NameBox', 'Owls'), true],
      [() => touch('NoLimitsToggle'), false],
      [() => type(game, 'LevelBox', '15'), true, '15'],
      [() => touch('NoLimitsToggle'), true],
      [() => touch('NoLimitsToggle'), true, '15'],
      [() => type(game, 'LevelBox', '0'), true, '0'],
      [() => touch('NoLimitsToggle'), true],
      [() => touch('NoLimitsToggle'), false],
    ];
    for (const [index, [act, isReady, level = '']] of steps.entries()) {
      await act();
      // The error shows at steps 3 and 4 only: the refused name brings it up, the second touch
      // leaves it there, and the new name at step 5 removes it.
      expect([canGoOn(), textOf('LevelBox'), !!shown('ErrorLabel')], `step ${index}`).toEqual([
        isReady,
        level,
        [3, 4].includes(index),
      ]);
    }
    // Two touches on NextButton make one request, since a name already refused is not sent again
    // unchanged.
    expect(asked(backend, '/team/validateStrings')).toHaveLength(1);

    await touch('BackButton');
    expect([shown(NEXT), lines().length]).toEqual([undefined, 10]);
  });

  test('from the transfer window unlocks it after Back, and after Done leaves even a match behind', async () => {
    const backend = await startQuietBackend();
    const game = await enterMatch(backend);
    await playTurn(backend, 'LLC');
    await openTransferWindow();
    await touch('CreateTeamButton');
    // The walk below touches CreateTeamButton a second time, which works only if Back has given
    // the transfer window its taps back.
    await touch('BackButton');
    await walkToLastScreen(game);
    tap(requireShown(NEXT));
    await expectOwnLobby();
    // No way back to the old match may remain, as the player now belongs to another team.
    expect([shown('TransferWindow'), shown('BackButtonContainer')]).toEqual([undefined, undefined]);
    await playNextMatch();
    await playTurn(backend, 'LLC');
  });

  test.each(['list', 'transfer window'])("from the %s at the tutorial's end continues that flow", async (place) => {
    const { game } = await atTutorialEnd();
    if (place === 'transfer window') await openTransferWindow();
    await walkToLastScreen(game);
    await touch(NEXT);
    await expectOwnLobby();
  });

  test('waits behind the shop for a short purse to be filled', async () => {
    // One short of the price of 100, the smallest gap that has to lead to the shop.
    const { backend, game } = await atTeamSelection({
      prepare: ({ switches }) => switches.setBalance(GoodsType.GOLD, 99),
    });
    await walkToLastScreen(game);
    expect(isRed(requireShown('NextButton/Layout/Label'))).toBe(true);
    await touch(NEXT);
    expect([shown(NEXT), asked(backend, '/team/create')]).toEqual([undefined, []]);
    expect(game.recorder.names).toContain(StoreNotifications.OPEN);

    // The purse is filled on both sides, because the backend charges its own balance while the
    // screen reads the client's. UPDATE_PRICE then makes the wizard compare price and purse anew,
    // which turns the label from red to normal.
    backend.switches.setBalance(GoodsType.GOLD, 100);
    facade.retrieveProxy(ScoreProxy).setGoodsBalance(GoodsType.GOLD, 100);
    facade.sendNotification(TeamCreationNotifications.UPDATE_PRICE);
    await press('BackButtonContainer');
    await settle();
    expect(isRed(requireShown('NextButton/Layout/Label'))).toBe(false);
    tap(requireShown(NEXT));
    await expectOwnLobby();
  });

  test('finds the way back from the shop also after the lobby of a skipped tutorial', async () => {
    vi.spyOn(MonitoringProxy.prototype, 'firstSession', 'get').mockReturnValue(false);
    const game = await enterTutorial();
    game.backend.switches.setBalance(GoodsType.GOLD, 0);
    await press(SKIP_BUTTON);
    await until(isChoosingTeam);
    await playFor(1000);
    await walkToLastScreen(game);
    await touch(NEXT);
    expect(shown(NEXT)).toBeUndefined();
    await press('BackButtonContainer');
    await settle();
    // The shop's back button must vanish along with the shop, and the wizard must stand where it
    // was left.
    expect([!!shown(NEXT), shown('BackButtonContainer')]).toEqual([true, undefined]);
  });

  test('cuts overlong texts, but never through an emoji', async () => {
    const { backend } = await atTeamSelection();
    // Sent directly, so the edit boxes of the wizard have no chance to shorten the texts. An owl
    // takes two UTF-16 units: after 19 letters a cut at 20 would split it, so it is dropped whole.
    // After 118 letters the first owl ends at 120 and stays, and the second goes.
    facade.sendNotification(TeamCreationNotifications.CREATE_TEAM, {
      name: `${'n'.repeat(19)}🦉`,
      description: `${'d'.repeat(118)}🦉🦉`,
      levelLimit: null,
      accessLimited: false,
      logo: TeamAvatarVO.generateRandomAvatar(),
      uniformPattern: 1,
      uniformColors: [0, 1, 2],
    });
    await until(isInLobby);
    expect(backend.switches.team).toMatchObject({ name: 'n'.repeat(19), description: `${'d'.repeat(118)}🦉` });
  });
});

test("a captain's edit starts from his team, changes nothing before Done, and then shows everywhere", async () => {
  const backend = await startGameBackend({ seating: 'captain', lively: false });
  // The team starts closed and with one applicant, so that opening it later can be seen to clear
  // the applications.
  backend.switches.forNewcomer(() => {
    backend.switches.teams.close();
    backend.switches.teams.addApplicant();
  });
  const game = await enterLobby(backend);
  // A copy, because the backend's team changes when the edit is saved, and the old values are
  // still needed for comparison.
  const { name, emblem } = structuredClone(backend.switches.team);
  // The next shape within 1 to 10, so it always differs from the present one: 3 gives 4, and 10
  // wraps round to 1.
  const frame = (emblem.frame % 10) + 1;
  // Stops on the emblem screen with every change made but nothing saved. Since it first expects
  // the team's old values, its second call also proves that the abandoned first edit has left no
  // trace.
  const edit = async () => {
    await press('Footer/EditButton');
    await settle();
    expect([textAt('InfoScreen/Title'), textOf('NameBox'), textOf('LevelBox'), shown('LeagueLabel')]).toEqual([
      'UPDATE TEAM',
      name,
      '1',
      undefined,
    ]);
    await enterTexts(game);
    await touch('AccessLimitedToggle');
    await touch(NEXT);
    await pick('ShapeGroup/Content', frame - 1);
  };
  await press('TeamButton');
  await edit();
  // The first Back leads to the texts, the second out of the wizard.
  await touch('BackButton');
  await touch('BackButton');
  expect(myTeam()).toMatchObject({ name, avatar: emblem, accessLimited: true });

  await edit();
  await touch(NEXT);
  expect(textAt('NextButton/Layout/Label')).toBe('50');
  await touch(NEXT);
  expect(myTeam()).toMatchObject({ name: 'Night Owls', avatar: { ...emblem, frame }, accessLimited: false });
  // The saved team must keep its members in the client, though the edit itself concerns only its
  // looks and rules.
  expect(myTeam()?.players).toHaveLength(backend.switches.team.memberIds.length);
  expect([gold(), facade.retrieveProxy(TeamApplicationsProxy).getApplications(), shown(NEXT)]).toEqual([
    50,
    [],
    undefined,
  ]);
  // Both screens have to show the new name without a reload of the lobby.
  for (const screen of ['TeamContent', 'MatchSelection']) {
    const labels = NodeUtils.getComponentInNodeTree(requireShown(screen), Label);
    expect(labels.map(({ string }) => string)).toContain('Night Owls');
  }
});
