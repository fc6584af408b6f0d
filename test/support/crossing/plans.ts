import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { type CrossingEvent, EVENTS } from './events';
import { SITUATIONS, type Situation } from './situations';

/** When the event comes, counted from the last step of the situation's way. */
interface Moment {
  /** None is once the player has come there. */
  readonly delay?: number;
  /** How long the answers that he waits for take. */
  readonly slowness: number;
}

/** One situation, and what happens in it. */
export interface Plan extends Moment {
  readonly name: string;
  readonly situation: Situation;
  readonly event: CrossingEvent;
}

const AT_REST: Moment = { slowness: 0 };
const MOMENTS: [string, Moment][] = [
  ['in', AT_REST],
  ['into', { delay: 150, slowness: 0 }],
  // What is left of the answer is longer than a wait without a spinner is borne.
  ['slowly into', { delay: 1000, slowness: 10_000 }],
];
const PACE = 500;

function momentsOf({ way, lasts = 0 }: Situation): [string, Moment][] {
  // He is there as soon as he has signed in.
  if (way.length === 0) return [['in', AT_REST]];
  const times = Array.from({ length: lasts / PACE }, (_, index) => (index + 1) * PACE);
  return [...MOMENTS, ...times.map((delay): [string, Moment] => [`${delay / 1000} s into`, { delay, slowness: 0 }])];
}

const canMeet = (situation: Situation, event: CrossingEvent): boolean =>
  (situation.needsTeam !== false || event.isForAll === true) &&
  (situation.isOnIos !== false || event.platform !== BuildTypePlatform.IOS) &&
  !(situation.needsDailyCheck && event.needsDailyCheck);

function listPlans(): Plan[] {
  return Object.entries(SITUATIONS).flatMap(([place, situation]) =>
    momentsOf(situation).flatMap(([when, moment]) =>
      Object.entries(EVENTS)
        .filter(([, event]) => canMeet(situation, event))
        .map(([what, event]) => ({ name: `${when} ${place} + ${what}`, situation, event, ...moment })),
    ),
  );
}

/** "all", the full name of one, a part of several such as "+ midnight", or a list of these. */
export function findPlans(text: string): Plan[] {
  const plans = listPlans();
  if (text === 'all') return plans;
  return text.split(',').flatMap((part) => {
    const exact = plans.filter(({ name }) => name === part);
    return exact.length > 0 ? exact : plans.filter(({ name }) => name.includes(part));
  });
}
