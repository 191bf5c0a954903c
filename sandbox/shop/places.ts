/*
 * Answers searches for addresses and for places from a small list held in memory. The list is
 * written once, by neighbourhood; addresses are split out of its street lines when the module
 * loads, and the places are the same neighbourhoods followed by the stores. Both searches keep the
 * order of the list, so that order decides which result comes first.
 */
import { stores } from './stores.ts';

interface Place {
  country: string;
  city: string;
  state: string;
  postalCode: string;
  latitude: number;
  longitude: number;
}

interface Address extends Place {
  id: string;
  number: string;
  street: string;
  street2?: string;
}

/** Country, city, state and postal code, separated by commas. */
function place(name: string, latitude: number, longitude: number, ...streetLines: string[]) {
  // Splits at a comma with a space, so a city of several words such as "New Farm" stays whole. The
  // order of the four parts is fixed.
  const [country = '', city = '', state = '', postalCode = ''] = name.split(', ');
  return { place: { country, city, state, postalCode, latitude, longitude }, streetLines };
}

/** Each with some of its addresses, which may have a second line behind a comma. */
const neighbourhoods = [
  // The next one has the same postal code: a search for it finds both, this one first.
  place('AU, Teneriffe, QLD, 4005', -27.4553, 153.0476, '8 Vernon Tce', '36 Florence St'),
  place(
    'AU, New Farm, QLD, 4005',
    -27.4676,
    153.0515,
    '14 Jacaranda St',
    '14 James St',
    '16 Jacaranda St',
    '85 Merthyr Rd',
  ),
  place(
    'AU, Brisbane City, QLD, 4000',
    -27.4698,
    153.0251,
    '200 Adelaide St',
    '1 Wharf St',
    '66 Eagle St, Level 12',
  ),
  place('AU, Surry Hills, NSW, 2010', -33.8861, 151.2111, '14 Jesson St', '52 Reservoir St', '408 Crown St'),
  place('AU, Fitzroy, VIC, 3065', -37.7984, 144.9784, '14 Johnston St', '287 Gertrude St'),
  place('AU, Fremantle, WA, 6160', -32.0569, 115.7439, '14 Jenkin St', '23 High St'),
  // Far from every store.
  place('AU, Hobart, TAS, 7000', -42.8821, 147.3272),
  place('NZ, Auckland, AUK, 1010', -36.8485, 174.7633, '1 Quay St', '52 Queen St'),
  place('NZ, Wellington, WGN, 6011', -41.2924, 174.7787, '14 Jessie St', '107 Cuba St'),
  place('NZ, Christchurch, CAN, 8011', -43.5321, 172.6362, '40 Colombo St'),
  place('US, Santa Monica, CA, 90401', 34.0159, -118.4932, '1 Ocean Ave', '1415 3rd Street Promenade'),
  place('US, Venice, CA, 90291', 33.9934, -118.4594, '14 Jasmine Ave', '1326 Abbot Kinney Blvd'),
  place('US, New York, NY, 10012', 40.7255, -73.9983, '14 Jersey St', '118 Spring St', '250 Mercer St'),
  place('US, Austin, TX, 78704', 30.2437, -97.7654, '1512 S Congress Ave'),
  place('US, Portland, OR, 97209', 45.5311, -122.6837, '14 NW 9th Ave'),
];

/**
 * Ids are positions counted from 1 across all neighbourhoods, so an address put in the middle
 * renumbers those after it. A neighbourhood without street lines adds none, but can still be found
 * as a place.
 */
const addresses: readonly Address[] = neighbourhoods
  .flatMap(({ place, streetLines }) => streetLines.map((line) => ({ ...place, line })))
  .map(({ line, ...place }, index) => {
    // "66 Eagle St, Level 12" becomes number "66", street "Eagle St" and street2 "Level 12".
    // Without a comma street2 is undefined.
    const [streetLine = '', street2] = line.split(', ');
    const [number = '', ...street] = streetLine.split(' ');
    return { ...place, id: String(index + 1), number, street: street.join(' '), street2 };
  });

export const findAddress = (id: string) => addresses.find((address) => address.id === id);

/** By the number of the house and the beginning of the street's name. */
export function searchAddresses(country: string, typed: string): Address[] {
  // Only the first two words count. "14 ja" in AU finds 14 Jacaranda St but not 16, as the number
  // must match in full; "14" alone finds each 14 in the country, since every name starts with an
  // empty string.
  const [number, name = ''] = typed.trim().toLowerCase().split(/\s+/);
  return addresses.filter(
    (address) =>
      address.country.toLowerCase() === country.toLowerCase() &&
      address.number === number &&
      address.street.toLowerCase().startsWith(name),
  );
}

const places: readonly Place[] = [...neighbourhoods.map((one) => one.place), ...stores];

/** By postal code or name, with or without the state. */
export function searchPlaces(typed: string, countries: readonly string[]): Place[] {
  const words = typed
    .trim()
    .toLowerCase()
    .split(/[\s,]+/);
  return places.filter(({ country, city, state, postalCode }) => {
    // Whole words are compared, in any order: "qld 4005" finds Teneriffe and then New Farm, while
    // "bris" finds nothing. A city of two words can be found by either.
    const known = `${city} ${state} ${postalCode}`.toLowerCase().split(' ');
    // The codes in the list must be in lower case, as only the place's own is converted. An empty
    // list means every country.
    const isInCountry = countries.length === 0 || countries.includes(country.toLowerCase());
    return isInCountry && words.every((word) => known.includes(word));
  });
}
