/** What the rows of the chat and of the news have in common. */

import { FitText, Name, OneOf, sample, TextLooks } from '#kit';
import type pictures from '../../../textures/chat/pictures';
import { CaptainMarker } from '../team/marks';

export const messagePicture = (name: keyof typeof pictures) => `textures/chat/${name}`;

/** The background of the node around it, with its looks by index. */
export const Bubble = ({ looks }: { looks: (keyof typeof pictures)[] }) => (
  <OneOf of={looks.map(messagePicture)} sliced />
);

/** The children of a header row. */
export const Byline = () => (
  <>
    <Name text={sample('Marco Silva')} fontSize={42} maxWidth={340} />
    <CaptainMarker size={48} />
    <FitText look={TextLooks.caption} name="TimeLabel" text={sample('7:42 PM')} fontSize={30} maxWidth={230} />
  </>
);
