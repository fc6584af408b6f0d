/*
 * Disturbs the tutorial at each of its steps and around its requests, and checks that the player
 * still reaches a team and a working game. An interruption takes the table with its backend and
 * returns once the game has come up again. The tests rely on currentStep, which is undefined
 * between steps, to see where the tutorial stands.
 */
import { describe, expect, test } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { playFor, until } from '#test/support/backend';
import { centerOf, tap } from '#test/support/engine';
import { expectCountersSettled, expectPlayGoesOn, mishaps, type Table } from '#test/support/minigame';
import { isInLobby, press, requireShown, shown } from '#test/support/road';
import { currentStep, enterTutorial, isChoosingTeam, playTutorial, SKIP_BUTTON } from '#test/support/tutorial';
import { asked, lines, settle } from '../team/choosing';

const RECONNECT = 'MessagePopup/ButtonContainer/ConfirmButton';
const SERVER_ERROR = -1;

async function restarted(): Promise<void> {
  // The old scene has to go first; otherwise its step would satisfy the next wait before anything
  // had restarted.
  await until(() => !shown('MainContent') && currentStep() === undefined);
  // The game may come back in a tutorial step, at the team list or in the lobby, depending on how
  // far the player had got.
  await until(() => currentStep() ?? shown('TeamSelectionLine') ?? isInLobby());
}

async function reconnect(): Promise<void> {
  await press(RECONNECT);
  await restarted();
}

const INTERRUPTIONS: Record<string, (table: Table) => Promise<void>> = {
  async 'stray taps'() {
    facade.sendNotification(ScoreNotifications.BACK_BUTTON_CLICKED);
    const screen = requireShown('Canvas').worldBox;
    const skip = centerOf(requireShown(SKIP_BUTTON));
    for (let x = screen.x + 60; x < screen.x + screen.width; x += 160) {
      for (let y = screen.y + 60; y < screen.y + screen.height; y += 150) {
        // Keeps the grid of taps 200 away from the skip button, since hitting it would end the
        // tutorial under test.
        if (Math.hypot(x - skip.x, y - skip.y) > 200) tap({ x, y });
      }
    }
  },

  'a pause': mishaps.pause,

  async 'a reload'() {
    facade.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
    await restarted();
  },

  async 'a failed request'({ backend }) {
    backend.faults.fail('/tutorial/sessionCheck', SERVER_ERROR);
    facade.sendNotification(TutorialNotifications.SESSION_CHECK);
    await reconnect();
  },
};

// A module starts over after a reload, so the way to each step shows that all before it still play.
test.each(Object.entries(INTERRUPTIONS))(
  'the tutorial goes on after %s at each step',
  async (_, interrupt) => {
    const table = await enterTutorial();
    // Holds undefined from the start, so that a moment between two steps is not taken for a new
    // step.
    const met = new Set<string | undefined>([undefined]);
    for (;;) {
      // Plays through the steps already met and halts at the first new one, so each step is
      // interrupted once.
      await playTutorial(() => isChoosingTeam() || !met.has(currentStep()));
      if (isChoosingTeam()) break;
      met.add(currentStep());
      await playFor(300);
      await interrupt(table);
    }
    // The set includes undefined, so at least 15 real steps must have been met.
    expect(met.size).toBeGreaterThan(15);
    // The interruptions must not make the game report a module more often than it was finished.
    expect(asked(table.backend, '/tutorial/next')).toHaveLength(2);
    expectCountersSettled(table.backend);
  },
  120_000,
);

describe('around the modules', () => {
  // Keeps the first step of each module, so that the requests between modules are reached quickly.
  const enterShortTutorial = () =>
    enterTutorial((modules) => modules.map((module) => ({ ...module, steps: module.steps?.slice(0, 1) })));

  async function joinAndPlay(table: Table): Promise<void> {
    await playTutorial();
    await playFor(1000);
    tap(lines()[0].button);
    await expectPlayGoesOn(table);
  }

  test.each(['/tutorial/next', '/team/getSample'])('a failed %s costs a reconnect and no more', async (path) => {
    const table = await enterShortTutorial();
    table.backend.faults.fail(path, SERVER_ERROR);
    await playTutorial(() => shown(RECONNECT));
    await reconnect();
    await joinAndPlay(table);
  });

  test('a lost answer does not cost the next module', async () => {
    const { backend } = await enterShortTutorial();
    backend.faults.loseAnswer('/tutorial/next');
    // Either outcome is accepted, going on unaided or asking for a reconnect, as long as step 2.1
    // follows.
    await playTutorial(() => currentStep() === '2.1' || shown(RECONNECT));
    if (shown(RECONNECT)) await reconnect();
    expect(currentStep()).toBe('2.1');
  });

  test('a failed skip leaves the tutorial to be played or skipped', async () => {
    const { backend } = await enterShortTutorial();
    backend.faults.fail('/tutorial/skip', SERVER_ERROR);
    await press(SKIP_BUTTON);
    await reconnect();
    // The failed skip has changed nothing on the server, so the first module starts again.
    expect(currentStep()).toBe('1.1');
    tap(requireShown(SKIP_BUTTON));
    await until(isChoosingTeam);
  });

  test.each(['a pause', 'a reload'])('the team list outlasts %s', async (name) => {
    const table = await enterShortTutorial();
    await playTutorial();
    // Comes while the team list is open, so the list must be usable again afterwards for
    // joinAndPlay to tap a line.
    await INTERRUPTIONS[name](table);
    await settle();
    await joinAndPlay(table);
  });

  test('a failure after the join ends in the new team', async () => {
    const table = await enterShortTutorial();
    await playTutorial();
    // Set before the tap, because the failing request follows the join. The reconnect must then
    // lead into the team without a second choice.
    table.backend.faults.fail('/league/room', SERVER_ERROR);
    tap(lines()[0].button);
    await reconnect();
    await expectPlayGoesOn(table);
  });
});
