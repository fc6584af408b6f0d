/*
 * Builds the replies of the HTTP services and writes them out. Successes and refusals share one
 * JSON envelope, so a refusal normally travels with status 200 and is told apart by its code.
 */
import type { ServerResponse } from 'node:http';

export interface Reply {
  status: number;
  type: string;
  body: string | Uint8Array;
}

export function jsonReply(value: unknown, status = 200): Reply {
  return { status, type: 'application/json', body: JSON.stringify(value) };
}

export function textReply(status: number, body: string): Reply {
  return { status, type: 'text/plain', body };
}

export function successReply(data: unknown): Reply {
  // JSON leaves out undefined fields, so a route that returns nothing gets an explicit null.
  return jsonReply({ service: { code: 0, errorDescription: '' }, data: data ?? null });
}

export function refusalReply(code: number, errorDescription: string, status = 200): Reply {
  return jsonReply({ service: { code, errorDescription }, data: null }, status);
}

export function send(response: ServerResponse, { status, type, body }: Reply): void {
  // The length counts bytes, not characters: "é" is two.
  response.writeHead(status, {
    'Content-Type': `${type}; charset=utf-8`,
    'Content-Length': Buffer.byteLength(body),
    'Cache-Control': 'no-store',
  });
  response.end(body);
}
