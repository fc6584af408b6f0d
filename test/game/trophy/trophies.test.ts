/*
 * Plays the trophy shelves of the player screen against a simulated backend: new trophies are
 * presented and lit, a reward is claimed, past seasons are shelved and titles are chosen. A test
 * arranges the backend first, then enters the lobby and opens the player screen. The helpers read
 * the scene graph at the moment of the call, while backend.switches holds the server's side, so
 * what is drawn can be compared with what is owned. A claim has to wait until input is allowed
 * again.
 */
import { expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { SeasonTrophyVO } from '#game/model/season/vo/SeasonTrophyVO';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { textsIn } from '#test/game/lobby/records';
import { playFor, requestsTo, startGameBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { matchList } from '#test/support/match';
import { expectCountersSettled, mishaps } from '#test/support/minigame';
import { enterLobby, press, requireShown, shown, textAt } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const { LEAGUE, NATIONAL_CHAMPIONSHIP, CUP, WORLD_CUP } = MatchType;

const pictureOf = (node: Node) => node.requireComponent(Sprite).spriteFrame;
const shelves = () => requireShown('TrophyScrollView/Mask/Content').children;
const trophiesOn = (shelf: Node) => shelf.require('Layout').children;
/**
 * The button is found even while it is hidden, so a test can still ask it for activeInHierarchy
 * after the claim.
 */
const claimButton = () => trophiesOn(shelves()[1])[0].require('UIContent/Button');
/**
 * A lamp that is still fading in counts as unlit, because its opacity has to be exactly 255.
 */
const isLit = (trophy: Node) => trophy.require('Lamp').active && trophy.require('Lamp').opacity === 255;

async function enterWithTrophies() {
  const backend = await startGameBackend();
  // Registered before enterLobby, so that the trophies exist by the time the lobby draws its
  // badge.
  backend.switches.forNewcomer(() => backend.switches.fillTrophyShelf());
  return { ...(await enterLobby(backend)), backend };
}

async function tapClaim(): Promise<void> {
  await press('LowerUI/PlayerButton');
  // Opening the screen starts the presentation of the new trophies, and a tap on the shelf has to
  // come after it.
  await until(isAllowed);
  await playFor(1500);
  tap(claimButton());
}

it('presents each new trophy once, and then lights it on its shelf', async () => {
  const { backend, recorder } = await enterWithTrophies();
  expect(textAt('PlayerButton/Notification/Label')).toBe('2');
  await press('LowerUI/PlayerButton');
  await until(() => textAt('TrophyAppearFX/Layout/PlaceLabel') === '1st place');
  // The first trophy is being presented at this moment, so neither lamp may burn yet.
  expect(trophiesOn(shelves()[1]).map(isLit)).toEqual([false, false]);
  await until(() => textAt('TrophyAppearFX/Layout/PlaceLabel') === '7th place');
  await playFor(100);
  const plain = AssetsNames.getPlayerSeasonTrophyIcon(NATIONAL_CHAMPIONSHIP, 0);
  expect(pictureOf(requireShown('Layout/Content/Trophy'))).toBe(engine.assets.get(plain));

  await until(isAllowed);
  await playFor(1500);
  // Three lamps burn although the badge announced two trophies: lighting a shelf does not depend
  // on having just been presented.
  expect(shelves().map((shelf) => trophiesOn(shelf).map(isLit))).toEqual([
    Array(6).fill(false),
    [true, true],
    [true, false],
  ]);
  expect([shown('TrophyAppearFX'), shown('PlayerButton/Notification')]).toEqual([undefined, undefined]);
  expect(backend.switches.me.account.trophies.every(({ seen }) => seen)).toBe(true);

  await press('PlayerContent/CloseButton');
  await press('LowerUI/PlayerButton');
  // The count covers both visits to the screen, so a replay on the second visit would make it more
  // than 2.
  expect([recorder.bodiesOf('trophyAppearFxPlayAnimation').length, !!shown('PlayerAbilities')]).toEqual([2, true]);
});

it('pays the reward of a trophy once and flies it to the counters', async () => {
  const { backend } = await enterWithTrophies();
  const before = backend.switches.balance(GoodsType.GOLD);
  await tapClaim();
  await press('TrophyRewardWindow/Content/OkButton');
  tap(requireShown('OkButton'));
  // Taken after two taps on the button. A reward paid twice would double this difference, and it
  // would no longer match the amount on the label below.
  const won = backend.switches.balance(GoodsType.GOLD) - before;
  expect(won).toBeGreaterThan(0);
  expect(['PlaceLabel', 'Team/NameLabel', 'Rewards/Gold/Label'].map((path) => textAt(`Content/${path}`))).toEqual([
    '1ST PLACE',
    backend.switches.team.name,
    `+${won}`,
  ]);

  await until(() => !shown('TrophyRewardWindow'));
  await playFor(1000);
  expectCountersSettled(backend);
  // Refreshes the screen once more, since a button that was merely hidden by the claim could come
  // back here.
  facade.sendNotification(LobbySceneNotifications.PlayerScreen.UPDATE);
  expect([shown('UIContent/Button'), isAllowed()]).toEqual([undefined, true]);
});

it.each([
  ['while its window is open', true],
  ['once its window has closed', false],
])('does not offer a reward again when the season that was asked for before its claim comes %s', async (_, isOpen) => {
  const { backend } = await enterWithTrophies();
  await press('LowerUI/PlayerButton');
  await until(isAllowed);
  await playFor(1500);
  // Holds the answer back until sendSeason is called, so the test decides when the old season data
  // arrives.
  const sendSeason = backend.faults.answerLate('/season/info');
  const fetched = requestsTo(backend, '/season/info').length;
  // Not awaited here, because it cannot end before the season answer that is being held back.
  const returned = mishaps.pause();
  // The request must be out before the claim, or its answer would already know that the reward was
  // taken.
  await until(() => requestsTo(backend, '/season/info').length > fetched);
  tap(claimButton());
  await until(() => shown('TrophyRewardWindow/Content/OkButton'));
  if (isOpen) {
    sendSeason();
    await returned;
  }
  await press('TrophyRewardWindow/Content/OkButton');
  await until(() => !shown('TrophyRewardWindow'));
  // Both cases come through here. With the open window the answer has been sent above, and
  // awaiting the same promise again costs nothing.
  sendSeason();
  await returned;
  facade.sendNotification(LobbySceneNotifications.PlayerScreen.UPDATE);
  expect(claimButton().activeInHierarchy).toBe(false);
});

// Both answers carry the success code 0, so the window has to cope with the contents and cannot
// rely on an error being raised.
it.each([
  ['no list', {}],
  ['goods that have no icon', { reward: [{ type: GoodsType.GOALS, value: 1 }] }],
])('closes the window after an answer with %s', async (_case, data) => {
  const { backend } = await enterWithTrophies();
  backend.faults.answerRaw('/season/claimReward', JSON.stringify({ service: { code: 0 }, data }));
  await tapClaim();
  await press('TrophyRewardWindow/Content/OkButton');
  expect(shown('Rewards/Gold')).toBeUndefined();
  await until(() => !shown('TrophyRewardWindow') && isAllowed());
});

it('shelves past seasons from the latest on, by their league trophies', async () => {
  await enterWithTrophies();
  const trophies = facade.retrieveProxy(TrophyProxy);
  // A real trophy serves as the pattern, so the fields that a case does not name keep plausible
  // values.
  const [sample] = trophies.getSeasonData(1);
  const won = (season: number, type: MatchType, more?: Partial<SeasonTrophyVO>) => ({
    ...sample,
    season,
    type,
    ...more,
  });
  // The current season is 3, so season 9 gets no shelf, and season 3 gets one without any trophy,
  // headed by a dash.
  trophies.setTrophies([
    won(1, CUP, { place: 2 }),
    won(2, LEAGUE, { place: 1, availableMatches: [CUP, LEAGUE] }),
    won(2, WORLD_CUP, { place: 3, teamId: 'former' }),
    won(9, LEAGUE),
  ]);
  facade.sendNotification(LobbySceneNotifications.PlayerScreen.UPDATE);
  await press('LowerUI/PlayerButton');
  await press('TabHistory');
  await playFor(100);

  const [, second, first] = shelves();
  const heads = shelves().map((shelf) =>
    ['SeasonLabel', 'StatsBack/Label']
      .map((path) => shelf.requireComponent(Label, `TopLayout/${path}`).string)
      .join(' '),
  );
  expect(heads).toEqual(['SEASON 3 -', 'SEASON 2 31', 'SEASON 1 12']);
  // Two trophies were set for season 2, yet three stand here: CUP comes from availableMatches and
  // ends in 0 for want of a place. The other endings, 3 and 1, are the places of WORLD_CUP and
  // LEAGUE.
  expect(trophiesOn(second).map((trophy) => pictureOf(trophy.require('AnimationContent/Cup')))).toEqual(
    ['7_3', '1_1', '3_0'].map((name) => engine.assets.get(`textures/playerTrophy/Trophy_${name}`)),
  );
  // The avatar marks the trophy that was won with another team, here the one with teamId 'former'.
  expect(trophiesOn(second).map((trophy) => trophy.require('UIContent/Details/TeamAvatar').active)).toEqual([
    true,
    false,
    false,
  ]);
  // Season 1 has a cup but no league trophy, so there is nothing to take a league icon from.
  expect([trophiesOn(first).length, pictureOf(first.require('TopLayout/League/LeagueIcon'))]).toEqual([1, undefined]);
});

it('names the trophies by their short titles, and shows a competition without a title as a plain match', async () => {
  const backend = await startGameBackend();
  backend.switches.dropTitle(FeatureType.EUROPEAN_LEAGUE);
  await enterLobby(backend);
  expect(textsIn(matchList().cards.matches[0].viewData)).toContain('MATCH');
  expect(textsIn(matchList().cards.matches[1].viewData)).toContain('NATIONAL CHAMPIONSHIP');
  // The pattern accepts a line break between the words as well as a space.
  expect(textAt('Content/League/Label')).toMatch(/EUROPEAN\sLEAGUE/);
  await press('LowerUI/PlayerButton');
  await playFor(100);
  expect(textsIn(requireShown('CurrentSeasonTrophy'))).toContain('NATIONAL CHAMP.');
});
