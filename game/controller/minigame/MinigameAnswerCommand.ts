import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AnswerType } from '#game/constants/network/AnswerType';
import { showLevelUpWhenFree } from '../level/showLevelUpWhenFree';

/** The answer to a turn or to a pick in its minigame. It is always booked, but only shown while somebody waits for it. */
export abstract class MinigameAnswerCommand<Answer = unknown> extends SimpleCommand<Answer> {
  execute({ body: answer, type }: Notification<Answer>): void {
    const isLate = type === AnswerType.LATE;
    this.book(answer, isLate);
    if (isLate) showLevelUpWhenFree();
    else this.show(answer);
  }

  protected book(_answer: Answer, _isLate: boolean): void {}

  protected abstract show(answer: Answer): void;
}
