/*
 * Bounds what the game's pictures cost and checks that a minigame gives its own back. The first
 * test runs the game up to the guest button, matches the images asked of the headless host with
 * the pages in the art manifest, and sums their file sizes and pixels. The second plays a duel,
 * expects its atlas to leave the asset store, then enters a second duel and compares the card
 * pictures.
 */
import { statSync } from 'node:fs';
import { basename, join } from 'node:path';
import { expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { comeToRest, playUntilAction } from '#test/support/minigame';
import { launchOnline, press, requireShown, shown } from '#test/support/road';
import { ArtCache } from '#tools/art/ArtCache';

/** Of the 2.5 MB that a first visit may take, what scripts and fonts leave. */
const MOST_SENT = 1_780_000;
const MOST_DECODED = 100_000_000;

it('reaches the login screen with few pictures', async () => {
  await launchOnline(await startGameBackend());
  await until(() => shown('ButtonGuest'));
  await playFor(2000);
  const art = new ArtCache();
  const files = engine.host instanceof HeadlessHost ? engine.host.requestedImages.map((url) => basename(url)) : [];
  const pages = Object.values(art.manifest().sheets)
    .flatMap(({ pages }) => pages)
    .filter(({ file }) => files.includes(file));
  // With no page matched, both sums would be 0 and the limits below would hold without measuring a
  // thing.
  expect(pages.length).toBeGreaterThan(0);
  expect(pages.reduce((sum, { file }) => sum + statSync(join(art.output, file)).size, 0)).toBeLessThan(MOST_SENT);
  // Four bytes a pixel, however small the file is: a page of 2048 by 2048 counts 16,777,216, so
  // five such pages pass and six do not.
  expect(pages.reduce((sum, { width, height }) => sum + 4 * width * height, 0)).toBeLessThan(MOST_DECODED);
});

it('lets go of a minigame’s pictures after it, and has them again for the next', async () => {
  const { backend } = await playUntilAction('VVV', ({ switches }) => switches.nextDuels('lost'));
  const picturesOfCards = async () => {
    await until(() => shown('DuelMinigameUI/InfoButton'));
    return requireShown('MyCards')
      .getComponentsInChildren(Sprite)
      .map(({ spriteFrame }) => spriteFrame?.path);
  };
  const first = await picturesOfCards();
  await press('Help/BottomContainer/TapToContinue');
  await until(() => !shown('DuelMinigameUI/Help'));
  await press(`MyCards/DuelCard_${DuelMinigameCards.DRIBBLE}`);
  await press('ResultContent/ButtonContinue');
  await comeToRest();
  await playFor(3000);
  // Has to hold before the second duel, or its equal pictures could come from an atlas that never
  // left.
  expect(engine.assets.get('textures/minigame/duel/AutoAtlas')).toBeUndefined();

  backend.switches.nextTurns('VVV');
  await press('GoButton/Button');
  expect(await picturesOfCards()).toEqual(first);
  expect(first).toContain('textures/minigame/duel/Card_0');
});
