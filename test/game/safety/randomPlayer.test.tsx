/*
 * Checks that the random player notices what it is there to notice, that it keeps account of the
 * places it has been to, and that its moves depend on the seed alone. The faults are planted after
 * RandomPlayer.start and before play, which then has to reject with a fitting message. Some faults
 * stay on the stage, while others are flashed for a single frame, so the player must look at every
 * frame and not just between its moves.
 */
import { describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { BlockInput } from '#engine/input/BlockInput';
import type { Children } from '#engine/prefab/jsx-runtime';
import { Label } from '#engine/text/Label';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { sample, Text } from '#kit';
import { advance, mount } from '#test/support/engine';
import { RandomPlayer } from '#test/support/randomPlayer/RandomPlayer';

describe('the random player', () => {
  function showOnTop(): Node {
    // Covers the whole stage, so that a BlockInput on it leaves no touch for anything beneath.
    const node = Object.assign(new Node('Planted'), { width: 9000, height: 9000 });
    engine.scenes.stage.addChild(node);
    return node;
  }

  function keepBlocked(): void {
    const input = facade.retrieveProxy(UserInputProxy);
    // Renews the block after any update that finds it gone, without ever adding a second one
    // beside it.
    engine.events.on(
      EngineEvent.AFTER_UPDATE,
      () => input.activeBlocks.some(({ name }) => name === 'default') || input.addBlockRequest(),
    );
  }

  const show = (string: string) => Object.assign(showOnTop().addComponent(Label), { string });

  /** For one frame. */
  function flash(tree: Children): void {
    // Mounted, shown for one advance and destroyed before play begins, so the fault is no longer
    // there when the first move is made.
    const node = mount(tree);
    advance();
    node.destroy();
  }

  // The first column is used as a pattern for the rejection, the second plants what should cause
  // it.
  it.each([
    ['Broken', () => engine.clock.after(500, () => expect.unreachable('Broken'))],
    ['Logged', () => console.error('Logged')],
    ['shows "popup.kick.tilte"', () => show('popup.kick.tilte')],
    ['shows "LVL NaN"', () => show('LVL NaN')],
    ['shows "undefined"', () => flash(<Text text={`${undefined}`} />)],
    ['Label shows its sample', () => flash(<Text text={sample('Any words')} />)],
    ['For good: default', keepBlocked],
    ['No touch leads on', () => showOnTop().addComponent(BlockInput)],
  ])('finds a planted fault: %s', async (message, plant) => {
    const player = await RandomPlayer.start(1);
    plant();
    await expect(player.play(1)).rejects.toThrow(new RegExp(`${message}[^]*KICKVALE_SEEDS=1-1`));
  });

  // Places not yet reached are listed as well, with false, so that a gap in the coverage can be
  // seen.
  it('knows where it has been, and where not', async () => {
    const player = await RandomPlayer.start(1);
    // After 3 s without a touch the game has come as far as the login and no further.
    await player.session.wait(3000);
    player.places.lookAround();
    expect(player.places.visited).toMatchObject({
      LOADING_SCENE: true,
      'loading: LOGIN': true,
      PENALTY_GAME: false,
      'match: REWARDS': false,
    });
  });

  it('makes the same moves for the same seed', async () => {
    const play = async () => {
      const player = await RandomPlayer.start(2);
      await player.play(1);
      player.session.network.close();
      return player.moves;
    };
    // The two games run one after the other, the first with its network closed before the second
    // starts.
    expect(await play()).toEqual(await play());
  });
});
