/*
 * Plays duels through the whole game against a test back-end, from the turn that leads into them
 * until play goes on. The outcome is fixed in the back-end before the duel, and a card is chosen
 * by pressing it once the choice is open. What happened is then read from the screen, the sounds,
 * the recorded notifications and the requests. Beside the normal course, mishaps are let loose at
 * several moments, and the game has to recover from each of them.
 */
import { describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { playFor, requestsTo, until } from '#test/support/backend';
import { listenToSounds } from '#test/support/engine';
import {
  comeToRest,
  expectPlayGoesOn,
  isRunning,
  mishaps,
  playUntilAction,
  reconnect,
  type Table,
  tapThrough,
} from '#test/support/minigame';
import { press, shown } from '#test/support/road';

const { DRIBBLE, SHOT, PASS } = DuelMinigameCards;
const SCENARIO = ScenarioNames.DUEL_MINIGAME_SCENARIO;
const PATH = '/duelMinigame';
const CONTINUE = 'ResultContent/ButtonContinue';

const startDuel = (outcome: 'won' | 'lost' | 'gateShot' = 'won') =>
  playUntilAction('VVV', ({ switches }) => switches.nextDuels(outcome));
/**
 * The info button serves as the sign that the cards can be chosen.
 */
const isChoosing = () => shown('DuelMinigameUI/InfoButton');
const hasHeard = (sound: string) => engine.audio.playing.some(({ clip }) => clip.name === sound);

/** The back-end deals the cards in the order of their values. */
async function choose(card: DuelMinigameCards): Promise<void> {
  await until(isChoosing);
  await press(`MyCards/DuelCard_${card}`);
}

describe('a duel', () => {
  // The last column tells whether an assistant is on the pitch when the crowd reacts. Among these
  // cases that is so for the won pass alone, not for the lost one.
  it.each([
    ['won dribble', DRIBBLE, 'won', 'MinigameStadiumSuccess', false],
    ['won shot', SHOT, 'won', 'MinigameStadiumSuccess', false],
    ['won pass', PASS, 'won', 'MinigameStadiumSuccess', true],
    ['lost pass', PASS, 'lost', 'MinigameStadiumFail', false],
  ] as const)('is played to its end and paid: a %s', async (_, card, outcome, reaction, hasAssistant) => {
    const table = await startDuel(outcome);
    const sounds = listenToSounds();
    await choose(card);
    // The reaction has to be caught while its clip is playing, because the scene is looked at in
    // that moment, before Continue clears it away.
    await until(() => hasHeard(reaction));
    expect([Boolean(shown('DuelMinigame/Assistant')), shown('GoButton')]).toEqual([hasAssistant, undefined]);
    await press(CONTINUE);
    expect(sounds()).toEqual(
      expect.arrayContaining(['Blast', 'tap_btn', 'CardWhoosh', 'Tick', expect.stringMatching(/^PlayerKick/)]),
    );
    // An array must match in length too, so this also proves that the choice was sent exactly
    // once.
    expect(requestsTo(table.backend, PATH)).toMatchObject([{ body: { targetType: card } }]);
    await expectPlayGoesOn(table);
    // An asset that is no longer held at all counts as released, just like one with no references
    // left.
    expect(engine.assets.get(AssetsNames.DUEL_MINIGAME)?.refCount ?? 0).toBe(0);
  });

  it('opens its help the first time only, and brings the crowd back once for a player who lingers', async () => {
    const table = await startDuel('lost');
    await until(isChoosing);
    // The help has opened by itself and lies over the cards, so it must be closed before a card
    // can be chosen.
    await press('Help/BottomContainer/TapToContinue');
    await until(() => !shown('DuelMinigameUI/Help'));
    await choose(DRIBBLE);
    // Clearing here limits the count below to the time after the choice. The crowd's loop is back
    // before Continue is pressed, and pressing it must not fade it in a second time.
    table.recorder.clear();
    await until(() => hasHeard('StadiumLoop'));
    await press(CONTINUE);
    await comeToRest();
    expect(table.recorder.only('gameSceneFadeInAudioLoop')).toHaveLength(1);

    // The second duel runs in the same session, so the help must stay shut until its button is
    // pressed.
    table.backend.switches.nextTurns('VVV');
    await press('GoButton/Button');
    await until(isChoosing);
    expect(shown('DuelMinigameUI/Help')).toBeUndefined();
    await press('DuelMinigameUI/InfoButton');
    expect(shown('DuelMinigameUI/Help')).toBeDefined();
  });

  it('hands the waiting turn over to the gate shot that it has earned', async () => {
    const table = await startDuel('gateShot');
    await choose(DRIBBLE);
    await press(CONTINUE);
    // The gate shot receives the scenario that is to go on after it, and the last scenario
    // continued by name is the duel's own.
    expect(table.recorder.bodiesOf('gateShotStartScenario')).toEqual([ScenarioNames.GO_REWARD_SCENARIO]);
    expect(table.recorder.bodiesOf('continueScenarioByName').at(-1)).toBe(SCENARIO);
  });

  // Each entry brings a running duel to one moment and returns there, so that a mishap can strike
  // at exactly that point.
  const WAITS: Record<string, (table: Table) => Promise<unknown>> = {
    loading: () => until(() => isRunning(SCENARIO)),
    'the run-up': () => until(() => shown('DuelMinigame')),
    'the choice': () => until(isChoosing),
    'the carousel': async () => {
      await choose(SHOT);
      await playFor(2600);
    },
    'the result': async () => {
      await choose(SHOT);
      await until(() => shown(CONTINUE));
    },
  };

  // Crosses every mishap with every moment of WAITS, which gives one test for each pair.
  describe.each(Object.entries(mishaps))('met by %s', (_, mishap) => {
    it.each(Object.entries(WAITS))('during %s leaves the game sound', async (_, reach) => {
      const table = await startDuel();
      await reach(table);
      await mishap(table);
      // The mishap may leave the duel at any stage, so what to tap is decided anew from the
      // screen: a card during the choice, otherwise Continue.
      await tapThrough(SCENARIO, () => (isChoosing() ? shown('MyCards/DuelCard_1') : shown(CONTINUE)));
      await expectPlayGoesOn(table);
    });
  });

  it('spins on after a failed answer until the player reconnects, and shows its help again', async () => {
    const table = await startDuel();
    table.backend.faults.fail(PATH, -1);
    await choose(SHOT);
    await reconnect();
    // The note that the help has been seen must be absent after the failed duel, otherwise the
    // help would not open again.
    expect(table.platform.storage.getItem('duelHelpShown')).toBeNull();
    await expectPlayGoesOn(table);
  });

  it('hands back at once when its cards are not all there', async () => {
    const table = await playUntilAction('VVV', ({ world: { duels } }) => {
      // The original is bound before the spy replaces it. Calling duels.offer inside the mock
      // would call the mock itself without end.
      const offer = duels.offer.bind(duels);
      vi.spyOn(duels, 'offer').mockImplementation((...order) => ({ ...offer(...order), opponentCards: [] }));
    });
    await until(() => table.recorder.names.includes('duelMinigameStartScenario'));
    // By the time the start is recorded the scenario must already be over, so it may not wait for
    // a choice that cannot come.
    expect(isRunning(SCENARIO)).toBe(false);
    await expectPlayGoesOn(table);
  });
});
