import { facade } from '#engine/framework/Facade';
import { createPlayerProxies } from '#game/controller/startup/proxies';

/** Whoever plays next finds the game as on its first launch. A reload has to follow, as nothing is left to show. */
export function forgetPlayer(): void {
  for (const proxy of facade.listProxies()) proxy.onReload();
  for (const proxy of createPlayerProxies()) facade.registerProxy(proxy);
}
