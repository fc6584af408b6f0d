import { engine } from '#engine/core/Engine';
import { Label } from '#engine/text/Label';

const MAX_LINES = 20;

/** A log on the screen, for phones without a console: add the label "Canvas/DebugLabel" to the scene to see it. */
export class LoadingSceneDebugLogger {
  static log(text: string): void {
    const label = engine.scenes.current?.find('Canvas/DebugLabel')?.getComponent(Label);
    if (label) label.string = [...label.string.split('\n'), text].slice(-MAX_LINES).join('\n');
  }
}
