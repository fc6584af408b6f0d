import { engine } from '#engine/core/Engine';
import type { HttpCall, HttpClient, HttpListener } from '#game/platform/HttpClient';

/** One attempt at a request. It stays open until the test, a script or the game's time-out ends it. */
export class FakeCall {
  isOpen = true;

  constructor(
    readonly sent: HttpCall,
    private readonly listener: HttpListener,
  ) {}

  /** Below its service, as the request table has it. */
  get path(): string {
    return this.sent.url.replace(/^\w+:\/\/[^/]*(.*?\/(api|debug)(?=\/))?|\?.*$/g, '');
  }

  get body(): unknown {
    return this.sent.body && JSON.parse(this.sent.body);
  }

  answer(data: unknown = null): void {
    this.answerRaw(JSON.stringify({ service: { code: 0 }, data }));
  }

  refuse(code: number, errorDescription = 'Refused'): void {
    this.answerRaw(JSON.stringify({ service: { code, errorDescription } }));
  }

  answerRaw(text: string): void {
    if (this.end()) this.listener.onAnswer(text);
  }

  /** A network error. */
  drop(): void {
    if (this.end()) this.listener.onError();
  }

  end(): boolean {
    const wasOpen = this.isOpen;
    this.isOpen = false;
    return wasOpen;
  }
}

/** Answer by hand, `http.last('/score').answer([])`, or beforehand, `http.script('/score', (call) => call.answer([]))`. */
export class FakeHttp implements HttpClient {
  readonly calls: FakeCall[] = [];
  private readonly scripts = new Map<string, (call: FakeCall) => void>();

  get paths(): string[] {
    return this.calls.map(({ path }) => path);
  }

  /** From now on, each call to the path is handed to `respond` as soon as the clock moves. */
  script(path: string, respond: (call: FakeCall) => void): void {
    this.scripts.set(path, respond);
  }

  last(path?: string): FakeCall {
    const call = this.calls.findLast((each) => path === undefined || each.path === path);
    if (!call) throw new Error(`Nothing was sent to ${path ?? 'any path'}; there was: ${this.paths}`);
    return call;
  }

  send(sent: HttpCall, listener: HttpListener): () => void {
    const call = new FakeCall(sent, listener);
    this.calls.push(call);
    const respond = this.scripts.get(call.path);
    if (respond) engine.clock.after(0, () => respond(call));
    return () => call.end();
  }
}
