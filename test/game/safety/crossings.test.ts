/*
 * Runs each planned crossing as a test of its own, then plants faults to prove that such a run
 * does fail. The plans come from KICKVALE_CROSSINGS or, without it, from CHOSEN; findPlans turns
 * the text into plans and `run` plays them one by one. The second suite bypasses findPlans and
 * hands `run` a plan whose event plants the fault, expecting a rejection that names both the fault
 * and the way to repeat the run.
 */
import { describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { Crossing } from '#test/support/crossing/Crossing';
import { findPlans, type Plan } from '#test/support/crossing/plans';
import { SITUATIONS } from '#test/support/crossing/situations';

/** What has once stranded a player or kept him waiting without a spinner, and what waits for one tap only. */
const CHOSEN = [
  'in penalty reward + late daily bonus',
  'in penalty reward + midnight',
  'in match reward + late invitation to share',
  'in settings in a match + kick',
  'in payment + short absence',
  'in store + short absence during a daily check',
  'into turn + new season during a daily check',
  'slowly into player in a match + whistle',
  'slowly into transfers in a match + final whistle',
  'slowly into transfers in a match + new season',
  'slowly into cup + whistle',
  'slowly into claimed boots reward + whistle',
  'slowly into sign-in before a purchase + whistle',
  'slowly into deleted account + lost socket',
  'slowly into new season + kick',
  '1 s into shot at goal + whistle',
  '2 s into turn + final whistle',
  'into shoot-out + new season',
  'in level-up + short absence',
  'in lesson 2.4 + lost socket',
];

async function run(plan: Plan): Promise<void> {
  const crossing = await Crossing.start(plan);
  await crossing.run();
}

/**
 * The chosen names are joined by commas into one text, the same form in which the variable is
 * read.
 */
const plans = findPlans(process.env.KICKVALE_CROSSINGS ?? CHOSEN.join());

// The name is paired with the plan just for the test title; the test itself takes the plan alone.
it.for(plans.map((plan) => [plan.name, plan] as const))('%s strands no player', { timeout: 300_000 }, ([, plan]) =>
  run(plan),
);

// Skipped when particular crossings are asked for, so that a repeated run plays nothing else.
describe.skipIf(process.env.KICKVALE_CROSSINGS)('a crossing finds', () => {
  const input = () => facade.retrieveProxy(UserInputProxy);
  // Called without names it allows nothing at all; block('anyTap') still names one notification
  // that may pass.
  const block = (...allowed: string[]) => input().addBlockRequest(new BlockInputsVO('planted', false, allowed));
  const unblock = () => input().removeBlockRequest('planted');
  const spin = () => facade.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
  const spinUnblocked = () => {
    spin();
    // The overlay brings a block of its own. Clearing the requests leaves a spinner that blocks
    // nothing.
    input().removeAllRequests();
  };
  const stop = () => facade.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);

  it.each([
    ['a block for good', 'No way back', block],
    ['a block that waits for nothing', 'Refused for no reason: store', () => block('anyTap')],
    ['a block without a spinner', 'For 9.8 s the game looks ready and takes no tap', block, unblock],
    ['a long wait', 'For 9.8 s the game is busy', spin, stop],
    ['a spinner without a block', 'For 9.8 s the game looks busy', spinUnblocked, stop],
    ['an error', 'Broken', () => console.error('Broken')],
  ])('%s', async (_case, fault, plant, mend = () => {}) => {
    // Strikes as the event of the plan, and mends the fault 10 s later where there is a mend. The
    // cases without one stay broken for good, apart from the error, which is a single moment.
    const strike = () => {
      plant();
      engine.clock.after(10_000, mend);
    };
    const plan = { name: 'in store + fault', situation: SITUATIONS.store, event: { strike }, slowness: 0 };
    // [^]* also matches line breaks, so the hint for repeating the run may stand any number of
    // lines below the fault.
    await expect(run(plan)).rejects.toThrow(new RegExp(`${fault}[^]*KICKVALE_CROSSINGS="in store`));
  });
});
