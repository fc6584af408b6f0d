/*
 * Gives the messages of the peer link their types and turns received text into one of them. The
 * text is parsed, its members are taken out as unknowns, and each event name is accepted only with
 * a payload that passes its own checks. The result is built anew from the checked members, so
 * extra ones are not passed on. A new event needs a branch in the reader as well as a payload
 * type, or it is dropped on arrival.
 */
import { ShootState } from '#game/constants/penalty/ShootState';
import { SimplepeerEventType } from '#game/constants/penalty/SimplepeerEventType';
import { parseJson } from '#game/utils/parseJson';

const { PENALTY_READY, PENALTY_START, PENALTY_RESULT, PENALTY_STRIKE_TARGET_SELECTED } = SimplepeerEventType;

interface PenaltyTargetSelectedVO {
  target: [x: number, y: number, z: number];
  hitState: ShootState;
}

interface PenaltyResultVO {
  /** The place of the keeper's slider, from 0 to 1. */
  goalkeeperSafeZone: number;
}

/** The payload of each message. */
export interface PeerMessages {
  [PENALTY_READY]: null;
  [PENALTY_START]: null;
  [PENALTY_RESULT]: PenaltyResultVO;
  [PENALTY_STRIKE_TARGET_SELECTED]: PenaltyTargetSelectedVO;
}

/**
 * Indexing the mapped type by its own names yields a union of event and data pairs, so testing
 * `event` also narrows `data`.
 */
export type ISimplePeerData<Name extends keyof PeerMessages = keyof PeerMessages> = {
  [Each in Name]: { event: Each; data: PeerMessages[Each] };
}[Name];

/** The text comes straight from another player's device: whatever is not a sound message gives nothing. */
export function readPeerMessage(text: string): ISimplePeerData | undefined {
  const { event, data } = membersOf(parseJson(text));
  const { target, hitState, goalkeeperSafeZone } = membersOf(data);
  if (event === PENALTY_READY || event === PENALTY_START) return { event, data: null };
  if (event === PENALTY_RESULT && isShare(goalkeeperSafeZone)) return { event, data: { goalkeeperSafeZone } };
  if (event === PENALTY_STRIKE_TARGET_SELECTED && isPoint(target) && isShootState(hitState)) {
    return { event, data: { target, hitState } };
  }
  return undefined;
}

/**
 * `typeof null` is 'object' too, but spreading null gives an empty object, so the callers can
 * destructure whatever comes.
 */
const membersOf = (value: unknown): Record<string, unknown> => (typeof value === 'object' ? { ...value } : {});

const isShare = (value: unknown): value is number => typeof value === 'number' && value >= 0 && value <= 1;

/**
 * `Number.isFinite` converts nothing: '1' fails, and so does 1e999, which JSON parses to Infinity.
 */
const isPoint = (value: unknown): value is [number, number, number] =>
  Array.isArray(value) && value.length === 3 && value.every(Number.isFinite);

/**
 * The number test comes first because `in` also finds inherited names such as 'toString'.
 */
const isShootState = (value: unknown): value is ShootState => typeof value === 'number' && value in ShootState;
