import type { NetworkResponse } from '../NetworkResponse';
import { NetworkResponseParser } from './NetworkResponseParser';

/** For outside services, whose answers have no envelope. */
export class SimpleResponseParser extends NetworkResponseParser {
  protected override readAnswer(answer: unknown): NetworkResponse {
    return { responseData: this.parseResponse(answer) };
  }
}
