// Has the pictures drawn before they are asked for.
import 'virtual:art';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import type { GoldenBootLeaderboardJson } from '#game/model/network/wire/goldenBoot';
import type { PenaltyLeaderboardJson } from '#game/model/network/wire/penalty';
import type { PlayerJson } from '#game/model/network/wire/player';
import type { TutorialModuleJson } from '#game/model/network/wire/tutorial';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { readImage } from '#tools/art/readImage';

test('a player without a picture has the address of his built-in face, at the login and in the rankings', async () => {
  const backend = await startBackend({ readImage });
  const client = new WireClient(backend);
  const { userInfo } = await client.logIn('guest', { authToken: 'guest', guestKey: 'guest' });
  const boots = await client.data<GoldenBootLeaderboardJson>('/goldenBoot/leaderboard');
  const penalty = await client.data<PenaltyLeaderboardJson>('/penalty/leaderboard');

  // His own line is put into the shape of a ranking line, so that one loop checks all three
  // sources.
  const own = { userId: client.userId, avatar: userInfo?.avatarUrl };
  for (const line of [own, boots.standings?.[0], penalty.standings?.[0]]) {
    // The expected number comes from the world's own record of the player, so the address must
    // match the face he has there.
    expect(line?.avatar).toBe(`${backend.url}/images/Avatar_${backend.world.players.find(line?.userId)?.avatarId}.png`);
    const picture = await (await fetch(`${line?.avatar}`)).arrayBuffer();
    // Decoding the answer proves that the address leads to a real picture and not just to a
    // well-formed name.
    expect(await sharp(picture).metadata()).toMatchObject({ format: 'png', width: 200, height: 200 });
  }
});

test('simulated players have faces that go with their names, and team-mates look different', async () => {
  const { world } = await startBackend();
  for (const team of world.teams.all()) {
    const members = world.teams.members(team);
    // Picks team members by the beginning of their names and keeps only their faces.
    const facesOf = (name: RegExp) =>
      members.filter((member) => name.test(member.name)).map(({ avatarId }) => avatarId);
    const women = facesOf(/^(Greta|Sofia|Rosa|Vera)/);
    const men = facesOf(/^(Hugo|Theo|Omar|Lars)/);

    // The tests on faces leave 10 to 20 to neither group. A team without a matching name passes,
    // because every() holds for an empty list.
    expect(women.every((face) => face > 20)).toBe(true);
    expect(men.every((face) => face < 10)).toBe(true);
    // A set drops repeated faces, so its size equals the team's only if no two members share one.
    expect(new Set(members.map(({ avatarId }) => avatarId)).size).toBe(members.length);
  }
});

test('no simulated team-mate looks like a person, whatever face he chooses', async () => {
  const backend = await startBackend();
  const me = await WireClient.guest(backend);
  const { world, switches } = backend;
  // The index is what the client sends as viewType, and the entry is the avatarId that must result
  // from it.
  for (const [viewType, portrait] of FACE_PORTRAITS.entries()) {
    await me.data('/player/updateViewType', { viewType });
    const alike = world.teams.members(switches.team).filter(({ avatarId }) => avatarId === portrait);
    // Finding exactly the player proves two things: his own face did change to the portrait, and
    // no team-mate has it.
    expect(alike).toEqual([switches.me]);
  }
});

test('in the trainings nobody looks like another, or like a newcomer, whatever face he has', async () => {
  const backend = await startBackend({ seating: 'tutorial' });
  const { tutorial } = await (await WireClient.guest(backend)).data<PlayerJson>('/player');
  const next = await (await WireClient.guest(backend)).data<TutorialModuleJson>('/tutorial/next');
  // The first of myTeam is left out as the newcomer's own place. The optional chaining lets an
  // absent training add nobody, which the count of eight below would then reveal.
  const trainees = [tutorial, next].flatMap((training) => [
    ...(training?.myTeam?.slice(1) ?? []),
    ...(training?.enemyTeam ?? []),
  ]);
  // Keyed by id, so a trainee who appears in both trainings counts once.
  const faces = new Map(trainees.map(({ id, avatarId }) => [id, avatarId]));
  expect(faces.size).toBe(8);
  // The sizes add up only if the eight faces differ from each other and from every portrait that a
  // newcomer can choose. One shared face would make the set smaller by one.
  expect(new Set([...FACE_PORTRAITS, ...faces.values()]).size).toBe(FACE_PORTRAITS.length + faces.size);
});
