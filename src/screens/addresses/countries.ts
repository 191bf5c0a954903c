import type { ListItem } from '@platform/list-picker';
import { getCurrentRegion } from '@src/environment/regions';
import { countries, getStates, statesAu, statesUs } from '@src/widgets/forms/places';

/** The shopper's own country comes first. */
export function getCountries(): ListItem[] {
  const items = Object.entries(countries).map(([code, label]) => ({ label, value: code.toLowerCase() }));
  const isOwn = ({ value }: ListItem) => value === getCurrentRegion();
  return [...items.filter(isOwn), ...items.filter((item) => !isOwn(item))];
}

export const getStatesArray = (countryCode: string): ListItem[] =>
  Object.entries(getStates(countryCode.toUpperCase()))
    .map(([value, label]) => ({ label, value }))
    .sort((one, other) => one.label.localeCompare(other.label));

const knownStates: Readonly<Record<string, object | undefined>> = { au: statesAu, us: statesUs };

/** Whether a state can be in the country. Where we don't know the states, it can unless another country has it. */
export function canHaveState(countryCode: string, stateCode: string): boolean {
  const own = knownStates[countryCode];
  return own ? stateCode in own : !(stateCode in { ...statesAu, ...statesUs });
}
