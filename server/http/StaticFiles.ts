/*
 * Answers GET and HEAD requests with files from one folder. A request path is first resolved to a
 * real file and a version made from its size and modification time. That version serves as the
 * ETag, which can end the request with a 304, and also decides whether a compressed copy in memory
 * is still current. Text and other loosely packed formats are compressed if the client accepts it;
 * the rest is read from the disk for each request.
 */
import { readFile, realpath, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { send, textReply } from './Reply';

const COMPRESSIBLE_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.map': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.glb': 'model/gltf-binary',
  '.wav': 'audio/wav',
};

/**
 * These formats are compressed already, so they go out as they are. An extension in neither table
 * is sent as plain bytes.
 */
const PACKED_TYPES: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.avif': 'image/avif',
  '.ico': 'image/x-icon',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
};

/** In order of preference. Brotli's top quality would keep the first visitor waiting for seconds. */
const COMPRESSORS = {
  br: (data: Buffer) => promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (data: Buffer) => promisify(gzip)(data),
};
type Encoding = keyof typeof COMPRESSORS;

/** The bundler and the art build put a hash of the content into these names, so they can be cached for good. */
const HASHED_NAME = /^\/(assets\/.+-[\w-]{8}|art\/.+-[\da-f]{10})\.\w+$/;

/** Serves the built game from a folder, and nothing that lies outside it. */
export class StaticFiles {
  /**
   * Keyed by encoding and path. It holds promises rather than finished data, so requests that
   * arrive during a compression share its result.
   */
  private readonly compressed = new Map<string, { version: string; data: Promise<Buffer> }>();

  constructor(private readonly folder: string) {}

  async serve(request: IncomingMessage, response: ServerResponse, pathname: string): Promise<void> {
    if (request.method !== 'GET' && request.method !== 'HEAD') return send(response, textReply(405, 'Not allowed'));
    const file = await this.find(pathname === '/' ? '/index.html' : pathname);
    if (!file) return send(response, textReply(404, 'Not found'));

    const extension = extname(file.path);
    // With "no-cache" a browser may keep the file but has to ask again before using it, which is
    // what the ETag is for. "/assets/index-AbCd1234.js" counts as hashed, "/index.html" does not.
    response.setHeader('Cache-Control', HASHED_NAME.test(pathname) ? 'max-age=31536000, immutable' : 'no-cache');
    response.setHeader('ETag', file.version);
    response.setHeader('Vary', 'Accept-Encoding');
    // Comes before the file is read, so an unchanged file costs only the look at its size and
    // time. The headers set above go out with the 304.
    if (request.headers['if-none-match'] === file.version) return void response.writeHead(304).end();

    const encoding = extension in COMPRESSIBLE_TYPES ? acceptedEncoding(request) : undefined;
    const data = await (encoding ? this.compress(file.path, file.version, encoding) : readFile(file.path));
    if (encoding) response.setHeader('Content-Encoding', encoding);
    response.setHeader('Content-Length', data.length);
    response.setHeader(
      'Content-Type',
      COMPRESSIBLE_TYPES[extension] ?? PACKED_TYPES[extension] ?? 'application/octet-stream',
    );
    // For a HEAD request Node sends the headers and leaves out the body.
    response.end(data);
  }

  private async find(pathname: string): Promise<{ path: string; version: string } | undefined> {
    try {
      // Compared after resolving, so that neither ".." nor a link leads out of the folder.
      const root = await realpath(this.folder);
      // A missing file and a malformed escape such as "%zz" both throw here, and end as not found.
      const path = await realpath(join(root, decodeURIComponent(pathname)));
      // The separator matters: without it, a root "/srv/dist" would also admit
      // "/srv/dist-old/a.js".
      if (!path.startsWith(root + sep)) return undefined;
      const stats = await stat(path);
      return stats.isFile() ? { path, version: `W/"${stats.size}-${stats.mtimeMs}"` } : undefined;
    } catch {
      return undefined;
    }
  }

  private compress(path: string, version: string, encoding: Encoding): Promise<Buffer> {
    const key = `${encoding} ${path}`;
    let entry = this.compressed.get(key);
    // True as well when there is no entry yet. A changed file replaces its old copy, so each
    // encoding of a path is held once.
    if (entry?.version !== version) {
      entry = { version, data: readFile(path).then(COMPRESSORS[encoding]) };
      this.compressed.set(key, entry);
    }
    return entry.data;
  }
}

function acceptedEncoding(request: IncomingMessage): Encoding | undefined {
  // A missing header turns into the text "undefined", which matches no encoding. Names are
  // compared whole, so "br;q=0" does not count as accepting br.
  const accepted = String(request.headers['accept-encoding']).split(/\s*,\s*/);
  // The order of the compressors decides, not that of the client: "gzip, br" gives br.
  return (Object.keys(COMPRESSORS) as Encoding[]).find((encoding) => accepted.includes(encoding));
}
