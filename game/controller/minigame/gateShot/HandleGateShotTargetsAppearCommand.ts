/*
 * Shows the next tutorial annotation once the targets have appeared.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { showNextAnnotation } from '../tutorialHints';

export class HandleGateShotTargetsAppearCommand extends SimpleCommand {
  execute(): void {
    showNextAnnotation();
  }
}
