/*
 * Tests the duel's window on its own, without a back-end or a scenario. Before each test the
 * window is mounted afresh with three cards on either side, and the test then plays the scenario's
 * part by calling the play methods and setting the opponent's card. Time moves only through
 * advance, so the number of milliseconds between two calls decides which phase of an animation the
 * next call meets.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import { Label } from '#engine/text/Label';
import { RichText } from '#engine/text/RichText';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { DuelMinigameCardChances } from '#game/constants/minigame/duel/DuelMinigameCardChances';
import { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { DuelMinigameUIViewLogic } from '#game/view/vl/minigame/duel/DuelMinigameUIViewLogic';
import { advance, mountLoaded, tap } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

const { DRIBBLE, SHOT, PASS, INTERCEPT, BLOCK, TACKLE } = DuelMinigameCards;
/**
 * Chances and opposite are the same for every card, as these tests tell cards apart by type alone.
 */
const card = (type: DuelMinigameCards) => ({ type, chances: DuelMinigameCardChances.HIGH, opposite: TACKLE });
const DEFENCE = [INTERCEPT, BLOCK, TACKLE].map(card);
/** From the choice until the carousel starts, and one of its turns. */
const SELECTION = 2290;
const TURN = 620;

let view: DuelMinigameUIViewLogic;
/**
 * Set by the listener in beforeEach when the carousel has come to rest. Tests step the clock until
 * then instead of counting on a fixed length.
 */
let hasSpun: boolean;

const part = (path: string) => view.getNode().require(path);

/** The titles of the opponent's cards within reach of the middle, from left to right. */
const titlesAround = (reach: number) =>
  part('EnemyCards')
    .getComponentsInChildren(Label)
    .filter(({ node }) => node.name === 'Title' && Math.abs(view.getNode().toLocal(node.worldPosition).x) < reach)
    .sort((a, b) => a.node.worldPosition.x - b.node.worldPosition.x)
    .map(({ string }) => string);

beforeEach(async () => {
  assembleGame();
  await engine.assets.fetch(AssetsNames.DUEL_MINIGAME_UI_CARD);
  // The order matters to the tests: slot 0 holds PASS, slot 1 DRIBBLE and slot 2 SHOT.
  const data = { myCards: [PASS, DRIBBLE, SHOT].map(card), opponentCards: DEFENCE, me: {}, enemy: {} };
  view = new DuelMinigameUIViewLogic(await mountLoaded(AssetsNames.DUEL_MINIGAME_UI), data);
  hasSpun = false;
  view.addEventListener(DuelMinigameUIViewLogic.ENEMY_CARDS_CICLE_MOVEMENT_COMPLETED, () => {
    hasSpun = true;
  });
});

describe("the duel's window", () => {
  it('takes one card, and none before all are dealt', () => {
    const chosen: DuelMinigameCards[] = [];
    view.addEventListener(DuelMinigameUIViewLogic.CARD_SELECTED, ({ data: type }) => {
      chosen.push(type);
      view.playCardSelection({ type });
    });
    view.playIntro(false);
    advance(2250);
    // After 2250 ms the deal is not finished, so this tap on DRIBBLE must be lost. 300 ms later
    // the first tap on slot 0 chooses PASS, and the second tap, slot 2 and the info button must
    // then do nothing.
    tap(part('MyCards/DuelCard_1'));
    advance(300);
    for (const slot of [0, 0, 2]) tap(part(`MyCards/DuelCard_${slot}`));
    tap(part('InfoButton'));
    expect([chosen, part('Help').active]).toEqual([[PASS], false]);
  });

  it('explains each card under it, and drops the help for a card chosen while it opens', () => {
    view.playIntro(true);
    // Steps until the help has just become active, so that the card is chosen in the middle of its
    // opening.
    while (!part('Help').active) advance();
    expect(part('Help/BottomContainer/CardLabel_0').requireComponent(RichText).string).toContain('PASS');
    view.playCardSelection({ type: SHOT });
    advance(200);
    expect(part('Help').active).toBe(false);
  });

  // An answer that is there from the start still gets the least number of turns, 2, and an offset
  // of -6120. The late one comes at 2290 + 3.5 * 620 = 4460 ms, halfway through the fourth turn,
  // which is finished first: 4 turns, or -12240.
  it.each([
    ['an early answer', 0, 2],
    ['a late answer', SELECTION + 3.5 * TURN, 4],
  ])('spins whole turns for %s', (_, answerAt, turns) => {
    view.playCardSelection({ type: SHOT });
    advance(answerAt);
    view.enemyCardController.targetType = BLOCK;
    while (!hasSpun) advance();
    expect(view.enemyCardController.offset).toBe(-3060 * turns);
  });

  // The chance picks the side from which the carousel hesitates. After 600 ms it hangs between
  // BLOCK and the feared TACKLE, and after 1080 ms BLOCK is in the middle. With 0.9 the order is
  // mirrored.
  it.each([
    [0.1, ['BLOCK', 'TACKLE'], ['INTERCEPT', 'BLOCK', 'TACKLE']],
    [0.9, ['TACKLE', 'BLOCK'], ['TACKLE', 'BLOCK', 'INTERCEPT']],
  ])("hesitates at the feared card and stops on the opponent's (chance %f)", (chance, undecided, stopped) => {
    view.enemyCardController.targetType = BLOCK;
    view.playCardSelection({ type: SHOT });
    while (!hasSpun) advance();
    // Fixed only after the spin, right before the battle is played, so that the value bears on the
    // hesitation and not on what came before.
    vi.spyOn(engine, 'random').mockReturnValue(chance);
    view.playCardBattle({ type: SHOT, success: true, enemyType: BLOCK, oppositeToPlayer: TACKLE, enemyCards: DEFENCE });
    advance(600);
    expect(titlesAround(200)).toEqual(undecided);
    advance(480);
    expect(titlesAround(360)).toEqual(stopped);
  });

  it('offers Continue also without a reward', () => {
    // An empty list has no reward to animate, yet the button must still come, or the player could
    // not leave the result.
    view.playRewardAnimation({ rewards: [] });
    advance(900);
    expect(['RewardGroup/Layout', 'ButtonContinue'].map((path) => part(`ResultContent/${path}`).active)).toEqual([
      false,
      true,
    ]);
  });
});
