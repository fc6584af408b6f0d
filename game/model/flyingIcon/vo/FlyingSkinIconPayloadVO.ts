import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';

export interface FlyingSkinIconPayloadVO {
  kind: 'skin';
  identifier: GoldenBootRewardIdentifierVO;
  /** Missing when the season's picture could not be fetched. */
  skinUrl?: string;
  defaultUrl: string;
  /** The name of the mediator on whose view the icon lands. */
  targetId: string;
}
