import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TimerNames } from '#game/constants/timer/TimerNames';
import type { TimerProxy } from '#game/model/timer/TimerProxy';

/** Tells the named timers, each of which runs in certain scenes only. */
export class HandleSceneChangedCommand extends SimpleCommand<string> {
  execute({ body: sceneName }: Notification<string>): void {
    for (const name of Object.values(TimerNames)) this.facade.findProxy<TimerProxy>(name)?.setCurrentScene(sceneName);
  }
}
