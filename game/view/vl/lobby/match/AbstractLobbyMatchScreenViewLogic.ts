import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import { AbstractLobbySubScreenViewLogic } from '../AbstractLobbySubScreenViewLogic';

/** Base of the match screen's pages. Each answers only for its own flying icons, and the first answer counts. */
export abstract class AbstractLobbyMatchScreenViewLogic extends AbstractLobbySubScreenViewLogic<MatchScreenType> {
  getFlyingIconSource(_type: FlyingIconType, _payload?: FlyingIconPayloadVO): Point | FlyingIconTargetVO | undefined {
    return undefined;
  }

  getFlyingIconDestination(_type: FlyingIconType): Point | undefined {
    return undefined;
  }
}
