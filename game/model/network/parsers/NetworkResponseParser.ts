import { ErrorCode } from '#game/constants/network/ErrorCode';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { parseJson } from '#game/utils/parseJson';
import { NetworkError } from '../NetworkError';
import type { NetworkResponse } from '../NetworkResponse';
import type { EnvelopeJson } from '../wire/envelope';

/** Unwraps the envelope of an answer. A subclass turns the data inside into records by overriding `parseResponse`. */
export class NetworkResponseParser {
  /** Never throws: an answer that cannot be read, by this class or by a subclass, is a failure like any other. */
  buildResponse(text: string): NetworkResponse {
    const answer = this.parseJSON(text);
    if (!answer) return unreadable();
    try {
      return this.readAnswer(answer);
    } catch (error) {
      console.error('Malformed answer', error);
      return unreadable();
    }
  }

  parseJSON(text: string): unknown {
    return parseJson(text);
  }

  /** May throw when the data lacks what the records cannot do without. */
  parseResponse(data: unknown): unknown {
    return data;
  }

  protected readAnswer(answer: unknown): NetworkResponse {
    const { service, data } = answer as Partial<EnvelopeJson>;
    if (typeof service?.code !== 'number') return unreadable();
    if (service.code !== NetworkCodes.SUCCESS)
      return { errorData: new NetworkError(service.code, service.errorDescription ?? '') };
    return { responseData: this.parseResponse(data) };
  }
}

function unreadable(): NetworkResponse {
  return { errorData: new NetworkError(ErrorCode.EMPTY_RESPONSE_BODY, "Can't parse response") };
}
