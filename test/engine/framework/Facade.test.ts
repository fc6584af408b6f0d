/*
 * Checks how the facade routes notifications to commands and mediators, and how it keeps proxies
 * by name. Receivers add their label or name to `heard` before doing their own work, so the list
 * gives the order of delivery even when that work sends or registers something. The facade is
 * shared by all tests and has to be reset before each.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { Mediator } from '#engine/framework/Mediator';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { NotificationRecorder } from '#test/support/NotificationRecorder';

let heard: string[];

/**
 * Returns a new class on each call, because commands are registered as classes and not as
 * instances.
 */
const command = (label: string, work = () => {}) =>
  class extends SimpleCommand {
    execute(): void {
      heard.push(label);
      work();
    }
  };

class Listening extends Mediator<() => void> {
  constructor(name: string, work = () => {}) {
    super(name, work);
  }
  override listNotificationInterests = () => ['ping'];
  override handleNotification(): void {
    heard.push(this.mediatorName);
    // The view component here is just the callback given to the constructor.
    this.viewComponent();
  }
}

beforeEach(() => {
  facade.reset();
  heard = [];
});

describe('Facade', () => {
  it('keeps the place of a replaced command and the first mediator of a name', () => {
    facade.registerCommand('ping', command('old'));
    facade.registerMediator(new Listening('a'));
    facade.registerMediator(new Listening('a', () => heard.push('impostor')));
    facade.registerCommand('ping', command('new'));
    facade.sendNotification('ping');
    // 'new' still comes before the mediator, and the second 'a' was ignored, so 'impostor' is
    // missing.
    expect(heard).toEqual(['new', 'a']);
  });

  it('delivers to the receivers as they stood when sending began', () => {
    facade.registerMediator(
      new Listening('a', () => {
        facade.removeMediator('b');
        facade.registerMediator(new Listening('c'));
      }),
    );
    facade.registerMediator(new Listening('b'));
    facade.sendNotification('ping');
    facade.sendNotification('ping');
    // In the first round b is heard though a has just removed it, and c, just added, is not. In
    // the second round a's work runs again, but the name 'c' is taken, so c is heard once.
    expect(heard).toEqual(['a', 'b', 'a', 'c']);
  });

  it('finishes a nested notification before the outer one goes on', () => {
    const recorder = new NotificationRecorder();
    facade.registerCommands([
      ['ping', command('outer', () => facade.sendNotification<string>('pong', 7))],
      ['pong', command('inner')],
    ]);
    facade.registerMediator(new Listening('a'));
    facade.sendNotification('ping');
    // 'inner' comes before 'a': the send inside the command returns only when 'pong' has been
    // delivered.
    expect(heard).toEqual(['outer', 'inner', 'a']);
    expect(recorder.bodiesOf('pong')).toEqual([7]);
  });

  it('removes a command and leaves the mediators of its name', () => {
    facade.registerCommand('ping', command('gone'));
    facade.registerMediator(new Listening('a'));
    facade.removeCommand('ping');
    facade.sendNotification('ping');
    expect(heard).toEqual(['a']);
  });

  it('finds a proxy by its class and names the one that is missing', () => {
    class Score extends ModelProxy {
      static readonly NAME = 'score';
      gold = 3;
    }
    // The static `NAME` is the key, so the error can name a proxy of which no instance exists.
    expect(() => facade.retrieveProxy(Score)).toThrow('"score"');
    facade.registerProxy(new Score(Score.NAME));
    expect(facade.retrieveProxy(Score).gold).toBe(3);
    facade.removeProxy(Score);
    expect(facade.findProxy(Score)).toBeUndefined();
  });

  it('puts a later proxy in the place of the one of its name, which is told', () => {
    const [old, other, next] = ['score', 'other', 'score'].map((name) => new ModelProxy(name));
    const onRemove = vi.spyOn(old, 'onRemove');
    for (const proxy of [old, other, next]) facade.registerProxy(proxy);
    // `next` takes the first place, ahead of `other`, and `old` hears of its removal once.
    expect([facade.listProxies(), onRemove.mock.calls.length]).toEqual([[next, other], 1]);
  });
});
