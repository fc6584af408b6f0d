/*
 * The logo, hidden at first and held 30 below the top.
 */
import { Widget } from '#engine/ui/Widget';
import { Image } from '#kit';

export const logo = (
  <Image name="Logo" active={false} src="textures/loading/Logo" width={900} height={558}>
    <Widget top={30} />
  </Image>
);
