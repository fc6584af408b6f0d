/*
 * Mounts the game screen, hands segment data to the pitch's view logic and checks where avatars,
 * ball and glows end up. Most tests go through kickOff, which builds the view logic on the Field
 * node and returns it with small probes that read the live scene nodes. A test then changes
 * distance, team, pass or versus, steps time with advance, and compares positions once the
 * movement has ended. Several tests look before advancing as well, because some changes must show
 * at once and others must be held back while a pass or a versus has the pitch locked.
 */
import { describe, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { engine } from '#engine/core/Engine';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { GamePlayerAvatarVO } from '#game/model/game/vo/GamePlayerAvatarVO';
import type { PrototypeControllerVO } from '#game/model/game/vo/PrototypeControllerVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { RandomUtils } from '#game/utils/RandomUtils';
import { GameFieldColumnComponent } from '#game/view/component/GameFieldColumnComponent';
import { GameFieldFormationFactory } from '#game/view/vl/game/GameFieldFormationFactory';
import { GameFieldViewLogic } from '#game/view/vl/game/GameFieldViewLogic';
import { PenaltyGameFieldViewLogic } from '#game/view/vl/game/PenaltyGameFieldViewLogic';
import { advance, fetchAssets, mountLoaded } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import { GameContent } from '../../../assets/scenes/lobby/GameContent';

/**
 * Milliseconds to advance before positions are compared; an avatar that has been sent to a new
 * place has to stand there by then.
 */
const WALK = 1100;
/**
 * Milliseconds after which a pass that was just started has landed and the changes it held up have
 * gone through.
 */
const FLIGHT = 750;

/**
 * The id decides the team: whatever begins with "rival" is an opponent, the rest are on the
 * player's side. Overrides are spread last, so they win over these defaults.
 */
const player = (userId: string, more?: Partial<GamePlayerAvatarVO>): GamePlayerAvatarVO => ({
  userId,
  name: userId,
  avatar: new AvatarVO(),
  isMyTeam: !userId.startsWith('rival'),
  online: true,
  score: 0,
  ...more,
});
/**
 * Ids run from name0 upwards and points grow with the index, so name0 has the fewest. That is why
 * mate0 is the one left on the bench when squad('mate', 8) meets seven free places.
 */
const squad = (name: string, size: number) =>
  Array.from({ length: size }, (_, index) => player(name + index, { totalScore: index }));
const zones = (...ranges: [number, number][]) => ranges.map((range) => ({ range, availableMinigames: [] }));
const me = (score: number) => player('me', { isMe: true, score });

/**
 * The default segment puts 16 avatars on the pitch: the player, seven mates, seven rivals and the
 * opposing keeper. The counts expected further down start from that number.
 */
const segment = (more?: Partial<PrototypeControllerVO>): PrototypeControllerVO => ({
  myPlayer: me(10),
  myTeam: squad('mate', 7),
  enemyTeam: squad('rival', 7),
  opponent: player('rivalKeeper'),
  enemyTeamId: 'them',
  pitchZones: zones([0, 30], [30, 60], [60, 90]),
  pitchLength: 90,
  myTeamLeft: true,
  penalty: false,
  ...more,
});

/**
 * The avatar, glow and ball prefabs are fetched before the screen is mounted, since the tests read
 * avatars right after setData without waiting for assets.
 */
async function mountScreen() {
  assembleGame();
  const prefabs = [AssetsNames.GAME_PLAYER_AVATAR, AssetsNames.GAME_AVATAR_GLOW, AssetsNames.GAME_FIELD_BALL];
  await fetchAssets(prefabs);
  const screen = await mountLoaded(<GameContent />);
  screen.active = true;
  return screen.require('Container');
}

/**
 * Overrides replace whole fields of the segment, so passing myTeam swaps the entire squad. The
 * avatars are already in place when this returns; no time needs to be advanced first.
 */
async function kickOff(more?: Partial<PrototypeControllerVO>) {
  const field = new GameFieldViewLogic((await mountScreen()).require('Field'));
  field.setData(segment(more));
  const container = field.viewData.require('PlayersContainer');
  // A missing avatar fails the test right here with its id, rather than later as an undefined
  // property.
  const avatar = (id: string) => field.findPlayer(id) ?? expect.unreachable(`${id} is not on the pitch`);
  const ball = field.passController.ballController.viewData;
  // Tries the ids from 0 to 11 and drops those that are not on the pitch, so a squad of more than
  // twelve would not be seen in full.
  const onPitch = (name: string) => squad(name, 12).flatMap(({ userId }) => field.findPlayer(userId)?.id ?? []);
  // Compares each pair once, as the slice starts behind the current avatar. Two avatars cover each
  // other only if they are too close in both directions: 100 apart across and 140 apart in height
  // is fine, 100 and 120 is not.
  const covered = () => {
    const everyone = ['me', 'rivalKeeper', ...onPitch('mate'), ...onPitch('rival')].map(avatar);
    return everyone.flatMap((a, index) =>
      everyone
        .slice(index + 1)
        .flatMap((b) => (Math.abs(a.x - b.x) < 104 && Math.abs(a.y - b.y) < 130 ? [a.id, b.id] : [])),
    );
  };
  return {
    field,
    avatar,
    onPitch,
    covered,
    columns: field.viewData.getComponentsInChildren(GameFieldColumnComponent),
    // Counts nodes rather than players, so an avatar that is still walking off is included
    // although findPlayer no longer knows it.
    count: (name: string) => container.children.filter((node) => node.name === name).length,
    // Whoever of the player's side stands exactly on the ball's position has it. The result is
    // undefined if no one does, which the callers have to allow for.
    holder: () => ['me', ...onPitch('mate')].find((id) => avatar(id).x === ball.x && avatar(id).y === ball.y),
    // The team id matches enemyTeamId of the default segment; with another id a change to an
    // opponent would count as one to a third team.
    setOnline: (id: string, online: boolean) =>
      field.updatePlayerOnline({ id, online, isMyTeam: id.startsWith('mate'), teamId: 'them' }),
    remove: (id: string) => field.removePlayerFromView({ id, isMyTeam: id.startsWith('mate'), teamId: 'them' }),
  };
}

describe("the player's column", () => {
  const FOUR_ZONES = zones([0, 20], [21, 40], [41, 60], [61, 90]);
  // The last entry is the expected column. With three zones each spans three of the columns 1 to
  // 9: distance 30 still ends the first zone in column 3, and 31 opens the second in column 4.
  // Playing from the right mirrors the result, so 1 becomes 9. A distance in a gap, such as 38
  // between 30 and 40, takes the first column of the zone that follows.
  it.each([
    ['the start', 0, {}, 1],
    ['a boundary, which belongs to the first zone', 30, {}, 3],
    ['just beyond it', 31, {}, 4],
    ['the far end', 90, {}, 9],
    ['the start, playing from the right', 0, { myTeamLeft: false }, 9],
    ['the far end, playing from the right', 90, { myTeamLeft: false }, 1],
    ['a gap between zones', 38, { pitchZones: zones([0, 30], [40, 60], [61, 90]) }, 4],
    ['beyond the last zone', 200, {}, 9],
    ['a fourth zone', 90, { pitchZones: FOUR_ZONES }, 9],
    ['a pitch without zones', 50, { pitchZones: [], pitchLength: 0 }, 1],
    ['a tutorial with more players than places', 45, { tutorialFormation: 1 }, 5],
  ])('at %s', async (_, distance, more, column) => {
    const { avatar, columns } = await kickOff({ myPlayer: me(distance), ...more });
    expect([avatar('me').columnId, avatar('me').x]).toEqual([column, columns[column].node.x]);
  });

  it('follows his distance, with the ball at his feet and his team behind him', async () => {
    const { field, avatar, holder, columns } = await kickOff({ myPlayer: me(0) });
    // Fixes the outcome of random choices that go through chance, so the team's places do not
    // differ from run to run.
    vi.spyOn(RandomUtils, 'chance').mockReturnValue(false);
    expect(avatar('mate6').columnId).toBe(4);
    field.updateMyPlayerScore(90);
    advance(WALK);
    expect([avatar('me').x, holder()]).toEqual([columns[9].node.x, 'me']);
    expect(avatar('mate6').columnId).toBeGreaterThanOrEqual(8);
    // Columns 0 and 10 lie outside the player's range of 1 to 9 and belong to the two keepers, who
    // stay there however far he runs.
    expect([avatar('mate0').columnId, avatar('rivalKeeper').columnId]).toEqual([0, 10]);
  });
});

it('has the opponents come out to meet the player, then fall back', () => {
  assembleGame();
  const formation = GameFieldFormationFactory.getRandomFormation(false, 1);
  // Samples the formation at eleven points from 0 to 1. The column has to rise above its first
  // value on the way, go no further than 5, and be back at 1 at the end.
  const columns = Array.from({ length: 11 }, (_, step) => formation.evaluatePosition(1, step / 10).column);
  expect(Math.max(...columns)).toBeGreaterThan(columns[0]);
  expect(Math.max(...columns)).toBeLessThanOrEqual(5);
  expect(columns.at(-1)).toBe(1);
});

it('keeps the player in front in a shared slot, and lets the next step up when he leaves', async () => {
  const { avatar, columns } = await kickOff({ myTeam: [player('mate0')], enemyTeam: [], myPlayer: me(45) });
  const [mine, mate, column] = [avatar('me'), avatar('mate0'), columns[5]];
  // Distance 45 of 90 puts the player in column 5, so his slot is looked up there. The mate is
  // then forced into the same slot, which makes him the one who is shifted by 50 and 10 and shrunk
  // to 0.8.
  column.addToSlot(mate, true, column.findPlayerSlot(mine) ?? -1);
  expect([mate.x - mine.x, Math.round(mate.y - mine.y), mate.scale, mine.scale]).toEqual([50, -10, 0.8, 1.18]);
  column.removeFromSlot(mine);
  advance(WALK);
  expect([mate.x, mate.scale]).toEqual([column.node.x, 1]);
});

it('has nobody cover the face or name of another, wherever the player stands', async () => {
  const { field, covered } = await kickOff({ myPlayer: me(0) });
  // Visits 19 distances and lets every walk finish before looking, as avatars may well cross each
  // other on the way.
  for (let distance = 0; distance <= 90; distance += 5) {
    field.updateMyPlayerScore(distance);
    advance(WALK);
    expect(covered()).toEqual([]);
  }
});

describe('who plays', () => {
  it('benches bots before people and the offline before the online, whatever their points', async () => {
    // Ten mates compete for seven places. mate9 and mate8 have the most points but are a bot and
    // offline, so they go first; mate0 then misses out on points alone, which leaves 1 to 7. The
    // opponents have no keeper here, so eight of their nine are taken instead of seven.
    const myTeam = squad('mate', 10);
    Object.assign(myTeam[9], { isBot: true });
    Object.assign(myTeam[8], { online: false });
    const { onPitch } = await kickOff({ myTeam, enemyTeam: squad('rival', 9), opponent: undefined });
    expect(onPitch('mate')).toEqual([1, 2, 3, 4, 5, 6, 7].map((index) => `mate${index}`));
    expect(onPitch('rival')).toHaveLength(8);
  });

  it('substitutes a player who goes offline', async () => {
    const { field, avatar, setOnline, count } = await kickOff({ myTeam: squad('mate', 8) });
    setOnline('mate5', false);
    // The leaver is forgotten at once while his avatar still walks off, hence 17 nodes for a
    // moment. The substitute starts from the bench position, and after the walk the count is back
    // at 16.
    expect([field.findPlayer('mate5'), count('GamePlayerAvatar')]).toEqual([undefined, 17]);
    expect(avatar('mate0').viewData.position).toEqual(field.viewData.require('TargetContainer/BenchLeft').position);
    advance(WALK);
    expect([avatar('mate0').y, count('GamePlayerAvatar')]).toEqual([0, 16]);
  });

  it('takes in newcomers, a new keeper and emojis, and ignores a third team', async () => {
    const { field, avatar, onPitch, count } = await kickOff({ myTeam: [], enemyTeam: squad('rival', 2) });
    field.updatePlayerData(player('mate3'));
    // The old keeper becomes a field player and rival0 takes column 10. With the player, mate3 and
    // three opponents that makes five avatars; the removal below must not lower it, as its team id
    // is neither side's.
    field.updateEnemyTeam({ team: [player('rivalKeeper'), player('rival1')], opponent: player('rival0') });
    field.removePlayerFromView({ id: 'rival1', teamId: 'others', isMyTeam: false });
    expect([onPitch('mate'), avatar('rival0').columnId, count('GamePlayerAvatar')]).toEqual([['mate3'], 10, 5]);

    field.updateTeammateEmoji({ userId: 'mate3', isMyTeam: true, emoji: 2 });
    // The emoji's picture is loaded asynchronously, so the sprite is read only when no asset is
    // pending.
    await engine.assets.idle();
    const { spriteFrame } = avatar('mate3').viewData.requireComponent(Sprite, 'ScaleContainer/Emoji');
    expect(spriteFrame).toBe(await engine.assets.fetch(AssetsNames.getGameEmoji(2), SpriteFrame));

    const points = { kind: 'goalPoints', handleIconMovementCompleted: true, goldenSkinEnabled: false } as const;
    // Icons start at the avatar of the target; for someone who is not on the pitch they start from
    // the fixed source on the opponents' side.
    const flyFrom = (targetId: string) => field.getFlyingIconSource({ ...points, targetId, isMyTeam: false });
    expect(flyFrom('rival1')).toEqual(avatar('rival1').viewData.worldPosition);
    expect(flyFrom('benched')).toEqual(field.viewData.require('TargetContainer/FlyingIconSourceRight').worldPosition);
  });
});

describe('the ball', () => {
  it('goes round among the team-mates near the player, and keeps coming back', async () => {
    const { field, avatar, holder } = await kickOff({ myPlayer: me(45) });
    field.passController.startPassScenario(true);
    // The ball is still with the player at this point, so the list of holders begins with him.
    // From here a new entry is added only when the holder changes.
    advance(2900);
    const holders = [holder()];
    for (let time = 0; time < 30_000; time += 100) {
      advance(100);
      if (holder() !== holders.at(-1)) holders.push(holder());
    }
    expect(holders[0]).toBe('me');
    expect(holders.filter((id) => id === 'me').length).toBeGreaterThan(2);
    // Receivers stand from one column behind the player to two ahead. An undefined holder would
    // fail too, since no avatar has an empty id.
    for (const id of holders) expect([-1, 0, 1, 2]).toContain(avatar(id ?? '').columnId - avatar('me').columnId);
  });

  it('lands before it is called back, and then stays', async () => {
    const { field, holder } = await kickOff();
    field.passController.startPassScenario(false);
    // Calling the ball back directly after the pass must not turn it around: the player is not its
    // holder until the flight time is over. The eight looks that follow, a second apart, make sure
    // that no further pass starts.
    field.passController.returnBallToPlayer(false);
    expect(holder()).not.toBe('me');
    advance(FLIGHT);
    for (let second = 0; second < 8; second++, advance(1000)) expect(holder()).toBe('me');
  });

  it('holds a substitution up while it is in the air', async () => {
    // Eight rivals for seven places keep rival0 on the bench, ready to come on for rival4 once the
    // ball has landed.
    const { field, setOnline } = await kickOff({ enemyTeam: squad('rival', 8) });
    field.passController.startPassScenario(false);
    setOnline('rival4', false);
    expect(field.findPlayer('rival0')).toBeUndefined();
    advance(FLIGHT);
    expect(field.findPlayer('rival0')).toBeDefined();
  });

  // Removing the holder has to bring the ball back and release the lock without any time passing,
  // both right after the pass and after its landing. The six seconds that follow show that passing
  // goes on and did not end with the one who left.
  it.each([0, FLIGHT])("is the player's at once when its holder leaves %d ms after the pass", async (time) => {
    const { field, holder, remove } = await kickOff();
    field.passController.startPassScenario(false);
    advance(time);
    remove(holder() ?? '');
    expect([holder(), field.updateLocked]).toEqual(['me', false]);
    const seen = new Set();
    for (let step = 0; step < 60; step++, advance(100)) seen.add(holder());
    expect(seen.size).toBeGreaterThan(1);
  });
});

describe('a versus', () => {
  // In the first two rows the expected number equals the opponents at most one column away: 0, 1,
  // 1, 1 makes four, and the second row has five. In the last row nobody is that near, and both
  // are offered.
  it.each([
    [[0, 1, 1, 1, 2, 3], 4],
    [[2, 1, 1, 0, 1, 1], 5],
    [[3, 4], 2],
  ])('is offered, among opponents %j columns away, with the nearest %d', async (gaps, expected) => {
    const { field, avatar } = await kickOff({ enemyTeam: squad('rival', gaps.length) });
    // The keeper is placed in the player's own column, nearer than most, and must still not be
    // offered: his id ends in no digit, so he would show up as undefined in the list.
    avatar('rivalKeeper').columnId = avatar('me').columnId;
    for (const [index, gap] of gaps.entries()) avatar(`rival${index}`).columnId = avatar('me').columnId + gap;
    const offered = field.getVersusTargets().map((id) => gaps[Number(id.slice(-1))]);
    // The order counts as well: nearest first. The sorted copy leaves gaps as it is, which matters
    // because it is indexed by rival number.
    expect(offered).toEqual(gaps.toSorted().slice(0, expected));
  });

  it('brings the rival beside the player, and back to his place', async () => {
    const { field, avatar, count, covered } = await kickOff();
    const [mine, rival] = [avatar('me'), avatar('rival3')];
    const home = rival.position;
    field.versusController.startVersus('rival3');
    advance(WALK);
    // The rival stands 180 to the right and both are enlarged to 1.2, each with a glow. After the
    // return the player goes back to 1.18, his normal scale, and not to 1.
    expect([Math.round(rival.x - mine.x), rival.scale, mine.scale, count('GameAvatarGlow')]).toEqual([
      180, 1.2, 1.2, 2,
    ]);
    expect(covered()).toEqual([]);
    field.returnFromVersus();
    advance(WALK);
    expect(rival.position).toEqual(home);
    expect([mine.scale, count('GameAvatarGlow'), field.updateLocked]).toEqual([1.18, 0, false]);
  });

  it('glows below every avatar, also while the two part', async () => {
    const { field } = await kickOff();
    // The first two children of the container lie below the others, so both glows have to be found
    // there. The second check comes right after a new distance, which must not move an avatar
    // beneath them.
    const lowest = () => field.viewData.require('PlayersContainer').children.slice(0, 2);
    field.versusController.startVersus('rival3');
    advance(350);
    expect(lowest().map(({ name }) => name)).toEqual(['GameAvatarGlow', 'GameAvatarGlow']);
    field.returnFromVersus();
    field.updateMyPlayerScore(90);
    expect(lowest().map(({ name }) => name)).toEqual(['GameAvatarGlow', 'GameAvatarGlow']);
  });

  it('holds changes up to its own end, though the last rival is still on his way back', async () => {
    const { field } = await kickOff();
    field.versusController.startVersus('rival3');
    field.returnFromVersus();
    // The second versus begins while rival3 is still walking home. His arrival falls within the
    // following walk and must not release the lock, which by then belongs to rival4.
    field.versusController.startVersus('rival4');
    advance(WALK);
    expect(field.updateLocked).toBe(true);
    field.returnFromVersus();
    advance(WALK);
    expect(field.updateLocked).toBe(false);
  });

  type Pitch = Awaited<ReturnType<typeof kickOff>>;
  // Each row ends the versus in a different way. In the second, the new team consists of rival0
  // and rival1, so rival3 is gone with the replacement; in the third, a new walk interrupts the
  // one that would have ended the versus.
  it.each<[string, (pitch: Pitch) => void]>([
    ['the rival leaves his team', ({ remove }) => remove('rival3')],
    ['the opposing team is replaced', ({ field }) => field.updateEnemyTeam({ team: squad('rival', 2) })],
    [
      'a new distance crosses his way back',
      ({ field }) => {
        field.returnFromVersus();
        field.updateMyPlayerScore(5);
      },
    ],
  ])('holds no change up any longer when %s', async (_, happen) => {
    // Three mates leave places free, so mate9 can come on as soon as changes are let through. His
    // absence before that shows that the lock held him up, not a full team.
    const pitch = await kickOff({ myTeam: squad('mate', 3) });
    pitch.field.versusController.startVersus('rival3');
    pitch.field.updatePlayerData(player('mate9'));
    expect(pitch.onPitch('mate')).not.toContain('mate9');
    happen(pitch);
    advance(WALK);
    expect(pitch.onPitch('mate')).toContain('mate9');
  });
});

it('leaves no lock, avatar or glow behind when it is cleared in the middle of things', async () => {
  const { field, count } = await kickOff();
  field.passController.startPassScenario(false);
  field.versusController.startVersus('rival3');
  field.clear();
  // Data that arrives after clear must not bring an avatar back. The long wait gives any callback
  // left over from the pass or the versus time to run.
  field.updatePlayerData(player('mate9'));
  advance(8000);
  expect([field.updateLocked, count('GamePlayerAvatar'), count('GameAvatarGlow')]).toEqual([false, 0, 0]);
});

it('shows only striker and keeper for penalties, also when the keeper changes or is missing', async () => {
  const field = new PenaltyGameFieldViewLogic((await mountScreen()).require('PenaltyField'));
  const places = () => field.viewData.require('PlayersContainer').children.map(({ position }) => position);
  const [goal, spot] = ['Goalkeeper', 'Striker'].map(
    (name) => field.viewData.require(`TargetContainer/${name}`).position,
  );
  field.setData(segment());
  // Seven mates and seven rivals are in the data, yet two avatars appear, keeper first. They stand
  // in their places at once, without a walk.
  expect(places()).toEqual([goal, spot]);
  field.updateEnemyTeam({ team: [], opponent: player('rival1') });
  expect([places().length, field.findPlayer('rival1')?.position]).toEqual([2, goal]);
  field.setData(segment({ opponent: undefined }));
  expect(places()).toEqual([spot]);
});
