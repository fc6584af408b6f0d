/** Who is who in the minigames. */
import { expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { facade } from '#engine/framework/Facade';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { LookComponent } from '#game/view/component/LookComponent';
import { until } from '#test/support/backend';
import { playUntilAction } from '#test/support/minigame';
import { requireShown, shown } from '#test/support/road';

/**
 * Reads the portrait from the figure on screen, so the tests compare what is displayed with what
 * the models hold.
 */
const lookOf = (path: string) => requireShown(path).requireComponent(LookComponent).portrait;

it('lets the duellists take after their portraits, and somebody else help', async () => {
  const { backend } = await playUntilAction('VVV');
  await until(() => shown('DuelMinigame/Player'));
  const [me, opponent] = [lookOf('DuelMinigame/Player'), lookOf('DuelMinigame/Defender')];
  // The player's portrait is looked up by view type, while the opponent's is his skin id itself.
  expect(me).toBe(FACE_PORTRAITS[backend.switches.me.viewType]);
  expect(opponent).toBe(facade.retrieveProxy(GameProxy).duelMinigame?.opponent.opponentAvatar.skinId);
  // The assistant is switched on by hand, because lookOf needs a figure that is shown.
  requireShown('DuelMinigame').require('Assistant').active = true;
  expect([me, opponent]).not.toContain(lookOf('DuelMinigame/Assistant'));
});

it('puts the opponent in goal', async () => {
  await playUntilAction('GGG');
  await until(() => shown('GateShotMinigame/Goalkeeper'));
  // The action is read once the goalkeeper is on screen, so it is the one that this minigame was
  // opened with.
  const { gateShotInfo } = facade.retrieveProxy(GameActionProxy).action ?? {};
  expect(lookOf('GateShotMinigame/Goalkeeper')).toBe(gateShotInfo?.opponentAvatar.skinId);
});

it('offers five team-mates for a pass, each another one', async () => {
  const { backend } = await playUntilAction('KKK');
  await until(() => shown('PassMinigame/Players/P1'));
  const players = requireShown('PassMinigame/Players').children;
  const pictures = players.map((player) => player.requireComponent(Sprite, 'Player/Player').spriteFrame?.path);
  const members = facade.retrieveProxy(TeamProxy).getMyTeam()?.players ?? [];
  // Builds the same texture paths that the sprites report, with the player himself left out, so
  // that both lists can be compared as strings.
  const mates = members
    .filter(({ isMe }) => !isMe)
    .map(({ avatar }) => `textures/playerFigure/Player_${avatar.skinId}`);
  // A set drops duplicates, so a size of 5 proves that no two pictures are alike.
  expect(new Set(pictures).size).toBe(5);
  // Each picture must belong to a team-mate, but the team may have more members than are offered.
  expect(mates).toEqual(expect.arrayContaining(pictures));
  expect(pictures).not.toContain(`textures/playerFigure/Player_${backend.switches.me.avatarId}`);
});
