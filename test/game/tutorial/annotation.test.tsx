/*
 * Checks the tutorial's annotation window by sending it notifications and moving the clock by
 * hand. SHOW_ANNOTATION opens a bubble with a backdrop or a hole, and a tap, a time-out,
 * CLOSE_ANNOTATION, a successor or the tutorial's clean-up ends it. The tests look at three
 * things: the nodes on the canvas, the registered mediator, and the notifications kept by the
 * recorder. Since time moves only through advance, the numbers of milliseconds decide which clip
 * is still running at each check.
 */
import { describe, expect, test, vi } from 'vitest';
import { NodeEventType } from '#engine/core/events';
import { facade } from '#engine/framework/Facade';
import { Mediator } from '#engine/framework/Mediator';
import { RichText } from '#engine/text/RichText';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { TutorialAnnotationAnimation } from '#game/constants/tutorial/TutorialAnnotationAnimation';
import { TutorialAnnotationPosition as Position } from '#game/constants/tutorial/TutorialAnnotationPosition';
import { TutorialAnnotationViewType } from '#game/constants/tutorial/TutorialAnnotationViewType';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TutorialNPCPosition } from '#game/constants/tutorial/TutorialNPCPosition';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import type { ShowTutorialAnnotationVO } from '#game/model/tutorial/vo/ShowTutorialAnnotationVO';
import { HoleOverlayComponent } from '#game/view/component/HoleOverlayComponent';
import { TutorialAnnotationMediator } from '#game/view/mediators/tutorial/TutorialAnnotationMediator';
import { advance, canvas, centerOf, fetchAssets, mount, tap } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import { requireShown, shown } from '#test/support/road';
import { enterEmptyScene, isAllowed } from '#test/support/scene';

const { SHOW_ANNOTATION, CLOSE_ANNOTATION, ANNOTATION_CLICKED, ANNOTATION_SHOWN } = TutorialNotifications;
const { NONE } = TutorialAnnotationAnimation;
const { OVERLAY, HOVER } = TutorialAnnotationViewType;
const AFTERWARDS = 'afterTheBubble';
/**
 * What a reported closing sends, compared as a list, so the order counts too. AFTERWARDS is the
 * name that the request itself passes in as its notification.
 */
const REPORT = [
  ANNOTATION_SHOWN,
  UINotifications.REMOVE_BLOCK_INPUTS_REQUEST,
  ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME,
  AFTERWARDS,
];
/** Long enough for any of the window's clips. */
const CLIP = 520;

async function onEmptyScene() {
  const game = assembleGame();
  await enterEmptyScene();
  // Loaded in advance, so that the window can stand on the canvas as soon as show returns, without
  // another wait.
  await fetchAssets([AssetsNames.TUTORIAL_ANNOTATION, AssetsNames.TUTORIAL_NPC, AssetsNames.HOLE_OVERLAY]);
  return game;
}

/**
 * The scenario name given here is the one that CONTINUE_SCENARIO_BY_NAME has to carry back when
 * the window closes.
 */
function show(request: Partial<ShowTutorialAnnotationVO> = {}): void {
  facade.sendNotification(SHOW_ANNOTATION, { annotationId: 'welcome', scenario: 'lesson', ...request });
}

/**
 * Counts a window that is still flying out as well, whereas standing already gives undefined once
 * the mediator is gone.
 */
const windows = () => canvas().require('UIWindowContainer').children;
const standing = () => facade.retrieveMediator(TutorialAnnotationMediator)?.viewLogic.data.annotationId;
const bubble = () => requireShown('TutorialAnnotation/Background');
/**
 * A point near the lower left corner, away from the bubble: a waiting annotation takes its tap
 * anywhere on the screen.
 */
const tapScreen = () => tap({ x: 100, y: 100 });

describe('how an annotation looks', () => {
  // Heights are measured from the bottom of a screen 1920 high, so TOP_EDGE comes to 1640 and TOP
  // to 1460. A missing or unknown position falls back to the 760 of CENTER.
  test.each([
    [Position.TOP_EDGE, 1920 - 280],
    [Position.TOP, 1920 - 460],
    [Position.CENTER, 760],
    [Position.BOTTOM, 620],
    [Position.BOTTOM_EDGE, 210],
    [undefined, 760],
    ['Nowhere' as Position, 760],
  ])('at %s it flies in to a height of %d', async (position, y) => {
    await onEmptyScene();
    show({ position });
    // Before its clip has run the bubble lies below the lower edge of the screen, and the backdrop
    // is still transparent.
    expect(centerOf(bubble()).y).toBeLessThan(0);
    expect(requireShown('Backdrop').opacity).toBe(0);
    advance(CLIP);
    expect(centerOf(bubble())).toEqual({ x: 540, y });
    expect(requireShown('Backdrop').opacity).toBe(185);
  });

  test('it grows with its text, and a long one keeps its strip on the screen', async () => {
    await onEmptyScene();
    // Without an entrance the bubble is at its final place at once, so it can be measured without
    // advancing the clock.
    show({ annotationId: 'shieldsExplanation', position: Position.BOTTOM_EDGE, waitForClick: true, appear: NONE });
    const label = bubble().require('Label');
    const strip = requireShown('SkipContent').worldBox;
    expect(label.requireComponent(RichText).string).toContain('WILL SAVE YOUR GOAL');
    expect(bubble().height).toBe(label.height + 120);
    // The strip hangs directly under the bubble. A bubble 400 high and centred on 210 would begin
    // at 10 and leave the strip no room, so a tall one has to stand higher than its position says.
    expect(strip.y + strip.height).toBe(bubble().worldBox.y);
    expect(strip.y).toBeGreaterThanOrEqual(0);
  });

  test('the last lesson asks for its tap only once', async () => {
    await onEmptyScene();
    show({ annotationId: 'tutorialCompleted', waitForClick: true });
    // The pattern is anchored at the end, so a request to tap that was added after the sentence
    // would fail it.
    expect(bubble().requireComponent(RichText, 'Label').string).toMatch(/JOIN A TEAM\.$/);
  });

  test('a hole takes the place of the backdrop while its control is there, and opens even without an appear', async () => {
    await onEmptyScene();
    show({ annotationId: 'pressGo' });
    // No mediator can tell yet where the control is, so the annotation falls back to the plain
    // backdrop.
    expect([shown('Backdrop')?.name, shown('HoleOverlay')]).toEqual(['Backdrop', undefined]);

    const lowerPanel = new Mediator(MediatorNames.LOWER_UI, undefined);
    // The target is given from the middle of the screen: 960 - 700 makes the 260 at which the hole
    // is expected below.
    facade.registerMediator(Object.assign(lowerPanel, { getTutorialHandTargetData: () => ({ x: 0, y: -700 }) }));
    show({ annotationId: 'pressGo', appear: NONE });
    const hole = requireShown('HoleOverlay').requireComponent(HoleOverlayComponent);
    // NONE applies to the bubble alone. The hole still starts at radius 0 and needs its clip to
    // reach 200.
    expect([shown('Backdrop'), hole.node.y, hole.radiusX]).toEqual([undefined, 260, 0]);
    advance(CLIP);
    expect(hole.radiusX).toBe(200);
    facade.sendNotification(CLOSE_ANNOTATION);
    advance(300);
    expect(hole.opacity).toBeLessThan(60);
  });

  // The third case has 0 for its npc, which is a valid character and not a missing one; without a
  // position it stands on the right. Null means no character, and then the bubble is narrower.
  test.each([
    [{ npc: 1, npcView: 1, npcPosition: TutorialNPCPosition.LEFT }, -1],
    [{ npc: 1, npcView: 1, npcPosition: TutorialNPCPosition.RIGHT }, 1],
    [{ npc: 0, npcView: 'unknown' }, 1],
    [{ npc: null, npcPosition: TutorialNPCPosition.LEFT }, undefined],
  ])('the character of %o stands on side %s of the text', async (request, side) => {
    await onEmptyScene();
    show(request);
    advance(CLIP);
    const character = shown('NPC');
    // Without a character the expression stops at undefined, which is the side that the last case
    // expects.
    expect(character && Math.sign(centerOf(character).x - centerOf(bubble().require('Label')).x)).toBe(side);
    expect(bubble().width).toBe(side ? 1029 : 688);
  });
});

describe('an annotation under the finger', () => {
  test.each([
    [OVERLAY, 0],
    [HOVER, 1],
  ])('%s lets %d taps through, and stays until it is closed unless it waits for one', async (type, taps) => {
    await onEmptyScene();
    const beneath = mount(<node width={1080} height={1920} />);
    const onTap = vi.fn();
    // A freshly mounted node would lie on top. Index 0 puts it below the annotation, so it
    // receives just the taps that are let through.
    beneath.setSiblingIndex(0);
    beneath.on(NodeEventType.TOUCH_END, onTap);
    // The time-out has no effect here, because the annotation does not wait for a tap: it still
    // stands after 3000.
    show({ type, timeout: 100 });
    advance(3000);
    tapScreen();
    expect(onTap).toHaveBeenCalledTimes(taps);
    expect([!!shown('Backdrop'), !!shown('SkipContent')]).toEqual([type === OVERLAY, false]);
    expect(isAllowed()).toBe(true);
    expect(standing()).toBe('welcome');
  });

  test.each([OVERLAY, HOVER])('a waiting %s blocks input, and takes a tap once its strip is there', async (type) => {
    await onEmptyScene();
    show({ type, waitForClick: true, clickBlockedTime: 1000, timeout: 0 });
    // The clip takes 380 and the blocked time another 1000, so this tap comes at the last moment
    // at which it is still refused.
    advance(1380);
    tapScreen();
    // A time-out of 0 means none at all, so even a long wait leaves the window standing and the
    // input blocked.
    advance(10_000);
    expect([standing(), isAllowed()]).toEqual(['welcome', false]);
    tapScreen();
    expect([standing(), isAllowed()]).toEqual([undefined, true]);
  });

  test.each([
    [OVERLAY, []],
    [HOVER, [false]],
  ])('the tap that closes a waiting %s reaches what lies beneath only under its block: %j', async (type, allowed) => {
    await onEmptyScene();
    const beneath = mount(<node width={1080} height={1920} />);
    const seen: boolean[] = [];
    beneath.setSiblingIndex(0);
    // Records whether input was allowed at the moment the tap arrived. Under HOVER the tap does
    // arrive, but the block must still hold, or the control beneath would act on it.
    beneath.on(NodeEventType.TOUCH_END, () => seen.push(isAllowed()));
    show({ type, waitForClick: true });
    advance(CLIP);
    tapScreen();
    expect([seen, standing()]).toEqual([allowed, undefined]);
  });

  test('the time-out counts from the moment that it takes taps', async () => {
    await onEmptyScene();
    show({ waitForClick: true, clickBlockedTime: 1000, timeout: 2000 });
    // The sum is 380 for the clip, 1000 of blocked time and 2000 of time-out. Counted from the
    // opening, the window would have gone at 2000.
    advance(3380);
    expect(standing()).toBe('welcome');
    advance(100);
    expect(standing()).toBeUndefined();
  });
});

describe('closing an annotation', () => {
  // With waitDisappear the report waits until the window has flown out. If there is no such
  // flight, there is nothing to wait for and the report comes at once.
  test.each([
    { request: { disappear: NONE, waitDisappear: true }, flies: false, atOnce: REPORT },
    { request: {}, flies: true, atOnce: REPORT },
    { request: { waitDisappear: true }, flies: true, atOnce: [] },
  ])('with $request it is reported once, and leaves nothing', async ({ request, flies, atOnce }) => {
    const { recorder } = await onEmptyScene();
    show({ ...request, waitForClick: true, notification: AFTERWARDS });
    advance(CLIP);
    recorder.clear();
    tapScreen();
    // Closes a window that the tap has already closed, which must not produce a second report.
    facade.sendNotification(CLOSE_ANNOTATION);
    // Just short of the end of the flight: the window is still there at 380 and gone at 440.
    advance(380);
    expect(windows()).toHaveLength(flies ? 1 : 0);
    expect(recorder.only(...REPORT)).toEqual(atOnce);
    advance(60);
    expect(recorder.only(...REPORT)).toEqual(REPORT);
    expect(recorder.bodiesOf(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME)).toEqual(['lesson']);
    expect(windows()).toEqual([]);
  });

  // In each case something that was meant for the first annotation comes due while the second one
  // stands. The time-out of 300 starts at about 380 and would end near 680, which is 160 after the
  // first was closed.
  test.each([
    { late: 'a second tap', closedAt: CLIP, timeout: 0, taps: true },
    { late: 'its time-out', closedAt: CLIP, timeout: 300, taps: false },
    { late: 'a tap after its strip would have come', closedAt: 300, timeout: 0, taps: true },
  ])('$late does not close the next one', async ({ closedAt, timeout, taps }) => {
    await onEmptyScene();
    show({ waitForClick: true, timeout });
    advance(closedAt);
    facade.sendNotification(CLOSE_ANNOTATION);
    show({ annotationId: 'trainingCamp', type: HOVER });
    advance(300);
    if (taps) tapScreen();
    advance(CLIP);
    expect(standing()).toBe('trainingCamp');
    expect(windows()).toHaveLength(1);
  });

  test.each([true, false])('a new one (waiting: %s) replaces the standing one unreported', async (waitForClick) => {
    const { recorder } = await onEmptyScene();
    // The old one gets the opposite setting, so either its block has to be lifted or a new one has
    // to be set.
    show({ waitForClick: !waitForClick, timeout: 500 });
    advance(CLIP);
    show({ annotationId: 'trainingCamp', waitForClick });
    advance(2000);
    expect([standing(), windows().length, isAllowed()]).toEqual(['trainingCamp', 1, !waitForClick]);
    expect(recorder.only(ANNOTATION_SHOWN)).toEqual([]);
    // Closes the new one if it waits and does nothing otherwise; in both cases no block may be
    // left behind.
    tapScreen();
    expect(isAllowed()).toBe(true);
  });

  test("the tutorial's clean-up takes it away together with its time-out", async () => {
    const { recorder } = await onEmptyScene();
    show({ waitForClick: true, timeout: 500 });
    advance(CLIP);
    facade.retrieveProxy(TutorialProxy).cleanUp();
    advance(2000);
    expect(windows()).toEqual([]);
    expect(recorder.only(ANNOTATION_CLICKED, ANNOTATION_SHOWN)).toEqual([]);
  });
});
