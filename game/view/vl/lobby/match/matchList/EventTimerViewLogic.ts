import { countdownText } from '#game/utils/durationTexts';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** Something that opens and closes by the clock, as a quick match does. */
export interface TimedEvent {
  startTs: number;
  finishTs: number;
  /** Whether the server has ended it, where that is known. The phone's clock may be wrong. */
  finished?: boolean;
}

const PHASES = ['StartsIn', 'EndsIn', 'Ended'] as const;

type EventPhase = (typeof PHASES)[number];

export function phaseOf(event: TimedEvent, now = TimeUtils.currentTime()): EventPhase {
  const { startTs, finishTs, finished = now >= finishTs } = event;
  if (finished) return 'Ended';
  return now < startTs ? 'StartsIn' : 'EndsIn';
}

/** Counts down to an event's start, then to its end, each under its own caption. */
export class EventTimerViewLogic extends ViewLogic {
  update(event: TimedEvent, now = TimeUtils.currentTime()): EventPhase {
    const phase = phaseOf(event, now);
    for (const each of PHASES) this.viewData.require(`TimerContainer${each}`).active = each === phase;
    if (phase !== 'Ended') {
      const due = phase === 'StartsIn' ? event.startTs : event.finishTs;
      setLabel(this.viewData, `TimerContainer${phase}/TimerValue`, countdownText(Math.max(due - now, 0)));
    }
    return phase;
  }
}
