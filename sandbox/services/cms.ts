import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { type CategoryId, categoryOf, childrenOf } from '../shop/categories.ts';

/** The editors put each kind of clothing on the first level: the app looks for the pictures there. */
const firstLevel: CategoryId[] = [...childrenOf('clothing'), 'accessories', 'collection'];
const secondLevel = firstLevel.flatMap(childrenOf);
const thirdLevel = secondLevel.flatMap(childrenOf);

const entriesOf = (level: readonly CategoryId[], origin: string) =>
  level.map((id, index) => ({
    Identifier: id,
    parentID: level === firstLevel ? '' : categoryOf(id).parent,
    position: String(index + 1),
    displayName: categoryOf(id).name,
    URL: `${origin}/images/categories/${id}.jpg`,
    categoryID: id,
  }));

const navigation = (origin: string) => ({
  L1: { instances: { L1_Navigation: entriesOf(firstLevel, origin) } },
  L2: { instances: { L2_Navigation: entriesOf(secondLevel, origin) } },
  L3: { instances: { L3_Navigation: entriesOf(thirdLevel, origin) } },
});

/** The published content of the app, one document for each property: "property/1" or, just as well, "property1". */
export const cms: Service = {
  name: 'cms',
  paths: ['/prod'],
  app: new Hono().get('/prod/:property{property/?[0-9]+}/cms/:environment', (c) =>
    c.json({ navigation: navigation(new URL(c.req.url).origin) }),
  ),
};
