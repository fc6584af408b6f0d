/*
 * Mounts the duel scene and checks its animations in two ways. The first test poses an actor at
 * the end of one clip and at the start of each clip that may follow, and measures how far the
 * poses are apart. The second plays a duel through `DuelMinigameViewLogic` and then looks at who
 * is still moving and who has a sad face. Each case assembles the game and mounts the scene for
 * itself.
 */
import { describe, expect, it } from 'vitest';
import { Camera } from '#engine/3d/Camera';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { ClipPlayer } from '#engine/animation/ClipPlayer';
import type { Node } from '#engine/core/Node';
import type { Transform } from '#engine/math/Transform';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { LookComponent } from '#game/view/component/LookComponent';
import { DuelMinigameViewLogic } from '#game/view/vl/minigame/duel/DuelMinigameViewLogic';
import { advance, mountLoaded } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

/**
 * Part of the clip names and, in capitals, the keys of `DuelMinigameCards`: the spelling has to
 * suit both.
 */
const MOVES = ['Dribble', 'Shot', 'Pass'];
/**
 * With the endings DefWin and DefFail this gives six names, from duelDribbleDefWin to
 * duelPassDefFail.
 */
const named = (prefix: string, ...endings: string[]) =>
  MOVES.flatMap((move) => endings.map((ending) => prefix + move + ending));

/**
 * An actor with a skeleton is judged by its bones, another by the eyes of the cameras beneath it.
 */
function placesOf(actor: Node, clip: string, seconds: number): Transform[] {
  const player = actor.requireComponent(ClipPlayer);
  expect(player.getClip(clip), clip).toBeDefined();
  player.pose(clip, seconds);
  const bones = actor.getComponent(SkeletalAnimation)?.bones;
  return bones ? [...bones] : actor.getComponentsInChildren(Camera).map(({ eye }) => eye);
}

// Clip names are spelled as each actor has them: duelSlowout for the player, but duelSlowOut for
// the ball.
it.each([
  ['Player', 'duelIntro', ['duelSlowout']],
  ['Player', 'duelSlowout', named('duel', '')],
  ['Ball', 'duelIntro', ['duelSlowOut']],
  ['Ball', 'duelSlowOut', named('duel', '', 'DefWin')],
  ['Defender', 'duelIntro', named('duel', 'DefWin', 'DefFail')],
  ['CameraAim', 'CameraIntro', ['CameraSlowout']],
  ['CameraAim', 'CameraSlowout', named('Camera', '', 'Def')],
])('the duel\'s %s goes on from "%s" without a jump', async (name, before, sequels) => {
  assembleGame();
  const actor = (await mountLoaded(AssetsNames.DUEL_MINIGAME)).requireComponent(ClipPlayer, name).node;
  const end = placesOf(actor, before, Number.POSITIVE_INFINITY);
  // The origin would show only a shift; a point away from it also moves with a turn or a change of
  // size.
  const probe = { x: 1, y: 1, z: 1 };
  for (const sequel of sequels) {
    const gaps = placesOf(actor, sequel, 0).map((place, index) =>
      place.apply(probe).distanceTo(end[index].apply(probe)),
    );
    expect(Math.max(...gaps), sequel).toBeLessThan(0.05);
  }
});

describe.each(MOVES)('after a %s', (move) => {
  it.each([
    ['won', true, { Player: false, Defender: true }],
    ['lost', false, { Player: true, Defender: false }],
  ])('that is %s, the loser grieves and nobody stands like a statue', async (_, success, grieving) => {
    assembleGame();
    const scene = await mountLoaded(AssetsNames.DUEL_MINIGAME);
    const type = DuelMinigameCards[move.toUpperCase() as 'DRIBBLE' | 'SHOT' | 'PASS'];
    const clips = { type, success, enemyType: DuelMinigameCards.TACKLE, oppositeToPlayer: type, enemyCards: [] };
    new DuelMinigameViewLogic(scene).playDuelAnimation(clips);
    advance(10_000);
    const actors = scene.getComponentsInChildren(LookComponent).filter(({ node }) => node.activeInHierarchy);
    expect(actors.filter(({ node }) => !node.requireComponent(ClipPlayer).isPlaying())).toEqual([]);
    const isSad = ({ node, looks, portrait }: LookComponent) =>
      node.requireComponent(MeshRenderer, 'Face').mesh === looks[portrait].sadFace;
    // Only the two actors named in the row are compared; others in the scene may look as they
    // like.
    expect(Object.fromEntries(actors.map((actor) => [actor.node.name, isSad(actor)]))).toMatchObject(grieving);
  });
});
