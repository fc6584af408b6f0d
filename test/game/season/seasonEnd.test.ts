import { describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { playFor, requestsTo, startQuietBackend, until } from '#test/support/backend';
import { canvas, sleep, tap } from '#test/support/engine';
import { enterQuietMatch } from '#test/support/match';
import { expectCountersSettled, isRunning, mishaps } from '#test/support/minigame';
import {
  enterQuietLobby,
  isInLobby,
  launchOnline,
  press,
  requireShown,
  shown,
  signUp,
  textAt,
} from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { playTurn } from '#test/support/turn';

const NEWS = '/news/getAllMessages';

const isOpen = () => facade.hasMediator(MediatorNames.SEASON_ENDED_WINDOW);
const windowNode = () => requireShown('LeagueCaption').parent ?? canvas();
const title = () => windowNode().requireComponent(Label, 'TitleLabel').string;

async function confirm(): Promise<void> {
  await playFor(100);
  tap(windowNode().require('OkButton'));
  await until(() => !isOpen());
}

describe('the end of a season', () => {
  it('welcomes the player to each new season, with the trophies that the old one brought', async () => {
    const { switches } = await enterQuietLobby();
    switches.finishCup(MatchType.WORLD_CUP, ContestResultType.WIN);
    for (const season of [2, 3]) {
      switches.endSeason();
      await until(isOpen);
      expect(title()).toBe(`WELCOME TO SEASON ${season}`);
      expect(windowNode().requireComponent(Label, 'LeagueLabel').string).toMatch(/^(LEAGUE \d+|KICKVALE LEAGUE)$/);
      await confirm();
    }
    expect(facade.retrieveProxy(TrophyProxy).getTrophy(1, MatchType.WORLD_CUP)).toMatchObject({
      place: 1,
      isNew: true,
    });
    expect(isAllowed()).toBe(true);
  });

  it('is told to a returning player before his daily bonus begins', async () => {
    const { switches } = await enterQuietLobby();
    const bonus = ScenarioNames.DAILY_BONUS_MINIGAME_SCENARIO;
    facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.LAST_SEASON, 7);
    switches.dailyBonusDue();
    await mishaps.reload();
    await until(isOpen);
    await playFor(3000);
    expect(isRunning(bonus)).toBe(false);
    await confirm();
    await until(() => isRunning(bonus));
  });

  it('takes the frame of the golden pass off the player', async () => {
    const { switches } = await enterQuietLobby();
    const isFramed = () => !!shown('PlayerButton/Icon/Premium');
    switches.buyPass();
    await mishaps.pause();
    expect(isFramed()).toBe(true);
    switches.endSeason();
    await until(isOpen);
    expect(isFramed()).toBe(false);
  });

  it('takes the extra shield slot, and the shield in it', async () => {
    const { backend } = await enterQuietLobby(({ switches, world }) => {
      switches.me.account.pass.extraShields = 1;
      switches.setBalance(GoodsType.SHIELD, 4);
      world.state.season.end = world.now + 60_000;
    });
    expectCountersSettled(backend);
    await until(isOpen, 120_000);
    expect(backend.switches.balance(GoodsType.SHIELD)).toBe(3);
    expectCountersSettled(backend);
  });

  it('is told after a stay in the background, during which no socket heard of it', async () => {
    const { backend, switches } = await enterQuietLobby();
    backend.sockets.dropAll();
    switches.endSeason();
    await mishaps.pause();
    await until(isOpen, 5000);
    expect([title(), requestsTo(backend, '/goldenBoot/get').length]).toEqual(['WELCOME TO SEASON 2', 2]);
  });

  it('is told when the connection is back, if that was down for a moment', async () => {
    const { backend } = await enterQuietLobby();
    backend.sockets.dropAll();
    backend.switches.endSeason();
    await until(isOpen);
    expect(title()).toBe('WELCOME TO SEASON 2');
  });

  it('puts a won cup on the shelf, whose reward is paid once', async () => {
    const { backend } = await enterQuietLobby();
    const { switches } = backend;
    switches.finishCup(MatchType.WORLD_CUP, ContestResultType.WIN);
    switches.endSeason();
    await until(isOpen);
    await confirm();
    await press('LowerUI/PlayerButton');
    await until(() => shown('TrophyAppearFX'));
    await until(isAllowed);
    await playFor(1500);

    const gold = switches.balance(GoodsType.GOLD);
    backend.faults.loseAnswer('/season/claimReward');
    await press('UIContent/Button');
    await press('TrophyRewardWindow/Content/OkButton');
    expect(switches.balance(GoodsType.GOLD)).toBe(gold + Number(textAt('Content/Rewards/Gold/Label')));
    await until(() => !shown('TrophyRewardWindow'));
    await playFor(1000);
    expectCountersSettled(backend);
  });

  it('in the middle of a match lets the player collect its reward and play on', async () => {
    const { backend } = await enterQuietMatch();
    await playTurn(backend, 'LLC');
    backend.switches.endSeason();
    let welcomes = 0;
    for (let second = 0; second < 30; second++) {
      await playFor(1000);
      if (isOpen()) {
        welcomes++;
        await confirm();
      } else if (shown('CollectButton')) tap(requireShown('CollectButton'));
    }
    expect([welcomes, isAllowed(), !!shown('MatchSelection'), !!shown('MessagePopup')]).toEqual([1, true, true, false]);
    expect(requestsTo(backend, '/contests/claim')).toHaveLength(1);
  });

  it('is greeted after a reload that came while the welcome was held back', async () => {
    const { switches } = await enterQuietLobby();
    facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.LAST_SEASON, 1);
    const rewardPage = new BlockInputsVO(ScenarioNames.MATCH_REWARD_SCENARIO, false, ['collect']);
    facade.sendNotification(UINotifications.ADD_BLOCK_INPUTS_REQUEST, rewardPage);
    switches.endSeason();
    await playFor(3000);
    expect(isOpen()).toBe(false);
    facade.sendNotification(ApplicationNotifications.RELOAD_APPLICATION);
    await until(isOpen);
  });

  it('is greeted in the lobby when it comes while that loads', async () => {
    const backend = await startQuietBackend();
    const sendNews = backend.faults.answerLate(NEWS);
    await launchOnline(backend);
    await signUp();
    await until(() => requestsTo(backend, NEWS).length > 0);
    backend.switches.endSeason();
    await until(() => facade.retrieveProxy(SeasonProxy).seasonNumber === 2);
    await playFor(1000);
    expect(isOpen()).toBe(false);
    sendNews();
    await until(isInLobby);
    await until(isOpen);
  });

  it('that was missed is greeted in the lobby, without a league line for a player who has none', async () => {
    await enterQuietLobby();
    facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.LAST_SEASON, 7);
    facade.retrieveProxy(SeasonProxy).currentLeague = undefined;
    facade.sendNotification(LobbySceneNotifications.OPEN_MATCH_SCREEN);
    await until(isOpen);
    expect(shown('LeagueCaption')).toBeUndefined();
    await press('OkButton');
    facade.sendNotification(LobbySceneNotifications.OPEN_MATCH_SCREEN);
    await playFor(1000);
    expect(isOpen()).toBe(false);
  });
});

it('counts the season down at each whole minute, and stops at its end', async () => {
  const { recorder } = await enterQuietLobby();
  const season = facade.retrieveProxy(SeasonProxy);
  const toWholeMinute = 60_000 - (engine.clock.date() % 60_000);
  season.setSeasonInfo({ seasonNumber: 1, startTime: 0, seasonDuration: 0, timeLeft: toWholeMinute + 90_000 });
  for (let minute = 0; minute < 5; minute++) sleep(60_000);
  expect(recorder.bodiesOf(SeasonNotifications.TIMER_UPDATED)).toEqual([90_000, 30_000, 0]);
});
