import { facade } from '#engine/framework/Facade';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { SimplepeerEventType } from '#game/constants/penalty/SimplepeerEventType';
import { describeSignal } from '#game/model/network/socket/describeSignal';
import type { PenaltySocketClientMessage } from '#game/model/network/socket/messages';
import { SocketProviderProxy } from '#game/model/network/socket/SocketProviderProxy';
import type { PeerConnection } from '#game/platform/PeerClient';
import { platform } from '#game/platform/Platform';
import { settings } from '#game/platform/Settings';
import { Event, eventName } from '#game/utils/Event';
import { EventDispatcher } from '#game/utils/EventDispatcher';
import { EventsQueue } from '#game/utils/EventsQueue';
import type { ISimplePeerData, PeerMessages } from './peerMessages';
import { readPeerMessage } from './peerMessages';

const { CONNECTION, ERROR, PENALTY_RESULT, PENALTY_STRIKE_TARGET_SELECTED } = SimplepeerEventType;

type Choice = typeof PENALTY_RESULT | typeof PENALTY_STRIKE_TARGET_SELECTED;

/** The name under which the dispatcher raises a message. */
export const peerEvent = <Name extends keyof PeerMessages>(name: Name) => eventName<ISimplePeerData<Name>>(name);

/**
 * The program's one link to an opponent. Its set-up signals travel over the game socket. What arrives on it goes to
 * the dispatcher's listeners, and then to the queue on which the shoot-out waits.
 */
export class SimplePeerController {
  private static readonly dispatcher = new EventDispatcher();
  private static readonly eventsQueue = new EventsQueue();
  /** Those that came before there was a connection. */
  private static readonly signalQueue: unknown[] = [];
  private static peer: PeerConnection | undefined;
  private static expectedChoice: Choice | undefined;

  static get connected(): boolean {
    return SimplePeerController.peer?.connected ?? false;
  }

  static retrieveEventDispatcher(): EventDispatcher {
    return SimplePeerController.dispatcher;
  }

  static retrieveEventsQueue(): EventsQueue {
    return SimplePeerController.eventsQueue;
  }

  /** `target` and `source` are the opponent's and the own connection of the game socket. */
  static initConnection(initiator: boolean, target: string, source: string | undefined): void {
    const { log, signalQueue } = SimplePeerController;
    const onSignal = (signal: unknown) => {
      log(`Sending signal ${describeSignal(signal)}`);
      const message: PenaltySocketClientMessage = { signal, target, source };
      gameSocket().emit(SocketCustomEvent.PenaltyEvent.CLIENT_SIGNAL, message);
    };
    log(`Opening a peer link from ${source} to ${target}, initiator: ${initiator}`);
    SimplePeerController.peer?.destroy();
    try {
      const options = { initiator, iceServers: settings.iceServers };
      SimplePeerController.peer = platform.peers.open(options, {
        onSignal,
        onConnect: SimplePeerController.onConnect,
        onData: SimplePeerController.onData,
        onError: SimplePeerController.onError,
      });
    } catch (error) {
      // A web view without WebRTC still gets its game against the bot.
      SimplePeerController.onError(error);
    }
    if (signalQueue.length > 0) log(`Feeding ${signalQueue.length} queued signals`);
    for (const signal of signalQueue.splice(0)) SimplePeerController.peer?.signal(signal);
  }

  static signal(signal: unknown): void {
    const { peer, log } = SimplePeerController;
    if (peer) peer.signal(signal);
    else {
      log('Peer is not defined; adding to queue...');
      SimplePeerController.signalQueue.push(signal);
    }
  }

  /** A failure is raised as an error event, and leaves the link as it is. */
  static send<Name extends keyof PeerMessages>(event: Name, data: PeerMessages[Name]): void {
    try {
      if (!SimplePeerController.peer) throw new Error('There is no link');
      SimplePeerController.peer.send(JSON.stringify({ event, data }));
    } catch {
      SimplePeerController.dispatcher.dispatchEvent(new Event(ERROR));
    }
  }

  /** Lets one such message through. Any other choice is dropped, so the opponent cannot make ours for us. */
  static expectChoice(choice: Choice): void {
    SimplePeerController.expectedChoice = choice;
  }

  /** The dispatcher's listeners stay. */
  static clear(): void {
    const { peer, log, eventsQueue, signalQueue } = SimplePeerController;
    if (peer) log('Closing the peer link');
    peer?.destroy();
    SimplePeerController.peer = undefined;
    SimplePeerController.expectedChoice = undefined;
    eventsQueue.clear();
    signalQueue.length = 0;
  }

  static log(text: string): void {
    console.log(text);
    gameSocket().log(text);
  }

  private static onConnect(): void {
    SimplePeerController.log('The peer link is connected');
    SimplePeerController.dispatcher.dispatchEvent(new Event(CONNECTION));
    facade.sendNotification(PenaltyGameNotifications.MULTIPLAYER_CLIENT_CONNECTED);
  }

  private static onData(text: string): void {
    const message = readPeerMessage(text);
    if (!message) return;
    const { event } = message;
    if (event === PENALTY_RESULT || event === PENALTY_STRIKE_TARGET_SELECTED) {
      if (event !== SimplePeerController.expectedChoice) return;
      SimplePeerController.expectedChoice = undefined;
    }
    console.log(JSON.stringify(message));
    SimplePeerController.dispatcher.dispatchEvent(new Event(peerEvent(event), message));
    if (SimplepeerEventType.isTrigger(event)) SimplePeerController.eventsQueue.triggerEvent(event);
  }

  /** Only the error's kind is logged: a browser quotes the line of a signal that it cannot read. */
  private static onError(error: unknown): void {
    SimplePeerController.log(`The peer link has failed: ${error instanceof Error ? error.name : 'unknown'}`);
    SimplePeerController.dispatcher.dispatchEvent(new Event(ERROR));
    SimplePeerController.clear();
  }
}

const gameSocket = () => facade.retrieveProxy(SocketProviderProxy).gameSocket;
