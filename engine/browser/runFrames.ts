const FRAME = 1000 / 60;
/** A screen's beats never fall exactly on ours; one that comes this much early still counts. */
const SLACK = 4;

/** Calls back 60 times a second while the page is in sight, however fast the screen is. */
export function runFrames(frame: () => void): void {
  let due = 0;
  const onBeat = (now: number) => {
    // Asked for first, so that a frame that throws is not the last.
    requestAnimationFrame(onBeat);
    if (now < due - SLACK) return;
    due = Math.max(due + FRAME, now + FRAME / 2);
    frame();
  };
  requestAnimationFrame(onBeat);
}
