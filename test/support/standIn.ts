import { facade } from '#engine/framework/Facade';
import { ModelProxy } from '#engine/framework/ModelProxy';

/** Puts a proxy with just these members in the place of the one of that name. */
export function standIn<Members extends object>(proxyName: string, members: Members): Members {
  const proxy = Object.assign(new ModelProxy(proxyName), members);
  facade.registerProxy(proxy);
  return proxy;
}
