/*
 * Finds the shopper's location from the device or, when that isn't permitted, from the internet
 * address. The permission as it stands is looked at first, then the shopper may be prompted, and
 * the address comes last; the two public flags switch the later steps on. The device and the
 * address fill different fields of the location, so readers have to expect absent ones.
 */
import { TLNetwork } from '@framework/network';
import { developmentHost } from '@platform/development-host';
import { getPosition } from '@platform/location';
import { isGeolocationAllowed, requestGeolocationPermission } from './location-permission';
import type { ContentLocation } from './targeting';

const geoIpHost = process.env.EXPO_PUBLIC_GEOIP_URL ?? developmentHost;

/** What is known of an internet address, some of it only of some. */
interface GeoIpAnswer {
  location?: { latitude?: number; longitude?: number; time_zone?: string };
  postal?: { code?: string };
  city?: { names?: { en?: string } };
  /** The state first. */
  subdivisions?: Array<{ iso_code?: string }>;
  country?: { iso_code?: string };
  continent?: { names?: { en?: string } };
}

/** Finds out where the shopper is, for content that is meant for some places. */
export class ContentManagementSystemLocator {
  readonly kQuarnIPEndpoint = `${geoIpHost}/quarn/v2/geoip/`;
  /** In milliseconds, as the next. */
  readonly kLocationTimeout = 20_000;
  readonly kMaximumAge = 1_000;
  readonly network = new TLNetwork();

  constructor(
    public shouldPromptForGelolocationPermission = false,
    public shouldFallbackToGeoIP = false,
  ) {}

  async getCurrentLocation(): Promise<ContentLocation> {
    // Once permission is there the device alone decides: if it gives no position in time, the call
    // fails and doesn't go on to the address.
    if (await isGeolocationAllowed()) return this.getGeolocation();
    if (this.shouldPromptForGelolocationPermission && (await requestGeolocationPermission())) {
      return this.getGeolocation();
    }
    // Reached without a prompt as well as after a refused one. With both flags off, a missing
    // permission ends in the error below.
    if (this.shouldFallbackToGeoIP) return this.getGeoIPlocation();
    throw new Error('Unable to get current location');
  }

  getGeolocation = (): Promise<ContentLocation> =>
    getPosition({ isExact: true, timeout: this.kLocationTimeout, maximumAge: this.kMaximumAge });

  async getGeoIPlocation(): Promise<ContentLocation> {
    const { data } = await this.network.get<GeoIpAnswer | undefined>(this.kQuarnIPEndpoint);
    // An empty answer gives a location with all its fields undefined, not an error.
    const { location, postal, city, subdivisions, country, continent } = data ?? {};
    return {
      latitude: location?.latitude,
      longitude: location?.longitude,
      timezone: location?.time_zone,
      postalCode: postal?.code,
      city: city?.names?.en,
      stateCode: subdivisions?.[0]?.iso_code,
      countryCode: country?.iso_code,
      continent: continent?.names?.en,
    };
  }
}
