/** Checked by the compiler alone: each marked line is a mistake that must not pass it. */
import { facade } from '#engine/framework/Facade';
import { on } from '#engine/framework/Mediator';
import type { Notification } from '#engine/framework/Notification';
import { type CommandList, SimpleCommand } from '#engine/framework/SimpleCommand';

declare module '#engine/framework/Notification' {
  interface Bodies {
    withNumber: number;
    withNumberOrNone: number | undefined;
  }
}

class TakesNumber extends SimpleCommand<number> {
  execute(_: Notification<number>): void {}
}

export function mistakes(): CommandList {
  // @ts-expect-error a wrong body
  facade.sendNotification('withNumber', '7');
  // @ts-expect-error a missing body
  facade.sendNotification('withNumber');
  // @ts-expect-error a body that nobody has declared
  facade.sendNotification('withNothing', 7);
  // @ts-expect-error a mediator that reads another body
  on('withNumber', (_: string) => {});
  return [
    ['withNumber', TakesNumber],
    // @ts-expect-error a command that cannot do without the body
    ['withNumberOrNone', TakesNumber],
    // @ts-expect-error a command that reads a body under a name without one
    ['withNothing', TakesNumber],
  ];
}
