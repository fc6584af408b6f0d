import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import type { ScoreCounterVO } from '#game/model/score/vo/ScoreCounterVO';
import { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';
import { UIProxy } from '#game/model/ui/UIProxy';
import { registerScoreBar } from '#game/view/mediators/score/registerScoreBar';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';
import { AnimatedNumberLabelViewLogic, Mode } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import { advance, canvas, fetchAssets, tap } from '#test/support/engine';
import { assembleGame, send, type TestGame } from '#test/support/game';

const { EXPERIENCE, STAMINA, GOLD, SHIELD } = GoodsType;

let game: TestGame;

const part = (path: string) => canvas().require(`Score/${path}`);
const count = (counter: string) => part(counter).requireComponent(Label, 'CountLabel').string;
const isBumping = (counter: string) => part(counter).require('StrokesFX').opacity > 0;
const sounds = () => engine.audio.playing.map(({ clip }) => clip.name);
const mediator = () => facade.retrieveMediator(ScoreMediator);
const show = (...counters: ScoreCounterVO[]) => send('updateScoreMediator', new ScoreViewVO(counters));

/** "X" is a glove, "o" an empty place. */
const gloves = () =>
  part('ShieldBalance')
    .children.filter((slot) => slot.active)
    .map((slot) => (slot.require('Active').active ? 'X' : '') + (slot.require('Inactive').active ? 'o' : ''))
    .join('');

beforeEach(async () => {
  game = assembleGame();
  const assets = [AssetsNames.SCORE, AudioAssetsNames.GET_GOODS_ANIMATION, AudioAssetsNames.GET_STAMINA_ANIMATION];
  await fetchAssets(assets);
  registerScoreBar(canvas());
  show(
    { type: EXPERIENCE, fullValue: 900, maxValue: 1000, level: 4 },
    { type: STAMINA, fullValue: 35, maxValue: 100 },
    { type: GOLD, fullValue: 500 },
    { type: SHIELD, fullValue: 2, maxValue: 3 },
  );
  advance();
});

describe('the score bar', () => {
  it('ends on a balance that arrives while it counts', () => {
    send('scoreUpdateCounter', { type: STAMINA, value: 30 });
    advance(200);
    show({ type: STAMINA, fullValue: 40, maxValue: 100 });
    advance(600);
    expect(count('EnergyBalance')).toBe('40/100');
  });

  it('loses nothing to a refresh between two icons that land in one count', () => {
    send('updateGoodsViaIcon', { type: GOLD, increment: 100 });
    show({ type: GOLD, fullValue: 600 });
    advance(200);
    send('updateGoodsViaIcon', { type: GOLD, increment: 100 });
    advance(620);
    expect(count('GoldBalance')).toBe('700 ');
  });

  it('takes a new balance without counting while it has had no data', () => {
    send('removeSceneMediator', new RemoveSceneMediatorVO(ScoreMediator.NAME));
    registerScoreBar(canvas());
    send('scoreUpdateCounter', { type: GOLD, value: 70 });
    expect([count('GoldBalance'), mediator()?.getValue(GOLD), sounds()]).toEqual(['70 ', 70, []]);
  });

  it('shows its counters, and the whole experience without a maximum at the top level', () => {
    expect([count('XPBalance'), count('EnergyBalance'), count('GoldBalance'), gloves()]).toEqual([
      '900 /1 000 ',
      '35/100',
      '500 ',
      'XXo',
    ]);
    show({ type: EXPERIENCE, fullValue: 1_234_567, level: 30, maxReached: true });
    expect([
      count('XPBalance'),
      part('XPBalance').requireComponent(Label, 'LevelLabel').string,
      count('GoldBalance'),
    ]).toEqual(['1 234 K', 'LVL 30 MAX', '500 ']);
  });

  it('counts a landed icon up with a bump and a sound, but shows no more than the level holds', () => {
    send('updateGoodsViaIcon', { type: EXPERIENCE, increment: 250 });
    advance(100);
    expect([isBumping('XPBalance'), sounds()]).toEqual([true, ['GetGoodsAnimation']]);
    advance(200);
    expect(count('XPBalance')).toBe('950 /1 000 ');
    advance(320);
    expect([count('XPBalance'), mediator()?.getValue(EXPERIENCE), sounds()]).toEqual(['1 000 /1 000 ', 1150, []]);
  });

  it('lets a running count jump to its end when the next begins', () => {
    send('updateGoodsViaIcon', { type: GOLD, increment: 100 });
    advance(100);
    send('updateGoodsViaIcon', { type: GOLD, increment: 100 });
    expect([count('GoldBalance'), sounds().length]).toEqual(['600 ', 1]);
    advance(620);
    expect(count('GoldBalance')).toBe('700 ');
  });

  it('counts to a new balance from what the icons left, downward in silence and without a bump', () => {
    send('updateGoodsViaIcon', { type: STAMINA, increment: 5 });
    advance(700);
    send('scoreUpdateCounter', { type: STAMINA, value: 30 });
    send('scoreUpdateCounter', { type: GoodsType.SKILL_POINT, value: 3 });
    advance(100);
    expect([isBumping('EnergyBalance'), sounds()]).toEqual([false, []]);
    advance(520);
    expect(count('EnergyBalance')).toBe('30/100');
  });

  it.each([
    [2, 3, 'XXo', 'Icon_2'],
    [3, 3, 'XXX', 'Icon_2'],
    [0, 2, 'oo', 'Icon_0'],
    [5, 6, 'XXXX', 'Icon_3'],
  ])('shows %i shields of %i as %s, and lets the next land on %s', (fullValue, maxValue, expected, target) => {
    show({ type: SHIELD, fullValue, maxValue });
    advance();
    expect(gloves()).toBe(expected);
    expect(mediator()?.getFlyingIconDestination(FlyingIconType.SHIELD)).toEqual(
      part(`ShieldBalance/${target}`).worldPosition,
    );
  });

  it('sends what is bound to the back button, and fits the screen with it and four gloves', () => {
    facade.retrieveProxy(UIProxy).closeButtonContextStack.push({ notification: 'closeShop', context: null });
    show({ type: SHIELD, fullValue: 4, maxValue: 4 });
    send('scoreSetButtonActive', true);
    advance();
    tap(part('BackButtonContainer'));
    expect(game.recorder.names.slice(-2)).toEqual(['closeShop', 'tutorialStopPointingAtThing']);
    expect(canvas().require('Score').width).toBeLessThan(canvas().width);
  });

  it('falls silent when it is removed in the middle of a count', () => {
    send('updateGoodsViaIcon', { type: GOLD, increment: 100 });
    facade.removeMediator(ScoreMediator);
    expect(sounds()).toEqual([]);
  });
});

it.each([
  [Mode.DEFAULT, -1234.56, '+-1,234.6%'],
  [Mode.SHORT, 99_999, '+99,999 %'],
  [Mode.MIN_MAX, 1500, '+1,500/300,000%'],
  [Mode.SHORT_MIN_MAX, 100_000, '+100 K/300 K%'],
])('an animated number of mode %i writes %d as %j', (mode, value, text) => {
  const node = new Node();
  const label = node.addComponent(Label);
  const number = new AnimatedNumberLabelViewLogic(node, mode);
  number.setPrefix('+');
  number.setPostfix('%');
  number.setSeparator(',');
  number.setRoundValue(10);
  number.setData(0, 300_000.9);
  number.setData(value);
  expect(label.string).toBe(text);
});
