import { Widget } from '#engine/ui/Widget';
import { Headline } from '#kit';

export const logo = (
  <Headline name="Logo" active={false} text="KICKVALE">
    <Widget top={200} />
  </Headline>
);
