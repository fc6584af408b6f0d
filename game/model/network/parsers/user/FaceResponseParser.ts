import type { FaceJson } from '#game/model/network/wire/user';
import { NetworkResponseParser } from '../NetworkResponseParser';
import type { Maybe } from '../reading';

/** Gives the address of the player's picture, if the back-end has one for the face. */
export class FaceResponseParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<FaceJson>): string | undefined {
    return data?.avatarUrl;
  }
}
