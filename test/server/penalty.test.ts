/*
 * Plays penalty contests from the queue to the payout, with real sockets and enciphered reports. A
 * visitor joins the queue, is paired with a player or asks for a bot, reports the rounds, and
 * finds his points in the room. The room ranks its players, ends after a time and pays on request.
 * The order matters: a bot game needs a place in the queue, a report needs an open game, and a
 * reward needs a room that has ended.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { describe, expect, test } from 'vitest';
import { getOpposite } from '#game/constants/penalty/PenaltyGameMode';
import { GoodsType } from '#game/constants/score/GoodsType';
import { rewardOfPlace } from '#game/model/contest/placeRewards';
import type { StaminaJson } from '#game/model/network/wire/goods';
import type { LeagueRoomJson } from '#game/model/network/wire/league';
import type {
  PenaltyCollectJson,
  PenaltyFinishJson,
  PenaltyGameJson,
  PenaltyLeaderboardJson,
} from '#game/model/network/wire/penalty';
import type { PenaltyStartJson } from '#game/model/network/wire/socket';
import { encipher } from '#game/utils/passphraseCipher';
import type { Backend, BackendOptions } from '#server/Backend';
import { keysOf } from '#server/settings';
import { valueIn } from '#server/world/rules';
import { eventually } from '#test/support/eventually';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { expectRefusal, MINUTE, SECOND, temporaryFolder } from './support';

const { STAMINA, PENALTY_POINT } = GoodsType;

/**
 * Bundles one guest, his game socket and the calls of a contest, so that tests can let several
 * players act side by side.
 */
async function visitor(backend: Backend, token: string) {
  const client = await WireClient.guest(backend, token);
  const socket = await client.connect('game');
  // Enciphers under the passphrase this backend runs with, so reports also fit when a test
  // configures another one.
  const report = (rounds: string) => ({ gameResult: encipher(rounds, backend.options.penaltyPassphrase) });
  // The queue wants the id of the player's own socket, as that is where the start of a game is
  // announced.
  const entry = { multiplier: 1, socketId: socket.socket.id };
  const queue = (multiplier = 1) => client.data<StaminaJson>('/penalty/joinQueue', { ...entry, multiplier });
  const finish = (rounds: string) => client.data<PenaltyFinishJson>('/penalty/finishGame', report(rounds));
  const meetBot = async (multiplier?: number) => {
    // The bot is only given to a player who is waiting, so joining the queue must come first.
    await queue(multiplier);
    return client.data<PenaltyGameJson>('/penalty/singleplayer');
  };
  const room = async () => (await client.data<LeagueRoomJson>('/league/room')).penalty;
  return { client, socket, report, entry, queue, finish, meetBot, room };
}

async function twoVisitors(options: BackendOptions = {}) {
  // Lively play is off unless a test asks for it, which keeps the simulated players from
  // interfering.
  const backend = await startBackend({ lively: false, ...options });
  return { backend, ann: await visitor(backend, 'ann'), bob: await visitor(backend, 'bob') };
}

describe('the queue', () => {
  test('refuses a foreign socket, a locked stake, short energy and a closed room, and charges nothing', async () => {
    const { backend, ann, bob } = await twoVisitors();
    const refuses = (body: object) => expectRefusal(backend, bob.client, '/penalty/joinQueue', body);
    // Bob sends the id of Ann's socket with his own session.
    await refuses(ann.entry);
    for (const multiplier of [0, -1, 4, 100]) await refuses({ ...bob.entry, multiplier });
    // A stake of 2 costs more energy than the 9 left here.
    backend.switches.setBalance(STAMINA, 9);
    await refuses({ ...bob.entry, multiplier: 2 });
    // None of the refused attempts may have left Bob waiting, and without a place in the queue
    // there is no bot either.
    await expectRefusal(backend, bob.client, '/penalty/singleplayer', {});
    backend.switches.endPenaltyRoom();
    await refuses(bob.entry);
  });

  test('finds a bot who does not look like the player', async () => {
    const { backend, bob } = await twoVisitors();
    await bob.queue();
    const { penaltyGames, players } = backend.world;
    const { me } = backend.switches;
    // The opponent is drawn at random, so a single draw could differ by luck; a hundred make a
    // clash very likely to show.
    const looks = Array.from(
      { length: 100 },
      () => players.find(penaltyGames.startAgainstBot(me).opponentId)?.avatarId,
    );
    expect(looks).not.toContain(me.avatarId);
  });

  test('pairs two players, and relays signals between them only, until the pair dissolves', async () => {
    const { backend, ann, bob } = await twoVisitors();
    const eve = await visitor(backend, 'eve');
    expect((await ann.queue(2)).stamina).toBe(40);
    // Bob joins with stake 1 and still meets Ann, who plays for 2: the stake does not divide the
    // queue.
    await bob.queue();
    const [host] = await ann.socket.heard<PenaltyStartJson>('penaltyServerHostStart');
    const [guest] = await bob.socket.heard<PenaltyStartJson>('penaltyServerPeerStart');
    // Ann waited first and becomes the host. Each side is told the other's socket, and the two
    // modes must be opposite, so that one strikes while the other keeps.
    expect(host).toMatchObject({ target: bob.entry.socketId, gameInfo: { isHost: true, singleplayer: false } });
    expect(guest).toMatchObject({
      target: ann.entry.socketId,
      gameInfo: { isHost: false, opponentId: ann.client.userId, mode: getOpposite(host.gameInfo.mode) },
    });

    // Every signal claims Ann's socket as its source, even when Eve sends it, so the relay must go
    // by the socket that really spoke.
    const signal = (from: typeof ann, to: typeof ann, signal: string) =>
      from.socket.emit('penaltyClientSignal', { signal, target: to.entry.socketId, source: ann.entry.socketId });
    await signal(eve, bob, 'forged');
    // Ann names Eve as the target, yet Bob gets the offer: the pairing decides who receives it,
    // not the message.
    await signal(ann, eve, 'offer');
    // Turning to the bot dissolves the pair, so the signal sent after it reaches nobody.
    await ann.client.data('/penalty/singleplayer');
    await signal(ann, bob, 'late');
    expect(await bob.socket.heard('penaltyServerSignal')).toEqual([{ signal: 'offer' }]);
    expect(await eve.socket.heard('penaltyServerSignal')).toEqual([]);
  });

  test.each(['leaves', 'meets the bot', 'waits too long', 'disconnects'])(
    'pairs nobody with one who %s',
    async (way) => {
      const { backend, ann, bob } = await twoVisitors();
      await ann.queue();
      if (way === 'leaves') await ann.socket.emit('penaltyClientLeaveQueue');
      if (way === 'meets the bot') await ann.client.data('/penalty/singleplayer');
      if (way === 'waits too long') backend.advance(11 * SECOND);
      if (way === 'disconnects') {
        ann.socket.socket.close();
        // Closing a socket takes effect on the server only later. Bob hearing of it proves that
        // Ann's place has been dealt with before he joins.
        await eventually(async () => (await bob.socket.heard('penaltyServerPlayerGoesOffline')).length === 1);
      }
      await bob.queue();
      // Joining twice must not pair Bob with himself either.
      await bob.queue();
      expect(await bob.socket.heard('penaltyServerPeerStart')).toEqual([]);
    },
  );
});

describe('a report', () => {
  // A 1 is a round that went the player's way. "111010" has four of six and wins, while "100101"
  // and "011010" are level at three and go by the first digit. The points are 10 for a win or 2
  // for a defeat, plus one for each goal scored. The first striker shoots in rounds 1, 3 and 5, so
  // "111010" brings him 10 + 3 = 13, but only 10 + 1 = 11 to a first keeper, who shoots in rounds
  // 2, 4 and 6.
  test.each([
    // rounds, won, points as the first striker, points as the first keeper
    ['111010', true, 13, 11],
    ['010100', false, 2, 4],
    ['100101', true, 11, 12],
    ['011010', false, 4, 3],
  ])(
    'of %s is judged by goals, a level one by the first round, and paid by the stake',
    async (rounds, won, ...points) => {
      const { ann } = await twoVisitors();
      const { mode } = await ann.meetBot(2);
      const { result, rewards, myRank } = await ann.finish(rounds);
      expect(result).toBe(won);
      // The mode is 1 or 2 and picks the matching column. With the stake of 2, "111010" pays 26 or
      // 22.
      expect(valueIn(rewards, PENALTY_POINT)).toBe(2 * points[mode - 1]);
      expect(await ann.room()).toMatchObject({ myRank, multiplier: 2, score: 2 * points[mode - 1] });
    },
  );

  test('counts once, and only for an open game, at its length and under the configured passphrase', async () => {
    const { backend, ann } = await twoVisitors({ settings: { keys: { penaltyPassphrase: 'another-16-chars' } } });
    const refuses = (body: object) => expectRefusal(backend, ann.client, '/penalty/finishGame', body);
    // The same report is accepted further down; here it fails only because no game is open.
    await refuses(ann.report('111111'));
    await ann.meetBot();
    // One round too many, one too few, and a character that is neither 0 nor 1. None of them may
    // close the game, or the proper report below would fail.
    for (const rounds of ['1111111', '11111', '11112x']) await refuses(ann.report(rounds));
    // One result is not enciphered at all, the other is enciphered under the default passphrase,
    // which the settings have replaced.
    for (const gameResult of ['111111', encipher('111111', keysOf().penaltyPassphrase)]) await refuses({ gameResult });
    await ann.finish('111111');
    // The accepted report closed the game, so repeating it cannot pay twice.
    await refuses(ann.report('111111'));
  });

  test("is logged if it does not mirror the opponent's", async () => {
    const dataFolder = temporaryFolder();
    const { ann, bob } = await twoVisitors({ dataFolder });
    // Both players describe the same rounds from opposite sides, so "110100" must be answered by
    // "001011". The first game agrees and leaves no trace; the second does not and is logged.
    for (const claim of ['001011', '111111']) {
      await ann.queue();
      await bob.queue();
      await ann.finish('110100');
      await bob.finish(claim);
    }
    const lines = readFileSync(join(dataFolder, 'reports.log'), 'utf8').trim().split('\n');
    // Exactly one line is expected, with what Bob claimed and what Ann's report implies.
    expect(lines.map((line) => JSON.parse(line).report)).toMatchObject([{ rounds: '111111', expected: '001011' }]);
  });
});

test('a room ranks its players, ends, pays each once by the place shown, and gives way to the next', async () => {
  const { backend, ann, bob } = await twoVisitors();
  const { client } = ann;
  await ann.meetBot(2);
  await ann.finish('111111');
  await bob.meetBot();
  await bob.finish('000000');
  // While the room is still open there is nothing to collect.
  await expectRefusal(backend, client, '/penalty/collectReward', {});

  backend.advance(50 * MINUTE);
  const room = await ann.room();
  const { size, myRank, standings } = await client.data<PenaltyLeaderboardJson>('/penalty/leaderboard');
  expect(size).toBeGreaterThan(60);
  // Six rounds won give 10 + 3 = 13 points in either role, and the stake of 2 makes 26.
  expect(standings?.find((line) => line?.userId === client.userId)).toMatchObject({ standing: myRank, score: 26 });
  // Both ends of the range are included.
  const range = await client.data<PenaltyLeaderboardJson>('/penalty/leaderboardRange', { range: [4, 6] });
  expect(range.standings?.map((line) => line?.standing)).toEqual([4, 5, 6]);

  // Takes the first set whose upper limit covers the room's total points; a set without a range
  // fits any total. This relies on the sets being in rising order.
  const set = room?.rewardSets.find((each) => !each.range || range.totalPoints <= each.range[1]);
  const rows = set?.rewards.map((row) => ({ reward: [], ...row })) ?? [];
  const paid = await client.data<PenaltyCollectJson>('/penalty/collectReward');
  // The place paid is the one the ranking showed, and the reward is worked out anew from the sets
  // that the room had announced.
  expect(paid).toMatchObject({ myPlace: myRank, reward: rewardOfPlace(rows, paid.myPlace ?? 0) });
  // Keeps the comparison above from passing merely because both sides are empty.
  expect(paid.reward).not.toEqual([]);
  await expectRefusal(backend, client, '/penalty/collectReward', {});
  // Collecting moves Ann on to the next room, which is announced five minutes ahead.
  expect((await ann.room())?.startTs).toBe(backend.world.now + 5 * MINUTE);
  backend.advance(200 * MINUTE);
  // The announced start has long passed, so the room she is offered now starts at the present
  // moment.
  expect((await ann.room())?.startTs).toBe(backend.world.now);
  // Bob has not collected yet and so still sees the old room, even after all that time.
  expect((await bob.room())?.id).toBe(room?.id);
  const unqualified = await bob.client.data<PenaltyCollectJson>('/penalty/collectReward');
  // Bob did play, but did not qualify: his collecting succeeds without a place and with an empty
  // reward.
  expect([unqualified.myPlace, unqualified.reward]).toEqual([undefined, []]);
});
