import type { HttpMethod } from '../constants/network/HttpMethod';

export interface HttpCall {
  readonly method: HttpMethod;
  readonly url: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body?: string;
}

export interface HttpListener {
  /** An answer of any HTTP status. */
  onAnswer(text: string): void;
  /** The call has failed without an answer. */
  onError(): void;
}

export interface HttpClient {
  /** Reports once, and later. Returns the function that gives the call up, after which nothing is reported. */
  send(call: HttpCall, listener: HttpListener): () => void;
}
