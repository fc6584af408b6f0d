import { engine } from '#engine/core/Engine';
import { Prefab } from '#engine/prefab/Prefab';
import { NodeGroup } from './constants/scene/NodeGroup';
import { SceneNames } from './constants/scene/SceneNames';
import { platform } from './platform/Platform';
import { I18n } from './utils/I18n';

/** Runs the launch scene on a booted engine, once the phone is ready and the player's language has arrived. */
export async function launch(): Promise<void> {
  engine.physics.groups = Object.values(NodeGroup);
  const [scene] = await Promise.all([
    engine.assets.fetch(`scenes/${SceneNames.STARTUP_SCENE}`, Prefab),
    I18n.load(),
    platform.phone.ready(),
  ]);
  engine.scenes.run(scene.instantiate());
}
