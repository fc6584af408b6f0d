import type { TextKey } from '#assets/i18n/tables';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { FitText, Row, Surface, TextLooks } from '#kit';

export interface TimerCaptions {
  StartsIn: TextKey;
  EndsIn: TextKey;
  Ended: TextKey;
}

type Phase = keyof TimerCaptions;

interface TimersProps extends NodeProps {
  captions: TimerCaptions;
  /** The one that shows until the game chooses. */
  phase: Phase;
  fontSize?: number;
}

/** One line for each phase of an event: a caption and "TimerValue", which an ended event leaves hidden. */
export const Timers = ({ captions, phase, fontSize = 40, width = 340, children, ...node }: TimersProps) => (
  <Surface name="Timer" skin="Pill" width={width} height={76} {...node}>
    {Object.entries(captions).map(([name, textKey]) => (
      <Row name={`TimerContainer${name}`} height={60} spacing={10} active={name === phase}>
        <FitText
          look={TextLooks.caption}
          textKey={textKey}
          fontSize={fontSize * 0.8}
          maxWidth={width * (name === 'Ended' ? 0.8 : 0.4)}
        />
        <FitText name="TimerValue" text="-:-" fontSize={fontSize} maxWidth={width * 0.46} active={name !== 'Ended'} />
      </Row>
    ))}
    {children}
  </Surface>
);
