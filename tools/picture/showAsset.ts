/*
 * Puts one prefab or scene on the running engine, brings it to a requested state and returns the
 * part of the frame that it covers. The asset is built and given emblems, then run directly or
 * inside a makeshift scene, before nodes are switched and a clip is posed. Lookups and the final
 * measurement start from the asset's own root, so a backdrop added around it is not counted.
 */
import { Canvas } from '#engine/2d/Canvas';
import { Sprite } from '#engine/2d/Sprite';
import { Camera } from '#engine/3d/Camera';
import { Figure3D } from '#engine/3d/Figure3D';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { Scene3D } from '#engine/3d/Scene3D';
import { Space3D } from '#engine/3d/Space3D';
import { ClipPlayer } from '#engine/animation/ClipPlayer';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { ComponentType } from '#engine/core/Component';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { Node } from '#engine/core/Node';
import { boundsOf, type Point, type Rect } from '#engine/math/geometry';
import { Prefab } from '#engine/prefab/Prefab';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { EMBLEM_SIZE } from '#kit';
import type { Showing } from './Showing';

export async function showAsset({ asset, clip, on = [], off = [] }: Showing): Promise<Rect> {
  const root = (await loadPrefab(asset)).instantiate();
  await fillEmblemHosts(root);
  const isScene = root.getComponentsInChildren(Canvas).length > 0 || asset.startsWith('scenes/');
  engine.scenes.run(isScene ? root : await sceneAround(root));
  // Switching off comes second, so a node named in both lists ends inactive, as does an ancestor
  // that switchOn has just activated.
  for (const node of on.flatMap((name) => nodesNamed(root, name))) switchOn(node, root);
  for (const node of off.flatMap((name) => nodesNamed(root, name))) node.active = false;
  await settle();
  if (clip) holdClip(root, clip);
  // Lets a frame pass with the new pose, and ends any loads it started, before the area is
  // measured.
  await settle();
  return coveredArea(root);
}

async function loadPrefab(asset: string): Promise<Prefab> {
  if (!asset.startsWith('/')) return engine.assets.fetch(asset, Prefab);
  // "/a/Card.tsx#Small" takes the export "Small" of that module; without "#", the default export
  // is used.
  const [address, name = 'default'] = asset.split('#');
  const prefab = new Prefab((await import(/* @vite-ignore */ address))[name]);
  // This prefab is made by hand, so what it depends on is fetched here, before the caller
  // instantiates it.
  await Promise.all(prefab.dependencies.map((path) => engine.assets.fetch(path)));
  return prefab;
}

/** In the game, views put emblems into the kit's empty `TeamLogo` nodes. */
async function fillEmblemHosts(root: Node): Promise<void> {
  const emblem = await loadPrefab(AssetsNames.TEAM_AVATAR);
  root.walk((node) => {
    const isEmpty = node.children.length === 0 && node.components.length === 0;
    // Size and emptiness decide, not the node's name: both sides must equal EMBLEM_SIZE exactly.
    if (isEmpty && node.width === EMBLEM_SIZE && node.height === EMBLEM_SIZE) node.addChild(emblem.instantiate());
  });
}

async function sceneAround(prefab: Node): Promise<Node> {
  const [scene, canvas] = [new Node('Preview'), new Node('Canvas')];
  const { width, height } = engine.view.frameSize;
  // A 1080 by 2400 frame gives 0.45, below 0.5625, and fits the width; 1920 by 1080 gives 1.78 and
  // fits the height.
  const isNarrow = width / height <= 1080 / 1920;
  canvas.addComponent(Canvas, { fitWidth: isNarrow, fitHeight: !isNarrow });
  scene.addChild(canvas);
  if (prefab.getComponent(Scene3D)) {
    scene.addChild(prefab);
    if (prefab.getComponentsInChildren(Camera).length === 0) addCamera(prefab);
    return scene;
  }
  canvas.addComponent(Sprite, { spriteFrame: await engine.assets.fetch('textures/ui/Night', SpriteFrame) });
  canvas.addChild(prefab);
  const has = (type: ComponentType) => prefab.getComponentsInChildren(type).length > 0;
  // Meshes with no Space3D among them get a Figure3D on the prefab's root, whose content size is
  // replaced too.
  if (has(MeshRenderer) && !has(Space3D)) makeFigure(prefab);
  return scene;
}

/** Scenery is seen from behind the penalty spot. */
function addCamera(scenery: Node): void {
  const node = new Node('Camera');
  node.setPosition(0, 2.5, -22);
  node.angleY = 180;
  node.addComponent(Camera, { fov: 55 });
  scenery.addChild(node);
}

function makeFigure(model: Node): void {
  model.setContentSize(1000, 1400);
  model.addComponent(Figure3D);
}

/**
 * A path that find resolves gives one node; otherwise every node of that name counts. No match
 * throws, so a mistyped name does not pass unnoticed.
 */
function nodesNamed(root: Node, name: string): Node[] {
  const atPath = root.find(name);
  if (atPath) return [atPath];
  const found: Node[] = [];
  root.walk((node) => node.name === name && found.push(node));
  if (found.length === 0) throw new Error(`"${root.name}" has no node "${name}"`);
  return found;
}

/**
 * Activates the ancestors as well, up to and including root, since an inactive parent would keep
 * the node hidden.
 */
function switchOn(node: Node, root: Node): void {
  node.active = true;
  if (node !== root && node.parent) switchOn(node.parent, root);
}

function holdClip(root: Node, clip: string): void {
  const [name, seconds = 'Infinity'] = clip.split('@');
  const players = root.getComponentsInChildren(ClipPlayer).filter((player) => player.getClip(name));
  if (players.length === 0) throw new Error(`Nothing in "${root.name}" has the clip "${name}"`);
  for (const player of players) {
    player.stop();
    player.pose(name, Number(seconds));
  }
}

/** Waits for the loads under way, and for a frame that leaves none. */
async function settle(): Promise<void> {
  do {
    await engine.assets.idle();
    // Resolves only while the engine is updating, so a scene must be running first.
    await new Promise((resolve) => engine.events.once(EngineEvent.AFTER_UPDATE, resolve));
  } while (engine.assets.busy);
}

function coveredArea(root: Node): Rect {
  if (root.getComponent(Scene3D)) return { x: 0, y: 0, ...engine.view.frameSize };
  // Root's own position keeps the list from being empty when no node is active.
  const corners: Point[] = [engine.view.worldToFrame(root.worldPosition)];
  root.walk((node) => {
    if (!node.activeInHierarchy) return;
    const { x, y, width, height } = node.worldBox;
    corners.push(engine.view.worldToFrame({ x, y }), engine.view.worldToFrame({ x: x + width, y: y + height }));
  });
  return boundsOf(corners);
}
