/*
 * Feeds made-up rewards to the two reward pages of the lobby and reads back titles, rows, marks
 * and goal lists, with no match played and no claim sent. openPage enters the lobby once and
 * returns show, which sends the reward first and then switches to the page. Each test calls show
 * several times over the same page, and shownOf or textAt turns what is visible into short strings
 * to compare.
 */
import { expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { GoalInfoVO } from '#game/model/game/vo/GoalInfoVO';
import type { LobbyMatchRewardVO } from '#game/model/matchReward/vo/LobbyMatchRewardVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { playFor, startGameBackend } from '#test/support/backend';
import { centerOf, tap } from '#test/support/engine';
import { enterLobby, press, requireShown, shown, textAt } from '#test/support/road';

const { WIN, DRAW, LOSS } = ContestResultType;
const { GOLD, EXPERIENCE } = GoodsType;
const { REWARDS, QUICK_MATCH_REWARDS } = MatchScreenType;
const { MatchScreen } = LobbySceneNotifications;

/**
 * Minutes count up from 12, so goals(2, true) gives Mila goals in minutes 12 and 13. The lines of
 * the list can thus be told apart by name and minute.
 */
const goals = (count: number, isMyTeam: boolean): GoalInfoVO[] =>
  Array.from({ length: count }, (_, index) => ({
    distance: 35,
    minute: 12 + index,
    isMyTeam,
    mainPlayer: { name: isMyTeam ? 'Mila' : 'Kai', avatar: new AvatarVO(null, 1) },
  }));

const score = (mine: number, theirs: number) => ({ myGoals: goals(mine, true), opponentGoals: goals(theirs, false) });

/**
 * Keeps the order in which the paths are passed, so an expected string must name its nodes in that
 * order. Nothing shown gives an empty string.
 */
const shownOf = (...paths: string[]) => paths.filter(shown).join(' ');

/** One lobby serves all cases of a test, so that what an earlier reward leaves behind shows too. */
async function openPage(page: MatchScreenType) {
  const { recorder } = await enterLobby(await startGameBackend());
  const contests = facade.retrieveProxy(ContestProxy);
  const plain = { match: contests.createContestView(contests.contests[0]), isMyTeamLeft: true, ...score(0, 0) };
  // Every reward starts from a goalless match with three empty lists, and a case names only what
  // differs. The reward must be set before the page is made active, which then has its data to
  // show.
  const show = (reward: Partial<LobbyMatchRewardVO>) => {
    facade.sendNotification(MatchScreen.SET_REWARD, {
      ...plain,
      matchReward: [],
      goalReward: [],
      assistReward: [],
      ...reward,
    });
    facade.sendNotification(MatchScreen.SET_ACTIVE_SCREEN, page);
  };
  return { show, recorder };
}

it("heads a match's rewards by its result, or else by its goals, and hides the rows that hold nothing", async () => {
  const { show } = await openPage(REWARDS);
  const some = [{ type: GOLD, value: 50 }];
  // Without a result the goals decide: 3 to 1 is a win and 2 to 2 a draw. A given result goes
  // before them, so the same 3 to 1 is headed as a loss or a draw in the last two cases.
  const cases: [Partial<LobbyMatchRewardVO>, string][] = [
    [{ ...score(3, 1), matchReward: some, assistReward: some }, 'WinTitle MatchReward AssistBonus'],
    [{ ...score(2, 2), matchReward: [...some, { type: EXPERIENCE, value: 0 }] }, 'DrawTitle'],
    [{ ...score(3, 1), result: LOSS, goalReward: some }, 'LoseTitle GoalBonus'],
    [{ ...score(3, 1), result: DRAW }, 'DrawTitle'],
  ];
  for (const [reward, expected] of cases) {
    show(reward);
    expect(shownOf('WinTitle', 'DrawTitle', 'LoseTitle', 'MatchReward', 'GoalBonus', 'AssistBonus')).toBe(expected);
  }
});

it('lists the goals team by team on a page that takes no collect tap', async () => {
  const { show, recorder } = await openPage(REWARDS);
  const lines = () =>
    requireShown('StatsPage/ScrollView/Mask/Content').children.map(
      (line) => line.requireComponent(Label, 'Label').string,
    );
  show(score(2, 1));
  await playFor(1000);
  // The point is measured before the page turns, while the button is still shown. The tap lands
  // 250 to its right, where the statistics page must keep it from counting as a collect.
  const collectButton = centerOf(requireShown('CollectButton'));
  await press('StatsButton');
  tap({ x: collectButton.x + 250, y: collectButton.y });
  expect(lines()).toEqual(['YOUR TEAM', "Mila | 35m, 12'", "Mila | 35m, 13'", 'OPPONENT', "Kai | 35m, 12'"]);
  expect(recorder.names).not.toContain(MatchScreen.REWARD_COLLECT_CLICKED);

  show(score(0, 1));
  await press('StatsButton');
  // A team without goals gets no heading, and the label for an empty list stays hidden as long as
  // either team has scored.
  expect([...lines(), textAt('NoGoals/Label')]).toEqual(['OPPONENT', "Kai | 35m, 12'", undefined]);
  show(score(0, 0));
  await press('StatsButton');
  expect([...lines(), textAt('NoGoals/Label')]).toEqual(['NO GOALS']);
  await press('StatsPage/BackButton');
  await press('CollectButton');
  // The same recorder does catch a real collect tap, which gives the earlier check for its absence
  // its worth.
  expect(recorder.names).toContain(MatchScreen.REWARD_COLLECT_CLICKED);
});

it("words a quick match's result with its factor and the player's place", async () => {
  const { show } = await openPage(QUICK_MATCH_REWARDS);
  const paid = { myPlace: 3, matchReward: [{ type: GOLD, value: 5 }] };
  // The percentage is the multiplier's distance from 1: 1.5 reads +50%, 0.8 reads -20%, and 1 or
  // none adds nothing. Without a place the label shows a dash. In the last case the goals alone
  // word the win, no team gets a mark, and 0 gold leaves nothing to claim, so the button says
  // CLOSE.
  const cases: [Partial<LobbyMatchRewardVO>, string, string][] = [
    [{ result: WIN, multiplier: 1.5, ...paid }, 'YOU WON +50%|YOUR PLACE: 3|CLAIM', 'TeamL/WinnerMark PersonalReward'],
    [{ result: LOSS, multiplier: 0.8 }, 'YOU LOST -20%|YOUR PLACE: -|CLOSE', 'TeamR/WinnerMark NotQualifiedLabel'],
    [{ result: DRAW, multiplier: 1, ...paid }, 'DRAW|YOUR PLACE: 3|CLAIM', 'PersonalReward'],
    [{ ...score(2, 1), myPlace: 1, matchReward: [{ type: GOLD, value: 0 }] }, 'YOU WON|YOUR PLACE: 1|CLOSE', ''],
  ];
  for (const [reward, texts, marks] of cases) {
    show(reward);
    expect(['Result/TitleLabel', 'Card/PlaceLabel', 'CollectButton/Label'].map(textAt).join('|')).toBe(texts);
    expect(shownOf('TeamL/WinnerMark', 'TeamR/WinnerMark', 'PersonalReward', 'NotQualifiedLabel')).toBe(marks);
  }
});
