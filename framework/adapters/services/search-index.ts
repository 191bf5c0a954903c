import { loadOnce } from '@framework/load-once';

interface IndexQuery {
  query?: string;
  /** Counted from 0. */
  page?: number;
  hitsPerPage?: number;
}

interface IndexAnswer<Hit> {
  hits: Hit[];
  /** Hits of all pages together. */
  nbHits: number;
  page: number;
  hitsPerPage: number;
}

export type SearchIndex<Hit> = (query: IndexQuery) => Promise<IndexAnswer<Hit>>;

/** Opens the indexes of an application. The service's client comes with the first search. */
export function searchApplication(appId: string, apiKey: string, options?: object) {
  const client = loadOnce(async () =>
    (await import('algoliasearch/lite')).liteClient(appId, apiKey, options),
  );
  return <Hit>(indexName: string): SearchIndex<Hit> =>
    async (query) => {
      const requests = [{ indexName, ...query }];
      // The client's plain `search` would answer from its memory.
      const { data } = await (await client()).searchWithHTTPInfo<Hit>({ requests });
      return data.results[0] as IndexAnswer<Hit>;
    };
}
