/*
 * Pins down how an emblem is drawn at random, what becomes of a colour id that has no colour, and
 * that the wizard's copy is independent of the emblem.
 */
import { expect, it } from 'vitest';
import { Color } from '#engine/math/Color';
import { TeamColors } from '#game/model/team/TeamColors';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { bootEngine } from '#test/support/engine';

it.each([
  [0, new TeamAvatarVO(1, 1, 1, [0, 0, 0])],
  [0.9999, new TeamAvatarVO(10, 10, 10, [15, 15, 15])],
])('draws a random emblem within the variants (chance %d)', (chance, expected) => {
  // A fixed chance reaches both ends of the draw: 0 gives the lowest ids (1 and 0), 0.9999 the
  // highest (10 and 15).
  bootEngine({ random: () => chance });
  expect(TeamAvatarVO.generateRandomAvatar()).toEqual(expected);
});

it('leaves an unknown colour empty in an emblem and white in a uniform', () => {
  expect(new TeamAvatarVO(1, 1, 1, [2, 16]).createView().colors).toEqual([new Color(226, 15, 13), undefined]);
  expect(TeamColors.mapColors([16])).toEqual([Color.WHITE]);
});

it('is not touched by edits in the wizard', () => {
  const emblem = new TeamAvatarVO(1, 2, 3, [4, 5, 6]);
  emblem.createDefaultLogo().colors[0] = 9;
  expect(emblem.colors).toEqual([4, 5, 6]);
});
