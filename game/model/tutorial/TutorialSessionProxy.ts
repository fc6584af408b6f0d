import { MediatorNames } from '#game/constants/MediatorNames';
import { TimerNames } from '#game/constants/timer/TimerNames';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { TimerProxy } from '#game/model/timer/TimerProxy';

const PERIOD = 5 * TimerProxy.PERIOD_MINUTE;

/** Tells the server now and then that the tutorial is still being played. Registered only while it is. */
export class TutorialSessionProxy extends TimerProxy {
  static readonly NAME = TimerNames.TUTORIAL_SESSION_CHECK;

  constructor() {
    super(TutorialSessionProxy.NAME, PERIOD, TutorialNotifications.SESSION_CHECK, [MediatorNames.LOBBY_SCENE]);
  }
}
