import groupBy from 'lodash/groupBy';
import mapKeys from 'lodash/mapKeys';
import type { Hit, HitParameters } from './hits';

/** What a hit can carry beside its own parameters. */
export type Subject = 'product' | 'promotion' | 'impression' | 'campaign';

const startingWith = (prefix: string, parameters: HitParameters): HitParameters =>
  mapKeys(parameters, (_, name) => prefix + name);

const inOneList = (prefix: string) => (entries: readonly Hit[]) =>
  entries.map(({ properties }, index) => startingWith(`${prefix}${index + 1}`, properties));

/** Products that were seen are numbered within the list that showed them. */
const byList = (entries: readonly Hit[]) =>
  Object.values(groupBy(entries, ({ properties }) => properties.list)).flatMap((seen, list) =>
    seen.map(({ properties: { list: nm, ...product } }, index) => ({
      ...startingWith(`il${list + 1}`, { nm }),
      ...startingWith(`il${list + 1}pi${index + 1}`, product),
    })),
  );

/** How the protocol tells the entries of one hit apart. */
export const numbered: Record<Subject, (entries: readonly Hit[]) => HitParameters[]> = {
  product: inOneList('pr'),
  promotion: inOneList('promo'),
  impression: byList,
  campaign: () => [],
};
