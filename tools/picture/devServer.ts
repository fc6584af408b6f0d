import { once } from 'node:events';
import { createServer as createHttpServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createServer } from 'vite';

/** Only an isolated page has a clock that is fine enough for the bench. */
export const ISOLATED = {
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'credentialless',
};

interface RunningSite {
  readonly url: string;
  close(): Promise<void>;
}

/** Serves the sources on a free port, without watching them: a page stays as it was opened. */
export async function startDevServer(): Promise<RunningSite> {
  const server = createHttpServer();
  const vite = await createServer({
    logLevel: 'warn',
    server: { headers: ISOLATED, middlewareMode: true, ws: { server }, watch: null, forwardConsole: false },
  });
  server.on('request', vite.middlewares);
  await once(server.listen(0, '127.0.0.1'), 'listening');
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    async close() {
      server.close().closeAllConnections();
      await vite.close();
    },
  };
}
