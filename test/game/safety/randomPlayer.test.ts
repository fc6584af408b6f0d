/*
 * Plays the game at random from a seed, one test for each seed, and checks the random player
 * itself. The seeds are read from KICKVALE_SEEDS. The second suite plants a fault after the start
 * and expects play to reject with its message, then compares two games of one seed, since a
 * failure can be repeated only if the seed settles the moves.
 */
import { describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { BlockInput } from '#engine/input/BlockInput';
import { Label } from '#engine/text/Label';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { RandomPlayer } from '#test/support/randomPlayer/RandomPlayer';

/** "200" is the first two hundred, "41-60" a range. */
function readSeeds(text = '6'): number[] {
  // Reversed, so that the last seed comes first and a missing first one falls back to 1: "41-60"
  // gives 60 and 41, hence 20 seeds, and "200" gives 200 and 1.
  const [last, first = 1] = text.split('-').map(Number).reverse();
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

it.each(readSeeds(process.env.KICKVALE_SEEDS))('seed %i strands no player', { timeout: 120_000 }, async (seed) => {
  await (await RandomPlayer.start(seed)).play();
});

describe('the random player', () => {
  function showOnTop(): Node {
    // Large enough to lie over the whole stage; added last, it is also drawn last.
    const node = Object.assign(new Node('Planted'), { width: 9000, height: 9000 });
    engine.scenes.stage.addChild(node);
    return node;
  }

  function keepBlocked(): void {
    const input = facade.retrieveProxy(UserInputProxy);
    // Checked after every update, so that a block which is taken away is back at the next one. The
    // check for the name keeps the requests from piling up.
    engine.events.on(
      EngineEvent.AFTER_UPDATE,
      () => input.activeBlocks.some(({ name }) => name === 'default') || input.addBlockRequest(),
    );
  }

  const show = (string: string) => Object.assign(showOnTop().addComponent(Label), { string });

  // Each case pairs a part of the expected message with the way to plant the fault.
  it.each([
    ['Broken', () => engine.clock.after(500, () => expect.unreachable('Broken'))],
    ['Logged', () => console.error('Logged')],
    ['shows "popup.kick.tilte"', () => show('popup.kick.tilte')],
    ['shows "LVL NaN"', () => show('LVL NaN')],
    ['For good: default', keepBlocked],
    ['No touch leads on', () => showOnTop().addComponent(BlockInput)],
  ])('finds a planted fault: %s', async (message, plant) => {
    const player = await RandomPlayer.start(1);
    plant();
    // The message must also tell how to repeat the run, here with the range 1-1 for the single
    // seed 1.
    await expect(player.play(1)).rejects.toThrow(new RegExp(`${message}[^]*KICKVALE_SEEDS=1-1`));
  });

  it('makes the same moves for the same seed', async () => {
    const play = async () => {
      const player = await RandomPlayer.start(2);
      await player.play(1);
      // Closes the first game's network before a second game is started in the same test.
      player.session.network.close();
      return player.moves;
    };
    expect(await play()).toEqual(await play());
  });
});
