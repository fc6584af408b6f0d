import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AnswerType } from '#game/constants/network/AnswerType';
import { showLateLevelUp } from '../level/showLateLevelUp';

/** The answer to a player's pick. It is always booked, but only the game that asked for it shows it. */
export abstract class MinigameAnswerCommand<Answer = unknown> extends SimpleCommand<Answer> {
  execute({ body: answer, type }: Notification<Answer>): void {
    const isLate = type === AnswerType.LATE;
    this.book(answer, isLate);
    if (isLate) showLateLevelUp();
    else this.show(answer);
  }

  protected book(_answer: Answer, _isLate: boolean): void {}

  protected abstract show(answer: Answer): void;
}
