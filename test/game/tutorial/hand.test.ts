import { describe, expect, test } from 'vitest';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { TutorialAnnotationOverlayViewTarget as Target } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { canvas, tap } from '#test/support/engine';
import { enterQuietMatch, matchList, playNextMatch } from '#test/support/match';
import { openFromCarousel } from '#test/support/rankings';
import { enterQuietLobby, isInLobby, launchOnline, press, requireShown, shown } from '#test/support/road';
import { tapGo } from '#test/support/turn';

const { CREATE_TUTORIAL_HAND, REMOVE_TUTORIAL_HAND, POINT_AT_THING, STOP_POINTING_AT_THING } = TutorialNotifications;
const CONFIRM = 'NicknameGroup/ConfirmButton';
/** One press and the move to the next target. */
const ROUND = 1150 + 500;

const hands = () => canvas().children.filter(({ name }) => name === 'TutorialHand');

function expectHandOn(target: Node | undefined): void {
  expect(hands()).toHaveLength(1);
  expect(target?.containsWorldPoint(hands()[0].worldPosition)).toBe(true);
}

async function atNicknameWithHand(): Promise<void> {
  await launchOnline(await startGameBackend({ lively: false }));
  await press('ButtonGuest');
  await until(() => shown(CONFIRM) && hands().length > 0);
}

describe('the pointing hand', () => {
  test('leads a newcomer from the login to his first turn, and then leaves him alone', async () => {
    const backend = await startGameBackend({ seating: 'none', lively: false });
    await launchOnline(backend);
    await until(() => shown('TutorialHand'));
    await playFor(500);
    for (const button of ['ButtonFacebook', 'ButtonGoogle', 'ButtonFacebook']) {
      expectHandOn(requireShown(button));
      await playFor(ROUND);
    }

    await press('ButtonGuest');
    expect(hands()).toEqual([]);
    await until(() => shown(CONFIRM));
    await playFor(1000);
    expectHandOn(requireShown(CONFIRM));

    await press(CONFIRM);
    await until(() => shown('TeamSelectionLine'));
    await press('Buttons/InfoButton');
    expect(hands()).toEqual([]);
    await playFor(1000);
    expectHandOn(requireShown('Footer/JoinButton'));

    await press('Footer/JoinButton');
    await until(isInLobby);
    await playFor(2000);
    expectHandOn(matchList().cards.matches[0].button);

    await playNextMatch();
    await playFor(2000);
    expectHandOn(requireShown('GoButton'));
    tapGo(backend, 'LLL');
    facade.sendNotification(POINT_AT_THING, Target.GO_BUTTON);
    await playFor(1000);
    expect(hands()).toEqual([]);
  });

  test.each([
    ['a window', () => matchList().cards.matches[0].viewData.require('InfoButton')],
    ['a page', () => requireShown('LeaderboardButton')],
  ])('leaves when %s covers the match list', async (_, button) => {
    await enterQuietLobby();
    await until(() => hands().length > 0);
    tap(button());
    await playFor(1500);
    expect(hands()).toEqual([]);
  });

  test('leaves GO to the banner of half time, and comes back with the next segment', async () => {
    const { switches } = await enterQuietMatch();
    await until(() => hands().length > 0);
    switches.closeSegment();
    await until(() => shown('SegmentClosedUI'));
    expect(hands()).toEqual([]);
    await until(() => hands().length > 0);
    expectHandOn(requireShown('GoButton'));
  });

  test('does not come for a match whose list lies behind another page', async () => {
    await enterQuietLobby();
    await openFromCarousel('GoldenBoot');
    facade.sendNotification(POINT_AT_THING, Target.MATCH_BUTTON);
    await playFor(1000);
    expect(hands()).toEqual([]);
  });

  test('a new hand replaces the old one, but one without a target changes nothing', async () => {
    await atNicknameWithHand();
    facade.sendNotification(CREATE_TUTORIAL_HAND, Target.NICKNAME_SELECTION);
    facade.sendNotification(CREATE_TUTORIAL_HAND, Target.GO_BUTTON);
    expectHandOn(requireShown(CONFIRM));
    facade.sendNotification(REMOVE_TUTORIAL_HAND);
    expect(hands()).toEqual([]);
  });

  test.each([
    { stops: [undefined], left: 0 },
    { stops: [Target.NICKNAME_SELECTION], left: 0 },
    // The first stop has made the queue forget the hand.
    { stops: [Target.LOGIN, undefined], left: 1 },
  ])('stops for $stops leave $left', async ({ stops, left }) => {
    await atNicknameWithHand();
    for (const target of stops) facade.sendNotification(STOP_POINTING_AT_THING, target);
    expect(hands()).toHaveLength(left);
  });

  test('a stop cancels a hand that is still to come', async () => {
    await atNicknameWithHand();
    facade.sendNotification(STOP_POINTING_AT_THING);
    facade.sendNotification(POINT_AT_THING, Target.NICKNAME_SELECTION);
    await playFor(400);
    facade.sendNotification(STOP_POINTING_AT_THING, Target.LOGIN);
    await playFor(1000);
    expect(hands()).toEqual([]);
  });
});
