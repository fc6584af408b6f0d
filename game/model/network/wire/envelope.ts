/** What every answer of the game's own services is wrapped in. */
export interface EnvelopeJson<Data = unknown> {
  service: { code: number; errorDescription?: string };
  data?: Data;
}
