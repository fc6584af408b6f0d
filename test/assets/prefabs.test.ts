/*
 * Goes through the bundled prefabs and scenes and the name tables to find references that lead
 * nowhere. Prefabs are mounted and run with their hidden nodes switched on, and their animation
 * tracks are bound to the nodes that are there. Texts are read from instances that are not
 * mounted. The tests collect what is wrong into lists of strings and expect them to be empty, so
 * that a failure shows the culprits.
 */
import { expect, it, vi } from 'vitest';
import { modules } from '#assets/bundle';
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { Prefab } from '#engine/prefab/Prefab';
import { TextComponent } from '#engine/text/TextComponent';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { SceneNames } from '#game/constants/scene/SceneNames';
import { mountLoaded, play } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

/** A file of numbered kin stands for its members. */
async function membersOf(path: string): Promise<string[]> {
  return [...(await modules.load(path)).keys()];
}

/** Nodes that a clip moves and a view adds. */
const ADDED_BY_VIEWS = /^DuelCard_\d$/;

/**
 * Lists the tracks that find no node to move, written as clip, path and property. A track is bound
 * from the node that holds the animation, since its path starts there.
 */
const loneTracks = (root: Node): string[] =>
  root
    .getComponentsInChildren(Animation)
    .flatMap(({ node, clips }) =>
      clips.flatMap(({ name, tracks }) =>
        tracks
          .filter((track) => !track.bind(node) && !ADDED_BY_VIEWS.test(track.path))
          .map(({ path, property }) => `${name}: ${path}.${property}`),
      ),
    );

it.each(modules.paths.filter((path) => path.startsWith('prefabs/')))(
  '%s finds its assets, runs, and has every node that its clips move',
  async (file) => {
    // The spy is set before the first member is mounted and read after the last, so an error
    // logged by one member fails the test of the whole file.
    const error = vi.spyOn(console, 'error');
    for (const path of await membersOf(file)) {
      // Assembled again for each member, so that one does not run in the game that the member
      // before it has used.
      assembleGame();
      const root = await mountLoaded(path);
      // Nodes that start hidden are switched on too, or their components would not run and their
      // faults would go unseen.
      root.walk((node) => Object.assign(node, { active: true }));
      await play(50);
      // Read after some time has run, so nodes that a component adds at its start count as
      // present.
      expect(loneTracks(root)).toEqual([]);
    }
    expect(error).not.toHaveBeenCalled();
  },
);

/** The same in every language. The credits quote licences. */
const REAL_WORDS = /^(GO!|VS|[^\p{L}\d]*)$/u;

it('has no words in a prefab or a scene but those of the text tables: a sample is marked, and stays blank', async () => {
  assembleGame();
  // Leaves out what lies in a dev folder directly under prefabs or scenes, and any path there with
  // Credits in it.
  const files = modules.paths.filter((path) => /^(prefabs|scenes)\/(?!dev\/|.*Credits)/.test(path));
  const assets = (await Promise.all(files.map((file) => modules.load(file)))).flatMap((members) => [...members]);
  const words = assets.flatMap(([path, asset]) => {
    const texts = asset instanceof Prefab ? asset.instantiate().getComponentsInChildren(TextComponent) : [];
    // Besides the two fixed words, a string passes if it has neither letters nor digits. An empty
    // string or "%" is fine, while "x5" is reported with the path of its prefab.
    return texts.filter(({ string }) => !REAL_WORDS.test(string)).map(({ string }) => `${path}: ${string}`);
  });
  expect(words).toEqual([]);
});

it('has an asset for every name in the tables', async () => {
  assembleGame();
  // Counts from 1 and includes the last number: upTo(3) gives 1, 2, 3.
  const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);
  const paths = [
    ...Object.values(AssetsNames).filter((value) => typeof value === 'string'),
    ...Object.values(SceneNames).map((scene) => `scenes/${scene}`),
    ...upTo(12).map(AssetsNames.getFlyingIcon),
    ...['Center', 'Flat', 'GateLeft', 'GateRight'].map(AssetsNames.getFieldTile),
    ...['avatar', 'ball'].map(AssetsNames.getTargetUIByType),
    ...upTo(9).map(AssetsNames.getPlayerSkinMaterial),
    ...upTo(9).map(AssetsNames.getPassMinigamePlayerMaterial),
    ...upTo(9).map(AssetsNames.getPlayerMasks),
  ];
  // Settled rather than awaited together, so that one rejected path does not hide the others. The
  // results keep the order of the paths, which lets the next line match them by index.
  const loads = await Promise.allSettled(paths.map((path) => engine.assets.fetch(path)));
  expect(paths.filter((_, index) => loads[index].status === 'rejected')).toEqual([]);
});
