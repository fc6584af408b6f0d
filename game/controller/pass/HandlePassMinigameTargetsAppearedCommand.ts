/*
 * Shows the next tutorial annotation when the pass minigame's targets have appeared.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { showNextAnnotation } from '../minigame/tutorialHints';

export class HandlePassMinigameTargetsAppearedCommand extends SimpleCommand {
  execute(): void {
    showNextAnnotation();
  }
}
