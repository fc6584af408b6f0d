import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import type { Size } from '#engine/math/geometry';
import { WebDriverPage } from './WebDriverPage';

/** For a script and for the loading of a page. WebDriver's own are too short for a busy machine. */
const TIMEOUTS = { script: 300_000, pageLoad: 300_000 };

/** Debian's WebKit, on a screen of its own that nobody sees. It has one page at a time. */
export class WebDriverBrowser {
  private constructor(
    private readonly address: string,
    private readonly processes: readonly ChildProcess[],
  ) {}

  static async launch(): Promise<WebDriverBrowser> {
    const screen = spawn('Xvfb', ['-displayfd', '1'], { stdio: ['ignore', 'pipe', 'ignore'] });
    const [display] = await once(screen.stdout, 'data');
    const port = await findFreePort();
    const env = { ...process.env, DISPLAY: `:${display}`.trim(), LIBGL_ALWAYS_SOFTWARE: '1', LANGUAGE: 'en' };
    const driver = spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' });
    const browser = new WebDriverBrowser(`http://127.0.0.1:${port}`, [driver, screen]);
    while (!(await browser.send('GET', '/status').catch(() => false))) await setTimeout(50);
    return browser;
  }

  /** The size is the window's, which does not become narrower than its buttons. */
  async newPage({ viewport }: { viewport: Size }): Promise<WebDriverPage> {
    const { sessionId } = await this.send('POST', '/session', {
      capabilities: { alwaysMatch: { timeouts: TIMEOUTS } },
    });
    await this.send('POST', `/session/${sessionId}/window/rect`, viewport);
    return new WebDriverPage((method, path, body) => this.send(method, `/session/${sessionId}${path}`, body));
  }

  async close(): Promise<void> {
    for (const child of this.processes) child.kill();
  }

  private async send(method: string, path: string, body?: object) {
    const response = await fetch(this.address + path, { method, body: body && JSON.stringify(body) });
    const { value } = await response.json();
    if (!response.ok) throw new Error(`WebDriver: ${value.message}`);
    return value;
  }
}

async function findFreePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  await once(server, 'close');
  return port;
}
