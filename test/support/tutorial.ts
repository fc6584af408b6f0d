/**
 * A newcomer in the tutorial, by real taps against the real back-end.
 *
 *     const { backend } = await enterTutorial();
 *     await playTutorial(() => currentStep() === '1.4');
 *     await playTutorial();
 */
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import type { TutorialAnnotationMediator } from '#game/view/mediators/tutorial/TutorialAnnotationMediator';
import type { Backend, BackendOptions } from '#server/Backend';
import { playFor, startGameBackend, until } from './backend';
import { sleep, tap } from './engine';
import type { GameOptions } from './game';
import { matchList } from './match';
import { isRunning, type Table } from './minigame';
import { launchOnline, shown, signUp } from './road';
import { isAllowed } from './scene';

export const SKIP_BUTTON = 'TutorialSkipButton/Button';
/** The player looks at the screen this often, and only those frames are played. */
const GLANCE = 350;
const MAX_GLANCES = 2000;

type Rewrite = Parameters<Backend['switches']['rewriteTutorial']>[0];

/** A new guest who has just reached the lobby, where the first step runs. */
export async function enterTutorial(rewrite?: Rewrite, game?: GameOptions, world?: BackendOptions): Promise<Table> {
  const backend = await startGameBackend({ seating: 'tutorial', lively: false, ...world });
  if (rewrite) backend.switches.rewriteTutorial(rewrite);
  const launched = await launchOnline(backend, game);
  await signUp();
  await until(() => facade.hasMediator(MediatorNames.LOBBY_SCENE));
  return { ...launched, backend };
}

/** Module and step, such as "2.1". */
export function currentStep(): string | undefined {
  const tutorial = facade.retrieveProxy(TutorialProxy);
  const step = tutorial.isStepInProgress() ? tutorial.getCurrentStepData() : undefined;
  return step && `${tutorial.currentModule}.${step.stepId}`;
}

export const currentBubble = () =>
  facade.retrieveMediator<TutorialAnnotationMediator>(MediatorNames.TUTORIAL_ANNOTATION)?.viewLogic.data;

/** In the lobby or, after a skip, on the loading scene. */
export const isChoosingTeam = (): boolean => shown('TeamSelectionLine') !== undefined && isAllowed();

/** Does what the tutorial asks for, until the condition holds: by default, until the team list shows. */
export async function playTutorial(isThere: () => unknown = isChoosingTeam): Promise<void> {
  for (let glance = 0; !isThere(); glance++) {
    if (glance === MAX_GLANCES) throw new Error(`The tutorial stands at ${currentStep()}, short of: ${isThere}`);
    const control = wantedControl();
    if (control) tap(control);
    if (isThere()) return;
    await playFor(1);
    if (!isThere()) sleep(GLANCE);
  }
}

export function wantedControl(): Node | undefined {
  if (currentBubble()?.waitForClick) return shown('TutorialAnnotation/Background');
  if (isRunning(ScenarioNames.TUTORIAL_ENTER_MATCH_SCENARIO)) return matchList().cards.matches[0].button;
  return (
    shown('LevelUpWindow/Body/Layout/OkButton') ??
    shown('ResultContent/ButtonContinue') ??
    shown('Targets/Target_0') ??
    shown('PassMinigameWindow/ButtonContinue') ??
    shown('Target/Target_0/Target') ??
    shown('GoButton/Button')
  );
}
