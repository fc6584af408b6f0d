import { vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { tap } from '../engine';
import { findTargets, pathOf, type Target } from '../randomPlayer/screen';
import { shown } from '../road';
import { currentStep, wantedControl } from '../tutorial';

const WAY_OUT = /(Close|Back|Ok|Confirm|Continue|Collect|Claim|Proceed|Guest|Join)\w*$|Button(Close|Continue|Guest)$/;

/** By buttons that ask no gate. */
const LEADS_AWAY = /(Close|Back|Cancel)\w*$|ButtonClose$|MessagePopup/;

/** A player who wants to go back to the match list, and knows no screen. */
export class WayBack {
  /** How often each thing has been tapped. */
  private readonly tries = new Map<string, number>();

  constructor(private readonly note: (move: string) => void) {}

  /** With its navigation bar within reach. */
  get isAtEnd(): boolean {
    const { activeBlocks } = facade.retrieveProxy(UserInputProxy);
    if (currentStep() || activeBlocks.length > 0 || !shown('MatchSelection')) return false;
    return findTargets().some(({ path }) => path.endsWith('LowerUI/PlayerButton'));
  }

  /** Taps what the tutorial asks for, or whatever looks like a way out, or anything else when that leads nowhere. */
  tapOn(): void {
    const weigh = ({ path }: Target) => (WAY_OUT.test(path) ? 0 : 2) + (this.tries.get(path) ?? 0);
    const target = currentStep()
      ? wantedControl()
      : findTargets()
          .sort((one, other) => weigh(one) - weigh(other))
          .at(0);
    if (!target) return;
    const path = 'path' in target ? target.path : pathOf(target);
    this.tries.set(path, (this.tries.get(path) ?? 0) + 1);
    this.note(`tap ${path}`);
    tap('point' in target ? target.point : target);
  }

  /** What is within reach and yet refused. The gate lets nothing through meanwhile, so that trying changes little. */
  findRefused(): string[] {
    const input = facade.retrieveProxy(UserInputProxy);
    const isAllowed = input.isNotificationAllowed.bind(input);
    const refused = new Set<string>();
    const gate = vi.spyOn(input, 'isNotificationAllowed').mockImplementation((name) => {
      if (!isAllowed(name)) refused.add(name);
      return false;
    });
    const tried = new Set<string>();
    const isNew = ({ path }: Target) => !tried.has(path) && !LEADS_AWAY.test(path);
    let targets = findTargets();
    for (let target = targets.find(isNew); target; target = targets.find(isNew)) {
      const { length } = gate.mock.calls;
      tried.add(target.path);
      tap(target.point);
      // A tap that asks no gate may have opened something.
      if (gate.mock.calls.length === length) targets = findTargets();
    }
    gate.mockRestore();
    return [...refused];
  }
}
