import { digest } from '../world/secrets';
import type { Reply } from './Reply';

/** A repeat comes within a minute or so. */
const REMEMBERED = 500;

/** A client sends a request again, under the same id, when it has heard no answer. It must not be served twice. */
export class Repeats {
  constructor(private readonly replies = new Map<string, Reply>()) {}

  /** The whole address is the key, so an id gives nobody the answer to another session or path. */
  serveOnce(url: URL, serve: () => Reply): Reply {
    if (!url.searchParams.has('requestId')) return serve();
    const key = digest(url.pathname + url.search);
    const reply = this.replies.get(key) ?? serve();
    this.replies.set(key, reply);
    const [oldest] = this.replies.keys();
    if (this.replies.size > REMEMBERED) this.replies.delete(oldest);
    return reply;
  }
}
