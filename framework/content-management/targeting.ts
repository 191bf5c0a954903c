import type { ContentInstance, ContentTarget } from './document';

/** Where the shopper is, as far as it is known. */
export interface ContentLocation {
  latitude?: number;
  longitude?: number;
  timezone?: string;
  postalCode?: string;
  city?: string;
  stateCode?: string;
  countryCode?: string;
  continent?: string;
}

type Predicate = (
  instance: ContentInstance,
  targets: readonly ContentTarget[],
  location?: ContentLocation,
) => boolean;

/** Of an instance that names targets of a kind, one has to fit. */
const byKind =
  (kind: string, fits: (value: string, location: ContentLocation) => boolean): Predicate =>
  ({ targets: ids }, targets, location = {}) => {
    const named = targets.filter((target) => target.kind === kind && ids?.includes(target.id));
    return named.length === 0 || named.some(({ values }) => values.some((value) => fits(value, location)));
  };

const byPlace = (kind: string, field: keyof ContentLocation) =>
  byKind(kind, (value, location) => value === location[field]);

/** Hours such as "09:00-17:00", or "22:00-06:00" for a night, by the clock of the device. */
function isDuring(hours: string) {
  const [start = '', end = ''] = hours.split('-');
  const now = new Date().toTimeString().slice(0, 5);
  const [hasBegun, isOver] = [start <= now, end <= now];
  return start <= end ? hasBegun && !isOver : hasBegun || !isOver;
}

export const targetInstancesByCity = byPlace('city', 'city');
export const targetInstancesByCountry = byPlace('country', 'countryCode');
export const targetInstancesByPostalCode = byPlace('postalCode', 'postalCode');
export const targetInstancesByRegion = byPlace('region', 'continent');
export const targetInstancesByState = byPlace('state', 'stateCode');
export const targetInstancesByTimeOfDay = byKind('timeOfDay', isDuring);
export const targetInstancesByTimeZone = byKind(
  'timeZone',
  (zone) => zone === Intl.DateTimeFormat().resolvedOptions().timeZone,
);

/** Those that have begun and aren't over. */
export function targetInstancesByDate(instances: readonly ContentInstance[]): ContentInstance[] {
  const now = Date.now();
  return instances.filter(({ startDate, endDate }) => {
    const isToCome = startDate !== undefined && Date.parse(startDate) > now;
    const isOver = endDate !== undefined && Date.parse(endDate) <= now;
    return !isToCome && !isOver;
  });
}
