/*
 * Reads a payment token, renaming `token` to `accessToken`; an empty answer throws here.
 */
import type { XsollaTokenJson } from '#game/model/network/wire/store';
import type { XsollaResponseTokenVO } from '#game/model/store/vo/XsollaResponseTokenVO';
import { NetworkResponseParser } from '../NetworkResponseParser';

export class XsollaTokenResponseParser extends NetworkResponseParser {
  override parseResponse(data: XsollaTokenJson): XsollaResponseTokenVO {
    return { accessToken: data.token };
  }
}
