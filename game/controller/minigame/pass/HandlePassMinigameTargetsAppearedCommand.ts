/*
 * Once the targets have appeared, lets a tutorial show its next waiting annotation.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { showNextAnnotation } from '../tutorialHints';

export class HandlePassMinigameTargetsAppearedCommand extends SimpleCommand {
  execute(): void {
    showNextAnnotation();
  }
}
