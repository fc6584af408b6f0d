/*
 * Narrows a flying icon's payload to one of its kinds by checking for a property that the other
 * kinds lack, not by reading `kind`. A missing payload fails each check.
 */
import type { FlyingGoalPointIconPayloadVO } from './vo/FlyingGoalPointIconPayloadVO';
import type { FlyingGoodsIconVO } from './vo/FlyingGoodsIconVO';
import type { FlyingGooldenBootRewardIconPayloadVO } from './vo/FlyingGooldenBootRewardIconPayloadVO';
import type { FlyingIconPayloadVO } from './vo/FlyingIconPayloadVO';
import type { FlyingSkinIconPayloadVO } from './vo/FlyingSkinIconPayloadVO';

type Payload = FlyingIconPayloadVO | undefined;

/**
 * Golden boot goods pass as well, since they extend the plain goods payload.
 */
export const isGoodsPayload = (payload: Payload): payload is FlyingGoodsIconVO => !!payload && 'type' in payload;

export const isGoalPointPayload = (payload: Payload): payload is FlyingGoalPointIconPayloadVO =>
  !!payload && 'isMyTeam' in payload;

/**
 * The skin payload always carries `defaultUrl`, whereas `skinUrl` may be missing.
 */
export const isSkinPayload = (payload: Payload): payload is FlyingSkinIconPayloadVO =>
  !!payload && 'defaultUrl' in payload;

/** Goods or a skin that take off from the golden boot track. */
export const isTrackRewardPayload = (
  payload: Payload,
): payload is FlyingGooldenBootRewardIconPayloadVO | FlyingSkinIconPayloadVO => !!payload && 'identifier' in payload;
