import { openPost, type Route, Service } from '../http/Route';

/** Open, since a client may have something to report before it has logged in. */
function report(service: Service, path: string, kind: string): Route {
  const route = openPost(service, path, ({ world, body, reports }) => reports.append(kind, world.now, body.members));
  return { ...route, changes: false };
}

export const reportRoutes = [report(Service.FUNNEL, '/reportCrash', 'crash'), report(Service.DEBUG, '/log', 'debug')];
