/*
 * Turns short lists of type, properties and inner parts into layout objects and draws them with
 * LayoutBuilder, inside a store, a route and a page host. drawDocument does the drawing and
 * drawPage converts parts for it. startPages adds a shop from the sandbox and a fresh store that
 * records its actions. What comes back can move the drawn page to another address.
 */
import { startShop } from '@framework/adapters/commerce-cloud/in-tests';
import {
  ActivatedRouteProvider,
  defaultActivatedRoute,
  provideRouteContexts,
} from '@framework/app-shell/router/contexts';
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import { type Action, Store, StoreProvider } from '@framework/cellary';
import { isOk } from '@framework/cellary/result';
import type { CommerceDataSource } from '@framework/commerce';
import { parseMixedExpression } from '@framework/query-language/parser';
import { isPlainRecord } from '@framework/query-language/values';
import { render, screen } from '@testing-library/react-native';
import { type PageHost, PageHostContext } from './page-host';

/** A part of a document with those in it. Expressions stand in its texts as editors write them. */
export type Part = [type: string, props?: object, ...parts: Part[]];

/**
 * Goes through lists and records to any depth, together with toProperties. A text without "{{", or
 * one that doesn't parse, stays as it is.
 */
function toProperty(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(toProperty);
  if (isPlainRecord(value)) return toProperties(value);
  const parsed = typeof value === 'string' && value.includes('{{') && parseMixedExpression(value);
  return parsed && isOk(parsed) ? parsed.ok : value;
}

const toProperties = (given: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(given).map(([name, value]) => [name, toProperty(value)]));

/**
 * The index makes an id unique among siblings only. The type gets the version suffix that
 * published types carry, so "FormZone" becomes "FormZoneV1".
 */
const toObject = ([type, props = {}, ...parts]: Part, index: number): LayoutBuilderObject => ({
  id: String(index),
  type: `${type}V1`,
  props: toProperties(props),
  childObjects: parts.map(toObject),
});

interface Surroundings {
  /** Of the page's address. */
  params?: Record<string, string>;
  query?: Record<string, string>;
  host?: PageHost;
}

/** Draws a document over the store of an app. */
export async function drawDocument(
  store: Store<unknown>,
  childObjects?: LayoutBuilderObject[],
  surroundings: Surroundings = {},
) {
  provideRouteContexts();
  const document = { id: 'Root', type: 'Fragment', childObjects };
  // Draws the same document over the same store at each call, so a move updates the mounted page
  // and its state survives.
  const draw = ({ params = {}, query = {}, host = {} }: Surroundings) => (
    <StoreProvider store={store}>
      <ActivatedRouteProvider {...defaultActivatedRoute} params={params} query={query}>
        <PageHostContext value={host}>
          <LayoutBuilder {...document} />
        </PageHostContext>
      </ActivatedRouteProvider>
    </StoreProvider>
  );
  await render(draw(surroundings));
  // A move keeps the first host unless it brings another, but params and query that it leaves out
  // become empty.
  return {
    /** Shows the same page at another address. */
    moveTo: (next: Surroundings) => screen.rerender(draw({ host: surroundings.host, ...next })),
  };
}

export const drawPage = (store: Store<unknown>, parts: Part[], surroundings?: Surroundings) =>
  drawDocument(store, parts.map(toObject), surroundings);

/** Pages of the library's members over a shop of their own, which is the source "shop". */
export function startPages() {
  // Registers its hooks here, so startPages belongs at the top of a test file and not inside a
  // test.
  const { sandbox, openShop } = startShop();
  // Read when the members of the library load.
  beforeAll(() => {
    process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  });
  return {
    sandbox,
    async openPage(parts: Part[], surroundings: Surroundings = {}) {
      const shop: CommerceDataSource = openShop();
      const kind = { type: 'salesforce', applicableTo: 'commerceDataSource' };
      const dataSources = { shop: { id: 'shop', name: 'Shop', ...kind, implementation: shop } };
      const store = new Store<unknown>({});
      const actions: Action[] = [];
      // Registered before the page is drawn, so that actions from the first effects are recorded
      // too.
      store.registerHandler((action) => actions.push(action));
      const host = {
        ...surroundings.host,
        dataSources: { ...dataSources, ...surroundings.host?.dataSources },
      };
      return {
        /** What has reached the app-wide store. */
        actions,
        ...(await drawPage(store, parts, { ...surroundings, host })),
      };
    },
  };
}
