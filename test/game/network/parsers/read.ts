import type { NetworkResponse } from '#game/model/network/NetworkResponse';
import type { NetworkResponseParser } from '#game/model/network/parsers/NetworkResponseParser';

/** Sends data through a parser as the pipeline does: as text, in a successful envelope. */
export function respond(parser: NetworkResponseParser, data: unknown): NetworkResponse {
  return parser.buildResponse(JSON.stringify({ service: { code: 0 }, data }));
}

/** The records of an answer that has to be readable. The data is untyped, since tests leave out what they can. */
export function read<Parser extends NetworkResponseParser>(
  parser: Parser,
  data: unknown,
): NonNullable<ReturnType<Parser['parseResponse']>> {
  const { responseData, errorData } = respond(parser, data);
  if (errorData) throw new Error(errorData.message);
  return responseData as NonNullable<ReturnType<Parser['parseResponse']>>;
}
