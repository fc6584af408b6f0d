import { MediatorNames } from '#game/constants/MediatorNames';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { destroyViews } from '#game/controller/ui/windowSteps';
import { type Steps, send } from '#game/model/actions/steps';
import { returnToGameScreen } from '../minigameSteps';

/** Takes the gate shot off the screen, at its end or when time is over. */
export const closingSteps = (): Steps => [
  returnToGameScreen(),
  send(StadiumNotifications.REMOVE_VIEW),
  destroyViews(MediatorNames.GATE_SHOT_WINDOW, MediatorNames.GATE_SHOT),
];
