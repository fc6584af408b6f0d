import { SimpleCommand } from '#engine/framework/SimpleCommand';

export class HandleDuelMinigameDuelAnimationCompleted extends SimpleCommand {
  execute(): void {
    // Nothing waits for the end of the outcome's clip: the player leaves when he has seen enough.
  }
}
