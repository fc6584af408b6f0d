import { setTimeout } from 'node:timers/promises';

/** Sends a command of the page's session. The path is empty for the session itself. */
type Send = (method: string, path: string, body?: object) => ReturnType<Response['json']>;

/** A function that runs in the page, or an expression. */
type Script = string | ((...values: never[]) => unknown);

const callOf = (script: Script, values: string) => (typeof script === 'string' ? script : `(${script})(${values})`);

/** Brings a page over WebDriver what `GamePage` uses of a Playwright page, but for touches. */
export class WebDriverPage {
  readonly mouse = {
    click: (x: number, y: number) =>
      this.act('pointer', [
        { type: 'pointerMove', x: Math.round(x), y: Math.round(y) },
        { type: 'pointerDown', button: 0 },
        { type: 'pointerUp', button: 0 },
      ]),
  };

  readonly keyboard = {
    type: (text: string) =>
      this.act(
        'key',
        [...text].flatMap((value) => ['keyDown', 'keyUp'].map((type) => ({ type, value }))),
      ),
  };

  private patience = 0;
  private onError: ((error: { message: string }) => void) | undefined;

  constructor(private readonly send: Send) {}

  setDefaultTimeout(milliseconds: number): void {
    this.patience = milliseconds;
  }

  /** WebDriver tells of no errors, so they come from the page itself: see `serveWatched`. */
  on(event: string, listener: (error: { message: string }) => void): void {
    if (event === 'pageerror') this.onError = listener;
  }

  async goto(url: string): Promise<void> {
    await this.send('POST', '/url', { url });
  }

  evaluate(script: Script, value?: unknown): Promise<unknown> {
    return this.run(callOf(script, 'value'), value);
  }

  /** What it finds stays in the page, for the handle's functions to work with. */
  async waitForFunction(script: Script, value?: unknown) {
    const find = `((found) => found && (window.found ??= []).push(found))(${callOf(script, 'value')})`;
    const end = Date.now() + this.patience;
    let count = await this.run(find, value);
    for (; !count; count = await this.run(find, value)) {
      if (Date.now() > end) throw new Error(`It never came to: ${script}`);
      await setTimeout(50);
    }
    const found = `window.found[${Number(count) - 1}]`;
    return { evaluate: (script: Script, value?: unknown) => this.run(callOf(script, `${found}, value`), value) };
  }

  async screenshot(): Promise<Buffer> {
    return Buffer.from(await this.send('GET', '/screenshot'), 'base64');
  }

  /** As when the player turns to another application. The function it gives brings the page back. */
  async minimize(): Promise<() => Promise<unknown>> {
    await this.send('POST', '/window/minimize', {});
    return () => this.send('POST', '/window/rect', {});
  }

  close(): Promise<void> {
    return this.send('DELETE', '');
  }

  private async run(expression: string, value: unknown): Promise<unknown> {
    const work = `async (value) => ({ result: await ${expression}, errors: window.errors.splice(0) })`;
    const body = { script: `return (${work})(...arguments)`, args: [value ?? null] };
    const { result, errors } = await this.send('POST', '/execute/sync', body);
    for (const message of errors) this.onError?.({ message });
    return result;
  }

  private act(type: 'pointer' | 'key', actions: readonly object[]): Promise<unknown> {
    return this.send('POST', '/actions', { actions: [{ type, id: type, actions }] });
  }
}
