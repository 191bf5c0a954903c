/*
 * Draws exhibits from services that the builder may have connected: layout cards by id, and a
 * product search. Loaded runs a load function against the builder's table of sources and hands the
 * result to its children; with no result it writes a notice instead. Both kinds of exhibit find
 * their source by its type string and give undefined when it is absent, which is how Loaded learns
 * that there is nothing to draw.
 */
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import { PageHostProvider } from '@framework/builder/pages/PageHostProvider';
import { getAppBuilder } from '@framework/builder/service/app-builder-service';
import { getDataSources } from '@framework/builder/sources/get-data-sources';
import type { CommerceDataSource, LayoutDataSource } from '@framework/commerce';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { ProductIndexSearch } from '@framework/product-index/ProductIndexSearch';
import { useLoad } from '@framework/zones/use-load';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Exhibits } from './samples';

const findSource = (sources: DataSourceTable, type: string) =>
  Object.values(sources).find((source) => source.type === type)?.implementation;

/**
 * Keyed by the status of the load. 'success' is looked up only when the payload is missing: the
 * sources were read, but the wanted one was not among them, hence 'Not connected'.
 */
const notices = {
  idle: 'Waiting',
  loading: 'Waiting',
  'loading-more': 'Waiting',
  success: 'Not connected',
  failure: 'Out of reach',
};

interface LoadedProps<Value> {
  load: (sources: DataSourceTable) => Value | Promise<Value>;
  children: (value: NonNullable<Value>) => ReactNode;
}

/** Shows something of the services that the builder has connected with the app. The plain demo shop has none. */
function Loaded<Value>({ load, children }: LoadedProps<Value>) {
  const { load: start, payload, status } = useLoad<Value>();
  // The effect runs again whenever load changes identity, so the exhibits pass functions made once
  // at module level. One made anew in each render would start a new load each time.
  useEffect(() => start(async () => load(await getDataSources(getAppBuilder()))), [start, load]);
  return payload ? children(payload) : <Text>{notices[status]}</Text>;
}

/** The same card from both services. */
const loadCards = (id: string) => async (sources: DataSourceTable) => {
  const load = (type: string) =>
    (findSource(sources, type) as LayoutDataSource<LayoutBuilderObject> | undefined)?.fetchLayoutData(id);
  // Both fetches run side by side, and the rejection of one rejects the pair, even if the other
  // has a card. An absent source gives undefined here, not an error.
  const cards = await Promise.all(['contentful', 'contentstack'].map(load));
  // With Contentful alone, [card, undefined] becomes [card]. With neither, the result must be
  // undefined as a whole: an object with an empty list would be truthy, and Loaded would draw it
  // as a payload.
  const found = cards.filter((card) => card !== undefined);
  return found.length > 0 ? { sources, cards: found } : undefined;
};

const cards = (id: string) => (
  <Loaded load={loadCards(id)}>
    {({ sources, cards: found }) => (
      <PageHostProvider dataSources={sources}>
        <View style={styles.cards}>
          {found.map((card, index) => (
            <View key={String(index)} style={styles.card}>
              <LayoutBuilder {...card} />
            </View>
          ))}
        </View>
      </PageHostProvider>
    )}
  </Loaded>
);

const findSearch = (sources: DataSourceTable) =>
  findSource(sources, 'salesforce-algolia') as CommerceDataSource | undefined;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  card: { width: 200 },
});

export const connectedServices: Exhibits = {
  LayoutBuilder: {
    'a hero banner from Contentful and from Contentstack': cards('card-banner'),
    'a card with a button': cards('card-button'),
    'a card with a link': cards('card-link'),
    'a picture with a link': cards('card-image'),
    'a carousel': cards('card-carousel'),
    'a text': cards('card-text'),
  },
  ProductIndexSearch: {
    'of leggings, in a hosted index': (
      <Loaded load={findSearch}>
        {(search) => (
          // The index gives its hits in one order, and no filters.
          <ProductIndexSearch
            hideActionBar
            commerceDataSource={search}
            productQuery={{ keyword: 'leggings', limit: 4 }}
          />
        )}
      </Loaded>
    ),
  },
};
