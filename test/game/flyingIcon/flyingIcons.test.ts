/*
 * Follows reward icons from their source to the score bar and checks what the counters show on the
 * way. The setup builds the bar and the icon layers, then fills the model without refreshing the
 * bar. A test sends its request through fly, moves time on by fixed steps and compares the
 * counter, the icons in the air and the scenarios that were told to continue. Model and counter
 * are separate on purpose: an icon that lands may only show what the model already holds.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import type { CreateFlyingIconVO } from '#game/model/flyingIcon/vo/CreateFlyingIconVO';
import { GameProxy } from '#game/model/game/GameProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { FlyingIconManagerMediator } from '#game/view/mediators/flyingIcon/FlyingIconManagerMediator';
import { registerScoreBar } from '#game/view/mediators/score/registerScoreBar';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';
import { FlyingIconManagerViewLogic } from '#game/view/vl/flyingIcon/FlyingIconManagerViewLogic';
import { advance, canvas, fetchAssets, play } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';

const { EXPERIENCE, GOLD, STAMINA, SHIELD, GOALS, GOAL_POINTS, DISTANCE } = GoodsType;
const START = { x: 300, y: 500 };

let recorder: NotificationRecorder;

const game = () => facade.retrieveProxy(GameProxy);
/**
 * Reads the counter on the bar, not the balance in the model.
 */
const shown = (type: GoodsType) => facade.retrieveMediator(ScoreMediator)?.getValue(type);
const continued = () => recorder.bodiesOf('continueScenarioByName');
const layer = () => canvas().require('FlyingIconContainerOverlay');
const icons = () => layer().children.flatMap((node) => node.find('TranslationGRP/ScaleContent/Icon') ?? []);
const goods = (type: GoodsType, value: number) => game().createFlyingIcon({ type, value });

/**
 * The settings are applied last and may override a default even with undefined, which is how a
 * flight is made that releases no scenario.
 */
function fly(request: CreateFlyingIconVO, settings: Partial<CreateFlyingIconVO> = {}): void {
  Object.assign(request, { continueScenario: 'waiting', sourceFunction: () => START }, settings);
  facade.sendNotification(FlyingIconNotifications.SHOW, request);
}

beforeEach(async () => {
  ({ recorder } = assembleGame());
  // The values of a numeric enum also include its names, because of the reverse mapping; the
  // filter keeps the numbers.
  const types = Object.values(FlyingIconType).filter((type) => typeof type === 'number');
  await fetchAssets([AssetsNames.SCORE, ...types.map(AssetsNames.getFlyingIcon)]);
  for (const name of ['FlyingIconContainerBottom', 'FlyingIconContainerOverlay']) canvas().addChild(new Node(name));
  registerScoreBar(canvas());
  facade.registerMediator(new FlyingIconManagerMediator(new FlyingIconManagerViewLogic(canvas())));
  // The refresh comes before the goods are set, so the counters stand at 0 while the model holds
  // 300 gold and 10 energy. The other way round they would start full, and no landing could be
  // seen.
  facade.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
  facade.retrieveProxy(ScoreProxy).setData([
    { type: GOLD, value: 300 },
    { type: STAMINA, value: 10 },
  ]);
  advance();
});

describe('flying icons', () => {
  it('count their reward once, when the first copy lands, and leave nothing behind', () => {
    const before = canvas().children.length;
    fly(goods(GOLD, 300));
    // At 390 ms all five copies are still in the air. By 430 ms the first has landed and brings
    // the whole 300 at once, not a fifth of it; the other four add nothing.
    advance(390);
    expect([icons().length, shown(GOLD), continued()]).toEqual([5, 0, []]);
    advance(40);
    expect([icons().length, shown(GOLD), continued()]).toEqual([4, 300, ['waiting']]);
    advance(210);
    // The stars stay behind, in the layer of their icons.
    expect([icons(), layer().children.length, canvas().children.length]).toEqual([[], 5, before]);
    // The remaining stars need this extra second to clear, after which the layer is empty.
    advance(1000);
    expect([shown(GOLD), continued(), layer().children, canvas().children.length]).toEqual([
      300,
      ['waiting'],
      [],
      before,
    ]);
  });

  it.each([true, false])('take the picture from its source to the counter (at once: %s)', (ignoreAppearAnimation) => {
    // The source may be a bare point, as in fly, or a position with a scale, as here.
    fly(goods(GOLD, 1), { count: 1, ignoreAppearAnimation, sourceFunction: () => ({ position: START, scale: 0.6 }) });
    const [icon] = layer()
      .getComponentsInChildren(Sprite)
      .map(({ node }) => node);
    expect(icon.worldPosition.distanceTo(START)).toBeLessThan(1);
    expect(icon.parent?.scale).toBe(0.6);
    let lastSeen = icon.worldPosition;
    // The icon is destroyed on landing, so its position is noted every 5 ms; the last note stands
    // for the place where it arrived.
    for (; icon.isValid; advance(5)) lastSeen = icon.worldPosition;
    expect(lastSeen.distanceTo(canvas().require('Score/GoldBalance/Icon').worldPosition)).toBeLessThan(1);
    expect(icon.parent?.scale).toBe(1);
  });

  // A reward that does not fit is left out whole, not cut down: 301 gold against 300 shows 0. With
  // 2 of the 10 energy reserved only 8 are free, so a reward of 10 shows nothing either.
  it.each([
    ['gold beyond the balance', GOLD, 301, 0, 0],
    ['energy within the balance', STAMINA, 10, 0, 10],
    ['energy that a turn has reserved', STAMINA, 10, 2, 0],
    ['gloves that have been lost since', SHIELD, 2, 0, 0],
  ])('never take a counter above the model: %s', (_, type, value, reserved, expected) => {
    facade.retrieveProxy(StaminaProxy).setTemporaryDecrement(reserved);
    fly(goods(type, value));
    advance(700);
    // The scenario is released even when the counter stays where it was.
    expect([shown(type), continued()]).toEqual([expected, ['waiting']]);
  });

  it('count experience once when the bar is refreshed under them, but fill the old level before a level-up', () => {
    const score = facade.retrieveProxy(ScoreProxy);
    // The bar counts from the start of the level, so 1100 experience show as 100. The refresh in
    // mid-flight already includes the 40 on their way; a landing that added them again would show
    // 140.
    Object.assign(facade.retrieveProxy(PlayerProxy), { levelStartXp: 1000, nextLevelXp: 2000 });
    score.setGoodsBalance(EXPERIENCE, 1100);
    fly(goods(EXPERIENCE, 40));
    facade.sendNotification(ScoreNotifications.UPDATE_VIEW_SCORE);
    advance(700);
    expect(shown(EXPERIENCE)).toBe(100);

    // The model is now at 2050 in a level that begins at 2000, which would show as 50. With the
    // level-up still pending the bar goes on from the old level instead: 100 + 950 = 1050.
    Object.assign(facade.retrieveProxy(PlayerProxy), { levelStartXp: 2000, nextLevelXp: 3000 });
    facade.retrieveProxy(LevelProxy).addLevelUp([]);
    score.addGoods(EXPERIENCE, 950);
    fly(goods(EXPERIENCE, 950));
    advance(700);
    expect(shown(EXPERIENCE)).toBe(1050);
  });

  it.each([
    ['no copy', SHIELD, 0],
    ['no icon', GOALS, 1],
    ['no icon among the goods', GOAL_POINTS, 3],
    ['no place to land', DISTANCE, 5],
  ])('let the scenario go on at once when there is %s', (_, type, value) => {
    fly(goods(type, value));
    // No time passes between the request and this check, so the release may not wait for a flight.
    expect([layer().children, continued()]).toEqual([[], ['waiting']]);
  });

  it.each([
    [5, []],
    [0, ['waiting']],
  ])('of a reward list that ends in nothing continue once (energy %i)', (energy, atOnce) => {
    // The last reward has no icon to fly. The scenario must neither continue early on its account
    // while the energy is in the air, nor hang when the energy is 0 too.
    const rewards = [
      { type: STAMINA, value: energy },
      { type: SHIELD, value: 0 },
    ];
    game().showMinigameRewardIcons(rewards, { getFlyingIconSource: () => START }, 'waiting');
    expect(continued()).toEqual(atOnce);
    advance(700);
    expect(continued()).toEqual(['waiting']);
  });

  it('that are taken out of the air count nothing, but release their scenario', () => {
    fly(goods(SHIELD, 3));
    // The gold carries no scenario, so the one release seen below can only come from the gloves.
    fly(goods(GOLD, 300), { continueScenario: undefined });
    advance(60);
    // Only the gloves are taken away. Their counter stays at 0, while the gold flies on and is
    // counted.
    facade.sendNotification(FlyingIconNotifications.DESTROY_ICONS, FlyingIconType.SHIELD);
    expect(continued()).toEqual(['waiting']);
    advance(600);
    advance(700);
    expect([shown(SHIELD), shown(GOLD), continued(), layer().children]).toEqual([0, 300, ['waiting'], []]);
  });

  it('wear the golden skins that the player owns, on his own rewards only', async () => {
    const items = [GoldenSkinItem.GLOVE, GoldenSkinItem.GOLDEN_BALL];
    // The skins expire 9 seconds from now by the engine's clock, well beyond the half second that
    // is played here.
    facade.retrieveProxy(PlayerProxy).setInventory(items.map((id) => ({ id, expiresAt: engine.clock.date() + 9000 })));
    facade.retrieveProxy(UserProxy).isMe = (id) => id === 'me';
    facade.sendNotification(GoldenSkinNotificiations.UPDATE);
    expect(recorder.bodiesOf(GoldenSkinNotificiations.CARDS_UPDATED)).toEqual([null]);
    const identifier = { milestone: 1, isPremium: true };
    const requests = [
      goods(SHIELD, 1),
      game().createGoalPointsFlyingIcon('me', true, undefined, 1, true),
      game().createGoalPointsFlyingIcon('other', true, undefined, 1, false),
      game().createSkinFlyingIcon(
        undefined,
        'textures/goldenSkins/premium_cards_back_default_score',
        identifier,
        items[0],
      ),
    ];
    // A fixed destination makes the flights independent of the counters on the bar.
    for (const request of requests) fly(request, { destinationFunction: () => ({ x: 0, y: 0 }) });
    await play(100);
    // The gloves and the player's own ball turn golden, the other player's ball keeps its plain
    // picture, and the last icon uses the texture it was given.
    expect(icons().map((icon) => icon.requireComponent(Sprite).spriteFrame?.path.split('/').at(-1))).toEqual([
      'premium_glove_default_score',
      'premium_ball_default_score',
      'GoalPoints',
      'premium_cards_back_default_score',
    ]);
    await play(400);
    // Of the four flights only the player's own ball reports its arrival to the game scene, and it
    // passes on the payload of its own request.
    expect(recorder.bodiesOf('gameSceneHandleGoalIconMovementCompleted')).toEqual([requests[1].payload]);
  });
});
