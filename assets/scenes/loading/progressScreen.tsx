/*
 * The loading bar, hidden at first: a frame, a track over it, and a fill that starts empty.
 */
import { Widget } from '#engine/ui/Widget';
import { Layer, Surface, Text, TextLooks } from '#kit';

/**
 * The frame adds 24 to both measures and sits 12 lower, which leaves an even rim of 12.
 */
const BAR = { width: 860, height: 56 };

/**
 * The fill is anchored at the track's left end, so widening it from 0 to 860 grows it rightwards.
 */
export const progressScreen = (
  <Layer name="LoadingProgressGroup" active={false}>
    <Surface name="Frame" skin="Pill" width={BAR.width + 24} height={BAR.height + 24}>
      <Widget bottom={238} />
    </Surface>
    <Surface name="ProgressContainer" skin="ProgressTrack" {...BAR}>
      <Widget bottom={250} />
      <Surface name="ProgressBarFill" skin="ProgressGold" anchorX={0} x={-BAR.width / 2} width={0} height={BAR.height}>
        <Text look={TextLooks.overArt} text="--%" x={120} />
      </Surface>
      <Text name="Description" look={TextLooks.button} fontSize={48} y={-84} width={BAR.width} />
    </Surface>
  </Layer>
);
