import type { SocketRoute } from '../SocketRoute';
import { chatEvents } from './chat';
import { penaltyEvents } from './penalty';
import { reportEvents } from './reports';
import { roomEvents } from './rooms';

/** A feature is one file of events in this folder, and one line here. Handlers of one event run in this order. */
export const socketRoutes: SocketRoute[] = [...roomEvents, ...chatEvents, ...penaltyEvents, ...reportEvents];
