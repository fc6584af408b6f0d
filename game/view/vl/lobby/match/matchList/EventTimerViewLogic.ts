import { countdownText } from '#game/utils/durationTexts';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** Something that opens and closes by the clock, as a quick match does. */
export interface TimedEvent {
  startTs: number;
  finishTs: number;
}

const PHASES = ['StartsIn', 'EndsIn', 'Ended'] as const;

type EventPhase = (typeof PHASES)[number];

export function phaseOf({ startTs, finishTs }: TimedEvent, now = TimeUtils.currentTime()): EventPhase {
  if (now < startTs) return 'StartsIn';
  return now < finishTs ? 'EndsIn' : 'Ended';
}

/** Counts down to an event's start, then to its end, each under its own caption. */
export class EventTimerViewLogic extends ViewLogic {
  update(event: TimedEvent, now = TimeUtils.currentTime()): EventPhase {
    const phase = phaseOf(event, now);
    for (const each of PHASES) this.viewData.require(`TimerContainer${each}`).active = each === phase;
    if (phase !== 'Ended') {
      const due = phase === 'StartsIn' ? event.startTs : event.finishTs;
      setLabel(this.viewData, `TimerContainer${phase}/TimerValue`, countdownText(due - now));
    }
    return phase;
  }
}
