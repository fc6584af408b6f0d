/*
 * Sends a call through `fetch` and reports its text, whatever the HTTP status.
 */
import type { HttpCall, HttpClient, HttpListener } from '../HttpClient';

export class FetchHttpClient implements HttpClient {
  send({ url, ...init }: HttpCall, listener: HttpListener): () => void {
    const controller = new AbortController();
    const { signal } = controller;
    // Aborting rejects the pending promise, so both callbacks check `aborted` to keep a given-up
    // call silent.
    fetch(url, { ...init, signal })
      .then((response) => response.text())
      .then(
        (text) => signal.aborted || listener.onAnswer(text),
        () => signal.aborted || listener.onError(),
      );
    return () => controller.abort();
  }
}
