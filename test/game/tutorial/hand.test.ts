/*
 * Follows the tutorial's pointing hand through login, naming, team choice, lobby and match on a
 * simulated backend. Some hands come by themselves as the player reaches a screen, others are
 * asked for by notification: CREATE_TUTORIAL_HAND places one at once, while POINT_AT_THING lets it
 * come after a delay. The tests therefore play on for a second before they expect a hand, or the
 * lack of one. Position and number are read from the canvas, where the hands are direct children.
 */
import { describe, expect, test } from 'vitest';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { TutorialAnnotationOverlayViewTarget as Target } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { canvas, tap } from '#test/support/engine';
import type { TestGame } from '#test/support/game';
import { enterQuietMatch, matchList, playNextMatch } from '#test/support/match';
import { openFromCarousel } from '#test/support/rankings';
import { enterQuietLobby, isInLobby, launchOnline, press, requireShown, shown } from '#test/support/road';
import { tapGo } from '#test/support/turn';

const { CREATE_TUTORIAL_HAND, REMOVE_TUTORIAL_HAND, POINT_AT_THING, STOP_POINTING_AT_THING } = TutorialNotifications;
const CONFIRM = 'NicknameGroup/ConfirmButton';
/** One press and the move to the next target. */
const ROUND = 1150 + 500;

const hands = () => canvas().children.filter(({ name }) => name === 'TutorialHand');

/** On the control, but off its word. */
function expectHandOn(target: Node | undefined): void {
  expect(hands()).toHaveLength(1);
  const fingertip = hands()[0].worldPosition;
  // A missing target gives undefined here and fails the check, so callers may pass an optional
  // node.
  expect(target?.containsWorldPoint(fingertip)).toBe(true);
  const [word] = target?.getComponentsInChildren(Label) ?? [];
  expect(word.node.containsWorldPoint(fingertip)).toBe(false);
}

async function atNicknameWithHand(): Promise<TestGame> {
  const game = await launchOnline(await startGameBackend({ lively: false }));
  await press('ButtonGuest');
  await until(() => shown(CONFIRM) && hands().length > 0);
  return game;
}

describe('the pointing hand', () => {
  test('leads a newcomer from the login to his first turn, and then leaves him alone', async () => {
    // Without a seat in a team the newcomer has to pass the team choice as well.
    const backend = await startGameBackend({ seating: 'none', lively: false });
    await launchOnline(backend);
    await until(() => shown('TutorialHand'));
    await playFor(500);
    // The first button comes again at the end to show that the hand goes round and does not stop
    // at the last one.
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
    // The first turn has been played, so even an express request must not bring the hand back.
    facade.sendNotification(POINT_AT_THING, Target.GO_BUTTON);
    await playFor(1000);
    expect(hands()).toEqual([]);
  });

  // The buttons are given as functions because they can be looked up only after the lobby has been
  // entered.
  test.each([
    ['a window', () => matchList().cards.matches[0].viewData.require('InfoButton')],
    ['a page', () => requireShown('LeaderboardButton')],
  ])('leaves when %s covers the match list', async (_, button) => {
    await enterQuietLobby();
    // Without this wait the test could pass simply because no hand had come yet.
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
    // Nobody asks for the hand here: the next segment has to bring it back by itself.
    await until(() => hands().length > 0);
    expectHandOn(requireShown('GoButton'));
  });

  test('leaves the button that a refused name has switched off, and comes back with the next name', async () => {
    const { host } = await atNicknameWithHand();
    // Opens the edit box, replaces its whole text through the host's keyboard and confirms with
    // return, as a player would.
    const enter = async (name: string) => {
      await press('NicknameGroup/NameEntry/EditBox');
      host.textInput.replaceAll(name);
      host.textInput.pressReturn();
    };
    await enter('no!way');
    await press(CONFIRM);
    await until(() => shown('InvalidNameLabel'));
    expect(hands()).toEqual([]);
    await enter('Mila7');
    await playFor(1000);
    expectHandOn(requireShown(CONFIRM));
  });

  test('does not come for a match whose list lies behind another page', async () => {
    await enterQuietLobby();
    await openFromCarousel('GoldenBoot');
    // The match button still exists, but a hand over the open page would point at something the
    // player cannot see.
    facade.sendNotification(POINT_AT_THING, Target.MATCH_BUTTON);
    await playFor(1000);
    expect(hands()).toEqual([]);
  });

  test('a new hand replaces the old one, but one without a target changes nothing', async () => {
    await atNicknameWithHand();
    facade.sendNotification(CREATE_TUTORIAL_HAND, Target.NICKNAME_SELECTION);
    // There is no GO button on this screen. The request must leave the hand that is already
    // standing where it is.
    facade.sendNotification(CREATE_TUTORIAL_HAND, Target.GO_BUTTON);
    expectHandOn(requireShown(CONFIRM));
    facade.sendNotification(REMOVE_TUTORIAL_HAND);
    expect(hands()).toEqual([]);
  });

  // A stop without a target applies to whatever hand is there, and one with a target to that
  // target's hand.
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
    // Removes the hand that is already there, so that any hand found at the end must come from the
    // next request.
    facade.sendNotification(STOP_POINTING_AT_THING);
    facade.sendNotification(POINT_AT_THING, Target.NICKNAME_SELECTION);
    // Shorter than the delay before the hand appears, so the stop meets a request that is still
    // waiting.
    await playFor(400);
    // The stop names another target, yet it cancels the waiting hand all the same.
    facade.sendNotification(STOP_POINTING_AT_THING, Target.LOGIN);
    await playFor(1000);
    expect(hands()).toEqual([]);
  });
});
