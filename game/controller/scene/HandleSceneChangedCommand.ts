import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TimerNames } from '#game/constants/timer/TimerNames';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import type { TimerProxy } from '#game/model/timer/TimerProxy';

/** Tells the named timers, each of which runs in certain scenes only. A socket that died on the way tries anew. */
export class HandleSceneChangedCommand extends SimpleCommand<string> {
  execute({ body: sceneName }: Notification<string>): void {
    for (const name of Object.values(TimerNames)) this.facade.findProxy<TimerProxy>(name)?.setCurrentScene(sceneName);
    this.facade.retrieveProxy(SocketProviderProxy).reviveSockets();
  }
}
