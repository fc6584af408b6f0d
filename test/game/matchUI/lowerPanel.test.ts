/*
 * Exercises the lower panel of the match screen part by part: slot, reward card, energy, end
 * banner, emoji list and the two sliders. A fresh match is entered before each test, and backend
 * and recorder are shared through module variables. Most tests send the panel a notification, let
 * a measured time pass and read texts, pictures or positions. Where the panel has to hand control
 * back, the notification carries the scenario name 'test', and continues counts how often that
 * scenario was told to go on, since a missing or double signal would stall or skip the turn.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { AvailableMinigamesNotifications } from '#game/constants/matchUI/AvailableMinigamesNotifications';
import { LowerUINotifications as Panel } from '#game/constants/matchUI/LowerUINotifications';
import { SlotBonusUINotifications } from '#game/constants/matchUI/SlotBonusUINotifications';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SlotBonusUIVO } from '#game/model/matchUI/vo/SlotBonusUIVO';
import type { Backend } from '#server/Backend';
import { playFor, until } from '#test/support/backend';
import { listenToSounds, play, tap } from '#test/support/engine';
import { enterQuietMatch } from '#test/support/match';
import type { NotificationRecorder } from '#test/support/NotificationRecorder';
import { requireShown, shown, textAt } from '#test/support/road';

const { EXPERIENCE, DISTANCE, SHIELD, GOAL_POINTS } = GoodsType;
const SKIN = { season: '1', version: '1' };

let backend: Backend;
let recorder: NotificationRecorder;

beforeEach(async () => {
  // The outer parentheses are required, because a statement that opens with a brace would be read
  // as a block.
  ({ backend, recorder } = await enterQuietMatch());
});

const pictureOf = (node: Node | undefined) => node?.requireComponent(Sprite).spriteFrame;
/** The very picture at that path below "textures". */
const picture = (path: string) =>
  expect.toSatisfy((frame) => frame && frame === engine.assets.get(`textures/${path}`), path);
/**
 * Passes over inactive children, so the result can be shorter than the list of nodes and its
 * indexes need not match theirs.
 */
const textsIn = (path: string) =>
  requireShown(path).children.flatMap((item) => (item.active ? item.requireComponent(Label, 'Label').string : []));
const continues = () =>
  recorder.bodiesOf(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME).filter((it) => it === 'test');

describe('the slot', () => {
  const faces = () => [0, 1, 2].map((index) => pictureOf(shown(`Slot/Card_${index}/Icon`)));
  const spin = (symbols: string) =>
    facade.sendNotification(Panel.SPIN_SLOT, {
      symbols,
      hasAnticipations: symbols[0] === symbols[1],
      scenarioToContinue: 'test',
    });

  it.each([
    ['GCG', 900, ['CardFlip']],
    ['GGC', 1900, ['CardAnticipation']],
    ['GGG', 2750, ['CardAnticipation', 'SlotMerge', 'Slot_G']],
  ])('reveals %s in %i ms', async (symbols, duration, lastSounds) => {
    const sounds = listenToSounds();
    spin(symbols);
    // Fences in the duration: for 900 ms the scenario must not have continued at 870, and must
    // have done so once by 1000.
    await play(duration - 30);
    expect(continues()).toHaveLength(0);
    await play(130);
    expect(continues()).toHaveLength(1);
    expect(faces()).toEqual([...symbols].map((symbol) => picture(`slotCards/SlotCard_${symbol}`)));
    // Every hand starts with two card flips, so the table lists only what follows them.
    expect(sounds()).toEqual(['CardFlip', 'CardFlip', ...lastSounds]);
  });

  it.each([
    ['LCL', false],
    ['EEE', false],
    ['EEE', true],
  ])('turns %s back and says so once (instant: %s)', async (symbols, instant) => {
    const places = () => requireShown('Slot').children.map(({ x, opacity }) => [x, opacity]);
    const before = places();
    spin(symbols);
    await play(3000);
    // The spin has already continued 'test' once. Without clearing the recorder, the count below
    // would mix that signal with the one from the restore.
    recorder.clear();
    facade.sendNotification(Panel.RESTORE_SLOT, { instant, scenarioToContinue: 'test' });
    // An instant restore gets no time at all, so it must be finished when the notification
    // returns.
    if (!instant) await play(600);
    // No face has a picture any more, and every card is back at the position and opacity it had
    // before the spin.
    expect([continues().length, faces(), places()]).toEqual([1, [undefined, undefined, undefined], before]);
  });

  it('deals golden faces for as long as the player owns their skin', async () => {
    facade.sendNotification(GoldenSkinNotificiations.BALL_UPDATED, SKIN);
    facade.sendNotification(GoldenSkinNotificiations.GLOVE_UPDATED, SKIN);
    // Null takes the glove skin away again while the ball skin stays. So S falls back to its plain
    // card, and K and G keep the golden one.
    facade.sendNotification(GoldenSkinNotificiations.GLOVE_UPDATED, null);
    spin('KSG');
    await play(1200);
    expect(faces()).toEqual(
      ['goldenSkins/premium_card_default_K', 'slotCards/SlotCard_S', 'goldenSkins/premium_card_default_G'].map(picture),
    );
  });
});

// Of two distances only the first gets a line, and the shield of 0 gets none. Distance comes
// before experience whatever the order of the goods, and 1250 is written with a gap for the
// thousands. Goal points have no line here, yet the turn must still go on.
it.each([
  [
    [
      [EXPERIENCE, 1250],
      [DISTANCE, 3],
      [DISTANCE, 9],
      [SHIELD, 0],
    ],
    ['+3m', '+1 250XP'],
  ],
  [[[GOAL_POINTS, 5]], []],
])('the reward card shows %j, lets the turn go on, and leaves', async (goods, texts) => {
  const reward = goods.map(([type, value]) => ({ type, value }));
  facade.sendNotification(Panel.DISPLAY_REWARD, { reward, scenario: 'test' });
  // The scenario continues by 800 ms, while the card is still up. The card itself has gone by
  // 1700, so the turn does not wait for it.
  await play(800);
  expect([textsIn('RewardCard/Layout'), continues().length]).toEqual([texts, 1]);
  await play(900);
  expect(shown('RewardCard')).toBeUndefined();
});

it('counts down to the refill only below the cap', () => {
  const show = (current: number) => {
    facade.sendNotification(Panel.SET_STAMINA_DATA, { current, max: 30, regenerationValue: 5 });
    return ['StaminaProgressBar/Label', 'Refill/Label', 'Refill/TimerLabel'].map(textAt);
  };
  // Energy may lie above its cap. At 45 of 30 nothing refills, so both countdown labels are
  // hidden.
  expect(show(45)).toEqual(['45/30', undefined, undefined]);
  // The time arrives in milliseconds while the countdown is hidden, and must be there when it
  // appears. 25 hours and 65 seconds read 25:01:05, so hours run past 24 and do not turn into
  // days.
  facade.sendNotification(StaminaNotifications.SET_TIMER, (25 * 3600 + 65) * 1000);
  expect(show(12)).toEqual(['12/30', '5 ENERGY IN:', '25:01:05']);
});

it.each([
  ['closeSegment', /^TIME OVER/, 'GoButton'],
  ['goToPenalties', /^REGULAR TIME OVER/, 'GoButton'],
  ['finishMatch', /^MATCH OVER$/, 'MatchContent'],
] as const)('shows the banner in place of the controls at %s', async (end, title, next) => {
  backend.switches[end]();
  await until(() => shown('SegmentClosedUI'));
  await playFor(1000);
  expect(textAt('SegmentClosedUI/TitleLabel')).toMatch(title);
  expect(shown('GoButton')).toBeUndefined();
  await until(() => shown(next));
  // The banner has to be gone and what follows fully opaque at the same moment, so the two do not
  // overlap in a half-faded state.
  expect([shown('SegmentClosedUI'), requireShown(next).opacity]).toEqual([undefined, 255]);
});

describe('the emoji panel', () => {
  const LIST = 'EmojiContent/Mask/Layout';
  const tapAndWait = async (node: Node) => {
    tap(node);
    await playFor(300);
  };
  const unfold = () => tapAndWait(requireShown('EmojiContent/OpenButton'));

  it('tells the server the choice, and takes it back', async () => {
    // Looks at the latest message only. It gives undefined before any has been sent, which differs
    // from the null that stands for the default emoji.
    const toldEmoji = () => recorder.bodiesOf<{ emoji: number | null }>('contestEmojiUpdated').at(-1)?.emoji;
    // The default comes second on purpose: null then has to replace a choice that the server
    // already knows.
    for (const [index, id, name] of [
      [3, 3, 'Emoji_3'],
      [0, null, 'DefaultEmoji'],
    ] as const) {
      await unfold();
      await tapAndWait(requireShown(LIST).children[index]);
      await until(() => toldEmoji() === id);
      expect([pictureOf(shown('OpenButton/Icon')), shown(LIST)]).toEqual([picture(`emojis/${name}`), undefined]);
    }
  });

  it('takes no choice while it unfolds, and folds at a touch elsewhere, which still counts', async () => {
    tap(requireShown('EmojiContent/OpenButton'));
    // At 130 ms the list is shown but still unfolding, so the tap on its second entry must have no
    // effect.
    await playFor(130);
    await tapAndWait(requireShown(LIST).children[1]);
    // One touch does two things here: it folds the list, and it still reaches the stake button,
    // which goes to X2.
    await tapAndWait(requireShown('Multiplier/Button'));
    expect([shown(LIST), textAt('Multiplier/Button/Label')]).toEqual([undefined, 'X2']);
    expect(recorder.only(Panel.EMOJI_SELECTED)).toEqual([]);
  });
});

describe('the minigames slider', () => {
  const { PRESENT, PASS_MINIGAME, DUEL_MINIGAME } = SlotSymbolType;
  const tapArrow = () => tap(requireShown('ArrowContainer/Arrow'));
  const offer = (currentZone: number, ...availableMinigames: SlotSymbolType[]) =>
    facade.sendNotification(AvailableMinigamesNotifications.SET_DATA, {
      availableMinigames,
      currentZone,
      updateAnimated: true,
    });
  const placeAfter = async (milliseconds: number) => {
    // Lets time pass before it measures, so successive calls add up along one timeline.
    await play(milliseconds);
    const { x, width } = requireShown('AvailableMinigames/Slider');
    return [x, width];
  };

  it("lists the zone's games, and catches up with an offer that comes while it grows", async () => {
    expect(textsIn('CardLayout')).toEqual(['PRESENT', 'PASS']);
    offer(1, PRESENT, PASS_MINIGAME, DUEL_MINIGAME);
    await play(200);
    offer(2, DUEL_MINIGAME);
    // The second offer arrives 200 ms into the growth for three games. The slider must end at 268,
    // the width for one game, and not at the width it was heading for.
    expect([await placeAfter(1000), textsIn('CardLayout')]).toEqual([[0, 268], ['DUEL']]);
  });

  it('opens by itself in a new zone, and folds again at its new width', async () => {
    tapArrow();
    // Folding moves the slider left by its width less 60: 362 gives -302, and 268 gives -208
    // further down. The same strip of 60 thus stays in view at either width.
    expect(await placeAfter(500)).toEqual([-302, 362]);
    // An offer for the zone the player is already in leaves the slider folded. Only the change to
    // zone 1 opens it.
    offer(0, PRESENT, PASS_MINIGAME);
    expect(await placeAfter(500)).toEqual([-302, 362]);
    offer(1, PRESENT, PASS_MINIGAME);
    expect(await placeAfter(500)).toEqual([0, 362]);
    offer(1, PRESENT);
    // The smaller offer does not shrink the open slider at once. It keeps 362 until it folds by
    // itself, between 3000 and 4000 ms after it was told to open, and takes the new width then.
    expect(await placeAfter(2500)).toEqual([0, 362]);
    expect(await placeAfter(1000)).toEqual([-208, 268]);
  });

  it('takes no tap while it slides, and ends its own opening at a tap', async () => {
    tapArrow();
    await play(100);
    // This tap comes 100 ms into the slide. If it counted, the slider would turn round and end at
    // 0.
    tapArrow();
    expect(await placeAfter(500)).toEqual([-302, 362]);
    offer(1, PRESENT, PASS_MINIGAME);
    await play(1000);
    tapArrow();
    expect(await placeAfter(500)).toEqual([-302, 362]);
    tapArrow();
    // Opened by hand, the slider stays open for 4000 ms. The timer of its own earlier opening must
    // have ended with the tap that folded it, or it would fold now.
    expect(await placeAfter(4000)).toEqual([0, 362]);
  });
});

describe('the bonus slider', () => {
  const LIST = 'SlotBonusContainer/Slider/LayoutMask/Layout';
  const setBonuses = (animated: boolean, ...bonuses: [GoodsType, number][]) => {
    const slider = new SlotBonusUIVO(animated);
    slider.addToList(bonuses.map(([type, value]) => ({ type, value })));
    facade.sendNotification(SlotBonusUINotifications.SET_DATA, slider);
  };

  it('shows one percentage for each kind of goods that has an icon', async () => {
    // Entries of one kind are added up: 0.1 and 0.05 give +15%. The shield gets no text, while a
    // bonus of 0 and a negative one are both shown.
    setBonuses(false, [EXPERIENCE, 0.1], [SHIELD, 0.2], [EXPERIENCE, 0.05], [DISTANCE, 0], [GOAL_POINTS, -0.05]);
    expect(textsIn(LIST)).toEqual(['+15%', '0%', '-5%']);
    // Index 3 although only three texts were read, because textsIn leaves out inactive nodes.
    const ball = requireShown(LIST).children[3].require('Icon');
    // Putting the skin on, off and on again shows that the plain picture returns and that the
    // golden one can come back after it.
    for (const skin of [SKIN, null, SKIN]) {
      facade.sendNotification(GoldenSkinNotificiations.BALL_UPDATED, skin);
      await play();
      expect(pictureOf(ball)).toEqual(
        picture(skin ? 'goldenSkins/premium_ball_default_score' : 'commonSkins/GoalPoints'),
      );
    }
  });

  it('counts to a longer number, and makes room for it', async () => {
    setBonuses(false, [EXPERIENCE, 0.05]);
    setBonuses(true, [EXPERIENCE, 1.125]);
    // Right after the animated update the old text still stands, as the number only starts to
    // count.
    expect(textsIn(LIST)).toEqual(['+5%']);
    await play(700);
    const list = requireShown(LIST);
    // +112.5% is wider than +5%, and the container around the list must have grown to the same
    // width, or the longer number would be cut off.
    expect([textsIn(LIST), list.width]).toEqual([['+112.5%'], expect.closeTo(list.require('..').width)]);
  });

  it('opens the info window', async () => {
    tap(requireShown('SlotBonusContainer/Slider/InfoButton'));
    await until(() => shown('SlotBonusInfoWindow'));
  });
});
