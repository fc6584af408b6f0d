import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { shown } from '../road';

type Plight = 'is busy' | 'looks ready and takes no tap' | 'looks busy and takes taps';

/** For so long it is borne, in milliseconds of the game's time. Any animation is over by then, and any two in a row. */
const PATIENCE: Record<Plight, number> = {
  'is busy': 6000,
  'looks ready and takes no tap': 8000,
  'looks busy and takes taps': 1000,
};
/** Their buttons ask no input gate. */
const UNGATED = ['TeamInfoWindow', 'PassMinigameWindow', 'LiveMatchRewardWindow', 'TutorialAnnotation'];
/** What else tells the player to wait: the countdown of the penalty queue, and the loading scene. */
const WAITING_SIGNS = ['QueueContent/Timer', 'LoadingProgressGroup', 'LoadingSpinner'];
/** The league's page is meant to open without a spinner, however long it takes. */
const SPARED_BLOCK = ScenarioNames.ROOM_LEADERBOARD_OPEN_SCENARIO;

/** Looks at the game again and again, and notes what a player should not have to bear for so long. */
export class Watch {
  private readonly faults: string[] = [];
  private plight: Plight | undefined;
  private start = 0;
  private blocks = '';

  /** @param delay that the player has brought about himself, and bears behind a spinner */
  constructor(private readonly delay: number) {}

  look(): void {
    const plight = findPlight();
    if (plight !== this.plight) {
      this.judge();
      this.plight = plight;
      this.start = engine.clock.now();
    }
    this.blocks = namesOfBlocks();
  }

  /** Gives what was wrong, with what still is. */
  conclude(): readonly string[] {
    this.judge();
    return this.faults;
  }

  private judge(): void {
    if (!this.plight || this.blocks === SPARED_BLOCK) return;
    const patience = PATIENCE[this.plight] + (this.plight === 'is busy' ? this.delay : 0);
    const time = engine.clock.now() - this.start;
    if (time > patience) this.faults.push(`For ${(time / 1000).toFixed(1)} s the game ${this.plight} (${this.blocks})`);
  }
}

export const namesOfBlocks = (): string =>
  facade
    .retrieveProxy(UserInputProxy)
    .activeBlocks.map(({ name }) => name)
    .join(', ');

/** None if he can go on. */
export function findPlight(): Plight | undefined {
  // It lies over a spinner too.
  if (facade.hasMediator(MediatorNames.MESSAGE_POPUP)) return undefined;
  const [first, ...others] = facade.retrieveProxy(UserInputProxy).activeBlocks;
  const isAllowedByAll = (name: string) => others.every((block) => block.allowedNotifications?.includes(name));
  const isBlocked = first !== undefined && !first.allowedNotifications?.some(isAllowedByAll);
  const hasSpinner = facade.hasMediator(OverlayRequests.BLOCK_SCREEN_WITH_OVERLAY);
  if (hasSpinner) return isBlocked ? 'is busy' : 'looks busy and takes taps';
  return isBlocked && ![...WAITING_SIGNS, ...UNGATED].some(shown) ? 'looks ready and takes no tap' : undefined;
}
