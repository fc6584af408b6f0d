/*
 * Tests the loading scene from its screens and moving backgrounds to login and nickname entry.
 * `openScene` builds the scene with its mediator in an assembled game, and the tests steer it by
 * notifications and taps, then read node states and recorded messages. Animations run on a clock
 * that is advanced by hand, so the checks fall at exact moments. The server's nickname check needs
 * more, and launches a complete game with a backend, replacing the shared `game`.
 */
import { describe, expect, it, vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Prefab } from '#engine/prefab/Prefab';
import { EditBox } from '#engine/text/EditBox';
import { Label } from '#engine/text/Label';
import { LoadingSceneScreenType as Screen } from '#game/constants/loading/LoadingSceneScreenType';
import { TutorialAnnotationOverlayViewTarget as Target } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { LoadingSceneLoginVO } from '#game/model/loading/vo/LoadingSceneLoginVO';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { URLs } from '#game/platform/URLs';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { LoadingSceneMediator } from '#game/view/mediators/loading/LoadingSceneMediator';
import { LoadingSceneViewLogic } from '#game/view/vl/loading/LoadingSceneViewLogic';
import { online, startGameBackend, until } from '#test/support/backend';
import { advance, centerOf, tap } from '#test/support/engine';
import { assembleGame, launchGame, send, type TestGame } from '#test/support/game';

const node = (path: string) => engine.scenes.stage.require(`LoadingScene/Canvas/${path}`);
const textOf = (path: string) => node(path).requireComponent(Label).string;
/**
 * An empty path means the canvas itself. Names come in child order, and `flatMap` drops a child by
 * returning an empty array for it.
 */
const shown = (pattern: RegExp) =>
  node('').children.flatMap(({ name, active }) => (active && pattern.test(name) ? name : []));
const isInteractable = (path: string) => node(path).requireComponent(ButtonAnimatedComponent).interactable;

let game: TestGame;

/** The scene alone: no loading road runs, and a choice of platform or name starts nothing. */
async function openScene(screen: Screen | null, login = new LoadingSceneLoginVO()): Promise<LoadingSceneMediator> {
  game = assembleGame();
  // Without their commands, the two choices are still recorded but lead nowhere.
  for (const name of ['socialPlatformSelected', 'userEditDataClicked']) facade.removeCommand(name);
  const scene = (await engine.assets.fetch('scenes/LoadingScene', Prefab)).instantiate();
  engine.scenes.run(scene);
  const mediator = new LoadingSceneMediator(new LoadingSceneViewLogic(scene, login));
  // The mediator has to be registered first, or it would miss the screen notification that
  // follows.
  send('registerScene', mediator);
  send('loadingSceneSetActiveScreen', screen);
  advance();
  return mediator;
}

describe('screens', () => {
  // The last two rows leave nothing of the groups, logo and spinner, so a change of screen must
  // also hide what was there.
  it.each([
    [Screen.PROGRESS, ['Logo', 'LoadingProgressGroup']],
    [Screen.LOGIN, ['Logo', 'LoginGroup']],
    [Screen.LOCKED, ['Logo', 'LoadingSpinner']],
    [Screen.WELCOME_TO_DIVISION, ['DivisionWelcomeGroup']],
    [Screen.TEAM_SELECTION, ['TeamSelectionGroup']],
    [Screen.NICKNAME_SELECTION, ['NicknameGroup']],
    [Screen.PLAYER_CREATION, []],
    [null, []],
  ])('screen %s leaves %j', async (screen, expected) => {
    // The scene starts on another screen than the one tested, so that there is something to switch
    // from.
    await openScene(screen === Screen.LOGIN ? Screen.LOCKED : Screen.LOGIN);
    send('loadingSceneSetActiveScreen', screen);
    expect(shown(/Group|Logo|Spinner/)).toEqual(expected);
  });

  it('moves the bar, and counts dots behind the description until the screen goes', async () => {
    await openScene(Screen.PROGRESS);
    const bar = 'LoadingProgressGroup/ProgressContainer';
    expect(textOf(`${bar}/ProgressBarFill/Label`)).toBe('0%');
    send('loadingSceneSetLoadingProgressBar', 49.6);
    // The bar moves gradually, so the label and width are read after the movement has had time to
    // end.
    advance(1400);
    expect(textOf(`${bar}/ProgressBarFill/Label`)).toBe('50%');
    // The label rounds 49.6 to 50%, but the fill keeps the exact share of 0.496.
    expect(node(`${bar}/ProgressBarFill`).width).toBeCloseTo(node(bar).width * 0.496);

    send('loadingSceneSetLoadingProgressDescription', 'AUDIO');
    // The text is read before the clock moves on, so the first entry has no dots. Sending the same
    // screen again in each round must not restart the count.
    const stages = Array.from({ length: 5 }, () => {
      const text = textOf(`${bar}/Description`);
      send('loadingSceneSetActiveScreen', Screen.PROGRESS);
      advance(1320);
      return text;
    });
    expect(stages).toEqual(['AUDIO', 'AUDIO.', 'AUDIO..', 'AUDIO...', 'AUDIO']);
    send('loadingSceneSetActiveScreen', Screen.LOCKED);
    advance(1400);
    // The fifth round ended on one dot, and 1400 more after the change of screen add no second
    // one, so the counting has stopped.
    expect(textOf(`${bar}/Description`)).toBe('AUDIO.');
  });

  it('gives the room of the team creation block to the list', async () => {
    await openScene(Screen.TEAM_SELECTION);
    // Availability is switched within one scene, so the list has to make room of 240 for the block
    // when it appears.
    const layouts = [false, true].map((available) => {
      send('loadingSceneSetTeamCreationAvailability', available);
      const list = node('TeamSelectionGroup/TeamList');
      return [list.require('TeamCreation').active, list.require('ScrollView').worldBox.y];
    });
    expect(layouts).toEqual([
      [false, 0],
      [true, 240],
    ]);
  });

  it('continues from the welcome screen unless input is blocked', async () => {
    await openScene(Screen.WELCOME_TO_DIVISION);
    tap(node('DivisionWelcomeGroup/ContinueButton'));
    send('addBlockInputsRequest', new BlockInputsVO('test'));
    tap(node('DivisionWelcomeGroup/ContinueButton'));
    // One entry for two taps: the second fell under the input block.
    expect(game.recorder.bodiesOf('continueScenarioByName')).toEqual(['teamSelectionScenario']);
  });

  it('tells the tutorial hand where its buttons are on the canvas', async () => {
    const mediator = await openScene(Screen.LOGIN);
    // Positions are measured from the middle of the canvas, so a button centred at (540, 960)
    // would be at (0, 0).
    const fromMiddle = (path: string) => ({ x: centerOf(node(path)).x - 540, y: centerOf(node(path)).y - 960 });
    const buttons = ['LoginGroup/Layout/ButtonFacebook', 'LoginGroup/Layout/ButtonGoogle'];
    expect(mediator.getTutorialHandTargetData(Target.LOGIN)).toMatchObject(buttons.map(fromMiddle));
    // A target on a screen not currently shown still gets its position, while the go button below,
    // which this scene does not offer, yields null.
    expect(mediator.getTutorialHandTargetData(Target.NICKNAME_SELECTION)).toMatchObject(
      fromMiddle('NicknameGroup/ConfirmButton'),
    );
    expect(mediator.getTutorialHandTargetData(Target.GO_BUTTON)).toBeNull();
  });
});

describe('backgrounds', () => {
  // The number is the last character of the node name, so "Background_3" becomes 3.
  const backgrounds = () => shown(/Background/).map((name) => Number(name.at(-1)));

  it('fades the new one in over the old one, and only then hides that', async () => {
    await openScene(null);
    // The second pair begins where the first ended, at background 3.
    for (const [from, to] of [
      [1, 3],
      [3, 2],
    ]) {
      send('loadingSceneFadeBackground', to);
      advance(300);
      expect(backgrounds()).toEqual([from, to]);
      // Half of 255 after 300 means a fade of 600; a further 320 takes it just past the end.
      expect(node(`Background_${to}`).opacity).toBeCloseTo(127.5, 0);
      advance(320);
      expect(backgrounds()).toEqual([to]);
    }
  });

  it('ends on the last of two overlapping fades, and is never bare in between', async () => {
    await openScene(null);
    send('loadingSceneFadeBackground', 3);
    advance(300);
    send('loadingSceneFadeBackground', 2);
    // By now 700 have passed since the first fade began and 400 since the second. Background 1 is
    // gone, and 3 stays beneath 2 until that one is opaque.
    advance(400);
    expect(backgrounds()).toEqual([3, 2]);
    advance(300);
    expect([backgrounds(), node('Background_2').opacity]).toEqual([[2], 255]);
  });

  it('slides to the middle while the players run in, and reports after two seconds', async () => {
    await openScene(null);
    const picture = node('Background_1/Background');
    // The picture must start off the middle, or the final check would pass without any slide.
    expect(centerOf(picture).x).not.toBeCloseTo(540);
    send('loadingScenePlayeBackgroundAnimation');
    // The checks at 1950 and 2050 enclose the two seconds after which the slide is reported.
    advance(1950);
    expect(node('Background_1/PlayersAnimation/Players')).toMatchObject({ x: 0, opacity: 255 });
    expect(game.recorder.names).not.toContain('loadingSceneBackgroundSlideCompleted');
    advance(100);
    expect(game.recorder.names).toContain('loadingSceneBackgroundSlideCompleted');
    expect(centerOf(picture).x).toBeCloseTo(540);
  });

  it('stops every movement when the scene goes', async () => {
    await openScene(Screen.PROGRESS);
    // The node is fetched while the scene still stands, since the path lookup starts from the
    // stage.
    const fading = node('Background_3');
    send('loadingScenePlayeBackgroundAnimation');
    send('loadingSceneFadeBackground', 3);
    send('removeCurrentScene');
    // 2100 is longer than both the fade and the slide, so either would have shown an effect if it
    // were still running.
    advance(2100);
    expect(fading.opacity).toBe(0);
    expect(game.recorder.only('loadingSceneClosed', 'loadingSceneBackgroundSlideCompleted')).toEqual([
      'loadingSceneClosed',
    ]);
  });

  it('keeps covering a window that becomes taller', async () => {
    await openScene(null);
    engine.view.setFrameSize({ width: 1080, height: 2340 });
    advance();
    expect(node('Background_1/Background').worldBox.height).toBeCloseTo(2340);
  });
});

describe('login screen', () => {
  // The order matters, because the expected states and platforms below are listed in the same
  // sequence.
  const CONTROLS = [
    'Layout/ButtonFacebook',
    'Layout/ButtonGoogle',
    'Layout/ButtonApple',
    'Layout/ButtonGuest',
    'DebugLogin',
  ].map((path) => `LoginGroup/${path}`);
  const chosen = () => game.recorder.bodiesOf('socialPlatformSelected');
  const tapEach = () => {
    for (const path of CONTROLS) tap(node(path));
  };

  it('lets nobody in without the agreement, which can always be read', async () => {
    // The two flags bring in Apple and the debug login, which the default value leaves out.
    await openScene(Screen.LOGIN, new LoadingSceneLoginVO(true, true));
    // The agreement is given at the start, so this tap withdraws it and the later one restores it.
    tap(node('LoginGroup/PrivacyPolicy/ToggleAgree'));
    tapEach();
    tap(node('LoginGroup/PrivacyPolicy/PrivacyPolicy'));
    expect(chosen()).toEqual([]);
    // The Apple and guest buttons stay interactable without the agreement, yet their taps choose
    // no platform either.
    expect(CONTROLS.map(isInteractable)).toEqual([false, false, true, true, false]);
    expect(game.host.openedUrls).toEqual([URLs.get('PRIVACY')]);

    tap(node('LoginGroup/PrivacyPolicy/ToggleAgree'));
    tapEach();
    expect(chosen()).toEqual(['FB_STANDALONE', 'GOOGLE_STANDALONE', 'APPLE_STANDALONE', 'GUEST', 'STAGE_GUEST']);
  });

  it('has neither Apple nor the debug login in an ordinary build, and closes the gap', async () => {
    await openScene(Screen.LOGIN);
    const [, google, apple, guest, debug] = CONTROLS.map(node);
    tap(debug);
    expect([apple.active, chosen()]).toEqual([false, []]);
    // With Apple inactive, Google and guest are next to each other, 174 apart.
    expect(google.y - guest.y).toBe(134 + 40);
  });
});

describe('nickname screen', () => {
  const WRONG_LENGTH = 'NAME MUST BE 3 to 20 CHARACTERS LONG';
  const WARNING = 'NicknameGroup/NameEntry/InvalidNameLabel';
  const warning = () => (node(WARNING).active ? textOf(WARNING) : undefined);
  const box = (): Node => node('NicknameGroup/NameEntry/EditBox');

  // The text field is left before the confirm button is tapped, so the name is complete by then.
  function enter(name: string): void {
    tap(box());
    game.host.textInput.replaceAll(name);
    game.host.textInput.leave();
    tap(node('NicknameGroup/ConfirmButton'));
  }

  // Three and twenty are both allowed. Length counts UTF-16 units, so "a😀" has 1 + 2 = 3 and
  // passes, and spaces count like any other character.
  it.each([
    ['ab', false],
    ['abc', true],
    ['a'.repeat(20), true],
    ['a'.repeat(21), false],
    ['', false],
    ['   ', true],
    ['a😀', true],
  ])('the length of "%s" passes: %s', async (name, passes) => {
    await openScene(Screen.NICKNAME_SELECTION);
    // The default "x" is too short itself, but shows no warning and leaves the button usable, as
    // the length is judged only for an entered name.
    send('loadingSceneSetDefaultNickname', { defaultName: 'x' });
    expect([warning(), isInteractable('NicknameGroup/ConfirmButton')]).toEqual([undefined, true]);
    enter(name);
    expect(warning()).toBe(passes ? undefined : WRONG_LENGTH);
    // A refused name must not be sent at all, and an accepted one goes out unchanged.
    expect(game.recorder.bodiesOf('userEditDataClicked')).toEqual(passes ? [{ name }] : []);
  });

  it("shows the server's reasons until the name is edited, and goes on with a good one", async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    // The launched game takes the place of the shared one, so that `enter` and the recorder work
    // on it.
    game = await launchGame(online(await startGameBackend()));
    await until(() => game.recorder.names.includes('loadingSceneOpenLoginScreen'));
    advance();
    tap(node('LoginGroup/Layout/ButtonGuest'));
    await until(() => node('NicknameGroup').active);
    const user = facade.retrieveProxy(UserProxy);
    // The box starts with the nickname the user already has.
    expect(box().requireComponent(EditBox).string).toBe(user.getNickname());

    for (const [name, reason] of [
      ['BigIdiot', 'NAME MUST NOT CONTAIN PROFANE LANGUAGE'],
      ['Mila!', 'NAME MUST ONLY CONTAIN ALPHANUMERIC CHARACTERS'],
    ]) {
      enter(name);
      // Entering a name clears the previous reason at once; the new one appears only when the
      // server has answered, hence the wait.
      expect(warning()).toBeUndefined();
      await until(warning);
      // The refused name locks the button until the next edit, which is why the loop can confirm
      // again.
      expect([warning(), isInteractable('NicknameGroup/ConfirmButton')]).toEqual([reason, false]);
    }
    enter('Mila');
    await until(() => game.recorder.names.includes('applicationNicknameCheckLoadingStageCompleted'));
    expect(user.getNickname()).toBe('Mila');
  });
});
