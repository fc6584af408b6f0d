/*
 * Follows a guest from the login to the lobby, once by hand and once by a plain reload, and
 * compares the rooms that the back-end saw being joined.
 */
import { expect, test } from 'vitest';
import type { GamePage } from './harness/GamePage';
import { openGame } from './harness/open';

async function confirmName(game: GamePage, name: string): Promise<void> {
  await game.tap('NameEntry/EditBox');
  await game.page.locator('input').fill(name);
  await game.page.keyboard.press('Enter');
  await game.tap('NicknameGroup/ConfirmButton');
}

test('a guest logs in, picks a nickname and reaches the lobby; after a reload the game logs in by itself', async () => {
  const { game, backend } = await openGame({ touch: true }, { clock: Date.now });
  const joins = () => backend.socketEvents.filter(({ event }) => event === 'joinRoom');
  await game.tap('ButtonGuest');
  await confirmName(game, 'no!way');
  // The exclamation mark makes the name invalid, so the entry stays open for the second try.
  expect(await game.label('InvalidNameLabel')).toContain('ALPHANUMERIC');
  await confirmName(game, 'Mila7');
  expect(await game.label('XPBalance/LevelLabel')).toBe('LVL 1');
  await expect.poll(joins).toMatchObject([{ socket: 'game' }, { socket: 'chat', payload: { nickname: 'Mila7' } }]);

  await game.goto(backend.url);
  expect(await game.label('XPBalance/LevelLabel')).toBe('LVL 1');
  // A visit joins two rooms, game and chat, so two visits make four joins. All must carry the
  // first one's user, or the reload has made a new guest.
  await expect.poll(() => joins().map(({ userId }) => userId)).toEqual(Array(4).fill(joins()[0].userId));
});
