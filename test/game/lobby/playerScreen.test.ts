/*
 * Opens the player's profile from the lobby and checks the figures, the skill points and the edit
 * page against the backend's state and the requests that it receives. A shared opener starts the
 * backend, lets a test prepare the newcomer before the client loads him, enters the lobby and
 * presses the player button. The tests then tap nodes by path and read labels by path. Some send
 * notifications or change the proxies directly to reach states that the server would otherwise
 * have to produce.
 */
import { describe, expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { SkinnedMeshRenderer } from '#engine/3d/SkinnedMeshRenderer';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { TeamColors } from '#game/model/team/TeamColors';
import { UIProxy } from '#game/model/ui/UIProxy';
import type { Backend } from '#server/Backend';
import { squadOf } from '#server/world/play/Pitch';
import { bodiesTo, playFor, startGameBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { enterMatch, enterQuietMatch } from '#test/support/match';
import { enterLobby, press, requireShown, shown, textAt } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const { EXPERIENCE, DISTANCE, STAMINA, GOAL_POINTS, SKILL_POINT } = GoodsType;
const { PlayerScreen } = LobbySceneNotifications;

async function openPlayerScreen(prepare?: (backend: Backend) => void) {
  const backend = await startGameBackend();
  // The preparation has to be handed over before the lobby is entered, since the client loads the
  // player's state on the way in.
  if (prepare) backend.switches.forNewcomer(() => prepare(backend));
  const game = await enterLobby(backend);
  await press('LowerUI/PlayerButton');
  await playFor(100);
  const sent = (path: string) => bodiesTo(backend, path);
  return { ...game, backend, sent };
}

/**
 * Taps follow each other without waiting for an answer, which is what the tests of repeated taps
 * rely on. A path that is not shown stops the test.
 */
const tapAll = (...paths: string[]) => {
  for (const path of paths) tap(requireShown(path));
};

describe('the profile', () => {
  it("shows the player in his team's colours, and leads to the settings and the bonuses", async () => {
    const { backend } = await openPlayerScreen();
    const { me, team } = backend.switches;
    expect([textAt('NameLayout/NicknameLabel'), textAt('TeamLayout/Label')]).toEqual([me.name, team.name]);
    const { material } = requireShown('Stage/Player/Player_v4').requireComponent(SkinnedMeshRenderer);
    // The first colour of the team's emblem is an index into the list of colours.
    expect(material.getProperty('color1')).toEqual(TeamColors.LIST[team.emblem.colors[0]]);

    await press('PlayerAbilities/Buttons/InfoButton');
    await press('SlotBonusInfoWindow/Content/CloseButtonBig');
    await press('Header/SettingsButton');
    await until(() => shown('SettingsPopup'));
  });

  it('gives each level bonus its own slot, and follows the golden ball', async () => {
    await openPlayerScreen();
    const player = facade.retrieveProxy(PlayerProxy);
    player.level = 7;
    // The places are fixed by type: the zero leaves its slot without a label, and the later
    // bonuses do not move up. 0.1246 is 12.46 percent and is shown with one decimal, while whole
    // percents have none.
    player.levelBonus = [
      { type: EXPERIENCE, value: 0.07 },
      { type: DISTANCE, value: 0 },
      { type: STAMINA, value: 0.1246 },
      { type: GOAL_POINTS, value: 0.1 },
    ];
    facade.sendNotification(PlayerScreen.UPDATE_GENERAL_INFO);
    const texts = ['LevelLabel', ...[0, 1, 2, 3].map((slot) => `Bonus_${slot}/Label`)];
    expect(texts.map((path) => textAt(`LevelBonus/${path}`))).toEqual([
      'LEVEL 7 BONUSES',
      '+7%',
      undefined,
      '+12.5%',
      '+10%',
    ]);

    const plainBall = engine.assets.get(AssetsNames.COMMON_SKIN_GOAL_POINTS);
    // Loaded beforehand, because the check below compares the very same image object.
    const goldenBall = await engine.assets.fetch('textures/goldenSkins/premium_ball_default_score');
    const skin = { season: '1', version: '' };
    // Ownership is given, taken away and given again, so the icon has to change in both
    // directions.
    for (const owned of [skin, null, skin]) {
      facade.sendNotification(GoldenSkinNotificiations.BALL_UPDATED, owned);
      await playFor(50);
      expect(requireShown('Bonus_3/Icon').requireComponent(Sprite).spriteFrame).toBe(owned ? goldenBall : plainBall);
    }
  });

  it('counts a goal of the match that the player has just left', async () => {
    const { backend } = await enterQuietMatch();
    const position = backend.switches.position();
    // The goal is scored on the server's pitch, with the highest number of points that the squad
    // at this position allows.
    backend.world.pitch.shoot(position, squadOf(position).goalPoints.max);
    await playFor(100);
    await press('BackButtonContainer');
    await press('LowerUI/PlayerButton');
    expect(['Stats/Goals/Label', 'CurrentSeasonTrophy/TrophyShelf/TopLayout/StatsBack/Label'].map(textAt)).toEqual([
      '1',
      '1',
    ]);
  });

  it('hides a panel whose feature is off', async () => {
    await openPlayerScreen();
    // An empty list turns the features off. The customize button must not depend on any of them.
    facade.retrieveProxy(FeatureProxy).setFeatureData([]);
    facade.sendNotification(PlayerScreen.UPDATE);
    const panels = ['Skills', 'LevelBonus', 'Buttons/InfoButton', 'Buttons/CustomizeButton'];
    expect(panels.filter((path) => shown(`PlayerAbilities/${path}`))).toEqual(['Buttons/CustomizeButton']);
  });
});

// Four points are free at the start. The requests and the remaining balance show what was really
// spent.
it('spends no more skill points than there are, and applies them once', async () => {
  const { backend, sent } = await openPlayerScreen(({ switches }) => switches.setBalance(SKILL_POINT, 4));
  // The figures are read in this order: attack, defence, speed, points left.
  const labels = [
    'AttackGroup/SkillLabel',
    'DeffendGroup/SkillLabel',
    'SpeedGroup/SkillLabel',
    'LabelSkillPointsValue',
  ];
  const figures = () => labels.map(textAt).join(' ');

  // The first minus has nothing to take back, and the plus and minus after it cancel out. Applying
  // then changes nothing, so no request goes out and input stays allowed.
  tapAll('DeffendGroup/ButtonMinus', 'DeffendGroup/ButtonPlus', 'DeffendGroup/ButtonMinus', 'ApplyButton');
  expect([figures(), isAllowed()]).toEqual(['0 0 0 4', true]);
  // One point goes to speed, which leaves three. Of the five taps for attack the last two find
  // none.
  tapAll('SpeedGroup/ButtonPlus', ...Array(5).fill('AttackGroup/ButtonPlus'));
  expect(figures()).toBe('3 0 1 0');

  // Attack falls from 3 to 2 and one point becomes free. The second tap on apply comes before the
  // answer and must not send a second request.
  tapAll('AttackGroup/ButtonMinus', 'ApplyButton', 'ApplyButton');
  await until(isAllowed);
  // Points that have been applied cannot be taken back, so this minus has no effect and there is
  // nothing to apply.
  tapAll('AttackGroup/ButtonMinus', 'ApplyButton');
  await playFor(100);
  expect(sent('/player/applySkillPoints')).toEqual([{ attack: 2, defend: 0, speed: 1 }]);
  expect([figures(), backend.switches.balance(SKILL_POINT)]).toEqual(['2 0 1 1', 1]);
});

describe('the edit page', () => {
  // Lists the faces from left to right. The figures are sorted by position because their order
  // among the children need not match what is seen; the middle one is the face chosen.
  const facesShown = () =>
    requireShown('PlayerCarousel/Mask/Container')
      .children.toSorted((a, b) => a.x - b.x)
      .map(
        (figure) => figure.requireComponent(ArmatureDisplay, 'Player_ske').armature?.getSlot('c_face_0')?.displayIndex,
      );
  // Holds what the back button is bound to, and has to be null again once the edit page is left.
  const backBinding = () => facade.retrieveProxy(UIProxy).closeButtonNotification;

  async function openEditPage() {
    // Starts from face 0, so that the expected neighbours are known.
    const game = await openPlayerScreen(({ switches }) => Object.assign(switches.me, { viewType: 0 }));
    await press('CustomizeButton');
    const type = async (name: string) => {
      await press('NameEntry/EditBox');
      game.host.textInput.replaceAll(name);
      // The entry ends by leaving the field, as a player would before pressing another button.
      game.host.textInput.leave();
    };
    return { ...game, type };
  }

  it('slides one face at a time and wraps round', async () => {
    await openEditPage();
    // The faces run from 0 to 5 in a ring, so 5 stands to the left of 0.
    expect(facesShown()).toEqual([5, 0, 1]);
    // The second tap falls into the slide of the first and is dropped, so the middle moves from 0
    // to 5 and not to 4.
    tapAll('PlayerCarousel/ButtonLeft', 'PlayerCarousel/ButtonLeft');
    await playFor(500);
    expect(facesShown()).toEqual([4, 5, 0]);
    // These presses are awaited one after the other and both count: the middle goes from 5 over 0
    // to 1.
    await press('PlayerCarousel/ButtonRight');
    await press('PlayerCarousel/ButtonRight');
    await playFor(500);
    expect(facesShown()).toEqual([0, 1, 2]);
  });

  it('keeps the page and the face for another try after a refused name, then changes both', async () => {
    const { backend, sent, type } = await openEditPage();
    await press('PlayerCarousel/ButtonRight');
    await type('no<b>');
    await press('EditScreen/ConfirmButton');
    await until(() => shown('InvalidNameLabel'));
    expect(textAt('InvalidNameLabel')).toBe('NAME MUST ONLY CONTAIN ALPHANUMERIC CHARACTERS');
    // The name is settled first. While it is refused the new face is not sent either, so the
    // server never holds half of the edit.
    expect(sent('/player/updateViewType')).toEqual([]);

    await type('Marta');
    await press('EditScreen/ConfirmButton');
    await until(() => shown('InfoScreen'));
    // The face turned to before the refusal is still the chosen one, and it is sent along without
    // another press.
    expect(backend.switches.me).toMatchObject({ name: 'Marta', viewType: 1 });
    expect([textAt('NicknameLabel'), backBinding()]).toEqual(['Marta', null]);
  });

  // The three ways out end in different places: some go back to the profile, others may close the
  // whole screen.
  it.each([
    ['its back button', () => press('EditScreen/BackButton')],
    ['the close button', () => press('PlayerContent/CloseButton')],
    [
      'another opening of the screen',
      () =>
        facade.sendNotification(
          LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN,
          new LobbySetActiveScreenVO(OverlayScreenType.PLAYER),
        ),
    ],
  ])('forgets an unfinished edit that is left by %s', async (_way, leave) => {
    const { backend, type } = await openEditPage();
    await type('x');
    await press('PlayerCarousel/ButtonRight');
    await leave();
    expect([shown('EditScreen'), backBinding()]).toEqual([undefined, null]);

    // Where the way out closed the screen, it has to be opened again before the edit page can be
    // entered.
    if (!shown('InfoScreen')) await press('LowerUI/PlayerButton');
    await press('CustomizeButton');
    await playFor(500);
    // The field shows the name that the server holds, not the one typed before, and the carousel
    // is back at the first face.
    expect([textAt('EditBox/Text'), shown('InvalidNameLabel')]).toEqual([backend.switches.me.name, undefined]);
    expect(facesShown()).toEqual([5, 0, 1]);
  });

  it('gives a match its back button again once it is left', async () => {
    await enterMatch(await startGameBackend());
    await press('LowerUI/PlayerButton');
    await press('CustomizeButton');
    // The edit page takes the match's back button away, and closing the player screen must bring
    // it back for the press below.
    expect(shown('BackButtonContainer')).toBeUndefined();
    await press('PlayerContent/CloseButton');
    await press('BackButtonContainer');
    await until(() => shown('MatchSelection'), 1000);
  });
});
