/*
 * Plays the GO button by raw touches and counts the turns that come of it. sitDown enters a match
 * with a set amount of energy, deal lines up the hands of the next turns, and hold presses the
 * button for a given time, which starts auto-spin if it is long enough. The tests then interrupt
 * auto-spin with taps, overlays, minigames, empty energy or the end of a half, and compare the
 * turn count with the button's caption, STOP while it spins and GO! otherwise. The last group
 * covers the stake beside the button.
 */
import { describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { playFor, until } from '#test/support/backend';
import { centerOf, tap } from '#test/support/engine';
import { enterQuietMatch } from '#test/support/match';
import { comeToRest, expectCountersSettled } from '#test/support/minigame';
import { requireShown, shown, textAt } from '#test/support/road';

const GO = 'GoButton/Button';
const caption = () => textAt(`${GO}/Layout/Label`);
const energy = () => textAt('StaminaProgressBar/Label');
const askOverlay = (screen: OverlayScreenType) =>
  facade.sendNotification(LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED, screen);

async function sitDown(stamina = 50) {
  const { backend, recorder } = await enterQuietMatch(({ switches }) =>
    switches.setBalance(GoodsType.STAMINA, stamina),
  );
  // Six plain LCL hands follow whatever is passed, so auto-spin does not run into a chance
  // minigame. Without arguments all the hands are plain.
  const deal = (...hands: string[]) => backend.switches.nextTurns(...hands, ...Array(6).fill('LCL'));
  return { backend, recorder, deal, turns: () => recorder.only(GameNotifications.GO).length };
}

async function hold(milliseconds: number, meanwhile?: () => Promise<void>): Promise<void> {
  const point = centerOf(requireShown(GO));
  engine.input.pointerDown(0, point);
  await playFor(milliseconds);
  // Runs while the finger is still down, so a test can move the pointer, wait or check something
  // before the release.
  await meanwhile?.();
  engine.input.pointerUp(0, point);
}

describe('a touch on GO', () => {
  // The limit between a tap and a hold lies above 380 ms, and the 450 ms used further down is
  // already past it. In the tutorial even 1000 ms stays a single turn.
  it.each([
    ['shorter than the hold', 380, false, 'GO!'],
    ['held', 1000, false, 'STOP'],
    ['held in the tutorial', 1000, true, 'GO!'],
  ])('%s starts one turn', async (_, duration, tutorial, text) => {
    const { deal, turns } = await sitDown();
    deal();
    facade.sendNotification(LowerUINotifications.SET_GO_BUTTON_TUTORIAL_MODE, tutorial);
    await hold(duration);
    // One turn costs one energy at the lowest stake, hence 49 of 50.
    expect([turns(), caption(), energy()]).toEqual([1, text, '49/50']);
    expect(shown('AutospinLabel') !== undefined).toBe(text === 'GO!' && !tutorial);
  });

  it('that slides off starts no auto-spin', async () => {
    const { turns } = await sitDown();
    await hold(100, async () => {
      engine.input.pointerMove(0, centerOf(requireShown('UpperUI/Timer')));
      await playFor(1000);
      // Checked before the release: the finger has been down for over a second, yet away from the
      // button, and neither a turn nor auto-spin has begun.
      expect([turns(), caption()]).toEqual([0, 'GO!']);
    });
  });

  it('that began during a turn starts none when it ends after it', async () => {
    const { deal, turns } = await sitDown();
    deal();
    tap(requireShown(GO));
    // The touch begins during the turn that the tap started and is released once that turn has
    // come to rest. Taken for a tap, it would make a second turn.
    await hold(100, comeToRest);
    expect([turns(), caption()]).toEqual([1, 'GO!']);
  });
});

describe('auto-spin', () => {
  it('plays turn after turn until a tap, which lets the running turn end', async () => {
    const { backend, deal, turns } = await sitDown();
    deal();
    await hold(450);
    await until(() => turns() === 3);
    tap(requireShown(GO));
    await comeToRest();
    // The tap comes as the third turn starts. That turn is played out and no fourth follows, so 3
    // of the 50 energy are gone.
    expect([turns(), caption(), energy()]).toEqual([3, 'GO!', '47/50']);
    expectCountersSettled(backend);
  });

  it('waits behind an overlay screen, and goes on when that closes', async () => {
    const { deal, turns } = await sitDown();
    deal();
    await hold(450);
    askOverlay(OverlayScreenType.PLAYER);
    await comeToRest();
    expect(turns()).toBe(1);
    askOverlay(OverlayScreenType.NONE);
    // There is no wait before this check: the next turn starts as soon as the overlay closes.
    expect(turns()).toBe(2);
  });

  it('takes no notice of an overlay screen that did not open', async () => {
    const { deal, turns } = await sitDown();
    deal();
    // Blocked input keeps the overlay from opening. If the mere request were remembered, auto-spin
    // would wait for a closing that never comes, and the second turn would not start.
    facade.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, new BlockInputsVO('test'));
    askOverlay(OverlayScreenType.PLAYER);
    facade.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, 'test');
    await hold(450);
    await until(() => turns() === 2);
  });

  it('ends with the first minigame', async () => {
    const { deal } = await sitDown();
    deal('PPP');
    await hold(450);
    await until(() => facade.hasMediator(MediatorNames.PRESENT_ACTION_WINDOW));
    expect(caption()).toBe('GO!');
  });

  it('ends in the shop when the energy is spent', async () => {
    const { recorder, deal, turns } = await sitDown(2);
    deal();
    await hold(450);
    const asked = () => recorder.bodiesOf(LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED);
    await until(() => asked().includes(OverlayScreenType.SHOP));
    // With 2 energy the third turn cannot be paid. The energy label is then hidden and the message
    // stands in its place.
    expect([turns(), caption(), energy(), textAt('OutOfStaminaLabel')]).toEqual([2, 'GO!', undefined, 'OUT OF MOVES']);
  });

  it('ends with the half', async () => {
    const { backend, deal, turns } = await sitDown();
    deal();
    await hold(450);
    backend.switches.closeSegment();
    await until(() => shown('SegmentClosedUI'));
    // Both waits are needed: the banner is not there at first, so waiting only for its absence
    // would end at once.
    await until(() => !shown('SegmentClosedUI'));
    await comeToRest();
    expect([turns(), caption()]).toEqual([1, 'GO!']);
  });

  it('starts no turn when the ranking window closes after the whistle', async () => {
    const { backend, deal, turns } = await sitDown();
    deal();
    await hold(450);
    facade.sendNotification(UINotifications.UI_CREATED, MediatorNames.QUICK_MATCH_RANKING_WINDOW);
    await comeToRest();
    // Auto-spin is merely waiting for the window here and still shows STOP. The half then ends, so
    // the closing that would normally resume it must not.
    expect(caption()).toBe('STOP');
    backend.switches.closeSegment();
    await until(() => shown('SegmentClosedUI'));
    facade.sendNotification(UINotifications.UI_REMOVED, MediatorNames.QUICK_MATCH_RANKING_WINDOW);
    expect(turns()).toBe(1);
  });
});

describe('the stake', () => {
  const nextStake = () => {
    tap(requireShown('Multiplier/Button'));
    return textAt('Multiplier/Button/Label');
  };

  it.each([
    [50, ['X2', 'X1', 'X2']],
    [3, ['X1', 'X1', 'X1']],
  ])('goes round what level and energy allow: %i energy', async (stamina, stakes) => {
    await sitDown(stamina);
    // Each entry stands for one tap. From X1 the stake goes to X2 and back, while with 3 energy it
    // does not leave X1.
    expect(stakes.map(nextStake)).toEqual(stakes);
  });

  it('announces each new maximum for its full time', async () => {
    await sitDown();
    const announce = (max: number) =>
      facade.sendNotification(LowerUINotifications.SHOW_MAX_MULTIPLIER_INCREASED_ANIMATION, max);
    announce(3);
    await playFor(1000);
    announce(5);
    // The second message is now 3200 ms old and the first would be 4200. The X5 must outlast the
    // end of the X3 message, and be gone when it is itself 3700 old.
    await playFor(3200);
    expect(textAt('MultiplierMessage/Back/Label')).toBe('X5 NOW');
    await playFor(500);
    expect(shown('MultiplierMessage')).toBeUndefined();
  });
});
