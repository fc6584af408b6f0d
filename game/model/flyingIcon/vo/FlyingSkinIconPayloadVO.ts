import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { FlyingIconPayloadVO } from './FlyingIconPayloadVO';

export interface FlyingSkinIconPayloadVO extends FlyingIconPayloadVO {
  identifier: GoldenBootRewardIdentifierVO;
  /** Missing when the season's picture could not be fetched. */
  skinUrl?: string;
  defaultUrl: string;
  /** The name of the mediator on whose view the icon lands. */
  targetId: string;
}
