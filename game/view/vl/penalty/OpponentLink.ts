import type { Point } from '#engine/math/geometry';
import { Vec3 } from '#engine/math/Vec3';
import { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import type { ShootState } from '#game/constants/penalty/ShootState';
import { SimplepeerEventType } from '#game/constants/penalty/SimplepeerEventType';
import type { PeerMessages } from '#game/model/penalty/link/peerMessages';
import { peerEvent, SimplePeerController } from '#game/model/penalty/link/SimplePeerController';
import { EventsQueue } from '#game/utils/EventsQueue';

const { ERROR, PENALTY_READY, PENALTY_START, PENALTY_RESULT, PENALTY_STRIKE_TARGET_SELECTED } = SimplepeerEventType;

const LOW_CONNECTION_TIMEOUT = 10_000;
/** Before the first round the guest may still be loading the field. */
const FIRST_READY_TIMEOUT = 30_000;

interface OpponentChoices {
  onStrike(target: Point, hitState: ShootState): void;
  onSave(progress: number): void;
}

/**
 * One shoot-out's talk with the other phone. When that fails or falls silent, the link is given up for good: what was
 * waited for goes ahead, and from then on nothing is sent and nothing is waited for.
 */
export class OpponentLink {
  private readonly messages = SimplePeerController.retrieveEventDispatcher();
  private readonly waits = SimplePeerController.retrieveEventsQueue();
  private isOpen = true;
  private awaited: (() => void) | undefined;

  constructor(
    private readonly isHost: boolean,
    { onStrike, onSave }: OpponentChoices,
  ) {
    this.messages.addEventListener(peerEvent(PENALTY_STRIKE_TARGET_SELECTED), ({ data: { data } }) => {
      onStrike(new Vec3(...data.target), data.hitState);
      this.waits.triggerEvent(PENALTY_STRIKE_TARGET_SELECTED);
    });
    this.messages.addEventListener(peerEvent(PENALTY_RESULT), ({ data: { data } }) => onSave(data.goalkeeperSafeZone));
    this.messages.addEventListener(ERROR, this.onNetworkError, this);
    this.waits.addEventListener(EventsQueue.EVENT_TIME_OUT, this.onNetworkError, this);
  }

  get isLost(): boolean {
    return !this.isOpen;
  }

  /** The guest says that it is ready, the host answers, and each starts the round. */
  meet(round: number, mode: PenaltyGameMode, startRound: () => void): void {
    const start = () => {
      SimplePeerController.expectChoice(
        mode === PenaltyGameMode.STRIKER ? PENALTY_RESULT : PENALTY_STRIKE_TARGET_SELECTED,
      );
      if (this.isHost) this.send(PENALTY_START, null);
      startRound();
    };
    if (this.isHost) this.waitFor(PENALTY_READY, start, round === 0 ? FIRST_READY_TIMEOUT : LOW_CONNECTION_TIMEOUT);
    else {
      this.send(PENALTY_READY, null);
      this.waitFor(PENALTY_START, start);
    }
  }

  sendStrike({ x, y, z }: Vec3, hitState: ShootState): void {
    this.send(PENALTY_STRIKE_TARGET_SELECTED, { target: [x, y, z], hitState });
  }

  /**
   * As a rule the strike has long come. If the other phone lags, deciding without it would give the two players
   * different results. The save goes out only afterwards, so that the striker cannot aim past it.
   */
  answerStrike(goalkeeperSafeZone: number, callback: () => void): void {
    this.waitFor(PENALTY_STRIKE_TARGET_SELECTED, () => {
      this.send(PENALTY_RESULT, { goalkeeperSafeZone });
      callback();
    });
  }

  waitForSave(callback: () => void): void {
    this.waitFor(PENALTY_RESULT, callback);
  }

  close(): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.messages.removeAllEventListeners();
    this.waits.removeAllEventListeners();
    SimplePeerController.clear();
  }

  private send<Name extends keyof PeerMessages>(event: Name, data: PeerMessages[Name]): void {
    if (this.isOpen) SimplePeerController.send(event, data);
  }

  private waitFor(event: string, callback: () => void, timeout = LOW_CONNECTION_TIMEOUT): void {
    // A link that was closed from the other side has raised nothing, but there is no use in waiting for it.
    if (!SimplePeerController.connected) this.close();
    this.awaited = callback;
    if (this.isOpen) this.waits.addCallback(event, { callback: () => this.goOn() }, timeout);
    else this.goOn();
  }

  private goOn(): void {
    const { awaited } = this;
    this.awaited = undefined;
    awaited?.();
  }

  private onNetworkError(): void {
    this.close();
    this.goOn();
  }
}
