/*
 * Follows applications to a team from both sides: the captain works through the requests window
 * while applicants are added, withdrawn or run out on the server. The tests read the window's rows
 * as plain words and hold them against two figures, the free places and the badge on the button.
 * Accepting is not final at once, so the tests tell apart an accepted applicant who still waits
 * and one who has joined.
 */
import { expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { Player } from '#server/world/State';
import { playFor, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { mishaps } from '#test/support/minigame';
import { press, shown, textAt, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { badgeOn, enterTeam, lookOf, rowsOf, tapAndWait } from '#test/support/teamLife';

const WINDOW = 'TeamRequestsWindow/Content';

const rows = () => rowsOf(WINDOW);
/**
 * The sprite's look tells whether accepting is possible: 0 stands for a button that can be used.
 */
const describeRow = (row: Node) => [
  textIn(row, 'Body/NameLabel'),
  lookOf(row, 'Body/AcceptButton') === 0 ? 'can accept' : 'cannot accept',
  textIn(row, 'Body/RejectButton/Label'),
];
const faceOf = (row: Node) => row.requireComponent(Sprite, 'Body/Avatar/Sprite').spriteFrame?.path;
/**
 * Free places first, then the badge, which is undefined when nobody waits.
 */
const figures = () => [textAt(`${WINDOW}/SlotsLabel`), badgeOn('RequestsButton')];

async function openRequests(): Promise<void> {
  await press('TeamButton');
  await press('RequestsButton');
  await until(() => shown(WINDOW));
  await playFor(100);
}

it('lets the captain accept, think again, reject, and fill the last place', async () => {
  // Filled inside the callback, because the applications have to exist before the client enters;
  // the test needs the players afterwards.
  const applicants: Player[] = [];
  const { switches } = await enterTeam('captain', ({ switches: { teams } }) => {
    // Leaves a single free place, so that two applicants compete for it.
    teams.fill(undefined, 1);
    applicants.push(teams.addApplicant(), teams.addApplicant({ hasTeam: false }));
  });
  const [ann, bob] = applicants;
  await openRequests();
  expect(figures()).toEqual(['1 AVAILABLE', '2']);
  expect(rows().map((row) => row.require('Body/TeamHeader').active)).toEqual([true, false]);
  expect(rows().map(faceOf)).toEqual(applicants.map(({ avatarId }) => AssetsNames.getCharacterAvatarById(avatarId)));

  await tapAndWait(rows()[0].require('Body/AcceptButton'));
  // The first acceptance has taken the only place, so this tap must change nothing: the second
  // applicant keeps REJECT, and no CANCEL appears.
  await tapAndWait(rows()[1].require('Body/AcceptButton'));
  expect(rows().map(describeRow)).toEqual([
    [ann.name, 'cannot accept', 'CANCEL'],
    [bob.name, 'cannot accept', 'REJECT'],
  ]);
  expect(figures()).toEqual(['0 AVAILABLE', '1']);
  // Ten to nineteen seconds remain in which the captain can think again.
  expect(textIn(rows()[0], 'Countdown/TimerLabel')).toMatch(/^00 : 00 : 1\d$/);

  // The same button does two things. On an accepted applicant it takes the acceptance back, and
  // both figures return to 1 and 2; the next tap turns him away for good.
  await tapAndWait(rows()[0].require('Body/RejectButton'));
  expect(figures()).toEqual(['1 AVAILABLE', '2']);
  await tapAndWait(rows()[0].require('Body/RejectButton'));
  expect(rows().map(describeRow)).toEqual([[bob.name, 'can accept', 'REJECT']]);

  await tapAndWait(rows()[0].require('Body/AcceptButton'));
  // The backreference wants the same number on both sides, as in 30/30, so 29/30 does not count as
  // full.
  await until(() => bob.teamId === switches.team.id && /^(\d+)\/\1$/.test(textAt(`${WINDOW}/Members/Label`) ?? ''));
  expect([rows(), figures(), switches.team.applications]).toEqual([[], ['0 AVAILABLE', undefined], []]);
  expect(ann.teamId).not.toBe(switches.team.id);
});

it('catches up on an application that came in the background, while the socket was down', async () => {
  const { backend, switches } = await enterTeam('captain');
  // Nothing can announce the application, so it has to come to light through the pause and the
  // return.
  backend.sockets.dropAll();
  const applicant = switches.teams.addApplicant();
  await mishaps.pause();
  await openRequests();
  expect([rows().map((row) => textIn(row, 'Body/NameLabel')), badgeOn('RequestsButton')]).toEqual([
    [applicant.name],
    '1',
  ]);
});

it('follows applications that come, are withdrawn under the finger, and run out', async () => {
  const { switches, world } = await enterTeam('captain');
  await openRequests();
  const fickle = switches.teams.addApplicant();
  // Shortened so that the remaining application runs out within the wait at the end.
  world.timing.application = 8000;
  const brief = switches.teams.addApplicant();
  await until(() => rows().length === 2);
  await playFor(100);

  tap(rows()[0].require('Body/TeamHeader'));
  await press('Footer/BackButton');
  // No time passes between the withdrawal and the tap, so the first row may still belong to the
  // one who has gone. The other applicant must not be accepted in his stead.
  switches.teams.withdraw(fickle);
  await tapAndWait(rows()[0].require('Body/AcceptButton'));
  expect(rows().map(describeRow)).toEqual([[brief.name, 'can accept', 'REJECT']]);

  await until(() => rows().length === 0, 8000);
  await press(`${WINDOW}/CloseButton`);
  expect([shown(WINDOW), badgeOn('RequestsButton'), isAllowed()]).toEqual([undefined, undefined, true]);
});

it('shows the waiting applications to a member who is made captain, and leads there from the news', async () => {
  const { switches } = await enterTeam('member', ({ switches: { teams } }) => teams.close());
  // It comes while the player is an ordinary member, and must count once he is made captain.
  switches.teams.addApplicant();
  switches.teams.makeCaptain();
  await press('TeamButton');
  expect(badgeOn('RequestsButton')).toBe('1');

  switches.teams.addApplicant();
  await press('NewsButton');
  await press('Reward/Button');
  await until(() => shown(WINDOW));
  // Both applications are listed, and the team screen has replaced the news.
  expect([rows().length, !!shown('TeamContent'), !!shown('NewsContent')]).toEqual([2, true, false]);
});
