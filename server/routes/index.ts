import type { Route } from '../http/Route';
import { accountRoutes } from './account';
import { configRoutes } from './config';
import { contestRoutes } from './contests';
import { cupRoutes } from './cups';
import { dailyBonusRoutes } from './dailyBonus';
import { goldenBootRoutes } from './goldenBoot';
import { leaderboardRoutes } from './leaderboards';
import { loginRoutes } from './login';
import { messageRoutes } from './messages';
import { penaltyRoutes } from './penalty';
import { playerRoutes } from './player';
import { reportRoutes } from './reports';
import { seasonRoutes } from './season';
import { storeRoutes } from './store';
import { teamRoutes } from './teams';
import { turnRoutes } from './turns';
import { tutorialRoutes } from './tutorial';

/** A feature is one file of routes in this folder, and one line here. */
export const routes: Route[] = [
  ...loginRoutes,
  ...accountRoutes,
  ...playerRoutes,
  ...configRoutes,
  ...contestRoutes,
  ...turnRoutes,
  ...tutorialRoutes,
  ...dailyBonusRoutes,
  ...teamRoutes,
  ...seasonRoutes,
  ...cupRoutes,
  ...goldenBootRoutes,
  ...penaltyRoutes,
  ...leaderboardRoutes,
  ...messageRoutes,
  ...storeRoutes,
  ...reportRoutes,
];
