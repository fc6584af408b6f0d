/*
 * Holds the player's country in memory, backed by local storage. A caller first tries the stored
 * value and, if that returns false, sends the request built here, whose answer is checked and then
 * kept in both places. Until one of the two has succeeded, the region is null.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { HttpMethod } from '#game/constants/network/HttpMethod';
import { ProxyNames } from '#game/constants/ProxyNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { NetworkRequest } from '#game/model/network/NetworkRequest';
import { SimpleResponseParser } from '#game/model/network/parsers/SimpleResponseParser';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { settings } from '#game/platform/Settings';

/** The player's country. An outside service is asked for it once an installation. */
export class GeolocationProxy extends ModelProxy {
  static readonly NAME = ProxyNames.GEOLOCATION;

  private country: string | null = null;

  constructor() {
    super(GeolocationProxy.NAME);
  }

  get region(): string | null {
    return this.country;
  }

  /**
   * True only when a non-empty country was stored; on false the one in memory stays as it was.
   */
  tryGetRegionFromStorage(): boolean {
    const stored = this.storage.get(LocalStorageKey.REGION);
    if (stored) this.country = stored;
    return Boolean(stored);
  }

  /** A failure is silent, and `onDone` is called all the same: the game can do without a region. */
  createNetworkRequest(onDone: () => void): NetworkRequest {
    const request = new NetworkRequest();
    request.httpMethod = HttpMethod.GET;
    request.endpoint = settings.geolocationAddress;
    request.command = '/json';
    request.urlParams = { fields: 'country', key: settings.keys.geolocation ?? '' };
    request.parser = new SimpleResponseParser();
    // The country is kept before `onDone` runs, so whoever continues from there can already read
    // `region`.
    return request.setCallback((answer) => {
      this.keep((answer as { country?: unknown } | null)?.country);
      onDone();
    });
  }

  /**
   * An empty or non-string value is dropped, so it neither replaces a known country nor reaches
   * the storage.
   */
  private keep(country: unknown): void {
    if (!country || typeof country !== 'string') return;
    this.country = country;
    this.storage.set(LocalStorageKey.REGION, country);
  }

  private get storage(): LocalStorageProxy {
    return this.facade.retrieveProxy(LocalStorageProxy);
  }
}
