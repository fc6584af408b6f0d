import { lookUp, post, Service } from '../http/Route';

export const tutorialRoutes = [
  post(Service.GAME, '/tutorial/next', ({ world, me }) => world.tutorial.completeModule(me)),

  post(Service.GAME, '/tutorial/skip', ({ world, me }) => world.tutorial.end(me)),

  // Like every request, it shows that the session holds and that the player is still there.
  lookUp(Service.GAME, '/tutorial/sessionCheck', () => {}),
];
