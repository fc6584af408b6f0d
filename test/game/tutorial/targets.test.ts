/*
 * Walks a fresh player from login to the first gate shot and checks, at each stop, that the
 * tutorial's lit holes and pointing hands lie on the controls really on screen. Holes go through
 * expectLit and hands through expectHandOn, both of which measure live nodes, so each check must
 * run while its control is shown and at rest. The long test runs once per screen shape and ticks
 * off annotation ids as it goes, which catches an id that nobody placed. The shorter tests cover
 * missing views, the lobby and a gate shot that opens slowly.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { GateShotNotifications } from '#game/constants/minigame/gateShot/GateShotNotifications';
import { TutorialAnnotation as Id } from '#game/constants/tutorial/TutorialAnnotation';
import { TutorialAnnotationOverlayViewTarget as Target } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialAnnotationPosition as Position } from '#game/constants/tutorial/TutorialAnnotationPosition';
import { findHandTarget, findHole } from '#game/model/tutorial/targets';
import { enterMatch, go, hint, shot, steps } from '#server/world/tutorial/storyboard';
import { playFor, startGameBackend, until } from '#test/support/backend';
import { canvas, centerOf, sleep, tap } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import { matchList, playNextMatch } from '#test/support/match';
import { isInLobby, launchOnline, press, requireShown, shown } from '#test/support/road';
import { tapGo } from '#test/support/turn';
import { currentBubble, enterTutorial, playTutorial } from '#test/support/tutorial';
import { atTutorialEnd, lines, touch } from '../team/choosing';

/**
 * The narrow screen must stay first, as a later test takes it as SCREENS[0].
 */
const SCREENS = [
  { name: 'narrow', width: 1080, height: 2400 },
  { name: '9:16', width: 1080, height: 1920 },
  { name: 'wide', width: 1440, height: 1920 },
];

/**
 * The ids that light nothing. Keep them in the order of TutorialAnnotation, as the list is
 * compared with what remains of a set filled from it.
 */
const WITHOUT_HOLE = [Id.WELCOME, Id.TRAINING_CAMP, Id.ENERGY_EXPLANATION, Id.COMPLETED];

/** In radii from a hole's middle: where its soft edge is half dark. */
const HALF_DARK = 1.35;

const nodes = (...paths: string[]) => paths.map(requireShown);
/** Where they stand, as each hops within its own node. */
const pins = () => [0, 1, 2, 3, 4].flatMap((index) => shown(`Target_${index}/Target`)?.parent ?? []);

/** The middles of the four sides. */
function rimOf(node: Node): Point[] {
  const { x, y } = centerOf(node);
  const { width, height } = node.worldBox;
  // A node of 40 by 20 around (100, 50) gives (80, 50), (100, 40), (120, 50) and (100, 60).
  return [-0.5, 0.5].flatMap((side) => [
    { x: x + side * width, y },
    { x, y: y + side * height },
  ]);
}

/**
 * Measures each point's distance from the hole's middle in radii, so that 1 is the edge and one
 * limit serves circles and ellipses alike. The farthest point decides.
 */
function expectLit(id: Id, points: Point[]): void {
  const hole = findHole(id);
  if (!hole) throw new Error(`"${id}" has no hole`);
  const { position, radius } = hole;
  const radii = typeof radius === 'number' ? { x: radius, y: radius } : radius;
  // With radii of 200 and 100, a point 100 across and 50 down lies at hypot(0.5, 0.5), about 0.71,
  // well inside.
  const reach = ({ x, y }: Point) => Math.hypot((x - position.x) / radii.x, (y - position.y) / radii.y);
  // The maximum of an empty list is -Infinity, which would pass the limit below.
  expect(points).not.toEqual([]);
  expect.soft(Math.max(...points.map(reach)), id).toBeLessThan(HALF_DARK);
}

/**
 * Compares the hand's points with the middles of the controls, one by one and in the same order. A
 * target may give a single point, a list or null.
 */
function expectHandOn(target: Target, controls: Node[]): void {
  const rounded = ({ x, y }: Point) => [Math.round(x), Math.round(y)];
  // The flattening turns a single point into a list of one and null into an empty list. Points
  // come in the canvas's own space, while centerOf gives world positions.
  const taps = [findHandTarget(target) ?? []].flat().map((point) => canvas().toWorld(point));
  // Without this, a hand that is missing and a control that is missing would agree as two empty
  // lists.
  expect(controls).not.toEqual([]);
  expect.soft(taps.map(rounded), Target[target]).toEqual(controls.map(centerOf).map(rounded));
}

test.each(SCREENS)('every hole and hand sits on its control on a $name screen', async (frameSize) => {
  // Begins with every annotation id and loses each one whose hole has been checked. The end of the
  // test compares the rest with WITHOUT_HOLE, so a new id must be given either a check or a place
  // in that list.
  const unseen = new Set(Object.values(Id));
  const expectHoles = (ids: Id[], points: Point[]) => {
    for (const id of ids) {
      expectLit(id, points);
      unseen.delete(id);
    }
  };
  const backend = await startGameBackend({ seating: 'none', lively: false });
  await launchOnline(backend, { host: { frameSize } });

  await until(() => shown('ButtonGuest'));
  // Being shown is not the same as being in place, so some more play passes before positions are
  // read. The later stops do the same.
  await playFor(500);
  expectHandOn(Target.LOGIN, nodes('ButtonFacebook', 'ButtonGoogle'));
  await press('ButtonGuest');
  await until(() => shown('NicknameGroup'));
  await playFor(500);
  expectHandOn(Target.NICKNAME_SELECTION, nodes('NicknameGroup/ConfirmButton'));
  await press('NicknameGroup/ConfirmButton');
  await until(() => shown('TeamSelectionLine'));
  await playFor(500);
  const joinButtons = lines().map(({ button }) => button);
  expectHandOn(Target.TEAM_SELECT, joinButtons);
  // Opening a team's details swaps the target: the hand now belongs on the join button in the
  // footer, no longer on those in the list.
  await touch(lines()[0].node.require('Buttons/InfoButton'));
  expectHandOn(Target.TEAM_BUTTON, nodes('Footer/JoinButton'));
  await press('Footer/JoinButton');

  await until(isInLobby);
  const [card] = matchList().cards.matches;
  expectHandOn(Target.MATCH_BUTTON, [card.button]);
  // The holes for the first and the second match must both take in the whole card, so the rims of
  // its data view and of its button are tested together.
  expectHoles([Id.ENTER_FIRST_MATCH, Id.ENTER_SECOND_MATCH], [card.viewData, card.button].flatMap(rimOf));

  await playNextMatch();
  await playFor(1000);
  expectHandOn(Target.GO_BUTTON, nodes('GoButton/Button'));
  const scores = nodes('ScoreLeft', 'ScoreRight').flatMap((side) => [side.require('ScoreLabel'), side.require('Ball')]);
  // Pairs the ids that light one area with the points it must cover. They can all be checked at
  // one moment because these controls share the match screen.
  const matchScreenHoles: [Id[], Point[]][] = [
    [
      [Id.GO_FIRST, Id.GO_PRESS, Id.LETS_CONTINUE_PLAYING, Id.FIRST_PASS_COMPLETED, Id.NEW_GOAL_MOTIVATION],
      nodes('GoButton/Button').flatMap(rimOf),
    ],
    [[Id.FIRST_TRAINING, Id.OTHER_PLAYERS_ON_FIELD], nodes('OwnGoal', 'CentreCircle', 'FarGoal').flatMap(rimOf)],
    [[Id.DISTANCE_EXPLANATION], nodes('DistanceProgressBar/Frame').flatMap(rimOf)],
    [[Id.FIRST_GATE_SHOT_AVAILABLE, Id.SECOND_GATE_SHOT_AVAILABLE], nodes('AvailableMinigames/Slider').flatMap(rimOf)],
    [[Id.FISRT_GATE_SHOT_SUCCESS, Id.SECOND_GATE_SHOT_SUCCESS, Id.SECOND_MODULE_FINAL_GOAL], scores.flatMap(rimOf)],
  ];
  for (const [ids, points] of matchScreenHoles) expectHoles(ids, points);

  // Settles the outcome of the three passes tapped below, so it has to come before the turn
  // starts. The third leads into the gate shot that is checked last.
  backend.switches.nextPasses('arrives', 'arrives', 'gateShot');
  tapGo(backend, 'KKK');
  for (const teammates of [5, 4, 3]) {
    // Waiting for the exact number keeps the check from measuring the pins of the previous pass,
    // since one fewer is offered each time.
    await until(() => pins().length === teammates);
    await playFor(500);
    expectHandOn(Target.PASS_MINIGAME_TARGETS, pins());
    // Only the middles of the pins have to be lit here, not their rims.
    expectHoles([Id.PASS_EXPLANATION], pins().map(centerOf));
    tap(pins()[0]);
  }
  await press('PassMinigameWindow/ButtonContinue');

  // The targets count as shown before they are fully opaque, and 255 is full opacity.
  await until(() => shown('GameContent/Targets')?.opacity === 255);
  const crosshairs = requireShown('GameContent/Targets').children.map(({ children }) => children[0]);
  expectHandOn(Target.GATE_SHOT_MINIGAME_TARGETS, crosshairs);
  expectHoles([Id.GATE_SHOT_EXPLANATION], crosshairs.flatMap(rimOf));

  expect([...unseen]).toEqual(WITHOUT_HOLE);
  // An id that the tables do not know gives no hole either, and does not throw.
  expect([...WITHOUT_HOLE, 'unknown'].filter(findHole)).toEqual([]);
});

test('the hole on the other players takes in both training teams on a narrow screen', async () => {
  // The callback picks the modules to play. Leaving out the first brings the tutorial straight to
  // the second.
  await enterTutorial(([, second]) => [second], { host: { frameSize: SCREENS[0] } });
  await playTutorial(() => currentBubble()?.annotationId === Id.OTHER_PLAYERS_ON_FIELD);
  await playFor(1000);
  const players = requireShown('Field/PlayersContainer').children.filter(({ active }) => active);
  expectLit(Id.OTHER_PLAYERS_ON_FIELD, players.map(centerOf));
});

// With the game assembled but no view on stage, the two finders differ in their answer: undefined
// for a hole, null for a hand.
test('a target that no view holds gets neither hole nor hand', () => {
  assembleGame();
  expect([findHole(Id.GO_FIRST), findHandTarget(Target.GO_BUTTON)]).toEqual([undefined, null]);
});

// The lines of teams exist in the lobby too, yet the hand must not point at them. Only an opened
// team offers a target.
test('in the lobby the hand finds an opened team, but not the list of teams', async () => {
  await atTutorialEnd();
  expect([Target.TEAM_SELECT, Target.LOGIN, Target.MATCH_SCORE].map(findHandTarget)).toEqual([null, null, null]);
  await touch(lines()[0].node.require('Buttons/InfoButton'));
  expectHandOn(Target.TEAM_BUTTON, nodes('Footer/JoinButton'));
});

test("the hand of a gate shot that is slow to open waits for the shot's targets", async () => {
  // Keeps the first module but replaces its steps with a short way to the shot: enter the match,
  // one go, then the shot.
  const { recorder } = await enterTutorial(([first]) => [
    {
      ...first,
      steps: steps([enterMatch(hint(Id.ENTER_FIRST_MATCH, Position.TOP))], [go('GGG'), shot({ gloves: 0 })]),
    },
  ]);
  await playTutorial(() => shown('GameContent/Targets'));
  // However long the wait, the visible container is not enough. The hand must stay away until
  // TARGETS_APPEAR has been sent, and then come within 2000 ms.
  sleep(5000);
  expect(recorder.names).not.toContain(GateShotNotifications.TARGETS_APPEAR);
  expect(shown('TutorialHand')).toBeUndefined();
  await until(() => shown('TutorialHand'), 2000);
  expect(recorder.names).toContain(GateShotNotifications.TARGETS_APPEAR);
});
