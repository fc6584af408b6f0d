/** What the rows of the chat and of the news have in common. */

import { Sprite } from '#engine/2d/Sprite';
import { picture } from '#engine/prefab/refs';
import { LabelWidthOverflowComponent } from '#game/view/component/LabelWidthOverflowComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { Caption, Text } from '#kit';
import type pictures from '../../../textures/messages/pictures';
import { CaptainMarker } from '../team/marks';

export const messagePicture = (name: keyof typeof pictures) => `textures/messages/${name}`;

/** The background of the node around it, with its looks by index. */
export const Bubble = ({ looks }: { looks: (keyof typeof pictures)[] }) => (
  <>
    <Sprite type="sliced" />
    <MultiSpriteComponent sprites={looks.map((look) => picture(messagePicture(look)))} />
  </>
);

/** The children of a header row. */
export const Byline = () => (
  <>
    <Text name="NameLabel" text="Marco Silva" fontSize={42}>
      <LabelWidthOverflowComponent maxWidth={340} />
    </Text>
    <CaptainMarker size={48} />
    <Caption name="TimeLabel" text="7:42 PM" fontSize={30}>
      <LabelWidthOverflowComponent maxWidth={230} />
    </Caption>
  </>
);
