/*
 * Plays a quick match against the simulated backend, from its announcement through the live
 * ranking to the reward. The tests change the server's world directly, by switches, shots or
 * dropped sockets, and then wait until the screen or the models have followed. openRanking is the
 * shared way to a running match with its ranking window open; the helpers then read that window
 * line by line. Several tests break something on purpose, such as an account, the connection or
 * the reward factors.
 */
import { describe, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { MediatorNames } from '#game/constants/MediatorNames';
import { QuickMatchRankingWindowNotifications } from '#game/constants/quickMatch/QuickMatchRankingWindowNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { ContestParticipantVO } from '#game/model/contest/vo/ContestParticipantVO';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { I18n } from '#game/utils/I18n';
import { UpperUIMediator } from '#game/view/mediators/matchUI/UpperUIMediator';
import type { Backend } from '#server/Backend';
import { participantIds } from '#server/world/matches';
import { squadOf } from '#server/world/play/Pitch';
import { playFor, until } from '#test/support/backend';
import { canvas, sleep, tap } from '#test/support/engine';
import { enterQuietLobby, press, requireShown, shown, textAt, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

/**
 * Read again at each call, because the ranking is redrawn while the match runs. The window has to
 * be open.
 */
const lines = () => requireShown('QuickMatchWindow/Content/ScrollView/Mask/Content').children;
/**
 * One text per participant, from the top of the list down, so index 0 is the leader.
 */
const column = (path: string) => lines().map((line) => textIn(line, path));
const isOpen = () => facade.hasMediator(MediatorNames.QUICK_MATCH_RANKING_WINDOW);

async function openRanking(): Promise<Backend> {
  const { backend } = await enterQuietLobby();
  backend.switches.announceQuickMatch();
  await until(() => shown('QuickMatchMini'));
  // The match is announced ahead of its start; this passes the notice period so that it can be
  // entered.
  sleep(backend.world.timing.quickMatchNotice);
  await press('QuickMatch/Button');
  await press('QuickMatchInfoWindow/Content/CloseBigButton');
  await playFor(3000);
  // If the button cannot be found, the tap lands on the canvas and the wait below fails, as no
  // ranking opens.
  tap(facade.retrieveMediator(UpperUIMediator)?.viewLogic.quickMatchButton.viewData ?? canvas());
  // An open window alone is not enough: taps are taken only once input is no longer blocked.
  await until(() => isOpen() && isAllowed());
  return backend;
}

describe('a quick match', () => {
  it('shows no broken name for a participant whose account is gone', async () => {
    const { backend } = await enterQuietLobby();
    backend.switches.announceQuickMatch({ atOnce: true });
    const [{ L, R }] = backend.world.quickMatches.current()?.segments ?? [];
    // One participant in each squad gets an id without an account. This must happen before the
    // match is entered, so that the client meets the unknown id on loading.
    for (const squad of [L, R]) squad.participants[0].userId = 'deleted';
    await press('QuickMatch/Button');
    await until(() => shown('Field/PlayersContainer/GamePlayerAvatar'));
    const names = requireShown('Field/PlayersContainer').getComponentsInChildren(Label);
    expect(names.map(({ string }) => string)).not.toContain('undefined');
  });

  it('knows the face of a player who enters late', async () => {
    const { switches, world } = (await enterQuietLobby()).backend;
    switches.announceQuickMatch();
    await until(() => shown('QuickMatchMini'));
    const match = world.quickMatches.current();
    // Picks a team mate who is not yet in the match, since only such a player can arrive as a
    // newcomer.
    const late = switches.teams.mates().find(({ id }) => match && !participantIds(match).includes(id));
    if (!match || !late) throw new Error('Nobody is left to enter');
    world.quickMatches.enter(match, late);
    const teams = Object.values(match.teamIds);
    // Searches both teams, as the newcomer may have been put into either. Teams or players not
    // known yet contribute nothing, so the result stays undefined until he arrives.
    const find = () => teams.flatMap((id) => facade.retrieveProxy(TeamProxy).getTeam(id)?.getPlayer(late.id) ?? [])[0];
    await until(find);
    expect(find().avatar?.skinId).toBe(late.avatarId);
  });

  it('goes from its announcement, through a ranking that follows every goal, to its reward', async () => {
    const backend = await openRanking();
    const { switches, world } = backend;
    expect([textAt('Scoreboard/ScoreLabel'), !!shown('MatchState/Draw')]).toEqual(['0:0', true]);
    // Kept to show later that the clock has moved on.
    const timeLeft = textAt('Scoreboard/Timer/TimerValue');

    const { current, max } = squadOf(switches.position()).goalPoints;
    // Shoots exactly the points still lacking for a goal, so one shot turns 0:0 into 1:0.
    world.pitch.shoot(switches.position(), max - current);
    await playFor(2000);
    expect([textAt('Scoreboard/ScoreLabel'), !!shown('MatchState/Winning')]).toEqual(['1:0', true]);
    expect(textAt('Scoreboard/Timer/TimerValue')).not.toBe(timeLeft);
    expect(column('Player/Layout/Label')[0]).toBe(switches.me.name);
    // The player leads with position 1; the next line has not qualified and shows a dash in place
    // of a number.
    expect(column('Position/Label').slice(0, 2)).toEqual(['1', '-']);
    // Read now, because the other tab replaces these lines. The balance must later grow by exactly
    // this amount.
    const promised = Number(textIn(lines()[0], 'Player/RewardsContainer/GoldenBoots/Label'));

    await press('Content/EnemyTeamTab');
    expect(column('Player/Layout/Label')).not.toContain(switches.me.name);
    await press('Content/CloseBigButton');
    await until(() => !isOpen());

    // Taken before the match ends, so that the reward is the only difference.
    const boots = switches.balance(GoodsType.GOLDEN_BOOT);
    switches.finishMatch();
    await press('QuickMatchRewardScreen/RewardPage/Card/Buttons/CollectButton');
    await until(() => shown('MatchSelection'));
    expect(switches.balance(GoodsType.GOLDEN_BOOT)).toBe(boots + promised);
  });

  it('is listed though it was announced while the socket was down', async () => {
    const { sockets, switches } = (await enterQuietLobby()).backend;
    // The announcement is made while no socket is connected, so the client has to learn of the
    // match after reconnecting, within ten seconds.
    sockets.dropAll();
    switches.announceQuickMatch();
    await until(() => shown('QuickMatchMini'), 10_000);
  });

  it('counts a goal that fell while the socket was down', async () => {
    const { sockets, switches } = await openRanking();
    sockets.dropAll();
    // No goal message can reach the client at this moment; the score must catch up once the
    // connection is back.
    switches.scoreGoal('own');
    await until(() => textAt('Scoreboard/ScoreLabel') === '1:0', 10_000);
  });

  it('ranks equal totals alike, and copes with a stranger and a missing factor', async () => {
    await openRanking();
    const contests = facade.retrieveProxy(ContestProxy);
    // Works on the model's own list, so the stranger pushed below becomes part of the contest. A
    // copy would leave the ranking unchanged.
    const participants =
      contests.getCurrentContestSegment()?.getParticipants(!!contests.getCurrentContest()?.isMyTeamLeft) ?? [];
    participants.push(new ContestParticipantVO('stranger'));
    // Points are dealt from the end of the list, so the stranger, pushed last, gets 20 and the
    // next ones 12, 12, 11 and 10; the rest get 0.
    for (const [index, each] of participants.toReversed().entries())
      each.totalPoints = [20, 12, 12, 11, 10][index] ?? 0;
    const quickMatches = facade.retrieveProxy(QuickMatchProxy);
    quickMatches.goalsQualificationBorder = 11;
    // No factors at all: the leader's line must still show its golden boots.
    quickMatches.setRewardMultipliers([]);
    facade.sendNotification(QuickMatchRankingWindowNotifications.UPDATE);

    // Equal totals share position 2, and the next total takes 3 rather than 4. With the border at
    // 11, a total of 11 still qualifies and 10 does not.
    expect(column('Position/Label').slice(0, 5)).toEqual(['1', '2', '2', '3', '-']);
    expect(column('Player/Layout/Label')[0]).toBe(I18n.get('game.playerPlaceholderName'));
    expect(lines()[0].require('Player/RewardsContainer/GoldenBoots').activeInHierarchy).toBe(true);
    expect(lines()[4].require('Player/NotQualifiedLabel').active).toBe(true);
  });

  it('leads to its reward also when it ends under the open ranking', async () => {
    const { switches } = await openRanking();
    switches.finishMatch();
    await playFor(10_000);
    // The window may or may not have closed by itself when the match ended; either way the reward
    // must follow.
    if (isOpen()) await press('Content/CloseBigButton');
    await until(() => !isOpen());
    await press('CollectButton');
    await until(() => shown('MatchSelection') && isAllowed());
  });
});
