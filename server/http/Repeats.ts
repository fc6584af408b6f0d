import { digest } from '../world/secrets';
import type { Reply } from './Reply';

/** A client tries five times, half a minute apart. */
const LIFE_MS = 3 * 60_000;
/** More than a player can ask for in that time. */
const KEPT_FOR_EACH = 100;

export interface SentReply extends Reply {
  playerId: string;
  time: number;
}

/** A client sends a request again, under the same id, when it has heard no answer. It must not be served twice. */
export class Repeats {
  /** @param replies oldest first */
  constructor(private readonly replies = new Map<string, SentReply>()) {}

  find(url: URL, now: number): Reply | undefined {
    const reply = this.replies.get(keyOf(url));
    return reply && { ...reply, body: countOn(String(reply.body), now - reply.time) };
  }

  remember(url: URL, reply: SentReply): void {
    if (!url.searchParams.has('requestId')) return;
    for (const [key, { time }] of this.replies) if (!(time > reply.time - LIFE_MS)) this.replies.delete(key);
    const own = [...this.replies].filter(([, { playerId }]) => playerId === reply.playerId);
    if (own.length >= KEPT_FOR_EACH) this.replies.delete(own[0][0]);
    this.replies.set(keyOf(url), reply);
  }
}

/** The wait for new energy has gone on since the answer was first sent. */
function countOn(json: string, elapsed: number): string {
  return json.replace(
    /("timeToStaminaUpdate":)([1-9]\d*)/g,
    (_, key, time) => `${key}${Math.max(1, Math.round(time - elapsed))}`,
  );
}

/** Of the whole address, so that an id gives nobody the answer to another session or path. */
function keyOf({ pathname, search }: URL): string {
  return digest(pathname + search);
}
