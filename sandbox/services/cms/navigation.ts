/*
 * Builds the three levels of the app's navigation. The ids of the levels are worked out once, when
 * the module loads, while the entries are made for each call because their picture addresses
 * contain the origin.
 */
import { type CategoryId, categoryOf, childrenOf } from '../../shop/categories.ts';

/** The editors put each kind of clothing on the first level: the app looks for the pictures there. */
const firstLevel: CategoryId[] = [...childrenOf('clothing'), 'accessories', 'collection'];
const secondLevel = firstLevel.flatMap(childrenOf);
const thirdLevel = secondLevel.flatMap(childrenOf);

/**
 * The first level is recognised by identity, so a copy of that array would get parents. Positions
 * run from "1" through the whole level and don't start again at each parent.
 */
const entriesOf = (level: readonly CategoryId[], origin: string) =>
  level.map((id, index) => ({
    Identifier: id,
    parentID: level === firstLevel ? '' : categoryOf(id).parent,
    position: String(index + 1),
    displayName: categoryOf(id).name,
    URL: `${origin}/images/categories/${id}.jpg`,
    categoryID: id,
  }));

export const navigation = (origin: string) => ({
  L1: { instantiable: true, instances: { L1_Navigation: entriesOf(firstLevel, origin) } },
  L2: { instantiable: true, instances: { L2_Navigation: entriesOf(secondLevel, origin) } },
  L3: { instantiable: true, instances: { L3_Navigation: entriesOf(thirdLevel, origin) } },
});
