import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { GoldenBootLeaderboardJson } from '#game/model/network/wire/goldenBoot';
import type { PenaltyLeaderboardJson } from '#game/model/network/wire/penalty';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { readImage } from '#tools/art/readImage';

test('a player without a picture has the address of his built-in face, at the login and in the rankings', async () => {
  const backend = await startBackend({ readImage });
  const client = new WireClient(backend);
  const { userInfo } = await client.logIn('guest', { authToken: 'guest', guestKey: 'guest' });
  const boots = await client.data<GoldenBootLeaderboardJson>('/goldenBoot/leaderboard');
  const penalty = await client.data<PenaltyLeaderboardJson>('/penalty/leaderboard');

  const own = { userId: client.userId, avatar: userInfo?.avatarUrl };
  for (const line of [own, boots.standings?.[0], penalty.standings?.[0]]) {
    expect(line?.avatar).toBe(`${backend.url}/images/Avatar_${backend.world.players.find(line?.userId)?.avatarId}.png`);
    const picture = await (await fetch(`${line?.avatar}`)).arrayBuffer();
    expect(await sharp(picture).metadata()).toMatchObject({ format: 'png', width: 200, height: 200 });
  }
});

test('a simulated player has a face that goes with the name', async () => {
  const { world } = await startBackend();
  const members = world.teams.all().flatMap((team) => world.teams.members(team));
  const facesOf = (name: RegExp) => members.filter((member) => name.test(member.name)).map(({ avatarId }) => avatarId);

  const women = facesOf(/^(Greta|Sofia|Rosa)/);
  expect(women.length).toBeGreaterThan(0);
  expect(Math.min(...women)).toBeGreaterThan(20);
  expect(Math.max(...facesOf(/^(Hugo|Theo|Omar)/))).toBeLessThan(10);
});
