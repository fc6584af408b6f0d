/*
 * Plays the game server through wire requests and checks its answers, its socket events and the
 * state in backend.world against each other. The usual path is to join a match, play a turn whose
 * action opens a minigame, and answer that minigame with a second request; the reward tests go on
 * to finish the match and claim. Forced hands and outcomes are queued on switches before the
 * request that uses them up, and tests that depend on time advance the backend. The open minigame
 * is held on the player's account, so the order of requests matters throughout.
 */
import { describe, expect, test, vi } from 'vitest';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { ContestJson, ContestRewardJson, EnterSegmentJson } from '#game/model/network/wire/contest';
import type { GoJson } from '#game/model/network/wire/game';
import type { GoodsJson, ScoreJson } from '#game/model/network/wire/goods';
import type { DuelJson, GateShotJson, PassJson } from '#game/model/network/wire/minigame';
import type { NewsMessageJson } from '#game/model/network/wire/news';
import type { PlayerJson } from '#game/model/network/wire/player';
import type { GoalStrikeJson, ServerEvents } from '#game/model/network/wire/socket';
import type { BackendOptions } from '#server/Backend';
import { PASS_TARGETS, ZONES } from '#server/world/play/tables';
import { boots, energy, experience, goalPoints, gold, levelStart, metres, sumOf, valueIn } from '#server/world/rules';
import { WireClient } from '#test/support/WireClient';
import { balance, expectRefusal, leagueRoom, MINUTE, personOf, quietLobby, SECOND } from './support';

const { EXPERIENCE, GOLD, STAMINA, SHIELD, DISTANCE, GOAL_POINTS, SKILL_POINT } = GoodsType;

/**
 * Joins segment 0 of the first league match and adds to the lobby what a turn needs. The opponent
 * comes from the join answer, so a test can compare it with the one a minigame names later.
 */
async function inMatch(options?: BackendOptions) {
  const lobby = await quietLobby(options);
  const { client, switches, room } = lobby;
  const place = { matchId: room.matches[0].matchId, segmentId: 0 };
  const { opponent } = await client.data<EnterSegmentJson>('/contests/joinSegment', place);
  // Without a hand the symbols are left to chance. The body is spread last, so a test can override
  // the stake, the players nearby and even the match or segment.
  const go = (hand?: string, body: object = {}) => {
    if (hand) switches.nextTurns(hand);
    return client.data<GoJson>('/go', { ...place, multiplier: 1, playersNearby: null, ...body });
  };
  return { ...lobby, place, opponent, go };
}

/**
 * Takes the first target of the set that belongs to this number of team-mates. The whole set goes
 * along as activeTargets, because the server refuses a list other than the one it offered.
 */
const pick = (client: WireClient, mates = 5) =>
  client.data<PassJson>('/passMinigame', { targetId: PASS_TARGETS[mates][0], activeTargets: PASS_TARGETS[mates] });

describe('a turn', () => {
  test('pays by the formulas of the bonus window: level, live match and stake, and distance without the stake', async () => {
    const { backend, switches, go } = await inMatch();
    // At level 10 and before the match is live, the level alone adds its 5 % to the 10 m, which
    // gives 10.5.
    switches.setBalance(EXPERIENCE, levelStart(10));
    expect((await go('LLC')).rewards).toEqual([metres(10.5), experience(6)]);
    backend.advance(20 * SECOND);
    // At stake 5: 10 m + (5 + 10 + 6) %, and 5 × (5 XP + (10 + 10 + 15) %).
    expect(await go('LLC', { multiplier: 5 })).toMatchObject({ rewards: [metres(12.1), experience(34)], stamina: 44 });
    // Without the level bonus the live match still adds 10 %: 10 m become 11. The stake is back at
    // 1, so its share is gone as well. The 44 energy above is 50 less 1 for the first turn and 5
    // for the second.
    switches.disableFeature(FeatureType.LEVEL_BONUS_UI);
    expect((await go('LLC')).rewards).toEqual([metres(11), experience(6)]);
  });

  test('two hundred turns as chance deals them: the answers and events add up to what the server holds', async () => {
    const { client, switches, game, place, go } = await inMatch();
    // Each turn costs one energy, so 500 outlasts the 200 turns whatever else is won.
    switches.setBalance(STAMINA, 500);
    // A ledger of everything the player should hold. It opens with the balances from before the
    // first turn, so that its sums can be compared directly with the final score.
    const won: GoodsJson[] = [energy(500), gold(100)];
    const note = (goods: GoodsJson[] = [], levelUp?: GoJson['levelUp']) =>
      won.push(...goods, ...(levelUp?.rewards ?? []));
    const actions = new Set<SlotActionType | undefined>();
    let distance = 0;

    for (let turn = 0; turn < 200; turn++) {
      const { symbols, rewards = [], levelUp, action } = await go();
      // The price of the turn is booked as a negative gain, which keeps the energy sum comparable
      // too.
      note([...rewards, energy(-1)], levelUp);
      actions.add(action?.type);
      expect(valueIn(rewards, DISTANCE) > 0, symbols).toBe(symbols.includes('L'));
      expect(valueIn(rewards, GOAL_POINTS)).toBe(0);
      // The zone is looked up with the distance from before this turn, since the events that move
      // it are read further down. The first zone whose upper end is not below the distance wins,
      // so a distance exactly on a border counts for the earlier zone.
      const zone = ZONES.find(({ range }) => distance <= range[1]);
      // Action type 0 is falsy and skips this check: such a turn opens no minigame.
      if (action?.type) expect(zone?.availableMinigames).toContain(symbols[0]);

      // Plays a pass to its end: each answer says how many options the next stage has, and a
      // missing or zero count stops the loop.
      for (let mates = action?.passInfo?.nextStageOptions; mates; ) {
        const pass = await pick(client, mates);
        note(pass.options[pass.targetId]?.reward, pass.levelUpInfo);
        mates = pass.nextStageOptions;
      }
      if (action?.duelInfo) {
        // The remainder runs through 0, 1 and 2, so all three choices get played over the run.
        const duel = await client.data<DuelJson>('/duelMinigame', { targetType: turn % 3 });
        note(duel.reward, duel.levelUpInfo);
      }
      if (action?.presents) await client.data('/news/sendPresent', { optionId: turn % 3 });
      // Asks the server's account and not the turn's answer, because a pass or a duel may have
      // opened a gate shot of its own. That is also why this step comes after the other minigames.
      if (switches.me.account.action) {
        const shot = await client.data<GateShotJson>('/gateShot', { targetId: 1 });
        // Target 1 is saved exactly when a shield of the opponent covers it.
        expect(shot.opponentShields.includes(1)).toBe(!shot.success);
        note(shot.reward, shot.levelUpInfo);
      }

      await game.settle();
      // Emptying the list here leaves just the new events for the next turn; reading old ones
      // again would count their metres twice.
      for (const { event, payload } of game.events.splice(0)) {
        const move = payload as GoalStrikeJson & ServerEvents['contestSegmentUpdate'];
        // Other players' moves arrive on the same socket and must not enter this player's
        // distance. The optional access also skips events without a payload.
        if (move?.playerId !== client.userId) continue;
        // An update carries an increment, which is capped at 100: from 95, an increment of 12 ends
        // at 100 and not 107.
        if (event === 'contestSegmentUpdate') distance = Math.min(100, distance + move.increment);
        // A strike reports the resulting distance itself, so it replaces the running value.
        if (event === 'contestGoalStrike') distance = move.playerDistance;
      }
    }

    const score = await client.data<ScoreJson>('/score');
    // Distance and goal points are left out here, because they are compared with the player's
    // entry in the match below.
    for (const type of [EXPERIENCE, GOLD, STAMINA, SHIELD, SKILL_POINT])
      expect(valueIn(score, type)).toBe(valueIn(won, type));
    expect(valueIn(score, SHIELD)).toBeLessThanOrEqual(3);
    const { segments = [], isMyTeamLeft } = await client.data<ContestJson>('/contests/info', place);
    const mine = segments[0][isMyTeamLeft ? 'participantsL' : 'participantsR']?.find(
      ({ userId }) => userId === client.userId,
    );
    // The server's own record must agree with two independent tallies: goal points from the
    // answers, distance from the events.
    expect(mine).toMatchObject({ totalPoints: valueIn(won, GOAL_POINTS), multiplierScore: [{ score: distance }] });
    // Guards the run itself: if one of these action types had not turned up, its branch above
    // would have passed without being tested.
    expect(actions).toEqual(new Set([0, 2, 3, 7, 8]));
  });

  test('is refused without a trace for a wrong match, segment or stake', async () => {
    const { backend, client, switches, place } = await inMatch();
    // Starts from a valid turn and replaces one part of it, so a refusal can be put down to that
    // part.
    const refused = (body: object, code?: number) =>
      expectRefusal(backend, client, '/go', { ...place, multiplier: 1, ...body }, code);
    const stranger = await leagueRoom(await WireClient.guest(backend, 'stranger', { region: 'Japan' }));
    // The match exists but belongs to another player's room, which gives a different code from a
    // wrong segment.
    await refused({ matchId: stranger.matches[1].matchId }, -13);
    await refused({ matchId: stranger.quickMatch.currentMatch?.matchId }, -13);
    for (const segmentId of [-1, 1, 2]) await refused({ segmentId }, -15);
    for (const multiplier of [0, -1, 4, 3]) await refused({ multiplier });
    // Leaves 1 of the 50 energy, so a stake of 2 fails for want of energy and not because of its
    // value.
    backend.world.wallets.pay(personOf(backend, client), energy(49));
    await refused({ multiplier: 2 });
    backend.world.accounts.delete(switches.me);
    switches.closeSegment();
    // The same body was valid while segment 0 was open. Once it is closed, both playing and
    // joining are refused.
    await refused({}, -15);
    await expectRefusal(backend, client, '/contests/joinSegment', place, -15);
  });

  test('in a penalty segment deals neither distance nor any minigame but the gate shot', async () => {
    const { switches, go } = await inMatch();
    // Moves the match on to segment 2, which the turns below must name; the default segment 0
    // would not fit. Thirty turns stay within the starting 50 energy.
    switches.goToPenalties();
    const types = new Set<SlotActionType | undefined>();
    for (let turn = 0; turn < 30; turn++) {
      const { symbols, action } = await go(undefined, { segmentId: 2 });
      expect(symbols).not.toContain('L');
      types.add(action?.type);
    }
    expect(types).toEqual(new Set([SlotActionType.NONE, SlotActionType.GATE_SHOT_MINIGAME]));
  });
});

describe('a minigame', () => {
  // Each row holds the hand that opens the minigame, the path that answers it, a valid body and
  // the bodies to be refused. The last pass body names a target that was offered but a shortened
  // list of targets, so the list must match as well.
  const GAMES: [hand: string, path: string, right: object, wrong: object[]][] = [
    ['GGG', '/gateShot', { targetId: 2 }, [{ targetId: 3 }]],
    ['VVV', '/duelMinigame', { targetType: 1 }, [{ targetType: 3 }]],
    ['PPP', '/news/sendPresent', { optionId: 2 }, [{ optionId: 3 }, { optionId: -1 }]],
    [
      'KKK',
      '/passMinigame',
      { targetId: 4, activeTargets: [0, 1, 2, 3, 4] },
      [
        { targetId: 5, activeTargets: [0, 1, 2, 3, 4] },
        { targetId: 4, activeTargets: [4] },
      ],
    ],
  ];

  test.each(GAMES)('%s takes only a choice that was offered, and only once', async (hand, path, right, wrong) => {
    const { backend, client, switches, go } = await inMatch();
    // Opens a different minigame first, so the refusal shows that the kind is checked and not
    // merely that something is open.
    await go(hand === 'GGG' ? 'VVV' : 'GGG');
    await expectRefusal(backend, client, path, right);
    await go(hand);
    // Wrong choices must leave the minigame open, or the right one below would be refused too.
    for (const body of wrong) await expectRefusal(backend, client, path, body);
    // A pass that arrives would open a further stage; a miss ends the minigame, so the repeated
    // request has nothing left to answer.
    switches.nextPasses('misses');
    await client.data(path, right);
    await expectRefusal(backend, client, path, right);
  });

  test.each(GAMES)(
    '%s is still answered after the final whistle, but changes neither the match nor the next one',
    async (hand, path, body) => {
      const { client, switches, go } = await inMatch();
      const { match, me } = switches;
      await go(hand);
      // Queues the best outcome for each kind of minigame. A failure would earn little anyway and
      // could hide metres or goal points that are still paid after the end.
      switches.nextGateShots('goal');
      switches.nextDuels('won');
      switches.nextPasses('arrives');
      switches.finishMatch();
      // A marker for the state of the next match: if the late answer touched the opponent, this
      // text would be gone.
      me.account.opponentId = 'of the next match';
      // The match object is changed in place by the server, so without a deep copy the comparison
      // would be of the object with itself.
      const before = structuredClone(match);
      // Searching the serialised answer finds a forbidden reward at any depth, whichever minigame
      // gave it.
      const answer = JSON.stringify(await client.data(path, body));
      expect(answer).not.toMatch(new RegExp(`"type":(${DISTANCE}|${GOAL_POINTS}),`));
      expect(match).toEqual(before);
      expect(me.account.opponentId).toBe('of the next match');
    },
  );

  test('a turn that is sent again gets its first answer, with what is left of the wait for new energy', async () => {
    const { backend, client, go } = await inMatch();
    // The id stays fixed for all three calls, which is what marks the later ones as repeats of the
    // first.
    client.requestId = '1';
    const { timeToStaminaUpdate: wait, ...answer } = await go('LLC');
    backend.advance(30 * SECOND);
    // Everything but the wait must be equal. A precision of -3 accepts a difference of less than
    // 500, which leaves room for time that passes during the test.
    expect(await go('LLC')).toEqual({ ...answer, timeToStaminaUpdate: expect.closeTo(wait - 30 * SECOND, -3) });
    backend.advance(200 * SECOND);
    // After 230 seconds in total the wait has run out, and the repeat reports its lower limit of
    // 1, not zero or a negative number.
    expect((await go('LLC')).timeToStaminaUpdate).toBe(1);
  });

  test.each(['turn', 'gift'])('a pick is not played in the minigame of a %s that has overtaken it', async (next) => {
    const { backend, client, switches, go } = await inMatch();
    const { me } = switches;
    const gift = { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 1 } as const;
    // Files a present whose action is a gate shot, so that claiming it opens a minigame just as a
    // turn does.
    const messageId = backend.world.news.file(me, NewsMessageType.PLAYER_PRESENT, gift);
    client.requestId = '1';
    await go('GGG');
    client.requestId = '3';
    await (next === 'turn' ? go('GGG') : client.data('/news/claimMessage', { messageId }));
    // Request 2 was sent after turn 1 but arrives after request 3, which has opened a minigame of
    // the same kind. Played there, the pick would use up a shot it was not meant for.
    client.requestId = '2';
    await expectRefusal(backend, client, '/gateShot', { targetId: 0 });
    // The late pick must not have consumed the newer minigame: a request with a higher number can
    // still play it.
    client.requestId = '4';
    await client.data('/gateShot', { targetId: 0 });
  });

  test('the first shot that beats the keeper is a goal, and later ones only fill the bar', async () => {
    const { client, game, opponent, go } = await inMatch();
    expect((await go('GGG')).action?.gateShotInfo?.opponentId).toBe(opponent);
    const hits: GateShotJson[] = [];
    // Shields decide whether a shot goes in, so turns are repeated until two have succeeded; saved
    // shots are not collected.
    while (hits.length < 2) {
      await go('GGG');
      const shot = await client.data<GateShotJson>('/gateShot', { targetId: 0 });
      if (shot.success) hits.push(shot);
    }
    // The first success fills the whole bar with 100 points and is the goal. The second adds its
    // 14 points, and its strike event lists no goal.
    expect(hits.map(({ reward }) => reward?.[0])).toEqual([goalPoints(100), goalPoints(14)]);
    const strikes = (await game.heard<GoalStrikeJson>('contestGoalStrike')).filter(({ success }) => success);
    expect(strikes).toMatchObject([{ goals: [{ striker: client.userId, minute: 1 }] }, { goals: [] }]);
    expect(await client.data('/season/info')).toMatchObject({ seasonGoals: [{ season: 1, goals: 1 }] });
  });

  test('a pass goes through three stages into a gate shot', async () => {
    const { client, switches, go } = await inMatch();
    await go('KKK');
    switches.nextPasses('arrives', 'arrives', 'gateShot');
    // The elements of the array are awaited from left to right, so the stages are played in order
    // with 5, 4 and 3 options.
    expect([await pick(client, 5), await pick(client, 4), await pick(client, 3)]).toMatchObject([
      { finished: false, currentStage: 1, nextStageOptions: 4 },
      { finished: false, currentStage: 2, nextStageOptions: 3 },
      { finished: true, fail: false, gateShot: { opponentName: expect.any(String) } },
    ]);
    // Code 0 means that the shot was accepted. No turn lies in between, so the pass itself must
    // have opened it.
    expect(await client.code('/gateShot', { targetId: 0 })).toBe(0);
  });

  test('a duel is against a player nearby, if he plays for the other side, and is lost to the opposite card', async () => {
    const { client, switches, go } = await inMatch();
    // One player from each side: the team-mate stands first in the list and has to be passed over,
    // as does the unknown id after them.
    const [mate, near] = [switches.others('own')[0], switches.others('opponent')[7]].map(({ player }) => player.id);
    const { action } = await go('VVV', { playersNearby: [mate, near, 'nobody'] });
    expect(action?.duelInfo?.opponentId).toBe(near);
    switches.nextDuels('lost');
    // Card 0 is the one played below, and a lost duel must show its opposite as the opponent's
    // choice.
    const opponentChoice = action?.duelInfo?.playerCards?.[0]?.opposite;
    expect(await client.data('/duelMinigame', { targetType: 0 })).toMatchObject({ success: false, opponentChoice });
  });

  test.each([
    ['dribble', true, 0],
    ['shot', false, 1],
    ['pass', false, 2],
  ])('a won %s may lead to a gate shot, as its help says: %s', async (_, leads, targetType) => {
    const { backend, client, go } = await inMatch();
    await go('VVV');
    // Mocked after the turn, so it affects the duel alone. With every chance succeeding, the duel
    // is won, and a missing gate shot can then come from the chosen card but not from bad luck.
    vi.spyOn(backend.world.random, 'chance').mockReturnValue(true);
    const { success, gateShot } = await client.data<DuelJson>('/duelMinigame', { targetType });
    expect([success, Boolean(gateShot)]).toEqual([true, leads]);
  });

  test('metres are no present for a person, who could not run them', async () => {
    const { backend, switches } = await inMatch();
    const position = switches.position();
    // Draws twenty offers and looks at the first present of each; a single one in metres is
    // enough.
    const offersMetres = () =>
      Array.from({ length: 20 }, () => backend.world.presents.offer(position)[0]).some(
        ({ reward }) => reward?.type === DISTANCE,
      );
    expect(offersMetres()).toBe(true);
    // A second person changes who receives the presents: the same position is asked again and must
    // no longer offer metres.
    await WireClient.guest(backend, 'other');
    expect(offersMetres()).toBe(false);
  });

  // The last two columns are the distance before and after. The dribble costs 5 m (40 to 35), the
  // pass nothing, and the shot starts at 3 to show that the loss stops at 0.
  test.each([
    ['dribble', 0, 40, 35],
    ['shot', 1, 3, 0],
    ['pass', 2, 40, 40],
  ])('a lost %s costs the ground that its help says', async (_, targetType, before, after) => {
    const { backend, client, switches, go } = await inMatch();
    backend.world.pitch.run(switches.position(), before);
    await go('VVV');
    switches.nextDuels('lost');
    await client.data('/duelMinigame', { targetType });
    expect(backend.world.pitch.distance(switches.position())).toBe(after);
  });

  test('between people, a present arrives as news, and a save costs the keeper a shield', async () => {
    const { backend, client, switches, room, place, go } = await inMatch();
    const other = await WireClient.guest(backend, 'other');
    const news = async () => (await other.data<NewsMessageJson[]>('/news/getAllMessages')).at(-1);
    const [gift] = (await go('PPP')).action?.presents ?? [];
    await client.data('/news/sendPresent', { optionId: gift.optionId });
    expect(await news()).toMatchObject({ type: NewsMessageType.PLAYER_PRESENT, senderId: client.userId });
    // The present must arrive unchanged, whether it carries a reward or an action.
    expect([(await news())?.reward, (await news())?.action]).toEqual([gift.reward, gift.action]);

    backend.world.teams.join(switches.me, backend.world.teams.get(room.matches[0].team));
    switches.setBalance(SHIELD, 3);
    // The opponent is set by hand, so that the shot is certain to be at the second person.
    personOf(backend, client).account.opponentId = other.userId;
    // The socket has to be connected before the shot, or its event would be missed.
    const socket = await other.connect('game');
    await go('GGG', place);
    expect(await client.data('/gateShot', { targetId: 0 })).toMatchObject({ success: false });
    // One shield is spent, from 3 to 2, and the event points to the news message that tells the
    // keeper about it.
    expect(await socket.heard('serverGateShot')).toEqual([
      { playerId: other.userId, shieldCount: 2, newsMessageId: (await news())?.messageId },
    ]);
  });
});

test.each([true, false])(
  'simulated players shoot at a person in their match only if attacks are on: %s',
  async (attacks) => {
    const { backend, switches, game } = await inMatch({ lively: true, attacks });
    switches.setBalance(SHIELD, 3);
    // Covers 36 minutes in four steps, which gives simulated players time to shoot if they may.
    for (let match = 0; match < 4; match++) {
      backend.world.pitch.run(switches.position(), 0);
      backend.advance(9 * MINUTE);
    }
    const counts = (await game.heard<ServerEvents['serverGateShot']>('serverGateShot')).map(
      ({ shieldCount }) => shieldCount,
    );
    // Three shields cover every target, so the first shot is saved.
    expect(counts.at(0)).toBe(attacks ? 2 : undefined);
    // The last count reported must be the balance now held. Without a shot there is no count and
    // all 3 shields remain; the ?? keeps a genuine count of 0.
    expect(switches.balance(SHIELD)).toBe(counts.at(-1) ?? 3);
  },
);

test('an emoji goes to everybody in the match, the sender too, and null takes it away', async () => {
  const { backend, client, game, place } = await inMatch();
  await expectRefusal(backend, client, '/contests/selectEmoji', { ...place, id: 99 });
  // Sent one after the other, so the events can be expected in the same order; null must arrive as
  // null and not be dropped.
  for (const id of [3, null]) await client.data('/contests/selectEmoji', { ...place, id });
  expect(await game.heard('contestEmojiUpdate')).toMatchObject([
    { playerId: client.userId, emoji: 3 },
    { emoji: null },
  ]);
});

test('a player who leaves takes his share out of the goal bar', async () => {
  const { backend, switches, game } = await inMatch();
  const [leaver, stayer] = switches.others('own');
  backend.world.pitch.strike(leaver, 30);
  backend.world.pitch.strike(stayer, 12);
  backend.world.teams.leave(leaver.player);
  // The bar held 30 + 12 = 42; without the leaver's 30 the event reports 12.
  expect((await game.heard('contestPlayerRemoved'))[0]).toMatchObject({
    playerId: leaver.player.id,
    goalPoints: { current: 12 },
  });
});

describe('rewards', () => {
  test('a match pays result, goals and assists once, after its end, to those who took part', async () => {
    const { backend, client, switches, place, go } = await inMatch();
    // The first shot is the player's goal, the second brings points alone, so the goal reward
    // below is paid for one goal.
    switches.nextGateShots('goal', 'points');
    for (let shot = 0; shot < 2; shot++) {
      await go('GGG');
      await client.data('/gateShot', { targetId: 0 });
    }
    // The assist paid below comes from this goal by a team-mate.
    switches.scoreGoal('own');
    await expectRefusal(backend, client, '/contests/claim', place);
    switches.finishMatch(ContestResultType.WIN);
    await expectRefusal(backend, await WireClient.guest(backend, 'latecomer'), '/contests/claim', place);
    // An hour later the match is still listed with its reward, so a claim need not follow the
    // final whistle at once.
    backend.advance(60 * MINUTE);
    expect((await leagueRoom(client)).matches[0]).toMatchObject({ matchId: place.matchId, hasReward: true, result: 1 });

    expect(await client.data<ContestRewardJson>('/contests/claim', place)).toMatchObject({
      matchReward: [energy(10), gold(10), boots(10)],
      goalReward: [experience(30), boots(3)],
      assistReward: [experience(15), boots(1)],
    });
    // 10 for the result, 3 for the goal and 1 for the assist.
    expect(await balance(client, GoodsType.GOLDEN_BOOT)).toBe(14);
    await expectRefusal(backend, client, '/contests/claim', place);
    expect((await leagueRoom(client)).matches.map(({ matchId }) => matchId)).not.toContain(place.matchId);
  });

  test('the start bonus is paid once, from the kick-off on', async () => {
    const { backend, client, room, place } = await inMatch({ startBonus: true });
    // Checks first and then claims. The check reports the bonus without paying it, as the balance
    // below shows: 50 + 5 = 55, not 60.
    const ask = async () => [
      await client.data('/contests/checkStartBonus', place),
      await client.data('/contests/claimStartBonus', place),
    ];
    expect(room.matches[0].startBonusAvailable).toBe(true);
    // The room already announces the bonus, but before the kick-off both requests come back empty
    // instead of being refused.
    expect(await ask()).toEqual([{}, { reward: [], timeToStaminaUpdate: 0 }]);
    backend.advance(15 * SECOND);
    const reward = [energy(5), gold(2)];
    expect(await ask()).toMatchObject([{ reward }, { reward }]);
    expect(await ask()).toEqual([{}, { reward: [], timeToStaminaUpdate: 0 }]);
    expect(await balance(client, STAMINA)).toBe(55);
    expect((await leagueRoom(client)).matches[0].startBonusAvailable).toBe(false);
  });

  test('a start bonus that is claimed when its match is long forgotten is empty, and no error', async () => {
    const { backend, client, place } = await inMatch({ startBonus: true });
    // Removes the match from the state, so the claim has to cope with an id that leads nowhere.
    backend.world.state.matches.delete(place.matchId);
    expect(await client.data('/contests/claimStartBonus', place)).toMatchObject({ reward: [] });
  });

  // The columns are the player's points, the expected place and the prize. With team-mates on 25,
  // 25 and 20, the two leaders share place 1, so 20 points share place 2 and not 3. At 100 the
  // player is first, and the prize is doubled because that strike is the winning goal.
  test.each([
    ['short of the border gets nothing', 9, undefined, []],
    ['level with another shares his place', 20, 2, [energy(6), boots(4)]],
    ['whose goal wins it gets the first prize twice', 100, 1, [energy(12), boots(10)]],
  ])('a player of a quick match %s', async (_, points, myPlace, matchReward) => {
    const { backend, client, switches, room } = await quietLobby();
    const place = { matchId: room.quickMatch.currentMatch?.matchId, segmentId: 0 };
    const { opponent, quickMatchInfo } = await client.data<EnterSegmentJson>('/contests/joinSegment', place);
    expect(quickMatchInfo?.players.filter(({ isMe }) => isMe)).toHaveLength(1);
    expect(switches.others('opponent').map(({ player }) => player.id)).toContain(opponent);

    // Points must be in before the match is finished, since places and prizes follow from them.
    for (const [index, each] of [25, 25, 20].entries()) backend.world.pitch.strike(switches.others('own')[index], each);
    backend.world.pitch.strike(switches.position(), points);
    switches.finishMatch();
    const claim = await client.data<ContestRewardJson>('/contests/claim', place);
    expect([claim.myPlace, claim.matchReward]).toEqual([myPlace, sumOf(matchReward)]);
  });
});

test('skill points are spent only as far as they go, and never taken back', async () => {
  const { backend, client, switches } = await quietLobby();
  const path = '/player/applySkillPoints';
  switches.setBalance(SKILL_POINT, 3);
  // Costs 2 + 1 + 1 = 4 with 3 points in hand.
  await expectRefusal(backend, client, path, { attack: 2, defend: 1, speed: 1 });
  // The sum is 2 and would be affordable, so this is refused for the negative part: otherwise
  // points could be moved from one skill to another.
  await expectRefusal(backend, client, path, { attack: 9, defend: -7, speed: 0 });
  await client.data(path, { attack: 2, defend: 0, speed: 1 });
  expect((await client.data<PlayerJson>('/player')).skills).toEqual({ attack: 2, defend: 0, speed: 1 });
  // Exactly 3 are spent; had either refused request taken something, the valid one could not have
  // been paid.
  expect(await balance(client, SKILL_POINT)).toBe(0);
});
