/*
 * Buys the Golden Boot pass through a sandbox store whose payment sheet is a mock, so each test
 * decides how the payment ends and can count how often it was asked for. The shared helper
 * launches the game, signs up, opens the screen and taps the offer; the tests then follow the
 * purchase or its cancellation through back-end, model and view.
 */
import { expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { RichText } from '#engine/text/RichText';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { GoodsType } from '#game/constants/score/GoodsType';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import { type PaymentChoice, SandboxStore } from '#game/platform/SandboxStore';
import { playFor, startQuietBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { openFromCarousel } from '#test/support/rankings';
import { isInLobby, launchOnline, press, requireShown, shown, signUp, textAt } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const ACTIVATE = 'ActivatePass/ActivateButton';
const PREMIUM_COLLECT = 'PremiumReward/Layout/CollectButton';

/** On a phone, with one milestone reached and more boots than anybody else. */
async function tapActivate(choice: PaymentChoice) {
  // 24 boots reach the milestone at 10 and stop one short of the next at 25.
  const backend = await startQuietBackend(({ switches }) => switches.setBalance(GoodsType.GOLDEN_BOOT, 24));
  const sheet = vi.fn(async () => choice);
  await launchOnline(backend, {
    settings: { platform: BuildTypePlatform.ANDROID },
    platform: { store: new SandboxStore(new MemoryStore(), sheet) },
  });
  await signUp('ButtonGoogle');
  await until(isInLobby);
  await openFromCarousel('GoldenBoot');
  expect([textAt(`${ACTIVATE}/Label`), shown(PREMIUM_COLLECT)]).toEqual([expect.stringContaining('4.99'), undefined]);
  tap(requireShown(ACTIVATE));
  // The second tap is deliberate: the sheet must still open only once.
  tap(requireShown(ACTIVATE));
  return { backend, sheet };
}

it('is bought once, opens the premium rewards, counts them on the badge and frames the player', async () => {
  const { backend, sheet } = await tapActivate('pay');
  await until(() => shown('MessagePopup'));
  await press('MessagePopup/ButtonContainer/ConfirmButton');
  await until(() => !shown('MessagePopup') && isAllowed());
  // The back-end has to know of the pass as well, not just the screen.
  expect([sheet.mock.calls.length, backend.world.goldenBoot.hasPass(backend.switches.me)]).toEqual([1, true]);
  expect([shown(ACTIVATE), !!shown(PREMIUM_COLLECT)]).toEqual([undefined, true]);
  expect(requireShown('ActivatePass/Description').requireComponent(RichText).string).toContain('IS ACTIVE');

  await press('Tabs/RankingTab');
  // With the most boots the player comes first among the pinned rows.
  const [first] = requireShown('Leaderboard/PinnedContainer').children;
  expect(['Frame', 'Center/AvatarContent/Premium'].map((path) => first.require(path).active)).toEqual([true, true]);
  await press('BackButtonContainer');
  // One milestone now offers two rewards, the free one and the premium one.
  expect(textAt('GoldenBoot/Notification/Label')).toBe('2');
});

it('stays on offer when the payment is cancelled', async () => {
  const { sheet } = await tapActivate('cancel');
  // A cancelled payment brings up no message to wait for, so some time is simply allowed to pass.
  await playFor(1000);
  expect([sheet.mock.calls.length, facade.retrieveProxy(GoldenBootProxy).passActive]).toEqual([1, false]);
  expect([isAllowed(), !!shown(ACTIVATE), shown(PREMIUM_COLLECT)]).toEqual([true, true, undefined]);
});
