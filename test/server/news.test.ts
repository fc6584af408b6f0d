/*
 * Follows messages in a player's news feed from filing to claiming. Tests file messages directly
 * in the world, claim them over the wire and then compare the answer with the player's account.
 * Gifted shots tie the feed to the running match: claiming opens an action in the current segment,
 * and closing that segment ends it. The last tests bound the feed's length and look at what a
 * simulated captain says.
 */
import { expect, it, vi } from 'vitest';
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { NewsClaimJson, NewsMessageJson } from '#game/model/network/wire/news';
import { WireClient } from '#test/support/WireClient';
import { expectRefusal, personOf, quietLobby, SECOND } from './support';

it('pays a gift once, to its owner alone, and nothing for a notice', async () => {
  const { backend, client, switches } = await quietLobby();
  const { me } = switches;
  // A new account starts with one message, and it carries a reward.
  const [welcome] = me.account.news;
  const notice = backend.world.news.file(me, NewsMessageType.GATE_SHOT_GOAL, {});
  const stranger = await WireClient.guest(backend, 'stranger');

  // The gift is refused to the stranger first and then paid to its owner, so the failed attempt
  // must not have used it up.
  await expectRefusal(backend, stranger, '/news/claimMessage', { messageId: welcome.id });
  await expectRefusal(backend, client, '/news/claimMessage', { messageId: notice });
  expect(await client.data('/news/claimMessage', { messageId: welcome.id })).toMatchObject({
    messageReward: welcome.reward,
  });
  await expectRefusal(backend, client, '/news/claimMessage', { messageId: welcome.id });
});

it("opens a gifted shot at the gift's stake in a match of the own team, and keeps it for a player without one", async () => {
  const { backend, client, switches } = await quietLobby();
  const { me, match } = switches;
  const gift = { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 3 } as const;
  const give = () => backend.world.news.file(me, NewsMessageType.PLAYER_PRESENT, gift);
  // Moves the match on to segment 1, so that the segment 0 named in the claim below is out of
  // date.
  switches.closeSegment();

  const claim = await client.data<NewsClaimJson>('/news/claimMessage', {
    messageId: give(),
    matchId: 'foreign',
    segmentId: 0,
  });
  // The foreign match and the old segment in the request are ignored; the answer names the
  // player's own match and its current segment.
  expect(claim).toMatchObject({ matchId: match.id, segmentId: 1, action: { type: gift.action } });
  // The gift's multiplier of 3 becomes the stake of the opened action.
  expect(me.account.action).toMatchObject({ matchId: match.id, segmentId: 1, stake: 3 });

  // Without a team there is no match to open the shot in, so the claim must be refused.
  switches.teams.kick();
  await expectRefusal(backend, client, '/news/claimMessage', { messageId: give() });
});

it('gives a gifted shot back at the whistle, and takes the one that it opened', async () => {
  const { backend, client, switches } = await quietLobby();
  const { me, match } = switches;
  const gift = { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 1 } as const;
  const claimed = backend.world.news.file(me, NewsMessageType.PLAYER_PRESENT, gift);
  await client.data('/news/claimMessage', { messageId: claimed, matchId: match.id });
  // The shot was opened but not taken, so it ends with its segment and comes back as a gift.
  switches.closeSegment();
  await expectRefusal(backend, client, '/gateShot', { targetId: 0 }, NetworkCodes.TEAM_HAS_CHANGED);

  // The message already claimed stays in the feed, so only unclaimed ones with an action count as
  // returned.
  const returned = me.account.news.filter(({ action, claimed }) => action && !claimed);
  expect(returned).toMatchObject([gift]);
  await client.data('/news/claimMessage', { messageId: returned[0].id, matchId: match.id });
  // This time the shot is taken before the segment closes, so nothing may come back a second time.
  await client.data('/gateShot', { targetId: 0 });
  switches.closeSegment();
  expect(me.account.news.every(({ action, claimed }) => !action || claimed)).toBe(true);
});

it('lets only the captain address the team', async () => {
  const { backend, client } = await quietLobby();
  const mate = await WireClient.guest(backend, 'mate');
  backend.switches.teams.makeCaptain(personOf(backend, client));

  await expectRefusal(backend, mate, '/news/sendCaptainMessage', { text: 'Obey me' });
  // The captain himself is refused here, so it is the length of 501 characters that counts and not
  // his rank.
  await expectRefusal(backend, client, '/news/sendCaptainMessage', { text: 'x'.repeat(501) });
  await client.data('/news/sendCaptainMessage', { text: 'Nine sharp!' });
  // Skips the message that a new feed starts with. The refused texts must not appear after it.
  expect((await mate.data<NewsMessageJson[]>('/news/getAllMessages')).slice(1)).toMatchObject([
    { type: NewsMessageType.CAPTAIN_MESSAGE, senderId: client.userId, message: 'Nine sharp!' },
  ]);
});

it('lets no feed grow without end whose owner stays away, however many presents his team-mates have to give', async () => {
  const { backend, client, switches } = await quietLobby();
  const away = personOf(backend, client);
  await WireClient.guest(backend, 'giver');
  const { presents } = backend.world;
  // Sixty presents are sent to a player who never claims, yet the feed stops at 50 messages.
  for (let turn = 0; turn < 60; turn++) {
    presents.offer(switches.position());
    presents.send(switches.me, 0);
  }
  expect(away.account.news).toHaveLength(50);
});

it("brings a simulated captain's words, and not the same ones twice in a row", async () => {
  const { backend, switches } = await quietLobby({ lively: true });
  // Makes every draw of chance succeed, so the captain speaks whenever he may and the test does
  // not depend on luck.
  vi.spyOn(backend.world.random, 'chance').mockReturnValue(true);
  backend.advance(20 * SECOND);
  const { news } = switches.me.account;
  const words = news.filter(({ type }) => type === NewsMessageType.CAPTAIN_MESSAGE).map(({ text }) => text);
  // Without enough messages the comparison below would pass on an empty list.
  expect(words.length).toBeGreaterThan(10);
  // Compares each text with its neighbour only; the same words may return later. The last one is
  // compared with undefined and so never counts.
  expect(words.filter((text, index) => text === words[index + 1])).toEqual([]);
});
