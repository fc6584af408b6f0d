/*
 * Plays the present minigame, in which the player picks one of several team-mates' cards and the
 * choice is sent to the back-end. offering() puts fixed presents in place of the back-end's own
 * where names, rewards or the number of cards matter; the other tests take what the back-end
 * offers. Most checks read the cards straight from the window, so they first wait until it is
 * open.
 */
import { describe, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { playFor, requestsTo, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { expectPlayGoesOn, isRunning, mishaps, playUntilAction, reconnect } from '#test/support/minigame';
import { press, shown, textIn } from '#test/support/road';

const SCENARIO = ScenarioNames.PRESENT_SCENARIO;
const PATH = '/news/sendPresent';
const isOpen = () => shown('PresentActionWindow') !== undefined;
/**
 * A closed window gives an empty list, so the first card is then undefined.
 */
const cards = () => shown('PresentActionWindow/Options')?.children.filter(({ active }) => active) ?? [];

const pictureOf = (card: Node) => card.requireComponent(Sprite, 'RewardIcon').spriteFrame?.path;

/**
 * One reward in goods and two actions. The value 1250 brings out the gap in '1 250XP'; multiplier
 * 5 has a picture of its own, while 7 is shown with the x1 picture.
 */
const PRESENTS = [
  { optionId: 0, name: 'Mila', viewType: 3, reward: { type: GoodsType.EXPERIENCE, value: 1250 } },
  { optionId: 1, name: 'Ben', action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 5 },
  { optionId: 2, name: 'Kai', action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 7 },
];

/** The back-end holds its own three presents, but shows these. */
const offering = (count: number) =>
  playUntilAction('PPP', ({ world: { presents } }) => {
    // Bound first, so that the mock can still call the real offer. That call makes the back-end
    // keep its own presents, whose number is then cut to count.
    const offer = presents.offer.bind(presents);
    vi.spyOn(presents, 'offer').mockImplementation((position) =>
      offer(position)
        .slice(0, count)
        .map((_, index) => PRESENTS[index]),
    );
  });

describe('a present', () => {
  it('goes to the first team-mate tapped, and shows only then how much it is', async () => {
    const table = await offering(3);
    await until(isOpen);
    await playFor(500);
    // Sorted by name, so the test does not depend on the order in which the cards lie.
    const [ben, kai, mila] = cards().toSorted((a, b) => textIn(a, 'NameLabel').localeCompare(textIn(b, 'NameLabel')));
    expect([mila, ben, kai].map((card) => [textIn(card, 'RewardLabel'), pictureOf(card)])).toEqual([
      ['1 250XP', 'textures/present/large/Icon_1_3'],
      ['x5', 'textures/present/large/Action_2_x5'],
      ['x7', 'textures/present/large/Action_2_x1'],
    ]);
    // The label's text could be read above, but the label itself stays hidden until a pick is
    // made.
    expect(shown('RewardLabel')).toBeUndefined();

    // Both taps come without a wait between them, so the second arrives before the first has
    // played out.
    tap(ben.require('ButtonSend'));
    tap(kai);
    await playFor(900);
    // The chosen card has moved to the middle, x 0, and shows its reward, while another has faded
    // out.
    expect([shown('RewardLabel')?.parent, ben.x, kai.opacity]).toEqual([ben, 0, 0]);
    expect(requestsTo(table.backend, PATH)).toMatchObject([{ body: { optionId: 1 } }]);
    await expectPlayGoesOn(table);
  });

  it("shows the team-mates' own faces, and holds the turn until a late answer has come", async () => {
    const table = await playUntilAction('PPP');
    const answer = table.backend.faults.answerLate(PATH);
    await press('Option_2');
    const faces = cards().map((card) => card.requireComponent(Sprite, 'Avatar/Sprite').spriteFrame?.path);
    expect(faces).toContainEqual(expect.stringContaining('botAvatar'));
    // The window fades first, and the overlay appears later because the answer is still out. The
    // scenario keeps running meanwhile, which holds the turn.
    await until(() => shown('PresentActionWindow')?.opacity === 0);
    expect(shown('LoadingOverlay')).toBeUndefined();
    await until(() => shown('LoadingOverlay'));
    expect(isRunning(SCENARIO)).toBe(true);
    answer();
    await expectPlayGoesOn(table);
  });

  it('gives namesakes each his own face', async () => {
    const table = await playUntilAction('PPP', ({ switches, world }) => {
      const mates = world.teams.members(switches.team).filter((member) => member !== switches.me);
      // With one name for all, a face looked up by name would be the wrong one. The avatars run
      // from 1 to 9 and start over: index 8 gets 9, index 9 gets 1.
      for (const [index, mate] of mates.entries()) Object.assign(mate, { name: 'Kai', avatarId: 1 + (index % 9) });
    });
    await until(isOpen);
    await playFor(500);
    const { offer } = table.backend.switches.me.account.action ?? expect.unreachable();
    const receivers = 'options' in offer ? offer.options.map(({ receiverId }) => receiverId) : [];
    const expected = table.backend.world.players
      .byIds(receivers)
      .map(({ avatarId }) => AssetsNames.getCharacterAvatarById(avatarId));
    const faces = cards().map((card) => card.requireComponent(Sprite, 'Avatar/Sprite').spriteFrame?.path);
    // Both lists are sorted because cards and players may come in a different order; a face that
    // appears twice still has to be there twice.
    expect(faces.toSorted()).toEqual(expected.toSorted());
  });

  it.each([
    [2, [-173, 173]],
    [1, [0]],
    [0, []],
  ])('among %i shows as many cards, in the middle', async (count, places) => {
    const table = await offering(count);
    // Waits for the scenario's start and not for cards, so that it also works when there are none.
    await until(() => table.recorder.names.includes('presentStartScenario'));
    await playFor(1000);
    expect(cards().map(({ x }) => x)).toEqual(places);
    // Without cards there is nothing to tap, and play has to go on by itself.
    if (count > 0) tap(cards()[0]);
    await expectPlayGoesOn(table);
  });

  const WAITS = {
    'its opening': () => until(() => isRunning(SCENARIO)),
    'the choice': () => until(isOpen),
    'the sending': () => press('Option_0'),
  };

  describe.each(Object.entries(mishaps))('met by %s', (_, mishap) => {
    it.each(Object.entries(WAITS))('during %s leaves the game sound', async (_, reach) => {
      const table = await playUntilAction('PPP');
      await reach();
      await mishap(table);
      await playFor(4000);
      // Whether the window is still open depends on the mishap and its moment; if it is, a choice
      // is needed to finish.
      if (isOpen()) tap(cards()[0]);
      await expectPlayGoesOn(table);
    });
  });

  it('that the server refuses ends in a reconnect', async () => {
    const table = await playUntilAction('PPP');
    table.backend.faults.fail(PATH, -1);
    await press('Option_1');
    await reconnect();
    await expectPlayGoesOn(table);
  });
});
