/*
 * Builds the shops' records from short rows and answers two questions about them for a site: which
 * stores lie nearest to a place, and where a postal code roughly is. Both answers start from the
 * stores whose country equals the site's. A postal code becomes a place by picking the store with
 * the closest number, and that store can be handed to storesAround, since it carries a latitude
 * and a longitude. Both sort arrays that filter or map has just made, so the shared list keeps its
 * order.
 */
import type { Site } from './sites.ts';
import { sites } from './sites.ts';

export interface Store {
  id: string;
  name: string;
  country: string;
  address: string;
  city: string;
  state: string;
  postalCode: string;
  phone: string;
  latitude: number;
  longitude: number;
  /**
   * Seven lines with Monday first, such as "Thursday: 9am to 9pm".
   */
  hours: readonly string[];
}

/**
 * The order has to match that of the times in open, which are paired with the days by index.
 */
const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
/**
 * Four times cover the week: the first stands for Monday, Tuesday, Wednesday and Friday, while
 * Thursday, Saturday and Sunday have their own.
 */
const open = (weekday: string, thursday: string, saturday: string, sunday: string) => {
  const times = [weekday, weekday, weekday, thursday, weekday, saturday, sunday];
  return days.map((day, index) => `${day}: ${times[index]}`);
};
const cityHours = open('9am to 6pm', '9am to 9pm', '9am to 6pm', '10am to 5pm');
const villageHours = open('10am to 5:30pm', '10am to 7pm', '9am to 5pm', 'Closed');

/** Name, street, city, state and postal code, separated by commas. */
const store = (
  id: string,
  place: string,
  latitude: number,
  longitude: number,
  phone: string,
  hours = villageHours,
): Store => {
  // A part can't contain a comma followed by a space itself, or the parts after it would shift by
  // one. Missing parts become empty, and a sixth would be dropped. "M5V 2B7" stays whole, since
  // its space follows no comma.
  const [name = '', address = '', city = '', state = '', postalCode = ''] = place.split(', ');
  return {
    id,
    name: `Solvane ${name}`,
    country: id.slice(0, 2),
    address,
    city,
    state,
    postalCode,
    phone,
    latitude,
    longitude,
    hours,
  };
};

/**
 * The first two letters of an id become the country, so "NZ101" belongs to the site whose country
 * is "NZ". With other letters no site would find the store.
 */
export const stores: readonly Store[] = [
  store(
    'AU101',
    'Little Collins, 288 Little Collins Street, Melbourne, VIC, 3000',
    -37.8141,
    144.965,
    '(03) 5550 0101',
    cityHours,
  ),
  store('AU102', 'Prahran, 214 Chapel Street, Prahran, VIC, 3181', -37.8508, 144.9932, '(03) 5550 0102'),
  store('AU103', 'Brunswick, 431 Sydney Road, Brunswick, VIC, 3056', -37.7672, 144.9618, '(03) 5550 0103'),
  store('AU104', 'Geelong, 67 Malop Street, Geelong, VIC, 3220', -38.1477, 144.3607, '(03) 5550 0104'),
  store(
    'AU201',
    'Pitt Street, 182 Pitt Street, Sydney, NSW, 2000',
    -33.8697,
    151.2082,
    '(02) 5550 0201',
    cityHours,
  ),
  store('AU202', 'Bondi, 84 Gould Street, Bondi Beach, NSW, 2026', -33.8893, 151.274, '(02) 5550 0202'),
  store('AU203', 'Manly, 21 The Corso, Manly, NSW, 2095', -33.7977, 151.2867, '(02) 5550 0203'),
  store(
    'AU301',
    'Fortitude Valley, 46 James Street, Fortitude Valley, QLD, 4006',
    -27.457,
    153.04,
    '(07) 5550 0301',
    cityHours,
  ),
  store(
    'AU401',
    'Rundle Street, 239 Rundle Street, Adelaide, SA, 5000',
    -34.9227,
    138.611,
    '(08) 5550 0401',
    cityHours,
  ),
  store(
    'AU501',
    'King Street, 112 King Street, Perth, WA, 6000',
    -31.9518,
    115.8557,
    '(08) 5550 0501',
    cityHours,
  ),
  store(
    'NZ101',
    'Britomart, 9 Tyler Street, Auckland, AUK, 1010',
    -36.8446,
    174.7685,
    '(09) 555 0101',
    cityHours,
  ),
  store('NZ102', 'Ponsonby, 134 Ponsonby Road, Auckland, AUK, 1011', -36.8556, 174.7464, '(09) 555 0102'),
  store(
    'NZ201',
    'Cuba Street, 107 Cuba Street, Wellington, WGN, 6011',
    -41.2931,
    174.7757,
    '(04) 555 0201',
    cityHours,
  ),
  store(
    'US101',
    'Abbot Kinney, 1326 Abbot Kinney Boulevard, Venice, CA, 90291',
    33.9906,
    -118.4664,
    '(310) 555-0101',
    cityHours,
  ),
  store(
    'US201',
    'SoHo, 118 Spring Street, New York, NY, 10012',
    40.7238,
    -73.999,
    '(212) 555-0142',
    cityHours,
  ),
  store(
    'US301',
    'South Congress, 1512 South Congress Avenue, Austin, TX, 78704',
    30.2486,
    -97.75,
    '(512) 555-0131',
  ),
  store(
    'CA101',
    'Queen West, 623 Queen Street West, Toronto, ON, M5V 2B7',
    43.6474,
    -79.4033,
    '(416) 555-0111',
    cityHours,
  ),
  store(
    'CA201',
    'Kitsilano, 2138 West 4th Avenue, Vancouver, BC, V6K 1N7',
    49.2683,
    -123.1546,
    '(604) 555-0121',
  ),
  store(
    'CA301',
    'Saint-Denis, 4213 Rue Saint-Denis, Montréal, QC, H2J 2K9',
    45.523,
    -73.5797,
    '(514) 555-0132',
  ),
];

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In kilometres, over the surface of the earth. */
function distanceBetween(from: Place, to: Place): number {
  // Differences are taken in degrees and then converted, because the sines and cosines below
  // expect radians.
  const height = radians(to.latitude - from.latitude);
  const width = radians(to.longitude - from.longitude);
  // The haversine formula. The cosines shrink the east-west part, as meridians draw together
  // towards the poles. The result is 0 for the same point and 1 for opposite ends of the earth.
  const chord =
    Math.sin(height / 2) ** 2 +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * Math.sin(width / 2) ** 2;
  // 6371 is the earth's mean radius in kilometres.
  return 2 * 6371 * Math.asin(Math.sqrt(chord));
}

type Place = Pick<Store, 'latitude' | 'longitude'>;

/** The stores of the site's country around a place, nearest first, with their distances in kilometres. */
export const storesAround = (site: Site, place: Place) =>
  stores
    .filter(({ country }) => country === sites[site].country)
    .map((one) => ({ ...one, distance: distanceBetween(place, one) }))
    .sort((one, other) => one.distance - other.distance);

/** Where a postal code is, as nearly as the stores can tell: at the one with the closest number. */
export function placeOfPostalCode(site: Site, postalCode: string): Place | undefined {
  // Letters and spaces are dropped before comparing: "M5V 2B7" counts as 527. A text without
  // digits counts as 0, which leads to the store with the lowest number.
  const number = (text: string) => Number.parseInt(text.replace(/\D/g, ''), 10) || 0;
  // For "3100" in Australia, Brunswick (3056) wins with a difference of 44, before Prahran (3181)
  // with 81. Of equal differences the earlier store wins, as sorting is stable. A country without
  // stores gives undefined.
  return stores
    .filter(({ country }) => country === sites[site].country)
    .sort(
      (one, other) =>
        Math.abs(number(one.postalCode) - number(postalCode)) -
        Math.abs(number(other.postalCode) - number(postalCode)),
    )[0];
}
